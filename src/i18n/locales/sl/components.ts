/**
 * Supplies the Slovenian interface texts under the same top-level groups as the Russian components
 * object, so one key path finds the matching text in either language. A key added, renamed or
 * removed here needs the same change there. Wording is free to differ: users are addressed with
 * formal "vi", and times follow local style, so h = 7 gives "7 dop." and military with h = 18
 * gives "18.00". Many sentences put a declined noun before the app name ("v aplikaciji
 * {{appName}}") or bracket the language, so inserted names stay uninflected. Placeholders, tag
 * names and the number keys starting at 0 must stay as they are.
 */
export const components = {
  ChatCard: {
    errorTitle: 'Ojoj',
    errorMessage: 'Prišlo je do napake. Poskusite znova pozneje',
    slowMessage: 'To traja dlje, kot smo pričakovali. Počakajte še malo ali poskusite pozneje',
    chatType: {
      placement: 'Uvrstitveni test',
      tutor: 'Ura s tutorjem',
      custom: 'Pogovor po meri',
      personalized: 'Pogovor',
    },
    chatTitle: {
      waiting: 'Nalaganje klepeta...',
      placement: 'Srečanje z novim prijateljem',
      custom: 'Bi se radi pogovarjali o čem drugem?',
    },
    chatDescription: { placement: 'Učenje novega jezika začnite z uvrstitvenim pogovorom.' },
    modalTitle: {
      placement: 'Odkrijte svoje izhodišče',
      personalized: 'Prilagojen pogovor',
      tutor: 'Ura s tutorjem',
      custom: 'Pogovor po meri',
    },
    modalDescription: {
      placement:
        'Ta uvrstitveni test je običajen pogovor. Samo govorite in na koncu boste vedeli, katera raven vam ustreza.',
      personalized: 'Spretnosti, ki jih boste vadili:',
      custom:
        'Pogovarjajte se o čemer koli: sami izberete temo, osebo in kraj.\nNimate ideje? Naj vas presenetimo.',
      tutor:
        'Na tej uri se pogovarjate s svojim tutorjem. Vprašajte ga vse, kar vas zanima o jeziku.',
    },
    modalButtons: { start: 'Začnite', moreDetails: 'več podrobnosti' },
    customSceneCard: {
      title: 'Nekaj drugega',
      description: 'Bi se radi pogovarjali o čem določenem?',
      buttonYes: 'Da',
      buttonNo: 'Ne',
    },
  },
  SkillProgressCard: { skill: 'Spretnost', mastered: 'Osvojeno' },
  ChatMessageActionConversationLevelSelect: {
    defaultMessage: 'Izberite svojo raven ({{learnLanguage}})',
  },
  ChatMessageActionLanguageSelect: { defaultMessage: 'Izberite jezik...' },
  AchievementBadge: {
    level: 'Raven',
    modal: { ok: 'V redu' },
  },
  headerBars: {
    homeProgressHeader: {
      workingTowards: 'Vaš naslednji cilj',
      nothingToSee: 'Tu še ni ničesar',
      nothingToSeeDesc: 'Začnite pogovor in tukaj boste videli svoj napredek.',
    },
  },
  exercises: {
    shuffledSentenceInput: {
      submit: 'Preverite',
      title: { default: 'Sestavite poved', success: 'Pravilno!', mistake: 'Poskusite znova!' },
      hint: 'Namig',
    },
    pronunciation: {
      title: {
        default: 'Recite...',
        analyzing: 'Analiziram',
        listening: 'Poslušam',
        mistake: 'Skoraj, poskusite znova',
        success: 'Dobro opravljeno!',
        skip: 'Preskakujem...',
      },
      continue: 'Nadaljujte',
    },
  },
  shareTranscriptButton: {
    shareTranscript: 'Prenesite prepis',
    shareTranscriptShort: 'Prenesite',
    generatingTranscript: 'Ustvarjanje PDF-ja...',
  },
  DownloadAppBanner: { desc1: '{{appName}} je boljša v aplikaciji.', callToAction: 'Prenesite' },
  ChatComponents: {
    TTSButton: { volumeReminder: 'Povečajte glasnost' },
  },
  SceneBuilderHelper: {
    newSceneView: {
      aboutPlaceholder: 'Imate kakšno temo?',
      withPlaceholder: 'prijatelj?',
      inPlaceholder: '{{country}}?',
      shuffle: 'Premešajte',
      about: 'Tema pogovora',
      with: 'Sogovornik',
      in: 'Kraj',
      start: 'Začnite',
      unsafeScene: 'Ta prizor je videti nenavaden, poskusite znova.',
      topicRequired: 'Vnesite temo',
    },
  },
  ChatMessages: {
    ChatMessageAction: {
      ChatMessageActionInput: { send: 'pošljite', invalidName: 'Neveljavno ime', edit: 'Uredite' },
    },
    ChatMessage: {
      correctMe: 'Popravite',
      original: 'Izvirnik',
      corrected: 'Popravljeno',
      loading: 'Preverjam vaše sporočilo...',
      translationIssue: 'Ne vem, kako bi prevedel to sporočilo 😔',
      literalTranslation1: 'Prevod v sobesedilu:',
      explanationLoading: 'Razmišljam...',
      longerThanExpected: 'To traja dlje, kot sem pričakoval...',
      suggestion: 'Predlog',
      error: 'Hmm, ne vem, zakaj bi predlagal to spremembo 🤔. Sicer pa zveni nekoliko nenavadno.',
      unknown1: 'Nisem prepričan',
      failed: 'Ni na voljo 🙈',
      sayThis: 'Nisem prepričan, ste želeli reči tole?',
      noExplanation: 'Žal za to nisem mogel pripraviti razlage.',
      success: {
        0: 'Izvrstno!',
        1: 'Popolno!',
        2: 'Odlično!',
        3: 'Super!',
        4: 'Lepo!',
        5: 'Bravo!',
      },
    },
  },
  CheckVerificationStatusBtn: { title: 'Preverite stanje', checking: 'Preverjanje...' },
  ChatBigWrapper: {
    helperTitle: 'Potrebujete pomoč?',
    helperTooltip2: '🚨 <b>Pomoč</b> najdete tukaj.',
  },
  ChatColumns: {
    MessageColumn: {
      ChatInput: {
        inputPlaceholderWrite: 'Povejte kaj...',
        inputPlaceholderWriteLoading: 'Samo trenutek...',
        inputPlaceholderTutor: {
          0: 'Zastavite tutorju vprašanje...',
          1: 'Vprašajte tutorja, kako se tvori preteklik...',
          2: 'Vprašajte tutorja, kako se reče "Ime mi je"...',
          3: 'Vprašajte tutorja, ali zvenite naravno...',
          4: 'Vprašajte tutorja, kako se sprega glagol...',
          5: 'Prosite tutorja za primere pogovornih izrazov...',
          6: 'Prosite tutorja za razlago slovničnega pravila...',
          7: 'Vprašajte tutorja, kako v pogovoru sestaviti povedi...',
          8: 'Vprašajte tutorja o kulturnih navadah...',
          9: 'Vprašajte tutorja, kako izraziti čustva...',
          10: 'Vprašajte tutorja o pogostih frazah in reklih...',
        },
        inputPlaceholderLastMessageActions: 'Nadaljujte z zgornjimi gumbi.',
        recordingFailed: 'Nekaj je šlo narobe, poskusite znova...',
      },
    },
    ChatInputCard: {
      chatInputTip2: '🎤 Snemanje teče, povejte kaj!',
      GuidedInputCard: { switchToFree: 'Govorite prosto', loading: 'Razmišljam...' },
    },
    HelperColumn: {
      helperList: {
        moreHelp: 'več pomoči',
        taskList: { title: 'Naloge' },
        hint: {
          title: 'Namigi',
          moreHints: 'Več namigov',
          noHints: 'Namigov ni na voljo.',
          loadingHints: 'Nalaganje namigov...',
          wait: 'Čakanje na odgovor...',
        },
        share: { title: 'Delite prizor' },
        translate: { title: 'Prevajalnik', loading: 'Nalaganje...' },
        feedback: { title: 'Vaše mnenje' },
      },
    },
    PreChat: { startConvo: 'Začnite pogovor', moreDetails: 'več podrobnosti' },
  },
  ShareScene: {
    copy: 'Kopirajte v odložišče',
    share: 'Delite',
    loading: 'Nalaganje...',
    desc: 'Delite prizor z drugimi',
    disclaimer: '🤫 Pst, delili boste samo prizor in ničesar, kar ste povedali.',
    shareTranscriptCopied: 'Povezava je kopirana v odložišče',
    shareDesc1: 'Začnite se učiti v živahnih pogovorih s tutorjem UI v aplikaciji {{appName}}!',
    shareTitle: 'Učite se jezika v klepetu na temo "{{about}}"',
    shareDialog: {
      title1: 'Preizkusite ta pogovor ({{language}}) v aplikaciji {{appName}}!',
      message1:
        'V aplikaciji {{appName}} sem se pravkar pogovarjal na temo "{{about}}" ({{language}}). Poskusite še vi!\n{{url}}',
    },
  },
  TaskList: {
    autoCheck: 'Naloge se samodejno odkljukajo, ko jih opravite.',
    noTasks: 'Za ta pogovor ni nalog.',
  },
  AccountCompletionStepper: {
    conversationLevels: {
      defaultMessage: 'Izberite svojo raven',
      buttonText: 'Končano',
      title: 'Katera je vaša raven?',
    },
    howDidYouHearAboutUs: {
      friends: 'Prijatelji in družina',
      google: 'Google',
      newsBlogs: 'Novice ali blog',
      socialMedia: 'Družbena omrežja',
      referral: 'Imam priporočilno kodo',
      other: 'Drugo',
      defaultMessage: 'Izberite možnost',
      buttonText: 'Končano',
      title: 'Kako ste izvedeli za nas?',
    },
  },
  AccountDataInput: {
    NameInput: { firstName: 'Ime', invalidName: 'Neveljavno ime' },
    EmailInput: { invalid: 'Neveljaven e-poštni naslov' },
    PasswordForEmail: {
      invalid: 'Neveljavno geslo',
      noMatch: 'Gesli se ne ujemata',
      password: 'Geslo',
      forgot: 'Ste pozabili geslo?',
      requirements: {
        minLength: 'Vsebuje vsaj 6 znakov',
        number: 'Vsebuje številko',
        letter: 'Vsebuje črko',
      },
    },
  },
  SettingsSavedBtn: {
    save: 'Shranite nastavitve',
    saved: 'Shranjeno!',
    error: 'Prišlo je do napake. Poskusite znova pozneje',
  },
  LanguageSelect: {
    try: 'Poskusite: {{language}}',
    maybe: 'Morda {{language}}?',
    accentSelectPrompt1: 'Izberite jezik za učenje',
    motherTongue: 'Kateri jezik govorite?',
  },
  LevelSelect: { levelSelectLabel: 'Izberite svojo jezikovno raven' },
  SettingsTabs: {
    DisplayTab: { title: 'Nočni način' },
    NotificationTab: {
      reminderTitle: 'Opomniki',
      timeFormat: { am: '{{h}} dop.', pm: '{{h}} pop.', military: '{{h}}.00' },
      reminderTime: 'Najprimernejši čas',
      permissionPopUp: {
        close: 'Zaprite',
        settings: 'Nastavitve',
        textShown1:
          'Za pošiljanje opomnikov potrebujemo vaše soglasje. V nastavitvah naprave vklopite potisna obvestila.',
        title: 'Obvestila',
      },
    },
    AccountSettingsTab: { password1Label: 'Novo geslo', password2Label: 'Ponovite novo geslo' },
    FeedbackTab: {
      desc1: 'Povejte nam, kaj menite o aplikaciji {{appName}}.',
      buttonLabel: 'Pošljite mnenje',
    },
    LanguageTab: { title: 'Jezik', errorSaving: 'Nekaj je šlo narobe' },
    PrivacyTab: {
      deleteHeading: 'Izbris računa',
      deleteDesc: 'Ko izbrišete račun, bodo vsi vaši podatki izgubljeni.',
      buttonLabel: 'Izbrišite račun',
      logoutHeading: 'Odjava iz računa',
      logoutButtonLabel: 'Odjava',
      logoutModal: {
        title: 'Odjava',
        text: 'Se res želite odjaviti?',
        cancel: 'Prekličite',
        logout: 'Odjava',
      },
    },
  },
  Modals: {
    GuidedConversationModal: {
      desc: 'Vam prosto govorjenje še ne gre? Poskusite vodeni način!',
      close: 'Zaprite',
      switch: 'Preklopite',
      title: 'Vodeni način',
    },
    LanguageModal: {
      title: 'Česa se želite učiti?',
      studying: 'Trenutno se učite:',
      started: 'Jeziki, ki ste jih začeli:',
      notYetStarted: 'Jeziki, ki jih še niste začeli:',
      button: 'Končano',
    },
    wordElementModal: { ok: 'V redu', example: 'Primer' },
    shareTranscriptModal: {
      shareTranscriptCopied: 'Povezava je kopirana v odložišče',
      title: 'Delite prepis',
      close: 'Zaprite',
      email: {
        title: 'E-pošta',
        subject1: 'Prepis pogovora v aplikaciji {{appName}}',
        body2:
          'Pozdravljeni,\n\nv aplikaciji {{appName}} sem se pravkar pogovarjal na temo "{{about}}" in z vami delim povezavo do prepisa.\n\nPovezava: {{url}}\n\nLep pozdrav\n{{name}}',
      },
      view: { title: 'Ogled' },
      whatsapp: {
        body2: 'Poglejte moj pogovor na temo "{{about}}" v aplikaciji {{appName}}!\n\n{{url}}',
      },
    },
    EASUpdateModal: {
      title: 'Posodobitev je pripravljena ✨',
      desc1:
        'V ozadju se je prenesla posodobitev, zato je treba aplikacijo {{appName}} znova zagnati',
      button: 'Ponovni zagon',
    },
    ChatSettingsModal: {
      close: 'Zaprite',
      ttsRow: 'Hitrost govora',
      autorecordRow: 'Samodejno snemanje',
      autorecordRowDesc: 'Mikrofon začne snemati takoj, ko UI neha govoriti.',
      autoSubmitRow: 'Samodejno pošiljanje',
      autoSubmitRowDescSeconds: 'sekunde',
      autoSubmitRowDesc: 'Sporočilo se samodejno pošlje <b></b> po tem, ko nehate govoriti.',
      autoSubmitRowDescDont: 'Sporočilo se <b>ne</b> pošlje samodejno',
      audioOnlyRow: 'Samo zvok',
      pronunciation: 'Prikaz izgovorjave',
      autoExpandSuggestion1: 'Vedno prikazani popravki',
      title: 'Nastavitve klepeta',
      free: 'Prosti',
      guided: 'Vodeni',
      mode: 'Način',
      keyboardShortcuts: 'Vse bližnjice na tipkovnici',
      seeKeyboardShortcuts: 'Bližnjice',
    },
    KeyboardShortcutsModal: {
      title: 'Bližnjice na tipkovnici',
      spaceKey: 'Preslednica',
      recordingStart: 'Začnite snemati',
      sendMessage: 'Pošljite sporočilo',
      openSettings: 'Odprite nastavitve klepeta',
      openTasks: 'Odprite naloge',
      openTranslator: 'Odprite prevajalnik',
      openFeedback: 'Odprite obrazec za mnenje',
      openHints: 'Odprite namige',
      openShareScene: 'Odprite "Delite prizor"',
      toggleTutorMode: 'Preklopite način tutorja',
      replayLastMessage: 'Znova predvajajte zadnje sporočilo',
      close: 'Zaprite',
    },
    ReauthModal: { reauthTitle: 'Potrebna je ponovna prijava' },
    FeedbackModal: {
      sendFeedback1: 'Pošljite mnenje ekipi {{appName}} 😊',
      title: 'Zaupajte nam svoje mnenje',
      likeLabel1: 'Kaj vam je pri aplikaciji {{appName}} všeč?',
      likePlaceholder1: 'Všeč mi je, da...',
      dislikeLabel1: 'Kaj vas pri aplikaciji {{appName}} moti?',
      dislikePlaceholder1: 'Želim si, da...',
      submitButton: 'Pošljite',
      closeButton: 'Zaprite',
      howSad: {
        title1: 'Kako bi se počutili, če aplikacije {{appName}} ne bi mogli več uporabljati?',
        options: { 0: 'Zelo razočaran', 1: 'Nekoliko razočaran', 2: 'Ne bi bil razočaran' },
      },
      randomThanks: { 0: 'Hvala!😃', 1: 'Bomo preverili!😊', 2: 'To zelo cenimo!😁' },
    },
    PasswordResetModal: {
      title: 'Ponastavitev gesla',
      desc: 'Vnesite svoj e-poštni naslov in poslali vam bomo povezavo za ponastavitev gesla.',
      descSent:
        'Povezavo za ponastavitev smo poslali na <emailAddress></emailAddress>. Preverite svoj nabiralnik.',
      submitButton: 'Pošljite',
      closeButton: 'Zaprite',
    },
    MicModal: {
      mic: 'Mikrofon',
      keyboard: 'Tipkovnica',
      title: 'Priporočamo mikrofon',
      text1:
        'Aplikacija {{appName}} je narejena za uporabo z mikrofonom. Tipkovnico uporabite le, če ne gre drugače.',
      textSafari1:
        'Aplikacija {{appName}} je narejena za uporabo z mikrofonom.\n\nŽal snemanje zvoka v brskalniku Safari ne deluje dobro. Raje uporabite Chrome ali Firefox.',
    },
    MicPermissionModal: {
      title: 'Dovoljenje za mikrofon',
      blocked:
        'Dovoljenje za mikrofon je bilo nedavno zavrnjeno in je zdaj blokirano.\nRočno ga lahko omogočite v nastavitvah naprave.',
      source_denied: 'Naprava je zavrnila dostop do mikrofona, preverite njene nastavitve.',
      systemd_denied: 'Naprava je zavrnila dostop do mikrofona, preverite njene nastavitve.',
      unavailable:
        'Vaša naprava nima mikrofona.\nAplikacijo {{appName}} lahko uporabljate s tipkovnico, vendar z omejitvami.',
      denied:
        '{{appName}} za prepoznavanje govora potrebuje dostop do mikrofona. Omogočite ga v nastavitvah naprave.',
      text2: '{{appName}} za prepoznavanje govora potrebuje dostop do mikrofona.',
      buttonPositive: 'Dovolite',
      buttonNegative: 'Prekličite',
      ok: 'V redu',
    },
    SignupModal: {
      title: 'Ustvarite brezplačen račun',
      desc: 'Ustvarite račun za dostop do več pogovorov.',
    },
    TutorIntroModal: {
      title1: 'Način tutorja',
      desc1:
        'Če imate vprašanje o slovnici ali besedišču, kliknite gumb, ki ste ga pravkar pritisnili, in vprašajte mene, svojega tutorja UI. Da bo lažje, bom govoril vaš jezik ({{knownLanguage}}).',
      button: 'Dobro je vedeti',
    },
  },
  OpenInboxButton: {
    openInbox: 'Odprite nabiralnik',
    whichEmail: 'Katero aplikacijo za e-pošto uporabljate?',
  },
  LoginView: {
    signup: 'Ustvarite račun',
    login: 'Prijava',
    repeatPassword: 'Ponovite geslo',
    noAccount: 'Še nimate računa?',
    haveAccount: 'Že imate račun?',
    errorMessage: {
      emailInUse: 'Ta e-poštni naslov je že v uporabi. Poskusite se prijaviti.',
      passwordInUse: 'Ti podatki za prijavo že pripadajo drugemu računu. Poskusite se prijaviti.',
      credentialsUnknown: 'E-poštni naslov ali geslo ni pravilno. Poskusite znova.',
      passwordWrong: 'Geslo ni pravilno. Poskusite znova.',
      email: 'S tem naslovom je že povezan e-poštni račun. Poskusite se prijaviti z njim.',
      google: 'S tem naslovom je že povezan račun Google. Poskusite se prijaviti z njim.',
      apple: 'S tem naslovom je že povezan račun Apple. Poskusite se prijaviti z njim.',
      unknown: 'Prišlo je do neznane napake. Poskusite znova',
    },
    SignUpButtons: {
      continue: 'Nadaljujte',
      login: 'Prijava',
      signup: 'Ustvarite račun',
      continueGoogle: 'Nadaljujte z Googlom',
      continueApple: 'Nadaljujte z Applom',
    },
  },
  ImageModal: {
    type: {
      gradient: {
        title: 'Prizor, ki ga je ustvarila UI',
        desc: 'Ta prizor je umetna inteligenca ustvarila na podlagi vaših preteklih pogovorov.',
        ok: 'V redu',
      },
      custom: {
        title: 'Slika, ki jo je ustvarila UI',
        desc: 'To sliko je ustvarila umetna inteligenca. Če se vam zdi neprimerna, jo prijavite.',
        report: 'Prijavite',
        ok: 'V redu',
      },
      predefined: {
        title: 'Slika, ki jo je ustvarila UI',
        desc: 'Ta slika, ki jo je ustvarila umetna inteligenca, vam približa pogovor in kraj dogajanja.',
        ok: 'V redu',
      },
    },
  },
  LegalModal: {
    text: 'Kot druge aplikacije imamo tudi mi <linkTerms>pogoje uporabe</linkTerms> in <linkPrivacy>pravilnik o zasebnosti</linkPrivacy>.',
    checkbox: 'Strinjam se',
    button: 'Nadaljujte',
  },
  posTranslations: {
    adjective: 'pridevnik',
    preposition: 'predlog',
    adverb: 'prislov',
    verb: 'glagol',
    conjunction: 'veznik',
    interjection: 'medmet',
    noun: 'samostalnik',
    numeral: 'števnik',
    particle: 'členek',
    pronoun: 'zaimek',
    punctuation: 'ločilo',
    symbol: 'simbol',
  },
  ActionSheets: {
    LegacySheet: {
      title: 'Velika posodobitev!',
      great: 'Odlično!',
      infos: {
        0: {
          title: 'Samo za vas',
          description: 'Pogovori so zdaj napisani prav za vas in ustrezajo temu, kar se učite.',
        },
        1: {
          title: 'Spretnosti',
          description:
            'V vsakem pogovoru vadite nekaj spretnosti in vidite, kako daleč ste prišli.',
        },
        2: {
          title: 'Ravni',
          description: 'Uskladite učenje z mednarodno priznanimi jezikovnimi ravnmi CEFR.',
        },
        3: {
          title: 'Nizi in značke',
          description: 'Redno vadite, podaljšujte svoj niz in zbirajte značke.',
        },
      },
    },
    RebrandingSheet: {
      buttonGreat: 'Odlično!',
      text: 'Novo leto, nova podoba - isti tutor UI, le z novim imenom in videzom:',
      introductio1n: 'Dobrodošli v aplikaciji {{appName}}',
    },
  },
  TutorBadge: {
    toast: 'Jezik pogovora s tutorjem: {{knownLanguage}}',
    toastBack: 'Jezik pogovora s sogovornikom: {{knownLanguage}}',
  },
  Tutorial: {
    0: {
      title: 'Dobrodošli v aplikaciji {{appName}}!',
      description: 'Tukaj lahko vadite jezik z osebnim tutorjem UI',
    },
    1: {
      title: 'Vadite jezik v odprtih pogovorih',
      description: 'Sledite toku pogovora z UI ali ga usmerjajte s svojimi odgovori.',
    },
    2: {
      title: 'Razvijajte spretnosti',
      description:
        'Vsak pogovor je prilagojen določenim spretnostim. Po njem vidite, koliko ste pri njih napredovali.',
    },
    3: {
      title: 'Se je zataknilo? Vprašajte tutorja UI!',
      description: 'Tutor UI vam svetuje pri slovnici, izgovorjavi in besedišču.',
    },
    continue: 'Nadaljujte',
    start: 'Začnimo!',
  },
};
