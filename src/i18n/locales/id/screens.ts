import { scriptedLines } from './scriptedLines';
import { streakLines } from './streakLines';

export const screens = {
  progress: {
    title: 'Kemajuan',
    tabs: { skills: 'Keterampilan', vocabulary: 'Kosakata' },
  },
  postChatStreak: {
    finish: 'Selesai',
    warmUp: 'Pemanasan Streak',
    streakIncreaseText: { day: 'Hari', streak: 'Streak' },
    tutorMessages: streakLines,
  },
  postChat: {
    title: 'Kerja bagus, inilah kemajuan Anda:',
    startLoading: 'Saya sedang menganalisis percakapan Anda.',
    error: 'Saya kesulitan menganalisis percakapan Anda.',
    errorDesc: 'Saya akan mencoba lagi nanti dan memperbarui kemajuan Anda di latar belakang.',
    finish: 'Selesai',
    continue: 'Lanjutkan',
    loadingTexts: {
      0: 'Hmm, apakah pengucapannya sudah benar...',
      1: 'Ungkapan yang bagus...',
      2: 'Pilihan kata yang menarik...',
      3: 'Tepat sekali...',
      4: 'Saya memeriksa penggunaan bentuk waktu Anda...',
    },
  },
  app: {
    appNewVersionWarning1: {
      title: 'Versi baru tersedia',
      desc2: 'Dapatkan versi terbaru {{appName}} dari toko aplikasi Anda',
    },
    appVersionWarning1: {
      title: 'Pemeriksaan versi',
      desc2:
        'Kami tidak dapat memverifikasi versi aplikasi Anda. Anda tetap bisa menggunakan {{appName}}, tetapi mungkin ada yang tidak berjalan semestinya.\nPastikan untuk memeriksa pembaruan di toko aplikasi.',
    },
  },
  home: {
    placementDescription: 'Inilah awal perjalanan belajar Anda yang hebat',
    degradedPerformance: 'Kinerja aplikasi sedang menurun. Mohon tunggu selagi kami mengatasinya.',
    maxUnfinishedConvos:
      'Anda hanya bisa membuat {{maxUnfinishedConvos}} obrolan yang belum selesai sekaligus.',
    connectionError:
      'Terjadi kesalahan. Periksa koneksi internet Anda, lalu tutup dan buka kembali aplikasi.',
  },
  emailVerification: {
    checkSpamModal: {
      title: 'Periksa folder spam Anda',
      desc: 'Terkadang email verifikasi masuk ke folder spam. Periksalah di sana jika Anda tidak menemukannya.',
      button: 'Saya akan periksa spam',
      stillNothing: 'Saya tidak menemukannya',
    },
    helpEmail: {
      emailBody:
        'Halo! Saya belum menerima email verifikasi. Bisakah Anda membantu saya? Alamat email saya adalah',
      emailSubject: 'Email Verifikasi Tidak Diterima',
    },
    title: 'Verifikasi email Anda untuk melanjutkan',
    description:
      'Untuk mengonfirmasi alamat email Anda, ketuk tautan dalam email yang kami kirim ke <emailAddress></emailAddress>',
    resend: 'Kirim Ulang Email',
    emailSent: 'Email verifikasi terkirim',
    errorUnknown: 'Terjadi kesalahan yang tidak diketahui, silakan coba lagi nanti.',
    checkSpam: 'Jangan lupa periksa juga folder spam Anda.',
  },
  account: {
    statsCardSubtitles: {
      learnLanguage: 'sedang dipelajari',
      wordsUsed: 'kata digunakan',
      wordsMastered: 'kata dikuasai',
      streak: 'Beruntun',
      skillsMastered: 'keterampilan dikuasai',
      achievements: 'pencapaian',
    },
  },
  accountSettings: {
    index: {
      tabLabels: {
        credentials: 'Data Akun',
        feedback: 'Masukan',
        language: 'Bahasa',
        display: 'Mode',
        notifications: 'Notifikasi',
        privacy: 'Privasi',
      },
    },
  },
  progressOverview: {
    proficiencyLevels: {
      started: 'Dimulai',
      mastered: 'Dikuasai',
      learning: 'Dipelajari',
      favorite: 'Favorit',
    },
    buttons: { practiceVocabulary: 'Latih kata dalam "{{level}}"' },
    nothing: 'Belum ada apa-apa di sini. Teruslah berlatih!',
    nothingFavorite:
      'Anda belum punya kata favorit. Ketuk ikon bintang untuk menambahkannya ke favorit.',
  },
  signup: {
    login: { title: 'Selamat datang', desc: 'Senang bertemu Anda lagi.' },
    signup: { title: 'Selamat datang', desc: 'Senang Anda ada di sini.' },
    tryIt: 'Coba tanpa Akun',
  },
  chat: {
    prepare: {
      studyPhase2: { finish1: 'Kembali ke kemajuan' },
      studyTypeFlashCards: {
        title1: 'Isi bagian yang kosong',
        restart: 'Ulangi',
        more: 'Lagi',
        backTitleMadeIt: 'Anda berhasil! 😊',
        loadingDesc: 'Kami sedang memuat latihan Anda, tunggu sebentar.',
        backTitleFirstTry: 'Anda menjawab {{count}} kata dengan benar pada percobaan pertama.',
        backTitleCorrect: 'Anda baru saja melatih {{count}} kata.',
        backDescPractice: 'Anda ingin melatih kata lain atau kembali?',
      },
    },
    index: {
      startNew: 'Percakapan baru',
      continueButton: 'Lanjutkan',
      reviewButton: 'Tinjau',
      skipButton: 'Lewati',
      leaveButton: 'Selesai',
      questionButton: 'Saya punya pertanyaan',
      micRecommendation: 'Sangat disarankan menggunakan mikrofon',
      autorecord2:
        '⚙️ Di <b>pengaturan</b>, Anda bisa menyalakan atau mematikan perekaman otomatis.',
      acceptPermissionButton: 'Izinkan',
      rejectPermissionButton: 'Nanti saja',
      backAlertModal: {
        title: 'Anda yakin?',
        descNotFinish: 'Anda akan mengakhiri percakapan tanpa menyelesaikannya.',
        descFinish: 'Anda akan keluar dari percakapan dan menuju halaman tinjauan',
        descHome: 'Anda akan keluar dari percakapan dan menuju beranda',
        cancel: 'Batal',
        ok2: 'Akhiri',
      },
      hardcodedResponses: scriptedLines,
    },
  },
};
