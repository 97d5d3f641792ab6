import { scriptedLines } from './scriptedLines';
import { streakLines } from './streakLines';

export const screens = {
  progress: {
    title: 'Πρόοδος',
    tabs: { skills: 'Δεξιότητες', vocabulary: 'Λεξιλόγιο' },
  },
  postChatStreak: {
    finish: 'Τέλος',
    warmUp: 'Προθέρμανση για το σερί',
    streakIncreaseText: { day: 'Ημέρα', streak: 'του σερί' },
    tutorMessages: streakLines,
  },
  postChat: {
    title: 'Καλή δουλειά, δείτε την πρόοδό σας:',
    startLoading: 'Αναλύω τη συζήτησή σας.',
    error: 'Δυσκολεύομαι να αναλύσω τη συζήτησή σας.',
    errorDesc: 'Θα προσπαθήσω ξανά αργότερα και θα ενημερώσω την πρόοδό σας στο παρασκήνιο.',
    finish: 'Τέλος',
    continue: 'Συνεχίστε',
    loadingTexts: {
      0: 'Αναλύω τη συζήτησή σας.',
      1: 'Χμμ, να δω αν αυτό προφέρθηκε σωστά...',
      2: 'Ωραία διατύπωση...',
      3: 'Ενδιαφέρουσα επιλογή λέξεων...',
      4: 'Ακριβώς...',
    },
  },
  app: {
    appNewVersionWarning1: {
      title: 'Διαθέσιμη νέα έκδοση',
      desc2: 'Αποκτήστε την τελευταία έκδοση του {{appName}} από το κατάστημα εφαρμογών σας',
    },
    appVersionWarning1: {
      title: 'Έλεγχος έκδοσης',
      desc2:
        'Δεν μπορέσαμε να επαληθεύσουμε την έκδοση της εφαρμογής σας. Μπορείτε ακόμα να χρησιμοποιήσετε την {{appName}}, αλλά ενδέχεται να συμπεριφερθεί απροσδόκητα.\n\nΦροντίστε να ελέγχετε το κατάστημα εφαρμογών για ενημερώσεις.',
    },
  },
  home: {
    placementDescription: 'Εδώ ξεκινά το μεγάλο σας ταξίδι στη μάθηση',
    degradedPerformance:
      'Η εφαρμογή λειτουργεί πιο αργά από το συνηθισμένο. Κάντε λίγη υπομονή όσο λύνουμε το πρόβλημα.',
    maxUnfinishedConvos:
      'Μπορείτε να δημιουργήσετε μόνο {{maxUnfinishedConvos}} μη ολοκληρωμένες συνομιλίες κάθε φορά.',
    connectionError:
      'Κάτι πήγε στραβά. Ελέγξτε τη σύνδεσή σας στο διαδίκτυο, κλείστε και επανεκκινήστε την εφαρμογή.',
  },
  emailVerification: {
    checkSpamModal: {
      title: 'Ελέγξτε τα ανεπιθύμητα',
      desc: 'Μερικές φορές το email επαλήθευσης καταλήγει στα ανεπιθύμητα. Κοιτάξτε εκεί αν δεν το βρίσκετε.',
      button: 'Θα δω τα ανεπιθύμητα',
      stillNothing: 'Δεν το βρίσκω',
    },
    helpEmail: {
      emailBody:
        'Γεια σας! Δεν έλαβα το email επαλήθευσης και θα ήθελα τη βοήθειά σας. Η διεύθυνση email μου είναι',
      emailSubject: 'Δεν έλαβα το email επαλήθευσης',
    },
    title: 'Επαληθεύστε το email σας για να συνεχίσετε',
    description:
      'Για να επιβεβαιώσετε τη διεύθυνση email σας, πατήστε το σύνδεσμο στο email που στείλαμε στο <emailAddress></emailAddress',
    resend: 'Νέα αποστολή email',
    emailSent: 'Το email επαλήθευσης στάλθηκε',
    errorUnknown: 'Εμφανίστηκε ένα άγνωστο σφάλμα, παρακαλούμε προσπαθήστε ξανά αργότερα.',
    checkSpam: 'Ελέγξτε και τον φάκελο με τα ανεπιθύμητα.',
  },
  account: {
    statsCardSubtitles: {
      learnLanguage: 'μαθαίνετε τώρα',
      wordsUsed: 'λέξεις που χρησιμοποιούνται',
      wordsMastered: 'λέξεις που κατακτήθηκαν',
      streak: 'Σερί',
      skillsMastered: 'δεξιότητες που κατακτήθηκαν',
      achievements: 'επιτεύγματα',
    },
  },
  accountSettings: {
    index: {
      tabLabels: {
        credentials: 'Διαπιστευτήρια',
        feedback: 'Ανατροφοδότηση',
        language: 'Γλώσσα',
        display: 'Λειτουργία',
        notifications: 'Ειδοποιήσεις',
        privacy: 'Απόρρητο',
      },
    },
  },
  progressOverview: {
    proficiencyLevels: {
      started: 'Ξεκίνησε',
      mastered: 'Κατακτημένες',
      learning: 'Μάθηση',
      favorite: 'Αγαπημένα',
    },
    buttons: { practiceVocabulary: 'Εξάσκηση λέξεων σε "{{level}}"' },
    nothing: 'Δεν υπάρχει κάτι εδώ ακόμα. Συνεχίστε την εξάσκηση!',
    nothingFavorite:
      'Δεν έχετε αγαπημένες λέξεις ακόμα. Πατήστε το αστέρι για να τις προσθέσετε στα αγαπημένα σας.',
  },
  signup: {
    login: { title: 'Καλώς ήρθατε', desc: 'Χαιρόμαστε που σας ξαναβλέπουμε.' },
    signup: { title: 'Καλώς ήρθατε', desc: 'Χαιρόμαστε που είστε εδώ.' },
    tryIt: 'Δοκιμή χωρίς λογαριασμό',
  },
  chat: {
    prepare: {
      studyPhase2: { finish1: 'Πίσω στην πρόοδο' },
      studyTypeFlashCards: {
        title1: 'Συμπληρώστε τα κενά',
        restart: 'Από την αρχή',
        more: 'Περισσότερα',
        backTitleMadeIt: 'Τα καταφέρατε! 😊',
        loadingDesc: 'Φορτώνουμε την άσκησή σας, μια στιγμή.',
        backTitleFirstTry: 'Βρήκατε {{count}} λέξεις σωστά με την πρώτη προσπάθεια.',
        backTitleCorrect: 'Μόλις εξασκήθηκες σε {{count}} λέξεις.',
        backDescPractice: 'Εξασκηθείτε σε περισσότερες λέξεις ή επιστρέψτε.',
      },
    },
    index: {
      startNew: 'Νέα συζήτηση',
      continueButton: 'Συνεχίστε',
      reviewButton: 'Ανασκόπηση',
      skipButton: 'Παράλειψη',
      leaveButton: 'Τέλος',
      questionButton: 'Έχω μια ερώτηση',
      micRecommendation: 'Συνιστούμε θερμά τη χρήση του μικροφώνου',
      autorecord2:
        '⚙️ Στις <b>ρυθμίσεις</b>, μπορείτε να ενεργοποιήσετε ή να απενεργοποιήσετε την αυτόματη εγγραφή.',
      acceptPermissionButton: 'Αποδοχή',
      rejectPermissionButton: 'Όχι τώρα',
      backAlertModal: {
        title: 'Είσαι σίγουρος;',
        descNotFinish: 'Θα τερματίσετε τη συζήτηση χωρίς να την ολοκληρώσετε.',
        descFinish: 'Θα βγείτε από τη συζήτηση και θα πάτε στην ανασκόπηση',
        descHome: 'Θα βγείτε από τη συζήτηση και θα πάτε στην αρχική σελίδα',
        cancel: 'Ακύρωση',
        ok2: 'Τέλος',
      },
      hardcodedResponses: scriptedLines,
    },
  },
};
