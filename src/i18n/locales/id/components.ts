/**
 * Holds the Indonesian text for reusable interface parts such as cards, chat columns, settings
 * tabs, modals and login forms, as one nested constant whose leaves are all strings. It imports
 * nothing and runs no logic; a text is found by its key path, for example Modals.MicModal.title.
 * Values known only at run time appear as named double-brace slots, and tags mark stretches to be
 * styled, linked or filled in. The same wording is repeated under several branches instead of
 * being shared, so changing one copy, such as a close button label, leaves the others as they
 * were.
 */
export const components = {
  ChatCard: {
    errorTitle: 'Ups',
    errorMessage: 'Terjadi kesalahan. Silakan coba lagi nanti',
    slowMessage: 'Ini lebih lama dari perkiraan. Mohon bersabar atau coba lagi nanti',
    chatType: {
      placement: 'Tes Penempatan',
      tutor: 'Sesi tutor',
      custom: 'Percakapan Khusus',
      personalized: 'Percakapan',
    },
    chatTitle: {
      waiting: 'Memuat obrolan...',
      placement: 'Bertemu teman baru',
      custom: 'Anda ingin membicarakan hal lain?',
    },
    chatDescription: { placement: 'Mulailah belajar bahasa baru dengan percakapan penempatan.' },
    modalTitle: {
      placement: 'Temukan Titik Awal Anda',
      personalized: 'Percakapan Personal',
      tutor: 'Sesi tutor',
      custom: 'Percakapan Khusus',
    },
    modalDescription: {
      placement:
        'Tes penempatan ini adalah percakapan biasa. Cukup berbicara, lalu Anda akan tahu tingkat mana yang cocok.',
      personalized: 'Keterampilan yang akan Anda latih:',
      custom:
        'Bicarakan apa saja: Anda yang memilih topik, lawan bicara, dan tempatnya.\nBelum ada ide? Biarkan kami memberi kejutan.',
      tutor:
        'Dalam sesi tutor, Anda berbicara dengan tutor Anda. Tanyakan apa saja yang ingin Anda ketahui tentang bahasanya.',
    },
    modalButtons: { start: 'Mulai', moreDetails: 'selengkapnya' },
    customSceneCard: {
      title: 'Hal lain',
      description: 'Ada hal tertentu yang ingin Anda bicarakan?',
      buttonYes: 'Ya',
      buttonNo: 'Tidak',
    },
  },
  SkillProgressCard: { skill: 'Keterampilan', mastered: 'Dikuasai' },
  ChatMessageActionConversationLevelSelect: {
    defaultMessage: 'Pilih level "{{learnLanguage}}" Anda',
  },
  ChatMessageActionLanguageSelect: { defaultMessage: 'Pilih bahasa...' },
  AchievementBadge: {
    level: 'Tingkat',
    modal: { ok: 'Oke' },
  },
  headerBars: {
    homeProgressHeader: {
      workingTowards: 'Target Anda berikutnya',
      nothingToSee: 'Belum ada apa-apa di sini',
      nothingToSeeDesc: 'Mulailah percakapan dan kemajuan Anda akan terlihat di sini.',
    },
  },
  exercises: {
    shuffledSentenceInput: {
      submit: 'Kirim',
      title: { default: 'Susun kalimatnya', success: 'Benar!', mistake: 'Coba lagi!' },
      hint: 'Minta petunjuk',
    },
    pronunciation: {
      title: {
        default: 'Ucapkan...',
        analyzing: 'Menganalisis',
        listening: 'Mendengarkan',
        mistake: 'Hampir, coba lagi',
        success: 'Kerja bagus!',
        skip: 'Melewati...',
      },
      continue: 'Lanjutkan',
    },
  },
  shareTranscriptButton: {
    shareTranscript: 'Unduh Transkrip',
    shareTranscriptShort: 'Unduh',
    generatingTranscript: 'Membuat PDF...',
  },
  DownloadAppBanner: { desc1: '{{appName}} lebih nyaman di aplikasi.', callToAction: 'Dapatkan' },
  ChatComponents: {
    TTSButton: { volumeReminder: 'Silakan naikkan volume' },
  },
  SceneBuilderHelper: {
    newSceneView: {
      aboutPlaceholder: 'Ada ide topik?',
      withPlaceholder: 'seorang teman?',
      inPlaceholder: '{{country}}?',
      shuffle: 'Acak',
      about: 'Percakapan tentang',
      with: 'dengan ',
      in: 'di ',
      start: 'Mulai',
      unsafeScene: 'Adegan ini tampak aneh, coba lagi.',
      topicRequired: 'Topik wajib diisi',
    },
  },
  ChatMessages: {
    ChatMessageAction: {
      ChatMessageActionInput: { send: 'kirim', invalidName: 'Nama Tidak Valid', edit: 'Ubah' },
    },
    ChatMessage: {
      correctMe: 'Koreksi',
      original: 'Asli',
      corrected: 'Dikoreksi',
      loading: 'Memeriksa pesan Anda...',
      translationIssue: 'Saya tidak yakin bagaimana menerjemahkan pesan ini 😔',
      literalTranslation1: 'Terjemahan sesuai konteks:',
      explanationLoading: 'Berpikir...',
      longerThanExpected: 'Ini lebih lama dari perkiraan...',
      suggestion: 'Saran',
      error:
        'Hmm, saya tidak yakin mengapa saya menyarankan perubahan ini 🤔. Selain itu, tampaknya agak aneh.',
      unknown1: 'Saya tidak yakin',
      failed: 'Tidak tersedia 🙈',
      sayThis: 'Saya tidak yakin, apakah ini maksud Anda?',
      noExplanation: 'Maaf, saya tidak bisa membuat penjelasan untuk ini.',
      success: {
        0: 'Luar biasa!',
        1: 'Sempurna!',
        2: 'Hebat!',
        3: 'Keren!',
        4: 'Mantap!',
        5: 'Kerja bagus!',
      },
    },
  },
  CheckVerificationStatusBtn: { title: 'Periksa status', checking: 'Memeriksa...' },
  ChatBigWrapper: {
    helperTitle: 'Perlu bantuan?',
    helperTooltip2: '🚨 Dapatkan <b>bantuan</b> di sini.',
  },
  ChatColumns: {
    MessageColumn: {
      ChatInput: {
        inputPlaceholderWrite: 'Katakan sesuatu...',
        inputPlaceholderWriteLoading: 'Tunggu sebentar...',
        inputPlaceholderTutor: {
          0: 'Ajukan pertanyaan kepada tutor Anda...',
          1: 'Tanyakan kepada tutor cara membuat bentuk lampau...',
          2: 'Tanyakan kepada tutor cara mengatakan "Nama saya"...',
          3: 'Tanyakan kepada tutor apakah ucapan Anda terdengar alami...',
          4: 'Tanyakan kepada tutor cara mengonjugasikan kata kerja...',
          5: 'Mintalah contoh ungkapan sehari-hari kepada tutor...',
          6: 'Mintalah tutor menjelaskan aturan tata bahasa...',
          7: 'Tanyakan kepada tutor cara menyusun kalimat...',
          8: 'Tanyakan kepada tutor tentang norma budaya...',
          9: 'Tanyakan kepada tutor cara mengungkapkan perasaan...',
          10: 'Tanyakan kepada tutor tentang frasa umum atau idiom...',
        },
        inputPlaceholderLastMessageActions: 'Gunakan tombol di atas untuk melanjutkan.',
        recordingFailed: 'Terjadi kesalahan, coba lagi.',
      },
    },
    ChatInputCard: {
      chatInputTip2: '🎤 Sedang merekam, katakan sesuatu!',
      GuidedInputCard: { switchToFree: 'Bicara bebas', loading: 'Berpikir...' },
    },
    HelperColumn: {
      helperList: {
        moreHelp: 'bantuan lain',
        taskList: { title: 'Tugas' },
        hint: {
          title: 'Petunjuk',
          moreHints: 'Petunjuk lain',
          noHints: 'Tidak ada petunjuk.',
          loadingHints: 'Memuat petunjuk...',
          wait: 'Menunggu jawaban...',
        },
        share: { title: 'Bagikan Adegan' },
        translate: { title: 'Penerjemah', loading: 'Memuat...' },
        feedback: { title: 'Masukan' },
      },
    },
    PreChat: { startConvo: 'Mulai Percakapan', moreDetails: 'selengkapnya' },
  },
  ShareScene: {
    copy: 'Salin ke papan klip',
    share: 'Bagikan',
    loading: 'Memuat...',
    desc: 'Bagikan adegan ini kepada seseorang',
    disclaimer: '🤫 Ssst, yang dibagikan hanya adegannya, bukan ucapan Anda.',
    shareTranscriptCopied: 'Tautan disalin ke papan klip',
    shareDesc1: 'Mulailah belajar dengan tutor AI {{appName}} dalam percakapan yang dinamis!',
    shareTitle: 'Belajar bahasa dalam obrolan tentang "{{about}}"',
    shareDialog: {
      title1: 'Coba percakapan ini dalam {{language}} di {{appName}}!',
      message1:
        'Saya baru saja bercakap-cakap tentang "{{about}}" dalam {{language}} di {{appName}}. Cobalah sendiri!\n{{url}}',
    },
  },
  TaskList: {
    autoCheck: 'Tugas akan dicentang otomatis saat Anda menyelesaikannya.',
    noTasks: 'Tidak ada tugas untuk percakapan ini.',
  },
  AccountCompletionStepper: {
    conversationLevels: {
      defaultMessage: 'Pilih tingkat Anda',
      buttonText: 'Selesai',
      title: 'Apa tingkat Anda?',
    },
    howDidYouHearAboutUs: {
      friends: 'Teman dan Keluarga',
      google: 'Google',
      newsBlogs: 'Berita atau blog',
      socialMedia: 'Media sosial',
      referral: 'Saya punya kode rujukan',
      other: 'Lainnya',
      defaultMessage: 'Pilih salah satu',
      buttonText: 'Selesai',
      title: 'Dari mana Anda tahu tentang kami?',
    },
  },
  AccountDataInput: {
    NameInput: { firstName: 'Nama Depan', invalidName: 'Nama Tidak Valid' },
    EmailInput: { invalid: 'Email Tidak Valid' },
    PasswordForEmail: {
      invalid: 'Kata Sandi Tidak Valid',
      noMatch: 'Kata sandi tidak cocok',
      password: 'Kata Sandi',
      forgot: 'Lupa kata sandi?',
      requirements: {
        minLength: 'Berisi minimal 6 karakter',
        number: 'Berisi angka',
        letter: 'Berisi huruf',
      },
    },
  },
  SettingsSavedBtn: {
    save: 'Simpan pengaturan',
    saved: 'Tersimpan!',
    error: 'Terjadi kesalahan. Silakan coba lagi nanti',
  },
  LanguageSelect: {
    try: 'Coba {{language}}',
    maybe: 'Mungkin {{language}}?',
    accentSelectPrompt1: 'Pilih bahasa untuk dipelajari',
    motherTongue: 'Bahasa apa yang Anda gunakan?',
  },
  LevelSelect: { levelSelectLabel: 'Pilih tingkat bahasa Anda' },
  SettingsTabs: {
    DisplayTab: { title: 'Mode Malam' },
    NotificationTab: {
      reminderTitle: 'Pengingat',
      timeFormat: { am: '{{h}} pagi', pm: '{{h}} siang/malam', military: '{{h}}:00' },
      reminderTime: 'Waktu Ideal',
      permissionPopUp: {
        close: 'Tutup',
        settings: 'Pengaturan',
        textShown1:
          'Kami memerlukan izin Anda untuk mengirim pengingat. Silakan aktifkan notifikasi di pengaturan perangkat Anda.',
        title: 'Notifikasi',
      },
    },
    AccountSettingsTab: {
      password1Label: 'Kata Sandi Baru',
      password2Label: 'Ulangi kata sandi baru',
    },
    FeedbackTab: {
      desc1: 'Sampaikan pendapat Anda tentang {{appName}}.',
      buttonLabel: 'Kirim Masukan',
    },
    LanguageTab: { title: 'Bahasa', errorSaving: 'Terjadi kesalahan' },
    PrivacyTab: {
      deleteHeading: 'Hapus akun Anda',
      deleteDesc: 'Setelah akun dihapus, semua data Anda akan hilang.',
      buttonLabel: 'Hapus Akun',
      logoutHeading: 'Keluar dari akun Anda',
      logoutButtonLabel: 'Logout',
      logoutModal: {
        title: 'Logout',
        text: 'Anda yakin ingin keluar?',
        cancel: 'Batal',
        logout: 'Logout',
      },
    },
  },
  Modals: {
    GuidedConversationModal: {
      desc: 'Belum nyaman berbicara bebas? Coba Mode Terpandu kami!',
      close: 'Tutup',
      switch: 'Beralih sekarang',
      title: 'Mode Terpandu',
    },
    LanguageModal: {
      title: 'Apa yang ingin Anda pelajari?',
      studying: 'Sedang dipelajari:',
      started: 'Bahasa yang sudah Anda mulai:',
      notYetStarted: 'Bahasa yang belum Anda mulai:',
      button: 'Selesai',
    },
    wordElementModal: { ok: 'Oke', example: 'Contoh' },
    shareTranscriptModal: {
      shareTranscriptCopied: 'Tautan disalin ke papan klip',
      title: 'Bagikan Transkrip',
      close: 'Tutup',
      email: {
        title: 'Email',
        subject1: 'Transkrip percakapan {{appName}}',
        body2:
          "Halo,\n\nSaya baru saja bercakap-cakap di {{appName}} tentang '{{about}}' dan ingin membagikan tautan transkripnya kepada Anda.\n\nTautan: {{url}}\n\nSalam hangat,\n{{name}}",
      },
      view: { title: 'Lihat' },
      whatsapp: {
        body2:
          "Lihat percakapan yang baru saja saya lakukan di {{appName}} tentang '{{about}}'!\n\n{{url}}",
      },
    },
    EASUpdateModal: {
      title: 'Pembaruan siap ✨',
      desc1: 'Pembaruan baru telah diunduh di latar belakang dan {{appName}} perlu dimulai ulang',
      button: 'Mulai ulang',
    },
    ChatSettingsModal: {
      close: 'Tutup',
      ttsRow: 'Kecepatan Suara',
      autorecordRow: 'Rekam Otomatis',
      autorecordRowDesc: 'Mikrofon mulai merekam begitu AI selesai berbicara.',
      autoSubmitRow: 'Kirim Otomatis',
      autoSubmitRowDescSeconds: 'detik',
      autoSubmitRowDesc:
        'Kirim pesan Anda secara otomatis <b></b> setelah Anda berhenti berbicara.',
      autoSubmitRowDescDont: '<b>Jangan</b> kirim pesan Anda secara otomatis',
      audioOnlyRow: 'Mode Audio Saja',
      pronunciation: 'Tampilkan Pengucapan',
      autoExpandSuggestion1: 'Selalu Tampilkan Koreksi',
      title: 'Pengaturan Obrolan',
      free: 'Bebas',
      guided: 'Terpandu',
      mode: 'Mode',
      keyboardShortcuts: 'Lihat semua pintasan keyboard',
      seeKeyboardShortcuts: 'Pintasan',
    },
    KeyboardShortcutsModal: {
      title: 'Pintasan Keyboard',
      spaceKey: 'Tombol spasi',
      recordingStart: 'Mulai merekam',
      sendMessage: 'Kirim pesan',
      openSettings: 'Buka pengaturan obrolan',
      openTasks: 'Buka tugas',
      openTranslator: 'Buka penerjemah',
      openFeedback: 'Buka masukan',
      openHints: 'Buka petunjuk',
      openShareScene: "Buka 'Bagikan Adegan'",
      toggleTutorMode: 'Alihkan mode tutor',
      replayLastMessage: 'Putar ulang pesan terakhir',
      close: 'Tutup',
    },
    ReauthModal: { reauthTitle: 'Perlu Masuk Kembali' },
    FeedbackModal: {
      sendFeedback1: 'Kirim Masukan ke Tim {{appName}} 😊',
      title: 'Bagikan pendapat Anda',
      likeLabel1: 'Apa yang Anda sukai dari {{appName}}?',
      likePlaceholder1: 'Saya senang karena...',
      dislikeLabel1: 'Apa yang tidak Anda sukai dari {{appName}}?',
      dislikePlaceholder1: 'Saya berharap...',
      submitButton: 'Kirim',
      closeButton: 'Tutup',
      howSad: {
        title1: 'Bagaimana perasaan Anda jika tidak bisa lagi menggunakan {{appName}}?',
        options: { 0: 'Sangat kecewa', 1: 'Agak kecewa', 2: 'Tidak kecewa' },
      },
      randomThanks: {
        0: 'Terima kasih!😃',
        1: 'Akan kami pelajari!😊',
        2: 'Kami menghargainya!😁',
      },
    },
    PasswordResetModal: {
      title: 'Atur Ulang Kata Sandi',
      desc: 'Masukkan alamat email Anda dan kami akan mengirim tautan untuk mengatur ulang kata sandi.',
      descSent:
        'Tautan pengaturan ulang telah dikirim ke <emailAddress></emailAddress>. Silakan periksa kotak masuk Anda.',
      submitButton: 'Kirim',
      closeButton: 'Tutup',
    },
    MicModal: {
      mic: 'Mikrofon',
      keyboard: 'Keyboard',
      title: 'Mikrofon Disarankan',
      text1:
        '{{appName}} dibuat untuk digunakan dengan mikrofon. Gunakan keyboard hanya jika tidak ada pilihan lain.',
      textSafari1:
        '{{appName}} dibuat untuk digunakan dengan mikrofon.\n\nSayangnya, peramban Safari kurang baik untuk merekam audio. Gunakan Chrome atau Firefox.',
    },
    MicPermissionModal: {
      title: 'Izin Mikrofon',
      blocked:
        'Izin mikrofon baru-baru ini ditolak dan sekarang diblokir.\nAnda bisa mengaktifkannya secara manual di pengaturan perangkat.',
      source_denied:
        'Perangkat Anda menolak akses ke mikrofon, silakan periksa pengaturan perangkat.',
      systemd_denied:
        'Perangkat Anda menolak akses ke mikrofon, silakan periksa pengaturan perangkat.',
      unavailable:
        'Perangkat Anda tidak memiliki mikrofon.\nAnda bisa menggunakan {{appName}} dengan keyboard, tetapi pengalamannya terbatas.',
      denied:
        'Untuk pengenalan suara, {{appName}} memerlukan akses ke mikrofon Anda. Aktifkan di pengaturan perangkat Anda.',
      text2: 'Untuk pengenalan suara, {{appName}} memerlukan akses ke mikrofon Anda.',
      buttonPositive: 'Izinkan',
      buttonNegative: 'Batal',
      ok: 'Oke',
    },
    SignupModal: {
      title: 'Buat akun gratis Anda',
      desc: 'Daftar untuk mengakses lebih banyak percakapan.',
    },
    TutorIntroModal: {
      title1: 'Mode Tutor',
      desc1:
        'Jika Anda punya pertanyaan tentang tata bahasa atau kosakata, ketuk tombol yang baru saja Anda tekan dan tanyakan kepada saya, tutor AI Anda. Agar lebih mudah, saya akan berbicara dalam {{knownLanguage}}.',
      button: 'Baik, saya mengerti',
    },
  },
  OpenInboxButton: {
    openInbox: 'Buka Kotak Masuk',
    whichEmail: 'Aplikasi email apa yang Anda gunakan?',
  },
  LoginView: {
    signup: 'Daftar',
    login: 'Masuk',
    repeatPassword: 'Ulangi Kata Sandi',
    noAccount: 'Belum punya akun?',
    haveAccount: 'Sudah punya akun?',
    errorMessage: {
      emailInUse: 'Email ini sudah digunakan. Cobalah masuk.',
      passwordInUse: 'Login ini sudah terhubung dengan akun lain. Cobalah masuk.',
      credentialsUnknown: 'Email atau kata sandi salah. Silakan coba lagi.',
      passwordWrong: 'Kata sandi salah. Silakan coba lagi.',
      email:
        'Anda sudah punya akun email yang terhubung dengan alamat ini. Cobalah masuk dengan akun itu.',
      google:
        'Anda sudah punya akun Google yang terhubung dengan alamat email ini. Cobalah masuk dengan akun itu.',
      apple:
        'Anda sudah punya akun Apple yang terhubung dengan alamat email ini. Cobalah masuk dengan akun itu.',
      unknown: 'Terjadi kesalahan yang tidak diketahui. Silakan coba lagi',
    },
    SignUpButtons: {
      continue: 'Lanjutkan',
      login: 'Masuk',
      signup: 'Daftar',
      continueGoogle: 'Lanjutkan dengan Google',
      continueApple: 'Lanjutkan dengan Apple',
    },
  },
  ImageModal: {
    type: {
      gradient: {
        title: 'Adegan buatan AI',
        desc: 'Ini adalah adegan buatan AI berdasarkan percakapan Anda sebelumnya.',
        ok: 'Oke',
      },
      custom: {
        title: 'Gambar buatan AI',
        desc: 'Gambar ini dibuat oleh AI. Jika menurut Anda tidak pantas, silakan laporkan.',
        report: 'Laporkan',
        ok: 'Oke',
      },
      predefined: {
        title: 'Gambar buatan AI',
        desc: 'Gambar buatan AI ini memberi Anda gambaran tentang percakapan dan tempat berlangsungnya.',
        ok: 'Oke',
      },
    },
  },
  LegalModal: {
    text: 'Saya memahami bahwa, seperti aplikasi lain, aplikasi ini memiliki <linkTerms>Ketentuan Layanan</linkTerms> dan <linkPrivacy>Kebijakan Privasi</linkPrivacy>.',
    checkbox: 'Aku setuju',
    button: 'Lanjutkan',
  },
  posTranslations: {
    adjective: 'kata sifat',
    preposition: 'kata depan',
    adverb: 'kata keterangan',
    verb: 'kata kerja',
    conjunction: 'kata sambung',
    interjection: 'kata seru',
    noun: 'kata benda',
    numeral: 'kata bilangan',
    particle: 'partikel',
    pronoun: 'kata ganti',
    punctuation: 'tanda baca',
    symbol: 'simbol',
  },
  ActionSheets: {
    LegacySheet: {
      title: 'Pembaruan besar!',
      great: 'Hebat!',
      infos: {
        0: {
          title: 'Khusus untuk Anda',
          description:
            'Percakapan kini ditulis khusus untuk Anda dan sesuai dengan yang sedang Anda pelajari.',
        },
        1: {
          title: 'Keterampilan',
          description:
            'Setiap percakapan melatih beberapa keterampilan, dan Anda bisa melihat sejauh mana kemajuan Anda.',
        },
        2: {
          title: 'Tingkat',
          description:
            'Selaraskan pembelajaran Anda dengan standar kemampuan bahasa CEFR yang diakui dunia.',
        },
        3: {
          title: 'Streak dan lencana',
          description: 'Berlatihlah secara rutin untuk menambah streak dan meraih lencana.',
        },
      },
    },
    RebrandingSheet: {
      buttonGreat: 'Hebat!',
      text: 'Tahun baru, wajah baru - tutor AI yang sama, dengan nama dan desain baru:',
      introductio1n: 'Selamat datang di {{appName}}',
    },
  },
  TutorBadge: {
    toast: 'Bicaralah kepada Tutor dalam {{knownLanguage}}',
    toastBack: 'Bicaralah kepada lawan bicara Anda dalam {{knownLanguage}}',
  },
  Tutorial: {
    0: {
      title: 'Selamat datang di {{appName}}!',
      description: 'Di sini Anda bisa berlatih bahasa bersama tutor AI pribadi Anda',
    },
    1: {
      title: 'Berlatih bahasa dalam percakapan bebas',
      description: 'Ikuti alur percakapan AI atau arahkan dengan jawaban Anda.',
    },
    2: {
      title: 'Asah keterampilan',
      description:
        'Setiap percakapan dirancang untuk keterampilan tertentu. Setelahnya, Anda bisa melihat seberapa besar kemajuan Anda di bidang itu.',
    },
    3: {
      title: 'Buntu? Tanyakan kepada tutor AI Anda!',
      description: 'Tutor AI memberi masukan tentang tata bahasa, pengucapan, dan kosakata Anda.',
    },
    continue: 'Lanjutkan',
    start: 'Mulai!',
  },
};
