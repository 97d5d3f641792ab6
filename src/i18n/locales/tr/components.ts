/**
 * Holds Turkish interface text as one nested object of plain strings, grouped by the part of the
 * interface that shows them; nothing here runs or fills in values. Translate only the words: names
 * in double braces, such as {{appName}}, are slots for runtime values, so with h as 9 the pattern
 * 'ÖÖ {{h}}' reads 'ÖÖ 9'. Tags such as <linkTerms> mark where styling or content goes, and the
 * empty <b></b> and <emailAddress></emailAddress> pairs hold a place in the sentence, so they must
 * stay although they look blank. Keys, including numbered ones like 0 to 10, are lookup paths, and
 * renaming one breaks its readers.
 */
export const components = {
  ChatCard: {
    errorTitle: 'Hay aksi',
    errorMessage: 'Bir hata oluştu. Lütfen daha sonra tekrar deneyin',
    slowMessage:
      'Bu beklenenden uzun sürüyor. Lütfen biraz bekleyin veya daha sonra tekrar deneyin',
    chatType: {
      placement: 'Seviye Testi',
      tutor: 'Öğretmen seansı',
      custom: 'Özel Konuşma',
      personalized: 'Konuşma',
    },
    chatTitle: {
      waiting: 'Sohbet yükleniyor...',
      placement: 'Yeni bir arkadaşla tanışmak',
      custom: 'Başka bir şey konuşmak ister misiniz?',
    },
    chatDescription: {
      placement: 'Yeni bir dil öğrenmeye, seviyenizi belirleyen bir konuşmayla başlayın.',
    },
    modalTitle: {
      placement: 'Başlangıç Noktanızı Keşfedin',
      personalized: 'Kişiselleştirilmiş Konuşma',
      tutor: 'Öğretmen seansı',
      custom: 'Özel Konuşma',
    },
    modalDescription: {
      placement:
        'Bu seviye testi sıradan bir konuşmadır. Sadece konuşun, sonunda size hangi seviyenin uyduğunu öğreneceksiniz.',
      personalized: 'Üzerinde çalışacağınız beceriler:',
      custom:
        'Dilediğiniz şeyi konuşun: konuyu, kişiyi ve yeri siz seçersiniz.\nAklınıza bir şey gelmiyor mu? Bırakın sizi şaşırtalım.',
      tutor: 'Bu seansta öğretmeninizle konuşursunuz. Dil hakkında merak ettiğiniz her şeyi sorun.',
    },
    modalButtons: { start: 'Başla', moreDetails: 'ayrıntılar' },
    customSceneCard: {
      title: 'Başka bir şey',
      description: 'Konuşmak istediğiniz belirli bir şey var mı?',
      buttonYes: 'Evet',
      buttonNo: 'Hayır',
    },
  },
  SkillProgressCard: { skill: 'Beceri', mastered: 'Ustalaşıldı' },
  ChatMessageActionConversationLevelSelect: {
    defaultMessage: '"{{learnLanguage}}" seviyenizi seçin',
  },
  ChatMessageActionLanguageSelect: { defaultMessage: 'Bir dil seçin...' },
  AchievementBadge: {
    level: 'Seviye',
    modal: { ok: 'Tamam' },
  },
  headerBars: {
    homeProgressHeader: {
      workingTowards: 'Sıradaki hedefiniz',
      nothingToSee: 'Burada henüz bir şey yok',
      nothingToSeeDesc: 'Bir konuşma başlatın, ilerlemenizi burada görün.',
    },
  },
  exercises: {
    shuffledSentenceInput: {
      submit: 'Gönder',
      title: { default: 'Cümleyi kurun', success: 'Doğru!', mistake: 'Tekrar deneyin!' },
      hint: 'İpucu al',
    },
    pronunciation: {
      title: {
        default: 'Söyleyin...',
        analyzing: 'Analiz ediliyor',
        listening: 'Dinliyorum',
        mistake: 'Az kaldı, tekrar deneyin',
        success: 'Aferin!',
        skip: 'Atlanıyor...',
      },
      continue: 'Devam et',
    },
  },
  shareTranscriptButton: {
    shareTranscript: 'Dökümü İndir',
    shareTranscriptShort: 'İndir',
    generatingTranscript: 'PDF oluşturuluyor...',
  },
  DownloadAppBanner: { desc1: '{{appName}} uygulamada daha iyi.', callToAction: 'İndir' },
  ChatComponents: {
    TTSButton: { volumeReminder: 'Lütfen sesi açın' },
  },
  SceneBuilderHelper: {
    newSceneView: {
      aboutPlaceholder: 'Aklınızda bir konu var mı?',
      withPlaceholder: 'bir arkadaş?',
      inPlaceholder: '{{country}}?',
      shuffle: 'Karıştır',
      about: 'Konuşmanın konusu',
      with: 'Kiminle',
      in: 'Nerede',
      start: 'Başla',
      unsafeScene: 'Bu sahne biraz tuhaf görünüyor, tekrar deneyin.',
      topicRequired: 'Bir konu gerekli',
    },
  },
  ChatMessages: {
    ChatMessageAction: {
      ChatMessageActionInput: { send: 'gönder', invalidName: 'Geçersiz Ad', edit: 'Düzenle' },
    },
    ChatMessage: {
      correctMe: 'Düzelt',
      original: 'Orijinal',
      corrected: 'Düzeltilmiş',
      loading: 'Mesajınız kontrol ediliyor...',
      translationIssue: 'Bu mesajı nasıl çevireceğimden emin değilim 😔',
      literalTranslation1: 'Bağlam içinde çeviri:',
      explanationLoading: 'Düşünüyorum...',
      longerThanExpected: 'Bu beklenenden uzun sürüyor...',
      suggestion: 'Öneri',
      error: 'Hmm, bu değişikliği neden önerdiğimden emin değilim 🤔. Yine de biraz tuhaf duruyor.',
      unknown1: 'Emin değilim',
      failed: 'Mevcut değil 🙈',
      sayThis: 'Emin değilim, bunu mu demek istediniz?',
      noExplanation: 'Üzgünüm, bunun için bir açıklama oluşturamadım.',
      success: {
        0: 'Mükemmel!',
        1: 'Kusursuz!',
        2: 'Harika!',
        3: 'Müthiş!',
        4: 'Güzel!',
        5: 'Tebrikler!',
      },
    },
  },
  CheckVerificationStatusBtn: { title: 'Durumu kontrol et', checking: 'Kontrol ediliyor...' },
  ChatBigWrapper: {
    helperTitle: 'Yardım ister misiniz?',
    helperTooltip2: '🚨 Buradan <b>yardım</b> alın.',
  },
  ChatColumns: {
    MessageColumn: {
      ChatInput: {
        inputPlaceholderWrite: 'Bir şey söyleyin...',
        inputPlaceholderWriteLoading: 'Bir saniye...',
        inputPlaceholderTutor: {
          0: 'Öğretmeninize bir soru sorun...',
          1: 'Öğretmeninize geçmiş zamanın nasıl kurulduğunu sorun...',
          2: 'Öğretmeninize "Benim adım" nasıl denir, sorun...',
          3: 'Öğretmeninize cümlenizin doğal olup olmadığını sorun...',
          4: 'Öğretmeninize bir fiilin nasıl çekimlendiğini sorun...',
          5: 'Öğretmeninizden günlük ifade örnekleri isteyin...',
          6: 'Öğretmeninizden bir dil bilgisi kuralını açıklamasını isteyin...',
          7: 'Öğretmeninize konuşurken nasıl cümle kurulduğunu sorun...',
          8: 'Öğretmeninize kültürel alışkanlıkları sorun...',
          9: 'Öğretmeninize duygularınızı nasıl anlatacağınızı sorun...',
          10: 'Öğretmeninize yaygın kalıpları ve deyimleri sorun...',
        },
        inputPlaceholderLastMessageActions: 'Devam etmek için yukarıdaki düğmeleri kullanın.',
        recordingFailed: 'Bir şeyler ters gitti, tekrar deneyin...',
      },
    },
    ChatInputCard: {
      chatInputTip2: '🎤 Kayıt başladı, bir şey söyleyin!',
      GuidedInputCard: { switchToFree: 'Serbest konuş', loading: 'Düşünüyorum...' },
    },
    HelperColumn: {
      helperList: {
        moreHelp: 'daha fazla yardım',
        taskList: { title: 'Görevler' },
        hint: {
          title: 'İpuçları',
          moreHints: 'Daha fazla ipucu',
          noHints: 'İpucu yok.',
          loadingHints: 'İpuçları yükleniyor...',
          wait: 'Yanıt bekleniyor...',
        },
        share: { title: 'Sahneyi Paylaş' },
        translate: { title: 'Çevirmen', loading: 'Yükleniyor...' },
        feedback: { title: 'Geri bildirim' },
      },
    },
    PreChat: { startConvo: 'Sohbete Başlayın', moreDetails: 'ayrıntılar' },
  },
  ShareScene: {
    copy: 'Panoya kopyala',
    share: 'Paylaş',
    loading: 'Yükleniyor...',
    desc: 'Sahneyi biriyle paylaşın',
    disclaimer: '🤫 Aramızda kalsın, söyledikleriniz değil, yalnızca sahne paylaşılır.',
    shareTranscriptCopied: 'Bağlantı panoya kopyalandı',
    shareDesc1: '{{appName}} yapay zeka öğretmeniyle canlı konuşmalarda öğrenmeye başlayın!',
    shareTitle: '"{{about}}" konulu bir sohbette dil öğrenin',
    shareDialog: {
      title1: 'Bu {{language}} konuşmayı {{appName}} uygulamasında deneyin!',
      message1:
        'Az önce {{appName}} uygulamasında "{{about}}" hakkında {{language}} bir konuşma yaptım. Sen de dene!\n{{url}}',
    },
  },
  TaskList: {
    autoCheck: 'Görevler siz tamamladıkça otomatik olarak işaretlenir.',
    noTasks: 'Bu konuşma için görev yok.',
  },
  AccountCompletionStepper: {
    conversationLevels: {
      defaultMessage: 'Seviyenizi seçin',
      buttonText: 'Tamam',
      title: 'Seviyeniz nedir?',
    },
    howDidYouHearAboutUs: {
      friends: 'Arkadaşlar ve Aile',
      google: 'Google',
      newsBlogs: 'Haber veya blog',
      socialMedia: 'Sosyal medya',
      referral: 'Tavsiye kodum var',
      other: 'Diğer',
      defaultMessage: 'Bir seçenek belirleyin',
      buttonText: 'Tamam',
      title: 'Bizi nereden duydunuz?',
    },
  },
  AccountDataInput: {
    NameInput: { firstName: 'Ad', invalidName: 'Geçersiz Ad' },
    EmailInput: { invalid: 'Geçersiz E-posta' },
    PasswordForEmail: {
      invalid: 'Geçersiz Şifre',
      noMatch: 'Şifreler eşleşmiyor',
      password: 'Şifre',
      forgot: 'Şifrenizi mi unuttunuz?',
      requirements: {
        minLength: 'En az 6 karakter içerir',
        number: 'Bir rakam içerir',
        letter: 'Bir harf içerir',
      },
    },
  },
  SettingsSavedBtn: {
    save: 'Ayarları kaydet',
    saved: 'Kaydedildi!',
    error: 'Bir hata oluştu. Lütfen daha sonra tekrar deneyin',
  },
  LanguageSelect: {
    try: '{{language}} deneyin',
    maybe: 'Belki {{language}}?',
    accentSelectPrompt1: 'Öğrenmek için bir dil seçin',
    motherTongue: 'Hangi dili konuşuyorsunuz?',
  },
  LevelSelect: { levelSelectLabel: 'Dil seviyenizi seçin' },
  SettingsTabs: {
    DisplayTab: { title: 'Gece Modu' },
    NotificationTab: {
      reminderTitle: 'Hatırlatıcılar',
      timeFormat: { am: 'ÖÖ {{h}}', pm: 'ÖS {{h}}', military: '{{h}}:00' },
      reminderTime: 'En Uygun Saat',
      permissionPopUp: {
        close: 'Kapat',
        settings: 'Ayarlar',
        textShown1:
          'Hatırlatıcı gönderebilmemiz için izniniz gerekiyor. Lütfen cihazınızın ayarlarından bildirimleri açın.',
        title: 'Bildirimler',
      },
    },
    AccountSettingsTab: {
      password1Label: 'Yeni Şifre',
      password2Label: 'Yeni şifreyi tekrarlayın',
    },
    FeedbackTab: {
      desc1: '{{appName}} hakkında ne düşündüğünüzü bize anlatın.',
      buttonLabel: 'Geri Bildirim Gönder',
    },
    LanguageTab: { title: 'Dil', errorSaving: 'Bir şeyler ters gitti' },
    PrivacyTab: {
      deleteHeading: 'Hesabınızı silin',
      deleteDesc: 'Hesabınızı sildiğinizde tüm verileriniz kaybolur.',
      buttonLabel: 'Hesabı Sil',
      logoutHeading: 'Hesabınızdan çıkış yapın',
      logoutButtonLabel: 'Çıkış yap',
      logoutModal: {
        title: 'Çıkış',
        text: 'Çıkış yapmak istediğinizden emin misiniz?',
        cancel: 'Vazgeç',
        logout: 'Çıkış yap',
      },
    },
  },
  Modals: {
    GuidedConversationModal: {
      desc: 'Serbest konuşmak henüz zor mu geliyor? Rehberli Modu deneyin!',
      close: 'Kapat',
      switch: 'Şimdi geç',
      title: 'Rehberli Mod',
    },
    LanguageModal: {
      title: 'Ne öğrenmek istiyorsunuz?',
      studying: 'Şu an öğrendiğiniz:',
      started: 'Başladığınız diller:',
      notYetStarted: 'Henüz başlamadığınız diller:',
      button: 'Tamam',
    },
    wordElementModal: { ok: 'Tamam', example: 'Örnek' },
    shareTranscriptModal: {
      shareTranscriptCopied: 'Bağlantı panoya kopyalandı',
      title: 'Dökümü Paylaş',
      close: 'Kapat',
      email: {
        title: 'E-posta',
        subject1: '{{appName}} konuşma dökümü',
        body2:
          'Merhaba,\n\nAz önce {{appName}} uygulamasında "{{about}}" hakkında bir konuşma yaptım ve dökümünün bağlantısını sizinle paylaşmak istedim.\n\nBağlantı: {{url}}\n\nSevgiler,\n{{name}}',
      },
      view: { title: 'Görüntüle' },
      whatsapp: {
        body2:
          'Az önce {{appName}} uygulamasında "{{about}}" hakkında yaptığım konuşmaya bir bak!\n\n{{url}}',
      },
    },
    EASUpdateModal: {
      title: 'Güncelleme hazır ✨',
      desc1: 'Arka planda yeni bir güncelleme indirildi, {{appName}} yeniden başlatılmalı',
      button: 'Yeniden başlat',
    },
    ChatSettingsModal: {
      close: 'Kapat',
      ttsRow: 'Konuşma Hızı',
      autorecordRow: 'Otomatik Kayıt',
      autorecordRowDesc: 'Yapay zeka konuşmasını bitirir bitirmez mikrofon kayda başlar.',
      autoSubmitRow: 'Otomatik Gönderim',
      autoSubmitRowDescSeconds: 'saniye',
      autoSubmitRowDesc: 'Mesajınız, siz sustuktan <b></b> sonra otomatik gönderilir.',
      autoSubmitRowDescDont: 'Mesajınız otomatik <b>gönderilmez</b>',
      audioOnlyRow: 'Yalnızca Ses Modu',
      pronunciation: 'Telaffuzu Göster',
      autoExpandSuggestion1: 'Düzeltmeyi Hep Göster',
      title: 'Sohbet Ayarları',
      free: 'Serbest',
      guided: 'Rehberli',
      mode: 'Mod',
      keyboardShortcuts: 'Tüm klavye kısayollarını görün',
      seeKeyboardShortcuts: 'Kısayollar',
    },
    KeyboardShortcutsModal: {
      title: 'Klavye Kısayolları',
      spaceKey: 'Boşluk tuşu',
      recordingStart: 'Kaydı başlat',
      sendMessage: 'Mesajı gönder',
      openSettings: 'Sohbet ayarlarını aç',
      openTasks: 'Görevleri aç',
      openTranslator: 'Çevirmeni aç',
      openFeedback: 'Geri bildirimi aç',
      openHints: 'İpuçlarını aç',
      openShareScene: '"Sahneyi Paylaş" bölümünü aç',
      toggleTutorMode: 'Eğitmen modunu aç/kapat',
      replayLastMessage: 'Son mesajı yeniden oynat',
      close: 'Kapat',
    },
    ReauthModal: { reauthTitle: 'Yeniden Giriş Gerekli' },
    FeedbackModal: {
      sendFeedback1: '{{appName}} ekibine geri bildirim gönderin 😊',
      title: 'Düşüncelerinizi paylaşın',
      likeLabel1: '{{appName}} uygulamasının nesini seviyorsunuz?',
      likePlaceholder1: 'Hoşuma giden şey...',
      dislikeLabel1: '{{appName}} uygulamasının nesini sevmiyorsunuz?',
      dislikePlaceholder1: 'Keşke...',
      submitButton: 'Gönder',
      closeButton: 'Kapat',
      howSad: {
        title1: '{{appName}} uygulamasını artık kullanamasanız ne hissederdiniz?',
        options: { 0: 'Çok üzülürdüm', 1: 'Biraz üzülürdüm', 2: 'Üzülmezdim' },
      },
      randomThanks: { 0: 'Teşekkürler!😃', 1: 'İnceleyeceğiz!😊', 2: 'Bizim için çok değerli!😁' },
    },
    PasswordResetModal: {
      title: 'Şifreyi Sıfırla',
      desc: 'E-posta adresinizi girin, şifrenizi sıfırlamanız için bir bağlantı gönderelim.',
      descSent:
        'Sıfırlama bağlantısı <emailAddress></emailAddress> adresine gönderildi. Lütfen gelen kutunuzu kontrol edin.',
      submitButton: 'Gönder',
      closeButton: 'Kapat',
    },
    MicModal: {
      mic: 'Mikrofon',
      keyboard: 'Klavye',
      title: 'Mikrofon Önerilir',
      text1:
        '{{appName}} mikrofonla kullanılmak üzere tasarlandı. Klavyeyi yalnızca başka seçeneğiniz yoksa kullanın.',
      textSafari1:
        '{{appName}} mikrofonla kullanılmak üzere tasarlandı.\n\nNe yazık ki Safari tarayıcısında ses kaydı iyi çalışmıyor. Bunun yerine Chrome veya Firefox kullanın.',
    },
    MicPermissionModal: {
      title: 'Mikrofon İzni',
      blocked:
        'Mikrofon izni kısa süre önce reddedildi ve şu an engelli.\nCihaz ayarlarınızdan kendiniz açabilirsiniz.',
      source_denied:
        'Cihazınız mikrofona erişimi reddetti, lütfen cihaz ayarlarınızı kontrol edin.',
      systemd_denied:
        'Cihazınız mikrofona erişimi reddetti, lütfen cihaz ayarlarınızı kontrol edin.',
      unavailable:
        'Cihazınızda mikrofon yok.\n{{appName}} klavyeyle de kullanılabilir, ancak deneyiminiz sınırlı olur.',
      denied:
        '{{appName}}, ses tanıma için mikrofonunuza erişmelidir. Cihaz ayarlarınızdan izin verebilirsiniz.',
      text2: '{{appName}}, ses tanıma için mikrofonunuza erişmelidir.',
      buttonPositive: 'İzin ver',
      buttonNegative: 'Vazgeç',
      ok: 'Tamam',
    },
    SignupModal: {
      title: 'Ücretsiz hesabınızı oluşturun',
      desc: 'Daha fazla konuşma için kaydolun.',
    },
    TutorIntroModal: {
      title1: 'Eğitmen modu',
      desc1:
        'Dil bilgisi veya kelimelerle ilgili sorunuz olursa az önce bastığınız düğmeye dokunup bana, yani AI öğretmeninize sorabilirsiniz. Kolaylık olsun diye {{knownLanguage}} konuşacağım.',
      button: 'Anladım',
    },
  },
  OpenInboxButton: {
    openInbox: 'Gelen Kutusunu Aç',
    whichEmail: 'Hangi e-posta uygulamasını kullanıyorsunuz?',
  },
  LoginView: {
    signup: 'Kaydolun',
    login: 'Giriş yap',
    repeatPassword: 'Şifreyi Tekrarlayın',
    noAccount: 'Hesabınız yok mu?',
    haveAccount: 'Zaten hesabınız var mı?',
    errorMessage: {
      emailInUse: 'Bu e-posta zaten kullanılıyor. Giriş yapmayı deneyin.',
      passwordInUse: 'Bu giriş bilgileri zaten başka bir hesaba ait. Giriş yapmayı deneyin.',
      credentialsUnknown: 'E-posta veya şifre yanlış. Lütfen tekrar deneyin.',
      passwordWrong: 'Şifre yanlış. Lütfen tekrar deneyin.',
      email: 'Bu adrese bağlı bir e-posta hesabınız zaten var. Onunla giriş yapmayı deneyin.',
      google: 'Bu adrese bağlı bir Google hesabınız zaten var. Onunla giriş yapmayı deneyin.',
      apple: 'Bu adrese bağlı bir Apple hesabınız zaten var. Onunla giriş yapmayı deneyin.',
      unknown: 'Bilinmeyen bir hata oluştu. Lütfen tekrar deneyin',
    },
    SignUpButtons: {
      continue: 'Devam et',
      login: 'Giriş yap',
      signup: 'Kaydolun',
      continueGoogle: 'Google ile devam et',
      continueApple: 'Apple ile devam et',
    },
  },
  ImageModal: {
    type: {
      gradient: {
        title: 'Yapay zeka sahnesi',
        desc: 'Bu sahneyi yapay zeka, geçmiş konuşmalarınıza göre oluşturdu.',
        ok: 'Tamam',
      },
      custom: {
        title: 'Yapay zeka görseli',
        desc: 'Bu görseli yapay zeka oluşturdu. Uygunsuz olduğunu düşünüyorsanız lütfen bildirin.',
        report: 'Bildir',
        ok: 'Tamam',
      },
      predefined: {
        title: 'Yapay zeka görseli',
        desc: 'Yapay zekanın oluşturduğu bu görsel, konuşma ve geçtiği yer hakkında fikir verir.',
        ok: 'Tamam',
      },
    },
  },
  LegalModal: {
    text: 'Diğer uygulamalar gibi bizim de <linkTerms>Hizmet Şartlarımız</linkTerms> ve <linkPrivacy>Gizlilik Politikamız</linkPrivacy> var.',
    checkbox: 'Kabul ediyorum',
    button: 'Devam et',
  },
  posTranslations: {
    adjective: 'sıfat',
    preposition: 'edat',
    adverb: 'zarf',
    verb: 'fiil',
    conjunction: 'bağlaç',
    interjection: 'ünlem',
    noun: 'isim',
    numeral: 'sayı',
    particle: 'parçacık',
    pronoun: 'zamir',
    punctuation: 'noktalama',
    symbol: 'simge',
  },
  ActionSheets: {
    LegacySheet: {
      title: 'Büyük güncelleme!',
      great: 'Harika!',
      infos: {
        0: {
          title: 'Size Özel',
          description:
            'Konuşmalarınız artık yalnızca sizin için yazılıyor ve öğrendiklerinize uyuyor.',
        },
        1: {
          title: 'Beceriler',
          description:
            'Her konuşma birkaç beceriyi çalıştırır, siz de ne kadar yol aldığınızı görürsünüz.',
        },
        2: {
          title: 'Seviyeler',
          description: 'Öğreniminizi dünyaca tanınan CEFR dil standartlarına göre ilerletin.',
        },
        3: {
          title: 'Seriler ve rozetler',
          description: 'Serinizi büyütmek ve rozet kazanmak için düzenli alıştırma yapın.',
        },
      },
    },
    RebrandingSheet: {
      buttonGreat: 'Harika!',
      text: 'Yeni yıl, yeni biz - aynı yapay zeka öğretmeni, yalnızca adı ve tasarımı yeni:',
      introductio1n: '{{appName}} uygulamasına hoş geldiniz',
    },
  },
  TutorBadge: {
    toast: 'Eğitmenle {{knownLanguage}} konuşun',
    toastBack: 'Konuşma partnerinizle {{knownLanguage}} konuşun',
  },
  Tutorial: {
    0: {
      title: '{{appName}} uygulamasına hoş geldiniz!',
      description: 'Burada kişisel yapay zeka öğretmeninizle dil alıştırması yapabilirsiniz',
    },
    1: {
      title: 'Serbest konuşmalarla dil çalışın',
      description: 'Yapay zekanın akışını izleyin ya da konuşmayı yanıtlarınızla yönlendirin.',
    },
    2: {
      title: 'Becerilerinizi geliştirin',
      description:
        'Her konuşma belirli becerilere göre hazırlanır. Sonunda bu alanlarda ne kadar geliştiğinizi görürsünüz.',
    },
    3: {
      title: 'Takıldınız mı? Öğretmeninize sorun!',
      description:
        'Yapay zeka öğretmeni dil bilginiz, telaffuzunuz ve kelimeleriniz hakkında geri bildirim verir.',
    },
    continue: 'Devam et',
    start: 'Başlayın!',
  },
};
