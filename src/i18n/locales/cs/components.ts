export const components = {
  ChatCard: {
    errorTitle: 'Oops',
    errorMessage: 'Došlo k chybě. Zkuste to prosím později',
    slowMessage: 'Trvá to déle, než jsme čekali. Vydržte prosím, nebo to zkuste později',
    chatType: {
      placement: 'Rozřazovací test',
      tutor: 'Sezení s učitelem',
      custom: 'Vlastní konverzace',
      personalized: 'Konverzace',
    },
    chatTitle: {
      waiting: 'Načítání chatu...',
      placement: 'Setkání s novým přítelem',
      custom: 'Chcete si promluvit o něčem jiném?',
    },
    chatDescription: { placement: 'Začněte se učit nový jazyk rozřazovací konverzací.' },
    modalTitle: {
      placement: 'Zjistěte, kde začít',
      personalized: 'Konverzace na míru',
      tutor: 'Sezení s lektorem',
      custom: 'Vlastní konverzace',
    },
    modalDescription: {
      placement:
        'Rozřazovací test je obyčejná konverzace. Stačí mluvit a pak se dozvíte, která úroveň je pro vás ta pravá.',
      personalized: 'Dovednosti, na kterých budete pracovat:',
      custom:
        'Mluvte, o čem chcete: téma, osobu i místo si vyberete sami.\nNic vás nenapadá? Nechte se překvapit.',
      tutor:
        'Při tomto sezení mluvíte se svým lektorem. Zeptejte se na cokoli, co vás o jazyce zajímá.',
    },
    modalButtons: { start: 'Start', moreDetails: 'podrobnosti' },
    customSceneCard: {
      title: 'Něco jiného',
      description: 'Chcete mluvit o něčem konkrétním?',
      buttonYes: 'Ano',
      buttonNo: 'Ne',
    },
  },
  SkillProgressCard: { skill: 'Dovednost', mastered: 'Zvládnutá' },
  ChatMessageActionConversationLevelSelect: {
    defaultMessage: 'Vyberte svou úroveň ({{learnLanguage}})',
  },
  ChatMessageActionLanguageSelect: { defaultMessage: 'Vyberte jazyk...' },
  AchievementBadge: {
    level: 'Úroveň',
    modal: { ok: 'Ok' },
  },
  headerBars: {
    homeProgressHeader: {
      workingTowards: 'Váš další cíl',
      nothingToSee: 'Zatím tu nic není',
      nothingToSeeDesc: 'Začněte konverzaci a uvidíte tu svůj pokrok.',
    },
  },
  exercises: {
    shuffledSentenceInput: {
      submit: 'Odeslat',
      title: { default: 'Sestavte větu', success: 'Správně!', mistake: 'Zkuste to znovu!' },
      hint: 'Získat nápovědu',
    },
    pronunciation: {
      title: {
        default: 'Řekněte...',
        analyzing: 'Analýza',
        listening: 'Poslech',
        mistake: 'Téměř, zkuste to znovu',
        success: 'Dobrá práce!',
        skip: 'Přeskočení...',
      },
      continue: 'Pokračovat',
    },
  },
  shareTranscriptButton: {
    shareTranscript: 'Stáhnout přepis',
    shareTranscriptShort: 'Stáhnout',
    generatingTranscript: 'Vytváření PDF...',
  },
  DownloadAppBanner: { desc1: '{{appName}} je v aplikaci lepší.', callToAction: 'Stáhnout' },
  ChatComponents: {
    TTSButton: { volumeReminder: 'Zvyšte prosím hlasitost' },
  },
  SceneBuilderHelper: {
    newSceneView: {
      aboutPlaceholder: 'Máte na mysli nějaké téma?',
      withPlaceholder: 'přítelem?',
      inPlaceholder: '{{country}}?',
      shuffle: 'Zamíchat',
      about: 'Konverzace o',
      with: 's',
      in: 'v',
      start: 'Start',
      unsafeScene: 'Tato scéna vypadá divně, zkuste to znovu.',
      topicRequired: 'Je vyžadováno téma',
    },
  },
  ChatMessages: {
    ChatMessageAction: {
      ChatMessageActionInput: { send: 'odeslat', invalidName: 'Nesprávné jméno', edit: 'Upravit' },
    },
    ChatMessage: {
      correctMe: 'Opravit',
      original: 'Původní',
      corrected: 'Opraveno',
      loading: 'Kontroluji vaši zprávu...',
      translationIssue: 'Nevím, jak tuto zprávu přeložit 😔',
      literalTranslation1: 'Překlad v kontextu:',
      explanationLoading: 'Přemýšlím...',
      longerThanExpected: 'Trvá to déle než obvykle...',
      suggestion: 'Návrh',
      error:
        'Hmm, nejsem si jistý, proč bych tuto změnu navrhoval 🤔. Jinak mi to přijde trochu divné.',
      unknown1: 'Nejsem si jistá',
      failed: 'Není k dispozici 🙈',
      sayThis: 'Chtěl jsi říct tohle?',
      noExplanation: 'Omlouvám se, vysvětlení se mi nepodařilo vytvořit.',
      success: {
        0: 'Výborně!',
        1: 'Perfektní!',
        2: 'Skvělé!',
        3: 'Úžasné!',
        4: 'Pěkné!',
        5: 'Dobrá práce!',
      },
    },
  },
  CheckVerificationStatusBtn: { title: 'Zkontrolovat stav', checking: 'Kontrola...' },
  ChatBigWrapper: {
    helperTitle: 'Potřebujete pomoc?',
    helperTooltip2: '🚨 Zde získáte <b>nápovědu</b>.',
  },
  ChatColumns: {
    MessageColumn: {
      ChatInput: {
        inputPlaceholderWrite: 'Zpráva',
        inputPlaceholderWriteLoading: 'Okamžik...',
        inputPlaceholderTutor: {
          0: 'Položte svému učiteli otázku...',
          1: 'Zeptejte se učitele, jak se tvoří minulý čas...',
          2: 'Zeptejte se učitele, jak se řekne "Jmenuji se"...',
          3: 'Zeptejte se učitele, zda vaše věta zní přirozeně...',
          4: 'Zeptejte se učitele, jak časovat sloveso...',
          5: 'Požádejte učitele o příklady hovorových výrazů...',
          6: 'Požádejte učitele o vysvětlení gramatiky...',
          7: 'Zeptejte se učitele, jak v rozhovoru stavět věty...',
          8: 'Zeptejte se učitele na kulturní zvyklosti...',
          9: 'Zeptejte se učitele, jak vyjádřit své pocity...',
          10: 'Zeptejte se učitele na běžné fráze a rčení...',
        },
        inputPlaceholderLastMessageActions: 'Pokračujte pomocí tlačítek výše.',
        recordingFailed: 'Něco se pokazilo, zkuste to znovu.',
      },
    },
    ChatInputCard: {
      chatInputTip2: '🎤 Nahrávání běží, řekněte něco!',
      GuidedInputCard: { switchToFree: 'Mluvit volně', loading: 'Přemýšlím...' },
    },
    HelperColumn: {
      helperList: {
        moreHelp: 'další pomoc',
        taskList: { title: 'Úkoly' },
        hint: {
          title: 'Nápovědy',
          moreHints: 'Další tipy',
          noHints: 'Nejsou k dispozici žádné nápovědy.',
          loadingHints: 'Načítání nápověd...',
          wait: 'Čekáme na odpověď...',
        },
        share: { title: 'Sdílet scénu' },
        translate: { title: 'Překladač', loading: 'Načítání...' },
        feedback: { title: 'Zpětná vazba' },
      },
    },
    PreChat: { startConvo: 'Začít konverzaci', moreDetails: 'podrobnosti' },
  },
  ShareScene: {
    copy: 'Kopírovat do schránky',
    share: 'Sdílet',
    loading: 'Načítání...',
    desc: 'Sdílejte scénu s někým dalším',
    disclaimer: '🤫 Pst, sdílí se jen samotná scéna, nic z toho, co jste řekli.',
    shareTranscriptCopied: 'Odkaz zkopírován do schránky',
    shareDesc1:
      'Začněte se učit s učitelem {{appName}} s umělou inteligencí v dynamických konverzacích!',
    shareTitle: 'Učte se jazyk v rozhovoru o "{{about}}"',
    shareDialog: {
      title1: 'Vyzkoušejte tuto konverzaci ({{language}}) v aplikaci {{appName}}!',
      message1:
        'Právě jsem se bavil o "{{about}}" ({{language}}) v aplikaci {{appName}}. Vyzkoušejte si to sami!\n{{url}}',
    },
  },
  TaskList: {
    autoCheck: 'Úkoly se automaticky odškrtnou, jakmile je splníte.',
    noTasks: 'Pro tuto konverzaci nejsou žádné úkoly.',
  },
  AccountCompletionStepper: {
    conversationLevels: {
      defaultMessage: 'Vyberte svou úroveň',
      buttonText: 'Hotovo',
      title: 'Jaká je vaše úroveň?',
    },
    howDidYouHearAboutUs: {
      friends: 'Přátelé a rodina',
      google: 'Google',
      newsBlogs: 'Novinky nebo blog',
      socialMedia: 'Sociální média',
      referral: 'Mám doporučující kód',
      other: 'Jiné',
      defaultMessage: 'Vyberte možnost',
      buttonText: 'Hotovo',
      title: 'Jak jste se o nás dozvěděli?',
    },
  },
  AccountDataInput: {
    NameInput: { firstName: 'Křestní jméno', invalidName: 'Neplatné jméno' },
    EmailInput: { invalid: 'Neplatný e-mail' },
    PasswordForEmail: {
      invalid: 'Neplatné heslo',
      noMatch: 'Hesla se neshodují',
      password: 'Heslo',
      forgot: 'Zapomněli jste heslo?',
      requirements: {
        minLength: 'Obsahuje alespoň 6 znaků',
        number: 'Obsahuje číslici',
        letter: 'Obsahuje písmeno',
      },
    },
  },
  SettingsSavedBtn: {
    save: 'Uložit nastavení',
    saved: 'Uloženo!',
    error: 'Došlo k chybě. Zkuste to prosím později',
  },
  LanguageSelect: {
    try: 'Co třeba {{language}}?',
    maybe: 'Možná {{language}}?',
    accentSelectPrompt1: 'Vyberte, který jazyk se chcete učit',
    motherTongue: 'Jakým jazykem mluvíte?',
  },
  LevelSelect: { levelSelectLabel: 'Vyberte si úroveň jazyka' },
  SettingsTabs: {
    DisplayTab: { title: 'Noční režim' },
    NotificationTab: {
      reminderTitle: 'Připomenutí',
      timeFormat: { am: '{{h}} am', pm: '{{h}} pm', military: '{{h}}:00' },
      reminderTime: 'Čas',
      permissionPopUp: {
        close: 'Zavřít',
        settings: 'Nastavení',
        textShown1:
          'K zasílání připomenutí potřebujeme váš souhlas. Aktivujte prosím push oznámení v nastavení svého zařízení.',
        title: 'Povolení',
      },
    },
    AccountSettingsTab: { password1Label: 'Nové heslo', password2Label: 'Zopakujte nové heslo' },
    FeedbackTab: {
      desc1: 'Řekněte nám, co si myslíte o aplikaci {{appName}}.',
      buttonLabel: 'Poslat zpětnou vazbu',
    },
    LanguageTab: { title: 'Jazyk', errorSaving: 'Něco se pokazilo' },
    PrivacyTab: {
      deleteHeading: 'Smazání účtu',
      deleteDesc: 'Po smazání účtu přijdete o všechna svá data.',
      buttonLabel: 'Smazat účet',
      logoutHeading: 'Odhlášení z účtu',
      logoutButtonLabel: 'Odhlásit se',
      logoutModal: {
        title: 'Odhlášení',
        text: 'Opravdu se chcete odhlásit?',
        cancel: 'Zrušit',
        logout: 'Odhlásit se',
      },
    },
  },
  Modals: {
    GuidedConversationModal: {
      desc: 'Ještě si netroufáte mluvit volně? Zkuste režim s průvodcem!',
      close: 'Zavřít',
      switch: 'Přepnout',
      title: 'Režim s průvodcem',
    },
    LanguageModal: {
      title: 'Co se chcete učit?',
      studying: 'Právě se učíte:',
      started: 'Jazyky, se kterými jste začali:',
      notYetStarted: 'Jazyky, se kterými jste ještě nezačali:',
      button: 'Hotovo',
    },
    wordElementModal: { ok: 'Ok', example: 'Příklad' },
    shareTranscriptModal: {
      shareTranscriptCopied: 'Odkaz zkopírován do schránky',
      title: 'Sdílet přepis',
      close: 'Zavřít',
      email: {
        title: 'E-mail',
        subject1: '{{appName}} přepis konverzace',
        body2:
          "Ahoj,\n\nPrávě jsem měl v aplikaci {{appName}} rozhovor o '{{about}}' a chtěl jsem se s vámi podělit o odkaz na přepis.\n\nOdkaz: {{url}}\n\nS pozdravem,\n{{name}}",
      },
      view: { title: 'Zobrazit' },
      whatsapp: {
        body2:
          "Podívejte se na rozhovor, který jsem právě vedl v aplikaci {{appName}} o '{{about}}'!\n\n{{url}}",
      },
    },
    EASUpdateModal: {
      title: 'Aktualizace je připravena ✨',
      desc1: 'Na pozadí byla stažena nová aktualizace a aplikaci {{appName}} je třeba restartovat',
      button: 'Restartovat',
    },
    ChatSettingsModal: {
      close: 'Zavřít',
      ttsRow: 'Rychlost hlasu',
      autorecordRow: 'Automatické nahrávání',
      autorecordRowDesc: 'Jestli má mikrofon začít nahrávat hned poté, co UI přestane mluvit.',
      autoSubmitRow: 'Automatické odeslání',
      autoSubmitRowDescSeconds: 's',
      autoSubmitRowDesc: 'Automatické odeslání zprávy <b></b> poté, co domluvíte.',
      autoSubmitRowDescDont: '<b>Neodesílat</b> zprávu automaticky',
      audioOnlyRow: 'Pouze zvuk',
      pronunciation: 'Zobrazit výslovnost',
      autoExpandSuggestion1: 'Vždy zobrazit korekci',
      title: 'Nastavení chatu',
      free: 'Volný',
      guided: 'Průvodce',
      mode: 'Režim',
      keyboardShortcuts: 'Zobrazit všechny klávesové zkratky',
      seeKeyboardShortcuts: 'Zkratky',
    },
    KeyboardShortcutsModal: {
      title: 'Klávesové zkratky',
      spaceKey: 'Mezerníková klávesa',
      recordingStart: 'Spustit nahrávání',
      sendMessage: 'Odeslat zprávu',
      openSettings: 'Otevřít nastavení chatu',
      openTasks: 'Otevřít úkoly',
      openTranslator: 'Otevřít překladač',
      openFeedback: 'Otevřít zpětnou vazbu',
      openHints: 'Otevřít nápovědy',
      openShareScene: 'Otevřít "Sdílet scénu"',
      toggleTutorMode: 'Přepnout režim učitele',
      replayLastMessage: 'Přehrání poslední zprávy',
      close: 'Zavřít',
    },
    ReauthModal: { reauthTitle: 'Přihlaste se prosím znovu' },
    FeedbackModal: {
      sendFeedback1: 'Poslat zpětnou vazbu posádce {{appName}} 😊',
      title: 'Potřebujeme vaši zpětnou vazbu!',
      likeLabel1: 'Co se vám na aplikaci {{appName}} líbí?',
      likePlaceholder1: 'Oceňuji, že...',
      dislikeLabel1: 'Co se vám na aplikaci {{appName}} nelíbí?',
      dislikePlaceholder1: 'Bylo by fajn, kdyby...',
      submitButton: 'Odeslat',
      closeButton: 'Zavřít',
      howSad: {
        title1: 'Jak byste se cítili, kdybyste už nemohli používat aplikaci {{appName}}?',
        options: { 0: 'Velmi zklamaný', 1: 'Poněkud zklamaný', 2: 'Nejsem zklamaný' },
      },
      randomThanks: { 0: 'Díky!', 1: 'Podíváme se na to!', 2: 'Vážíme si toho!' },
    },
    PasswordResetModal: {
      title: 'Obnovení hesla',
      desc: 'Zadejte svou e-mailovou adresu a my vám pošleme odkaz na obnovení hesla.',
      descSent:
        'Na adresu <emailAddress></emailAddress> byl odeslán odkaz na resetování. Zkontrolujte si prosím doručenou poštu.',
      submitButton: 'Odeslat',
      closeButton: 'Zavřít',
    },
    MicModal: {
      mic: 'Mikrofon',
      keyboard: 'Klávesnice',
      title: 'Doporučujeme mikrofon',
      text1:
        'Aplikace {{appName}} byla vytvořena pro použití s mikrofonem. Klávesnici používejte pouze v případě, že nemáte jinou možnost.',
      textSafari1:
        'Aplikace {{appName}} byla vytvořena pro použití s mikrofonem.\n\nProhlížeč Safari bohužel nefunguje dobře při nahrávání zvuku. Použijte místo toho prohlížeč Chrome nebo Firefox.',
    },
    MicPermissionModal: {
      title: 'Přístup k mikrofonu',
      blocked:
        'Přístup k mikrofonu byl nedávno odepřen a nyní je zablokován.\nMůžete jej ručně povolit v nastavení zařízení.',
      source_denied:
        'Přístup k mikrofonu byl vašemu zařízení odepřen, zkontrolujte prosím nastavení zařízení.',
      systemd_denied:
        'Vašemu zařízení byl odepřen přístup k mikrofonu, zkontrolujte prosím nastavení zařízení.',
      unavailable:
        'Vaše zařízení nemá mikrofon.\nAplikaci {{appName}} můžete používat s klávesnicí, ale s omezenými možnostmi.',
      denied:
        'Pro rozpoznávání hlasu potřebuje {{appName}} přístup k mikrofonu. Zkontrolujte nastavení zařízení a povolte jej.',
      text2: 'Pro rozpoznávání hlasu potřebuje {{appName}} přístup k mikrofonu.',
      buttonPositive: 'Povolit',
      buttonNegative: 'Zrušit',
      ok: 'Ok',
    },
    SignupModal: {
      title: 'Zaregistrujte se a pokračujte',
      desc: 'Zaregistrujte se a získejte přístup k dalším konverzacím a vytvořte si vlastní. Je to zdarma a velmi rychlé.',
    },
    TutorIntroModal: {
      title1: 'Režim učitele',
      desc1:
        'Pokud máte otázky týkající se gramatiky nebo slovní zásoby, můžete kliknout na tlačítko, které jste právě stiskli, a zeptat se mě, svého učitele AI. Pro usnadnění budu mluvit vaším jazykem ({{knownLanguage}}).',
      button: 'Dobré vědět',
    },
  },
  OpenInboxButton: {
    openInbox: 'Otevřít poštu',
    whichEmail: 'Kterou e-mailovou aplikaci používáte?',
  },
  LoginView: {
    signup: 'Zaregistrujte se',
    login: 'Přihlásit se',
    repeatPassword: 'Zopakujte heslo',
    noAccount: 'Nemáte účet?',
    haveAccount: 'Už máte účet?',
    errorMessage: {
      emailInUse: 'Tento e-mail je již používán. Zkuste se místo toho přihlásit.',
      passwordInUse:
        'Tyto přihlašovací údaje již patří k jinému účtu. Zkuste se místo toho přihlásit.',
      credentialsUnknown: 'Tento e-mail nebo heslo je nesprávné. Zkuste to prosím znovu.',
      passwordWrong: 'Heslo je nesprávné. Zkuste to prosím znovu.',
      email:
        'K této e-mailové adrese již máte přiřazen e-mailový účet. Zkuste se přihlásit pomocí něj.',
      google:
        'K této e-mailové adrese již máte přiřazen účet Google. Zkuste se přihlásit pomocí něj.',
      apple: 'K této e-mailové adrese je již přiřazen účet Apple. Zkuste se přihlásit pomocí něj.',
      unknown: 'Došlo k neznámé chybě. Zkuste to prosím znovu',
    },
    SignUpButtons: {
      continue: 'Pokračovat',
      login: 'Přihlásit se',
      signup: 'Zaregistrujte se',
      continueGoogle: 'Pokračovat přes Google',
      continueApple: 'Pokračovat přes Apple',
    },
  },
  ImageModal: {
    type: {
      gradient: {
        title: 'Scéna generovaná umělou inteligencí',
        desc: 'Jedná se o scénu generovanou umělou inteligencí na základě vašich předchozích konverzací.',
        ok: 'Ok',
      },
      custom: {
        title: 'Obrázek generovaný umělou inteligencí',
        desc: 'Tento obrázek byl vygenerován umělou inteligencí. Pokud si myslíte, že je nevhodný, nahlaste to prosím.',
        report: 'Nahlásit',
        ok: 'Ok',
      },
      predefined: {
        title: 'Obrázek generovaný umělou inteligencí',
        desc: 'Tento obrázek vygenerovaný umělou inteligencí by vám měl poskytnout více informací o konverzaci a místě, kde se odehrává.',
        ok: 'Ok',
      },
    },
  },
  LegalModal: {
    text: 'Přečetl/a jsem si a souhlasím s <linkTerms>Podmínkami služby</linkTerms> a <linkPrivacy>Zásadami ochrany osobních údajů</linkPrivacy>.',
    checkbox: 'Souhlasím',
    button: 'Pokračovat',
  },
  posTranslations: {
    adjective: 'přídavné jméno',
    preposition: 'předložka',
    adverb: 'příslovce',
    verb: 'sloveso',
    conjunction: 'spojka',
    interjection: 'interjekce',
    noun: 'podstatné jméno',
    numeral: 'číslovka',
    particle: 'částice',
    pronoun: 'zájmeno',
    punctuation: 'interpunkční znaménko',
    symbol: 'symbol',
  },
  ActionSheets: {
    LegacySheet: {
      title: 'Velká aktualizace!',
      great: 'Skvělé!',
      infos: {
        0: {
          title: 'Jen pro vás',
          description: 'Konverzace teď vznikají přímo pro vás a odpovídají tomu, co se učíte.',
        },
        1: {
          title: 'Dovednosti',
          description:
            'Každá konverzace procvičuje několik dovedností a vy vidíte, jak daleko jste.',
        },
        2: {
          title: 'Úrovně',
          description: 'Učte se podle celosvětově uznávaných jazykových standardů CEFR.',
        },
        3: {
          title: 'Série a odznaky',
          description: 'Procvičujte pravidelně, prodlužujte svou sérii a sbírejte odznaky.',
        },
      },
    },
    RebrandingSheet: {
      buttonGreat: 'Skvělé!',
      text: 'Nový rok, noví my - stejný AI Tutor s novým názvem a designem:',
      introductio1n: 'Vítejte v aplikaci {{appName}}',
    },
  },
  TutorBadge: {
    toast: 'S učitelem mluvte tímto jazykem: {{knownLanguage}}',
    toastBack: 'Mluvte se svým partnerem tímto jazykem: {{knownLanguage}}',
  },
  Tutorial: {
    0: {
      title: 'Vítejte v aplikaci {{appName}}!',
      description: 'Tady můžete procvičovat jazyk se svým osobním učitelem AI',
    },
    1: {
      title: 'Procvičujte jazyk ve volných konverzacích',
      description: 'Nechte se vést umělou inteligencí, nebo konverzaci směrujte svými odpověďmi.',
    },
    2: {
      title: 'Rozvíjejte dovednosti',
      description:
        'Každá konverzace je zaměřená na určité dovednosti. Po každé uvidíte, o kolik jste se v nich zlepšili.',
    },
    3: {
      title: 'Nevíte si rady? Zeptejte se učitele AI!',
      description: 'Učitel AI vám dá zpětnou vazbu ke gramatice, výslovnosti i slovní zásobě.',
    },
    continue: 'Pokračovat',
    start: 'Začínáme!',
  },
};
