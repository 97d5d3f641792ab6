/**
 * Holds the Finnish text for shared interface components as one nested constant, keyed by
 * component and then by state, field or option. It only stores templates, so whoever reads a
 * string must fill it: with h as 9, timeFormat yields "9 am", "9 pm" or "9:00". Tags such as
 * linkTerms mark the words a renderer can wrap, while the empty b pair in autoSubmitRowDesc marks
 * a position inside the sentence; keep both when rewording. Numbered groups, such as
 * inputPlaceholderTutor with 0 to 10, are objects without a length. Trailing spaces in
 * SceneBuilderHelper's "with" and "in" labels are part of the values.
 */
export const components = {
  ChatCard: {
    errorTitle: 'Hups',
    errorMessage: 'Tapahtui virhe. Yritä myöhemmin uudelleen',
    slowMessage: 'Tämä kestää odotettua kauemmin. Odota hetki tai yritä myöhemmin uudelleen',
    chatType: {
      placement: 'Tasotesti',
      tutor: 'Tutortuokio',
      custom: 'Oma keskustelu',
      personalized: 'Keskustelu',
    },
    chatTitle: {
      waiting: 'Ladataan keskustelua...',
      placement: 'Uuden ystävän tapaaminen',
      custom: 'Haluatko puhua jostakin muusta?',
    },
    chatDescription: {
      placement: 'Aloita uuden kielen opiskelu keskustelulla, joka selvittää tasosi.',
    },
    modalTitle: {
      placement: 'Löydä lähtötasosi',
      personalized: 'Sinulle tehty keskustelu',
      tutor: 'Tutortuokio',
      custom: 'Oma keskustelu',
    },
    modalDescription: {
      placement:
        'Tasotesti on aivan tavallinen keskustelu. Juttele vain, niin tiedät sen jälkeen, mikä taso sopii sinulle.',
      personalized: 'Taidot, joita harjoittelet:',
      custom:
        'Puhu mistä haluat: sinä valitset aiheen, henkilön ja paikan.\nEikö mitään tule mieleen? Anna meidän yllättää sinut.',
      tutor: 'Tutortuokiossa keskustelet tutorisi kanssa. Kysy kielestä mitä tahansa.',
    },
    modalButtons: { start: 'Aloita', moreDetails: 'lisätietoja' },
    customSceneCard: {
      title: 'Jotakin muuta',
      description: 'Haluatko puhua jostakin tietystä aiheesta?',
      buttonYes: 'Kyllä',
      buttonNo: 'En',
    },
  },
  SkillProgressCard: { skill: 'Taito', mastered: 'Hallussa' },
  ChatMessageActionConversationLevelSelect: {
    defaultMessage: 'Valitse tasosi kielessä "{{learnLanguage}}"',
  },
  ChatMessageActionLanguageSelect: { defaultMessage: 'Valitse kieli...' },
  AchievementBadge: {
    level: 'Taso',
    modal: { ok: 'Ok' },
  },
  headerBars: {
    homeProgressHeader: {
      workingTowards: 'Seuraava tavoitteesi',
      nothingToSee: 'Täällä ei ole vielä mitään',
      nothingToSeeDesc: 'Aloita keskustelu, niin näet edistymisesi täällä.',
    },
  },
  exercises: {
    shuffledSentenceInput: {
      submit: 'Lähetä',
      title: { default: 'Muodosta lause', success: 'Oikein!', mistake: 'Yritä uudelleen!' },
      hint: 'Pyydä vihje',
    },
    pronunciation: {
      title: {
        default: 'Sano...',
        analyzing: 'Analysoidaan',
        listening: 'Kuunnellaan',
        mistake: 'Melkein, yritä uudelleen',
        success: 'Hyvin tehty!',
        skip: 'Ohitetaan...',
      },
      continue: 'Jatka',
    },
  },
  shareTranscriptButton: {
    shareTranscript: 'Lataa transkriptio',
    shareTranscriptShort: 'Lataa',
    generatingTranscript: 'Luodaan PDF:ää...',
  },
  DownloadAppBanner: { desc1: '{{appName}} toimii paremmin sovelluksena.', callToAction: 'Hae se' },
  ChatComponents: {
    TTSButton: { volumeReminder: 'Lisää äänenvoimakkuutta' },
  },
  SceneBuilderHelper: {
    newSceneView: {
      aboutPlaceholder: 'Onko aihe mielessä?',
      withPlaceholder: 'ystävä?',
      inPlaceholder: '{{country}}?',
      shuffle: 'Sekoita',
      about: 'Keskustelun aiheena',
      with: 'kumppanina ',
      in: 'paikkana ',
      start: 'Aloita',
      unsafeScene: 'Tämä kohtaus vaikuttaa oudolta, yritä uudelleen.',
      topicRequired: 'Aihe on pakollinen',
    },
  },
  ChatMessages: {
    ChatMessageAction: {
      ChatMessageActionInput: { send: 'lähetä', invalidName: 'Virheellinen nimi', edit: 'Muokkaa' },
    },
    ChatMessage: {
      correctMe: 'Korjaa',
      original: 'Alkuperäinen',
      corrected: 'Korjattu',
      loading: 'Tarkistan viestiäsi...',
      translationIssue: 'En ole varma, miten tämä viesti käännetään 😔',
      literalTranslation1: 'Käännös asiayhteydessä:',
      explanationLoading: 'Mietin...',
      longerThanExpected: 'Tämä kestää odotettua kauemmin...',
      suggestion: 'Ehdotus',
      error:
        'Hmm, en ole varma, miksi ehdottaisin tätä muutosta 🤔. Se vaikuttaa muutenkin hieman oudolta.',
      unknown1: 'En ole varma',
      failed: 'Ei saatavilla 🙈',
      sayThis: 'En ole varma, tarkoititko sanoa näin?',
      noExplanation: 'Valitettavasti en pystynyt laatimaan tälle selitystä.',
      success: {
        0: 'Erinomaista!',
        1: 'Täydellistä!',
        2: 'Hienoa!',
        3: 'Mahtavaa!',
        4: 'Hienosti!',
        5: 'Hyvin tehty!',
      },
    },
  },
  CheckVerificationStatusBtn: { title: 'Tarkista tila', checking: 'Tarkistetaan...' },
  ChatBigWrapper: {
    helperTitle: 'Tarvitsetko apua?',
    helperTooltip2: '🚨 Täältä saat <b>apua</b>.',
  },
  ChatColumns: {
    MessageColumn: {
      ChatInput: {
        inputPlaceholderWrite: 'Sano jotakin...',
        inputPlaceholderWriteLoading: 'Odottakaa hetki...',
        inputPlaceholderTutor: {
          0: 'Kysy tutoriltasi jotakin...',
          1: 'Kysy tutorilta, miten mennyt aika muodostetaan...',
          2: 'Kysy tutorilta, miten sanotaan "Nimeni on"...',
          3: 'Kysy tutorilta, kuulostiko sanomasi luontevalta...',
          4: 'Kysy tutorilta, miten verbi taipuu...',
          5: 'Pyydä tutorilta esimerkkejä puhekielestä...',
          6: 'Pyydä tutoria selittämään kielioppisääntö...',
          7: 'Kysy tutorilta, miten lauseita rakennetaan...',
          8: 'Kysy tutorilta kielen kulttuurisista tavoista...',
          9: 'Kysy tutorilta, miten ilmaiset tunteitasi...',
          10: 'Kysy tutorilta yleisistä sanonnoista...',
        },
        inputPlaceholderLastMessageActions: 'Jatka yllä olevilla painikkeilla.',
        recordingFailed: 'Jokin meni vikaan, yritä uudelleen.',
      },
    },
    ChatInputCard: {
      chatInputTip2: '🎤 Äänitys on käynnissä, sano jotakin!',
      GuidedInputCard: { switchToFree: 'Puhu vapaasti', loading: 'Mietin...' },
    },
    HelperColumn: {
      helperList: {
        moreHelp: 'lisää apua',
        taskList: { title: 'Tehtävät' },
        hint: {
          title: 'Vihjeet',
          moreHints: 'Lisää vihjeitä',
          noHints: 'Vihjeitä ei ole saatavilla.',
          loadingHints: 'Ladataan vihjeitä...',
          wait: 'Odotetaan vastausta...',
        },
        share: { title: 'Jaa kohtaus' },
        translate: { title: 'Kääntäjä', loading: 'Ladataan...' },
        feedback: { title: 'Palaute' },
      },
    },
    PreChat: { startConvo: 'Aloita keskustelu', moreDetails: 'lisätietoja' },
  },
  ShareScene: {
    copy: 'Kopioi leikepöydälle',
    share: 'Jaa',
    loading: 'Ladataan...',
    desc: 'Jaa kohtaus jollekulle',
    disclaimer: '🤫 Psst, vain itse kohtaus jaetaan, ei mitään, mitä sanoit.',
    shareTranscriptCopied: 'Linkki kopioitu leikepöydälle',
    shareDesc1: 'Aloita oppiminen {{appName}}-tekoälytutorin kanssa elävissä keskusteluissa!',
    shareTitle: 'Opi kieltä keskustelussa aiheesta "{{about}}"',
    shareDialog: {
      title1: 'Kokeile tätä keskustelua ({{language}}) {{appName}}-sovelluksessa!',
      message1:
        'Kävin juuri keskustelun aiheesta "{{about}}" ({{language}}) {{appName}}-sovelluksessa. Kokeile itse!\n{{url}}',
    },
  },
  TaskList: {
    autoCheck: 'Tehtävät merkitään tehdyiksi automaattisesti, kun suoritat ne.',
    noTasks: 'Tässä keskustelussa ei ole tehtäviä.',
  },
  AccountCompletionStepper: {
    conversationLevels: {
      defaultMessage: 'Valitse tasosi',
      buttonText: 'Valmis',
      title: 'Mikä on tasosi?',
    },
    howDidYouHearAboutUs: {
      friends: 'Ystävät ja perhe',
      google: 'Google',
      newsBlogs: 'Uutiset tai blogi',
      socialMedia: 'Sosiaalinen media',
      referral: 'Minulla on suosittelukoodi',
      other: 'Muu',
      defaultMessage: 'Valitse vaihtoehto',
      buttonText: 'Valmis',
      title: 'Mistä kuulit meistä?',
    },
  },
  AccountDataInput: {
    NameInput: { firstName: 'Etunimi', invalidName: 'Virheellinen nimi' },
    EmailInput: { invalid: 'Virheellinen sähköpostiosoite' },
    PasswordForEmail: {
      invalid: 'Virheellinen salasana',
      noMatch: 'Salasanat eivät täsmää',
      password: 'Salasana',
      forgot: 'Unohditko salasanasi?',
      requirements: {
        minLength: 'Sisältää vähintään 6 merkkiä',
        number: 'Sisältää numeron',
        letter: 'Sisältää kirjaimen',
      },
    },
  },
  SettingsSavedBtn: {
    save: 'Tallenna asetukset',
    saved: 'Tallennettu!',
    error: 'Tapahtui virhe. Yritä myöhemmin uudelleen',
  },
  LanguageSelect: {
    try: 'Kokeile: {{language}}',
    maybe: 'Ehkä {{language}}?',
    accentSelectPrompt1: 'Valitse opiskeltava kieli',
    motherTongue: 'Mitä kieltä puhut?',
  },
  LevelSelect: { levelSelectLabel: 'Valitse kielitasosi' },
  SettingsTabs: {
    DisplayTab: { title: 'Yötila' },
    NotificationTab: {
      reminderTitle: 'Muistutukset',
      timeFormat: { am: '{{h}} am', pm: '{{h}} pm', military: '{{h}}:00' },
      reminderTime: 'Paras aika',
      permissionPopUp: {
        close: 'Sulje',
        settings: 'Asetukset',
        textShown1:
          'Tarvitsemme suostumuksesi muistutusten lähettämiseen. Ota ilmoitukset käyttöön laitteesi asetuksissa.',
        title: 'Ilmoitukset',
      },
    },
    AccountSettingsTab: { password1Label: 'Uusi salasana', password2Label: 'Toista uusi salasana' },
    FeedbackTab: {
      desc1: 'Kerro meille, millainen {{appName}} mielestäsi on.',
      buttonLabel: 'Lähetä palautetta',
    },
    LanguageTab: { title: 'Kieli', errorSaving: 'Jokin meni vikaan' },
    PrivacyTab: {
      deleteHeading: 'Poista tilisi',
      deleteDesc: 'Kun poistat tilisi, menetät kaikki tietosi.',
      buttonLabel: 'Poista tili',
      logoutHeading: 'Kirjaudu ulos tililtäsi',
      logoutButtonLabel: 'Kirjaudu ulos',
      logoutModal: {
        title: 'Uloskirjautuminen',
        text: 'Haluatko varmasti kirjautua ulos?',
        cancel: 'Peruuta',
        logout: 'Kirjaudu ulos',
      },
    },
  },
  Modals: {
    GuidedConversationModal: {
      desc: 'Eikö vapaa puhuminen tunnu vielä luontevalta? Kokeile ohjattua tilaa!',
      close: 'Sulje',
      switch: 'Vaihda nyt',
      title: 'Ohjattu tila',
    },
    LanguageModal: {
      title: 'Mitä haluat oppia?',
      studying: 'Opiskelet nyt:',
      started: 'Aloittamasi kielet:',
      notYetStarted: 'Kielet, joita et ole vielä aloittanut:',
      button: 'Valmis',
    },
    wordElementModal: { ok: 'Ok', example: 'Esimerkki' },
    shareTranscriptModal: {
      shareTranscriptCopied: 'Linkki kopioitu leikepöydälle',
      title: 'Jaa transkriptio',
      close: 'Sulje',
      email: {
        title: 'Sähköposti',
        subject1: '{{appName}} keskustelun transkriptio',
        body2:
          "Hei,\n\nKeskustelin juuri {{appName}}-sovelluksessa aiheesta '{{about}}' ja halusin jakaa linkin transkriptiin kanssanne.\n\nLinkki: {{url}}\n\nKaikkea hyvää,\n{{name}}",
      },
      view: { title: 'Näytä' },
      whatsapp: {
        body2:
          "Katso keskustelu, jonka kävin juuri {{appName}}-sovelluksessa aiheesta '{{about}}'!\n\n{{url}}",
      },
    },
    EASUpdateModal: {
      title: 'Päivitys on valmis ✨',
      desc1: 'Uusi päivitys ladattiin taustalla, ja {{appName}} on käynnistettävä uudelleen',
      button: 'Käynnistä uudelleen',
    },
    ChatSettingsModal: {
      close: 'Sulje',
      ttsRow: 'Puheen nopeus',
      autorecordRow: 'Automaattinen äänitys',
      autorecordRowDesc: 'Mikrofoni alkaa äänittää heti, kun tekoäly on lopettanut puhumisen.',
      autoSubmitRow: 'Automaattinen lähetys',
      autoSubmitRowDescSeconds: 'sekuntia',
      autoSubmitRowDesc:
        'Lähetä viestisi automaattisesti <b></b> sen jälkeen, kun olet lopettanut puhumisen.',
      autoSubmitRowDescDont: '<b>Älä</b> lähetä viestiä automaattisesti',
      audioOnlyRow: 'Vain ääni',
      pronunciation: 'Näytä ääntäminen',
      autoExpandSuggestion1: 'Näytä korjaus aina',
      title: 'Keskustelun asetukset',
      free: 'Vapaa',
      guided: 'Ohjattu',
      mode: 'Tila',
      keyboardShortcuts: 'Näytä kaikki pikanäppäimet',
      seeKeyboardShortcuts: 'Pikanäppäimet',
    },
    KeyboardShortcutsModal: {
      title: 'Pikanäppäimet',
      spaceKey: 'Välilyönti',
      recordingStart: 'Aloita äänitys',
      sendMessage: 'Lähetä viesti',
      openSettings: 'Avaa keskustelun asetukset',
      openTasks: 'Avaa tehtävät',
      openTranslator: 'Avaa kääntäjä',
      openFeedback: 'Avaa palaute',
      openHints: 'Avaa vihjeet',
      openShareScene: "Avaa 'Jaa kohtaus'",
      toggleTutorMode: 'Tutortila päälle tai pois',
      replayLastMessage: 'Toista viimeisin viesti',
      close: 'Sulje',
    },
    ReauthModal: { reauthTitle: 'Kirjaudu uudelleen' },
    FeedbackModal: {
      sendFeedback1: 'Lähetä palautetta {{appName}}-miehistölle 😊',
      title: 'Kerro ajatuksesi',
      likeLabel1: 'Mistä pidät {{appName}}-sovelluksessa?',
      likePlaceholder1: 'Arvostan sitä, että...',
      dislikeLabel1: 'Mistä et pidä {{appName}}-sovelluksessa?',
      dislikePlaceholder1: 'Toivoisin, että...',
      submitButton: 'Lähetä',
      closeButton: 'Sulje',
      howSad: {
        title1: 'Miltä sinusta tuntuisi, jos {{appName}} ei olisi enää käytettävissäsi?',
        options: {
          0: 'Olisin hyvin pettynyt',
          1: 'Olisin hieman pettynyt',
          2: 'En olisi pettynyt',
        },
      },
      randomThanks: { 0: 'Kiitos!😃', 1: 'Perehdymme asiaan!😊', 2: 'Arvostamme tätä!😁' },
    },
    PasswordResetModal: {
      title: 'Palauta salasana',
      desc: 'Anna sähköpostiosoitteesi, niin lähetämme sinulle linkin salasanan palauttamiseen.',
      descSent:
        'Palautuslinkki lähetettiin osoitteeseen <emailAddress></emailAddress>. Tarkista postilaatikkosi.',
      submitButton: 'Lähetä',
      closeButton: 'Sulje',
    },
    MicModal: {
      mic: 'Mikrofoni',
      keyboard: 'Näppäimistö',
      title: 'Suosittelemme mikrofonia',
      text1:
        '{{appName}} on tehty käytettäväksi mikrofonilla. Käytä näppäimistöä vain, jos muuta vaihtoehtoa ei ole.',
      textSafari1:
        '{{appName}} on tehty käytettäväksi mikrofonilla.\n\nValitettavasti äänitys ei toimi hyvin Safari-selaimessa. Käytä sen sijaan Chromea tai Firefoxia.',
    },
    MicPermissionModal: {
      title: 'Mikrofonin käyttölupa',
      blocked:
        'Mikrofonin käyttölupa evättiin äskettäin, ja se on nyt estetty.\nVoit sallia sen itse laitteesi asetuksissa.',
      source_denied: 'Laitteesi esti mikrofonin käytön, tarkista laitteen asetukset.',
      systemd_denied: 'Laitteesi esti mikrofonin käytön, tarkista laitteen asetukset.',
      unavailable:
        'Laitteessasi ei ole mikrofonia.\n{{appName}} toimii myös näppäimistöllä, mutta rajoitetummin.',
      denied:
        '{{appName}} tarvitsee mikrofonia puheentunnistukseen. Salli sen käyttö laitteesi asetuksissa.',
      text2: '{{appName}} tarvitsee mikrofonia puheentunnistukseen.',
      buttonPositive: 'Salli',
      buttonNegative: 'Peruuta',
      ok: 'Ok',
    },
    SignupModal: {
      title: 'Luo ilmainen tili',
      desc: 'Rekisteröidy, niin saat lisää keskusteluja.',
    },
    TutorIntroModal: {
      title1: 'Tutortila',
      desc1:
        'Jos sinulla on kysyttävää kieliopista tai sanastosta, paina äsken painamaasi painiketta ja kysy minulta, tekoälytutoriltasi. Jotta se olisi helpompaa, puhun omaa kieltäsi ({{knownLanguage}}).',
      button: 'Hyvä tietää',
    },
  },
  OpenInboxButton: {
    openInbox: 'Avaa sähköposti',
    whichEmail: 'Mitä sähköpostisovellusta käytät?',
  },
  LoginView: {
    signup: 'Rekisteröidy',
    login: 'Kirjaudu sisään',
    repeatPassword: 'Toista salasana',
    noAccount: 'Eikö sinulla ole tiliä?',
    haveAccount: 'Onko sinulla jo tili?',
    errorMessage: {
      emailInUse: 'Tämä sähköpostiosoite on jo käytössä. Kokeile kirjautua sisään.',
      passwordInUse:
        'Nämä kirjautumistiedot kuuluvat jo toiselle tilille. Kokeile kirjautua sisään.',
      credentialsUnknown: 'Sähköpostiosoite tai salasana on väärin. Yritä uudelleen.',
      passwordWrong: 'Salasana on väärin. Yritä uudelleen.',
      email: 'Tähän osoitteeseen on jo liitetty sähköpostitili. Kokeile kirjautua sillä.',
      google: 'Tähän sähköpostiosoitteeseen on jo liitetty Google-tili. Kokeile kirjautua sillä.',
      apple: 'Tähän sähköpostiosoitteeseen on jo liitetty Apple-tili. Kokeile kirjautua sillä.',
      unknown: 'Tapahtui tuntematon virhe. Yritä uudelleen',
    },
    SignUpButtons: {
      continue: 'Jatka',
      login: 'Kirjaudu sisään',
      signup: 'Rekisteröidy',
      continueGoogle: 'Jatka Googlella',
      continueApple: 'Jatka Applella',
    },
  },
  ImageModal: {
    type: {
      gradient: {
        title: 'Tekoälyn luoma kohtaus',
        desc: 'Tekoäly on luonut tämän kohtauksen aiempien keskustelujesi pohjalta.',
        ok: 'Selvä',
      },
      custom: {
        title: 'Tekoälyn luoma kuva',
        desc: 'Tämä kuva on tekoälyn luoma. Jos se on mielestäsi sopimaton, ilmoita siitä.',
        report: 'Ilmoita',
        ok: 'Ok',
      },
      predefined: {
        title: 'Tekoälyn luoma kuva',
        desc: 'Tämä tekoälyn luoma kuva kertoo lisää keskustelusta ja sen tapahtumapaikasta.',
        ok: 'Selvä',
      },
    },
  },
  LegalModal: {
    text: 'Olen lukenut ja hyväksyn <linkTerms>Palveluehdot</linkTerms> ja <linkPrivacy>Tietosuojakäytännön</linkPrivacy>.',
    checkbox: 'Hyväksyn',
    button: 'Jatka',
  },
  posTranslations: {
    adjective: 'adjektiivi',
    preposition: 'prepositio',
    adverb: 'adverbi',
    verb: 'verbi',
    conjunction: 'konjunktio',
    interjection: 'interjektio',
    noun: 'substantiivi',
    numeral: 'lukusana',
    particle: 'partikkeli',
    pronoun: 'pronomini',
    punctuation: 'välimerkki',
    symbol: 'symboli',
  },
  ActionSheets: {
    LegacySheet: {
      title: 'Iso päivitys!',
      great: 'Hienoa!',
      infos: {
        0: {
          title: 'Juuri sinulle',
          description:
            'Keskustelut kirjoitetaan nyt vain sinua varten, ja ne sopivat siihen, mitä opit.',
        },
        1: {
          title: 'Taidot',
          description:
            'Jokainen keskustelu harjoittaa muutamaa taitoa, ja näet, kuinka pitkälle olet päässyt.',
        },
        2: {
          title: 'Tasot',
          description: 'Opiskele maailmanlaajuisesti tunnustettujen CEFR-taitotasojen mukaan.',
        },
        3: {
          title: 'Putket ja merkit',
          description: 'Harjoittele säännöllisesti, niin kasvatat putkeasi ja ansaitset merkkejä.',
        },
      },
    },
    RebrandingSheet: {
      buttonGreat: 'Hienoa!',
      text: 'Uusi vuosi, uudet kujeet - sama tekoälytutor, vain uusi nimi ja ilme:',
      introductio1n: 'Tervetuloa, täällä {{appName}}',
    },
  },
  TutorBadge: {
    toast: 'Puhu tutorille omalla kielelläsi ({{knownLanguage}})',
    toastBack: 'Puhu keskustelukumppanillesi kielellä {{knownLanguage}}',
  },
  Tutorial: {
    0: {
      title: 'Tervetuloa, täällä {{appName}}!',
      description: 'Täällä voit harjoitella kieltä oman tekoälytutorisi kanssa',
    },
    1: {
      title: 'Harjoittele kieltä vapaissa keskusteluissa',
      description: 'Seuraa tekoälyn johdattelua tai ohjaa keskustelua vastauksillasi.',
    },
    2: {
      title: 'Kehitä taitojasi',
      description:
        'Jokainen keskustelu on räätälöity tietyille taidoille. Keskustelun jälkeen näet, kuinka paljon olet niissä kehittynyt.',
    },
    3: {
      title: 'Jumissa? Kysy tekoälytutoriltasi!',
      description: 'Tekoälytutor antaa palautetta kieliopistasi, ääntämisestäsi ja sanastostasi.',
    },
    continue: 'Jatka',
    start: 'Aloita!',
  },
};
