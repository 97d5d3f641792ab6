/*
 * Gathers the Finnish texts of the app's screens into one nested object, with a branch for each
 * area such as progress, post-chat results, home, account, signup and chat. A text is reached by
 * its key path, so the paths are the contract with the code that shows them, while the Finnish
 * wording can change freely. Two branches are not written inline: the imported streakLines and
 * scriptedLines are attached by reference, so an edit to either shows up under this object too.
 * Nothing here runs logic or fills in values; the strings are still templates when they leave this
 * module.
 */
import { scriptedLines } from './scriptedLines';
import { streakLines } from './streakLines';

/**
 * Names in double braces, such as appName, maxUnfinishedConvos, level and count, are slots that
 * must keep their exact spelling, because a translated or renamed slot no longer matches the value
 * supplied for it. With count 3, backTitleFirstTry reads "Sait 3 sanaa oikein ensimmäisellä
 * yrityksellä." The emailAddress element in emailVerification.description is empty on purpose of
 * position: it marks where the address belongs in the sentence, so it has to stay even though it
 * holds no text.
 */
export const screens = {
  progress: {
    title: 'Edistyminen',
    tabs: { skills: 'Taidot', vocabulary: 'Sanasto' },
  },
  postChatStreak: {
    finish: 'Valmis',
    warmUp: 'Putken lämmittely',
    streakIncreaseText: { day: 'Päivä', streak: 'putkeen' },
    tutorMessages: streakLines,
  },
  postChat: {
    title: 'Hyvää työtä, tässä edistymisesi:',
    startLoading: 'Analysoin keskusteluanne.',
    error: 'Minulla on vaikeuksia analysoida keskusteluanne.',
    errorDesc: 'Yritän myöhemmin uudelleen ja päivitän edistymisesi taustalla.',
    finish: 'Valmis',
    continue: 'Jatka',
    loadingTexts: {
      0: 'Analysoidaan keskustelua...',
      1: 'Hmm, äännettiinköhän tuo oikein...',
      2: 'Hieno ilmaus...',
      3: 'Kiinnostava sanavalinta...',
      4: 'Juuri näin...',
    },
  },
  app: {
    appNewVersionWarning1: {
      title: 'Uusi versio saatavilla',
      desc2: 'Hae {{appName}}-sovelluksen uusin versio sovelluskaupastasi',
    },
    appVersionWarning1: {
      title: 'Version tarkistus',
      desc2:
        'Emme voineet tarkistaa sovelluksesi versiota. {{appName}} on yhä käytettävissä, mutta se voi toimia odottamattomasti.\n\nTarkista päivitykset sovelluskaupasta.',
    },
  },
  home: {
    placementDescription: 'Tästä alkaa suuri oppimismatkasi',
    degradedPerformance:
      'Palvelu toimii nyt tavallista hitaammin. Odottakaa hetki, kun korjaamme ongelmaa.',
    maxUnfinishedConvos:
      'Sinulla voi olla kerrallaan enintään {{maxUnfinishedConvos}} keskeneräistä keskustelua.',
    connectionError:
      'Jokin meni vikaan. Tarkista internetyhteytesi, sulje sovellus ja käynnistä se uudelleen.',
  },
  emailVerification: {
    checkSpamModal: {
      title: 'Tarkista roskapostikansio',
      desc: 'Joskus vahvistusviesti päätyy roskapostiin. Katso sieltä, jos et löydä sitä.',
      button: 'Tarkistan roskapostin',
      stillNothing: 'En löydä sitä',
    },
    helpEmail: {
      emailBody: 'Hei! En ole saanut vahvistusviestiä. Voitteko auttaa? Sähköpostiosoitteeni on',
      emailSubject: 'Vahvistusviesti ei ole saapunut',
    },
    title: 'Vahvista sähköpostisi jatkaaksesi',
    description:
      'Vahvista sähköpostiosoitteesi napauttamalla linkkiä viestissä, jonka lähetimme osoitteeseen <emailAddress></emailAddress>',
    resend: 'Lähetä viesti uudelleen',
    emailSent: 'Vahvistusviesti lähetetty',
    errorUnknown: 'Tapahtui tuntematon virhe, yritä myöhemmin uudelleen.',
    checkSpam: 'Muista tarkistaa myös roskapostikansio.',
  },
  account: {
    statsCardSubtitles: {
      learnLanguage: 'opiskelet nyt',
      wordsUsed: 'käytetyt sanat',
      wordsMastered: 'opitut sanat',
      streak: 'Putki',
      skillsMastered: 'opitut taidot',
      achievements: 'saavutukset',
    },
  },
  accountSettings: {
    index: {
      tabLabels: {
        credentials: 'Tunnukset',
        feedback: 'Palaute',
        language: 'Kieli',
        display: 'Tila',
        notifications: 'Ilmoitukset',
        privacy: 'Yksityisyys',
      },
    },
  },
  progressOverview: {
    proficiencyLevels: {
      started: 'Aloitettu',
      mastered: 'Hallussa',
      learning: 'Opettelussa',
      favorite: 'Suosikit',
    },
    buttons: { practiceVocabulary: 'Harjoittele sanoja: "{{level}}"' },
    nothing: 'Täällä ei ole vielä mitään. Jatka harjoittelua!',
    nothingFavorite:
      'Sinulla ei ole vielä suosikkisanoja. Lisää sanoja suosikkeihin napauttamalla tähteä.',
  },
  signup: {
    login: { title: 'Tervetuloa', desc: 'Mukava nähdä sinut taas.' },
    signup: { title: 'Tervetuloa', desc: 'Hienoa, että olet täällä.' },
    tryIt: 'Kokeile ilman tiliä',
  },
  chat: {
    prepare: {
      studyPhase2: { finish1: 'Takaisin edistymiseen' },
      studyTypeFlashCards: {
        title1: 'Täydennä aukot',
        restart: 'Aloita alusta',
        more: 'Lisää',
        backTitleMadeIt: 'Onnistuit! 😊',
        loadingDesc: 'Lataamme harjoitustasi, pieni hetki.',
        backTitleFirstTry: 'Sait {{count}} sanaa oikein ensimmäisellä yrityksellä.',
        backTitleCorrect: 'Harjoittelit juuri {{count}} sanaa.',
        backDescPractice: 'Haluatko harjoitella lisää sanoja vai palata takaisin?',
      },
    },
    index: {
      startNew: 'Uusi keskustelu',
      continueButton: 'Jatka',
      reviewButton: 'Kertaa',
      skipButton: 'Ohita',
      leaveButton: 'Lopeta',
      questionButton: 'Minulla on kysymys',
      micRecommendation: 'Suosittelemme lämpimästi mikrofonin käyttöä',
      autorecord2:
        '⚙️ <b>Asetuksissa</b> voit ottaa automaattisen äänityksen käyttöön tai pois käytöstä.',
      acceptPermissionButton: 'Salli',
      rejectPermissionButton: 'Ei nyt',
      backAlertModal: {
        title: 'Oletko varma?',
        descNotFinish: 'Lopetat keskustelun kesken.',
        descFinish: 'Poistut keskustelusta ja siirryt kertaukseen',
        descHome: 'Poistut keskustelusta ja siirryt etusivulle',
        cancel: 'Peruuta',
        ok2: 'Lopeta',
      },
      hardcodedResponses: scriptedLines,
    },
  },
};
