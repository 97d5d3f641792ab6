/*
 * Supplies the Slovenian wording for screens as one nested constant, with no functions and no
 * logic of its own. Text is reached by walking the keys, for example screens.home.connectionError.
 * Two branches are not written inline: streakLines is mounted at postChatStreak.tutorMessages and
 * scriptedLines at chat.index.hardcodedResponses, so edits to those lines belong in the imported
 * modules. Both are attached by reference when the module loads, not copied, so a runtime change
 * to either object would also show through screens.
 */
import { scriptedLines } from './scriptedLines';
import { streakLines } from './streakLines';

/**
 * Key paths are the contract here: translate values, but keep keys exactly, including digits as in
 * desc2 or finish1. Names in double braces are slots to be filled before display; with level set
 * to Učenje, practiceVocabulary reads Vadite besede v "Učenje". Strings are typed as plain string,
 * so the compiler will not notice a misspelt slot or a lost tag. The emailAddress pair in
 * emailVerification.description is empty because the address goes between its tags. loadingTexts
 * is an object keyed 0 to 4, not an array, so it has no length or map.
 */
export const screens = {
  progress: {
    title: 'Napredek',
    tabs: { skills: 'Spretnosti', vocabulary: 'Besedišče' },
  },
  postChatStreak: {
    finish: 'Zaključek',
    warmUp: 'Ogrevanje za niz',
    streakIncreaseText: { day: 'Dan', streak: 'zapored' },
    tutorMessages: streakLines,
  },
  postChat: {
    title: 'Dobro opravljeno, tukaj je vaš napredek:',
    startLoading: 'Analiziram vaš pogovor.',
    error: 'Težko analiziram vaš pogovor.',
    errorDesc: 'Pozneje bom poskusil še enkrat in vaš napredek posodobil v ozadju.',
    finish: 'Zaključite',
    continue: 'Nadaljuj',
    loadingTexts: {
      0: 'Analiziranje pogovora.',
      1: 'Hmm, ali je bilo to pravilno izgovorjeno?',
      2: 'Lep stavčni obrat!',
      3: 'Zanimiva izbira besedišča.',
      4: 'Prava pika na i!',
    },
  },
  app: {
    appNewVersionWarning1: {
      title: 'Na voljo je nova različica',
      desc2: 'Prenesite najnovejšo različico aplikacije {{appName}} iz trgovine z aplikacijami',
    },
    appVersionWarning1: {
      title: 'Preverjanje različice',
      desc2:
        'Nismo mogli preveriti različice vaše aplikacije. Aplikacijo {{appName}} lahko še vedno uporabljate, vendar morda ne bo delovala po pričakovanjih.\n\nV trgovini z aplikacijami preverite, ali so na voljo posodobitve.',
    },
  },
  home: {
    placementDescription: 'Tu se začne vaše veliko učno popotovanje',
    degradedPerformance:
      'Aplikacija trenutno deluje počasneje. Prosimo za malo potrpljenja, medtem ko odpravljamo težave.',
    maxUnfinishedConvos:
      'Hkrati lahko ustvarite največ {{maxUnfinishedConvos}} nedokončane klepete.',
    connectionError:
      'Nekaj je šlo narobe. Preverite internetno povezavo ter zaprite in znova zaženite aplikacijo.',
  },
  emailVerification: {
    checkSpamModal: {
      title: 'Preverite mapo za neželeno pošto',
      desc: 'Potrditveno sporočilo včasih zaide med neželeno pošto. Če ga ne najdete, poglejte tudi tja.',
      button: 'Preveril bom',
      stillNothing: 'Ne najdem ga',
    },
    helpEmail: {
      emailBody:
        'Pozdravljeni!, nisem prejel potrditvenega e-poštnega sporočila. Mi lahko pomagate? Moj e-poštni naslov je',
      emailSubject: 'Potrditveno sporočilo ni prispelo',
    },
    title: 'Preverite svoje e-poštno sporočilo',
    description:
      'Za potrditev e-poštnega naslova tapnite povezavo v sporočilu, ki smo ga poslali na <emailAddress></emailAddress>',
    resend: 'Ponovno pošljite e-pošto',
    emailSent: 'Potrditveno sporočilo je poslano',
    errorUnknown: 'Prišlo je do neznane napake, poskusite znova pozneje.',
    checkSpam: 'Preverite tudi mapo za neželeno pošto.',
  },
  account: {
    statsCardSubtitles: {
      learnLanguage: 'trenutno se učite',
      wordsUsed: 'uporabljene besede',
      wordsMastered: 'usvojene besede',
      streak: 'Niz',
      skillsMastered: 'osvojene spretnosti',
      achievements: 'dosežki',
    },
  },
  accountSettings: {
    index: {
      tabLabels: {
        credentials: 'Podatki za prijavo',
        feedback: 'Povratne informacije',
        language: 'Jezik',
        display: 'Način',
        notifications: 'Obvestila',
        privacy: 'Zasebnost',
      },
    },
  },
  progressOverview: {
    proficiencyLevels: {
      started: 'Začetek',
      mastered: 'Osvojeno',
      learning: 'Učenje',
      favorite: 'Najljubše',
    },
    buttons: { practiceVocabulary: 'Vadite besede v "{{level}}"' },
    nothing: 'Tu še ni ničesar za videti. Še naprej vadite!',
    nothingFavorite: 'Med najljubšimi še nimate besed. Dodate jih s klikom na zvezdico.',
  },
  signup: {
    login: { title: 'Dobrodošli', desc: 'Lepo vas je spet videti.' },
    signup: { title: 'Dobrodošli', desc: 'Lepo je, da ste tukaj.' },
    tryIt: 'Poskusite brez računa',
  },
  chat: {
    prepare: {
      studyPhase2: { finish1: 'Nazaj na pregled napredka' },
      studyTypeFlashCards: {
        title1: 'Izpolnite prazna mesta',
        restart: 'Ponovni zagon',
        more: 'Več',
        backTitleMadeIt: 'Uspelo ti je! 😊',
        loadingDesc: 'Nalagamo vašo vajo, dajte ji trenutek časa.',
        backTitleFirstTry: 'V prvem poskusu ste pravilno rešili {{count}} besed.',
        backTitleCorrect: 'Pravkar si vadil {{count}} besed.',
        backDescPractice: 'Želite vaditi še več besed ali se vrniti?',
      },
    },
    index: {
      startNew: 'Nov pogovor',
      continueButton: 'Nadaljujte',
      reviewButton: 'Pregled',
      skipButton: 'Preskočite',
      leaveButton: 'Zaključite',
      questionButton: 'Imam vprašanje',
      micRecommendation: 'Toplo priporočamo uporabo mikrofona',
      autorecord2: '⚙️ V <b>nastavitvah</b> lahko vklopite ali izklopite samodejno snemanje.',
      acceptPermissionButton: 'Dovolite',
      rejectPermissionButton: 'Ne zdaj',
      backAlertModal: {
        title: 'Ste prepričani?',
        descNotFinish: 'Pogovor boste zaključili, ne da bi ga dokončali.',
        descFinish: 'Zapustili boste pogovor in odprli pregled',
        descHome: 'Zapustili boste pogovor in odprli domačo stran',
        cancel: 'Prekličite',
        ok2: 'Zaključite',
      },
      hardcodedResponses: scriptedLines,
    },
  },
};
