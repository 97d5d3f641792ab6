/*
 * Supplies the Romanian interface text as one nested object, grouped by screen and then by the
 * part of the screen where the text appears, so a string is reached by its key path, such as
 * home.connectionError. Nearly all of the text is written inline as plain literals. Two branches
 * are filled by reference from sibling modules instead: the streak lines sit under postChatStreak
 * and the scripted lines under chat.index, so their wording is edited in those modules while their
 * place in the tree is decided here. Nothing is computed beyond building the object once, when the
 * module loads.
 */
import { scriptedLines } from './scriptedLines';
import { streakLines } from './streakLines';

/**
 * Key names form the lookup path, so digits in names like desc2 or finish1 must stay when wording
 * changes. Text in double braces is a slot to be filled and must be kept letter for letter: with
 * count 3, backTitleCorrect reads "Tocmai ai exersat 3 cuvinte." Values are typed as plain
 * strings, so the compiler won't notice a misspelled slot or a broken b tag. loadingTexts is an
 * object with keys 0 to 4, not an array, so it has no length or array methods. The two
 * streakIncreaseText values are fragments of one phrase and need rewording together.
 */
export const screens = {
  progress: {
    title: 'Progresul',
    tabs: { skills: 'Competențe', vocabulary: 'Vocabular' },
  },
  postChatStreak: {
    finish: 'Încheiați',
    warmUp: 'Încălzire pentru serie',
    streakIncreaseText: { day: 'Ziua', streak: 'la rând' },
    tutorMessages: streakLines,
  },
  postChat: {
    title: 'Bună treabă, iată progresul tău:',
    startLoading: 'Analizez conversația voastră.',
    error: 'Am probleme în a analiza conversația voastră.',
    errorDesc: 'Voi încerca din nou mai târziu și vă voi actualiza progresul în fundal.',
    finish: 'Termină',
    continue: 'Continuați',
    loadingTexts: {
      0: 'Analizez conversația dumneavoastră.',
      1: 'Hmm, a fost pronunțată corect?',
      2: 'Frumos spus!',
      3: 'Interesantă alegere de vocabular.',
      4: 'La fix!',
    },
  },
  app: {
    appNewVersionWarning1: {
      title: 'Noua versiune disponibilă',
      desc2: 'Descărcați cea mai nouă versiune de {{appName}} din magazinul de aplicații',
    },
    appVersionWarning1: {
      title: 'Verificarea versiunii',
      desc2:
        'Nu am putut verifica versiunea aplicației. Puteți utiliza în continuare {{appName}}, dar este posibil să se comporte neașteptat.\n\nCăutați actualizări în magazinul de aplicații.',
    },
  },
  home: {
    placementDescription: 'Acesta este începutul marii tale călătorii de învățare',
    degradedPerformance:
      'Aplicația funcționează mai lent decât de obicei. Vă rugăm să aveți răbdare până rezolvăm problema.',
    maxUnfinishedConvos:
      'Puteți genera doar {{maxUnfinishedConvos}} conversații neterminate în același timp.',
    connectionError:
      'Ceva nu a mers bine. Verificați conexiunea la internet, apoi închideți și reporniți aplicația.',
  },
  emailVerification: {
    checkSpamModal: {
      title: 'Verificați dosarul de spam',
      desc: 'Uneori, e-mailul de verificare ajunge în dosarul de spam. Căutați-l acolo dacă nu îl găsiți.',
      button: 'Voi verifica în spam',
      stillNothing: 'Nu-l găsesc',
    },
    helpEmail: {
      emailBody:
        'Bună!, Nu am primit e-mailul de verificare. Mă puteți ajuta? Adresa mea de e-mail este',
      emailSubject: 'E-mail de verificare neprimit',
    },
    title: 'Verificați e-mailul dvs',
    description:
      'Pentru a vă confirma adresa de e-mail, apăsați pe link-ul din e-mailul pe care l-am trimis la <emailAddress></emailAddress',
    resend: 'Trimiteți din nou e-mailul',
    emailSent: 'E-mailul de verificare a fost trimis',
    errorUnknown: 'A apărut o eroare necunoscută, încercați din nou mai târziu.',
    checkSpam: 'Verificați și dosarul de spam.',
  },
  account: {
    statsCardSubtitles: {
      learnLanguage: 'studiați în prezent',
      wordsUsed: 'cuvinte folosite',
      wordsMastered: 'cuvinte stăpânite',
      streak: 'Serie',
      skillsMastered: 'abilități stăpânite',
      achievements: 'realizări',
    },
  },
  accountSettings: {
    index: {
      tabLabels: {
        credentials: 'Date de conectare',
        feedback: 'Feedback',
        language: 'Limba',
        display: 'Mod',
        notifications: 'Notificări',
        privacy: 'Confidențialitate',
      },
    },
  },
  progressOverview: {
    proficiencyLevels: {
      started: 'Începute',
      mastered: 'Stăpânite',
      learning: 'Învățare',
      favorite: 'Favorite',
    },
    buttons: { practiceVocabulary: 'Exersați cuvintele din "{{level}}"' },
    nothing: 'Încă nu este nimic aici. Continuați să exersați!',
    nothingFavorite:
      'Nu aveți încă cuvinte favorite. Apăsați pe stea pentru a le adăuga la favorite.',
  },
  signup: {
    login: { title: 'Bine ați venit', desc: 'Mă bucur să vă revăd.' },
    signup: { title: 'Bine ați venit', desc: 'Ne bucurăm să vă avem aici.' },
    tryIt: 'Încercați fără un cont',
  },
  chat: {
    prepare: {
      studyPhase2: { finish1: 'Înapoi la prezentarea generală a progresului' },
      studyTypeFlashCards: {
        title1: 'Completați spațiile goale',
        restart: 'Reporniți',
        more: 'Mai multe',
        backTitleMadeIt: 'Ai reușit! 😊',
        loadingDesc: 'Îți încărcăm exercițiul, lasă-ne o secundă.',
        backTitleFirstTry: 'Ați nimerit {{count}} cuvinte corecte din prima încercare.',
        backTitleCorrect: 'Tocmai ai exersat {{count}} cuvinte.',
        backDescPractice: 'Doriți să mai exersați câteva cuvinte sau să vă întoarceți?',
      },
    },
    index: {
      startNew: 'Conversație nouă',
      continueButton: 'Continuați',
      reviewButton: 'Revizuiți',
      skipButton: 'Săriți peste',
      leaveButton: 'Încheiați',
      questionButton: 'Am o întrebare',
      micRecommendation: 'Vă recomandăm cu căldură să folosiți microfonul',
      autorecord2: '⚙️ În <b>setări</b> puteți activa sau dezactiva înregistrarea automată.',
      acceptPermissionButton: 'Permiteți',
      rejectPermissionButton: 'Nu acum',
      backAlertModal: {
        title: 'Sigur doriți asta?',
        descNotFinish: 'Veți încheia conversația fără să o finalizați.',
        descFinish: 'Veți ieși din conversație și veți trece la revizuire',
        descHome: 'Veți ieși din conversație și veți trece la pagina principală',
        cancel: 'Anulați',
        ok2: 'Încheiați',
      },
      hardcodedResponses: scriptedLines,
    },
  },
};
