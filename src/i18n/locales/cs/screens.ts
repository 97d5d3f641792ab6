import { scriptedLines } from './scriptedLines';
import { streakLines } from './streakLines';

export const screens = {
  progress: {
    title: 'Pokrok',
    tabs: { skills: 'Dovednosti', vocabulary: 'Slovní zásoba' },
  },
  postChatStreak: {
    finish: 'Dokončení',
    warmUp: 'Zahřátí série',
    streakIncreaseText: { day: 'Den', streak: 'série' },
    tutorMessages: streakLines,
  },
  postChat: {
    title: 'Dobrá práce, tady je váš pokrok:',
    startLoading: 'Analyzuji vaši konverzaci.',
    error: 'Mám problém analyzovat vaši konverzaci.',
    errorDesc: 'Zkusím to později a váš pokrok aktualizuji na pozadí.',
    finish: 'Dokončit',
    continue: 'Pokračovat',
    loadingTexts: {
      0: 'Analýza konverzace.',
      1: 'Pěkný obrat...',
      2: 'Zajímavá volba slov...',
      3: 'Přesně tak...',
      4: 'Kontroluji, jak používáte časy...',
    },
  },
  app: {
    appNewVersionWarning1: {
      title: 'Je k dispozici nová verze',
      desc2: 'Získejte nejnovější verzi aplikace {{appName}} z obchodu s aplikacemi',
    },
    appVersionWarning1: {
      title: 'Kontrola verze',
      desc2:
        'Verzi aplikace se nám nepodařilo ověřit. Aplikaci {{appName}} můžete dál používat, ale může se chovat neočekávaně.\n\nPodívejte se do obchodu s aplikacemi, zda nejsou k dispozici aktualizace.',
    },
  },
  home: {
    placementDescription: 'Tady začíná vaše velká cesta za jazykem',
    degradedPerformance:
      'Aplikace teď běží pomaleji než obvykle. Vydržte prosím, pracujeme na nápravě.',
    maxUnfinishedConvos:
      'V jednom okamžiku můžete vygenerovat pouze {{maxUnfinishedConvos}} nedokončené chaty.',
    connectionError:
      'Něco se pokazilo. Zkontrolujte prosím připojení k internetu a aplikaci zavřete a znovu spusťte.',
  },
  emailVerification: {
    checkSpamModal: {
      title: 'Podívejte se do spamu',
      desc: 'Ověřovací e-mail někdy skončí ve spamu. Pokud ho nemůžete najít, podívejte se tam.',
      button: 'Podívám se do spamu',
      stillNothing: 'Nemohu ho najít',
    },
    helpEmail: {
      emailBody:
        'Dobrý den, nepřišel mi ověřovací e-mail. Můžete mi pomoci? Moje e-mailová adresa je',
      emailSubject: 'Nepřišel ověřovací e-mail',
    },
    title: 'Zkontrolujte svůj e-mail',
    description:
      'Chcete-li potvrdit svou e-mailovou adresu, klepněte na odkaz v e-mailu, který jsme zaslali na adresu <emailAddress></emailAddress',
    resend: 'Poslat e-mail znovu',
    emailSent: 'Ověřovací e-mail odeslán',
    errorUnknown: 'Došlo k neznámé chybě, zkuste to prosím později.',
    checkSpam: 'Nezapomeňte se podívat i do spamu.',
  },
  account: {
    statsCardSubtitles: {
      learnLanguage: 'právě se učíte',
      wordsUsed: 'použitá slova',
      wordsMastered: 'zvládnutá slovíčka',
      streak: 'Série',
      skillsMastered: 'zvládnuté dovednosti',
      achievements: 'úspěchy',
    },
  },
  accountSettings: {
    index: {
      tabLabels: {
        credentials: 'Pověření',
        feedback: 'Zpětná vazba',
        language: 'Jazyk',
        display: 'Režim',
        notifications: 'Oznámení',
        privacy: 'Ochrana osobních údajů',
      },
    },
  },
  progressOverview: {
    proficiencyLevels: {
      started: 'Začaté',
      mastered: 'Zvládnuté',
      learning: 'Učení',
      favorite: 'Oblíbené',
    },
    buttons: { practiceVocabulary: 'Procvičit slova ze skupiny "{{level}}"' },
    nothing: 'Zatím tu nic není. Procvičujte dál!',
    nothingFavorite: 'Zatím nemáte žádná oblíbená slova. Přidáte je klepnutím na hvězdičku.',
  },
  signup: {
    login: { title: 'Vítejte', desc: 'Rádi vás zase vidíme.' },
    signup: { title: 'Vítejte', desc: 'Jsme rádi, že jste tu.' },
    tryIt: 'Vyzkoušet bez účtu',
  },
  chat: {
    prepare: {
      studyPhase2: { finish1: 'Zpět na přehled pokroku' },
      studyTypeFlashCards: {
        title1: 'Doplňte chybějící slova',
        restart: 'Začít znovu',
        more: 'Více',
        backTitleMadeIt: 'Dokázal jsi to! 😊',
        loadingDesc: 'Načítáme vaše cvičení, chvilku strpení.',
        backTitleFirstTry: 'Na první pokus jste získali {{count}} správných slov.',
        backTitleCorrect: 'Právě jste si procvičili {{count}} slov.',
        backDescPractice: 'Chcete procvičit další slova, nebo se vrátit?',
      },
    },
    index: {
      startNew: 'Nová konverzace',
      continueButton: 'Pokračovat',
      reviewButton: 'Rekapitulace',
      skipButton: 'Přeskočit',
      leaveButton: 'Dokončit',
      questionButton: 'Mám dotaz',
      micRecommendation: 'Velmi doporučujeme používat mikrofon',
      autorecord2: '⚙️ V <b>nastavení</b> můžete zapnout nebo vypnout automatické nahrávání.',
      acceptPermissionButton: 'Povolit',
      rejectPermissionButton: 'Teď ne',
      backAlertModal: {
        title: 'Opravdu?',
        descNotFinish: 'Ukončíte konverzaci, aniž byste ji dokončili.',
        descFinish: 'Opustíte konverzaci a přejdete k její rekapitulaci',
        descHome: 'Opustíte konverzaci a přejdete na domovskou stránku',
        cancel: 'Zrušit',
        ok2: 'Ukončit',
      },
      hardcodedResponses: scriptedLines,
    },
  },
};
