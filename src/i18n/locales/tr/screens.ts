/*
 * Supplies the Turkish interface text for whole screens as one nested object of strings, with no
 * logic of its own. A caller reaches a text by walking the keys from the screen down, for example
 * chat, then index, then backAlertModal, then title. Two branches are not written inline:
 * postChatStreak.tutorMessages and chat.index.hardcodedResponses hold the imported tables
 * themselves, so a change in either module shows up here without an edit. Keys form the contract
 * with callers, while the values are free to be reworded as long as their placeholders and tags
 * survive.
 */
import { scriptedLines } from './scriptedLines';
import { streakLines } from './streakLines';

/**
 * Names inside double braces are slots filled at display time, so they must stay spelled exactly
 * as they are: with count 5, backTitleCorrect reads "Az önce 5 kelime çalıştınız." Turkish keeps
 * the noun singular after a number, which is why one string serves every count. The empty
 * emailAddress tag pair in emailVerification.description marks where the address goes, and the b
 * tags in autorecord2 wrap the word to be styled; dropping either loses that spot. loadingTexts is
 * an object with keys 0 to 4, not an array, so it has no length and its keys should stay
 * consecutive.
 */
export const screens = {
  progress: {
    title: 'İlerleme',
    tabs: { skills: 'Beceriler', vocabulary: 'Kelime dağarcığı' },
  },
  postChatStreak: {
    finish: 'Bitir',
    warmUp: 'Seri ısınması',
    streakIncreaseText: { day: 'Gün', streak: 'Seri' },
    tutorMessages: streakLines,
  },
  postChat: {
    title: 'İyi iş çıkardınız, işte ilerlemeniz:',
    startLoading: 'Konuşmanızı analiz ediyorum.',
    error: 'Konuşmanızı analiz etmekte zorlanıyorum.',
    errorDesc: 'Daha sonra yeniden deneyip ilerlemenizi arka planda güncelleyeceğim.',
    finish: 'Bitir',
    continue: 'Devam et',
    loadingTexts: {
      0: 'Hmm, bu doğru telaffuz edildi mi...',
      1: 'Güzel bir ifade...',
      2: 'İlginç bir kelime seçimi...',
      3: 'Tam isabet...',
      4: 'Zamanları nasıl kullandığınıza bakıyorum...',
    },
  },
  app: {
    appNewVersionWarning1: {
      title: 'Yeni sürüm mevcut',
      desc2: 'Uygulama mağazanızdan {{appName}} uygulamasının en son sürümünü edinin',
    },
    appVersionWarning1: {
      title: 'Sürüm kontrolü',
      desc2:
        'Uygulama sürümünüzü doğrulayamadık. {{appName}} uygulamasını yine de kullanabilirsiniz, ancak beklenmedik şekilde çalışabilir.\n\nLütfen uygulama mağazasında güncelleme olup olmadığına bakın.',
    },
  },
  home: {
    placementDescription: 'Büyük öğrenme yolculuğunuz burada başlıyor',
    degradedPerformance:
      'Şu anda bazı yavaşlamalar yaşıyoruz. Lütfen biz sorunu çözerken biraz bekleyin.',
    maxUnfinishedConvos:
      'Aynı anda en fazla {{maxUnfinishedConvos}} tamamlanmamış sohbet oluşturabilirsiniz.',
    connectionError:
      'Bir şeyler ters gitti. Lütfen internet bağlantınızı kontrol edip uygulamayı kapatın ve yeniden açın.',
  },
  emailVerification: {
    checkSpamModal: {
      title: 'Spam klasörünüzü kontrol edin',
      desc: 'Doğrulama e-postası bazen spam klasörüne düşer. Bulamazsanız oraya da bakın.',
      button: "Spam'i kontrol edeceğim",
      stillNothing: 'Bulamıyorum',
    },
    helpEmail: {
      emailBody:
        'Merhaba! Doğrulama e-postasını almadım. Yardımcı olabilir misiniz? E-posta adresim:',
      emailSubject: 'Doğrulama e-postası gelmedi',
    },
    title: 'Devam etmek için e-postanızı doğrulayın',
    description:
      'E-posta adresinizi onaylamak için <emailAddress></emailAddress> adresine gönderdiğimiz e-postadaki bağlantıya dokunun',
    resend: 'E-postayı Yeniden Gönder',
    emailSent: 'Doğrulama e-postası gönderildi',
    errorUnknown: 'Bilinmeyen bir hata oluştu, lütfen daha sonra tekrar deneyin.',
    checkSpam: 'Spam klasörünüze de bakmayı unutmayın.',
  },
  account: {
    statsCardSubtitles: {
      learnLanguage: 'şu an öğrenilen',
      wordsUsed: 'kullanılan kelime',
      wordsMastered: 'ustalaşılan kelime',
      streak: 'Seri',
      skillsMastered: 'ustalaşılan beceri',
      achievements: 'başarılar',
    },
  },
  accountSettings: {
    index: {
      tabLabels: {
        credentials: 'Giriş bilgileri',
        feedback: 'Geri bildirim',
        language: 'Dil',
        display: 'Görünüm',
        notifications: 'Bildirimler',
        privacy: 'Gizlilik',
      },
    },
  },
  progressOverview: {
    proficiencyLevels: {
      started: 'Başladı',
      mastered: 'Ustalaşıldı',
      learning: 'Öğrenme',
      favorite: 'Favoriler',
    },
    buttons: { practiceVocabulary: '"{{level}}" kelimelerini çalışın' },
    nothing: 'Burada henüz bir şey yok. Alıştırma yapmaya devam edin!',
    nothingFavorite:
      'Henüz favori kelimeniz yok. Favorilere eklemek için yıldız simgesine dokunun.',
  },
  signup: {
    login: { title: 'Hoş geldiniz', desc: 'Seni tekrar görmek çok güzel.' },
    signup: { title: 'Hoş geldiniz', desc: 'Burada olmanız çok güzel.' },
    tryIt: 'Hesap olmadan deneyin',
  },
  chat: {
    prepare: {
      studyPhase2: { finish1: 'İlerleme sayfasına dönün' },
      studyTypeFlashCards: {
        title1: 'Boşlukları doldurun',
        restart: 'Baştan başla',
        more: 'Daha fazla',
        backTitleMadeIt: 'Başardın! 😊',
        loadingDesc: 'Alıştırmanızı yüklüyoruz, bir saniye.',
        backTitleFirstTry: 'İlk denemede {{count}} kelimeyi doğru bildin.',
        backTitleCorrect: 'Az önce {{count}} kelime çalıştınız.',
        backDescPractice: 'Biraz daha kelime çalışmak mı istersiniz, geri dönmek mi?',
      },
    },
    index: {
      startNew: 'Yeni konuşma',
      continueButton: 'Devam et',
      reviewButton: 'İncele',
      skipButton: 'Atla',
      leaveButton: 'Bitir',
      questionButton: 'Bir sorum var',
      micRecommendation: 'Mikrofonu kullanmanızı önemle tavsiye ederiz',
      autorecord2: '⚙️ Otomatik kaydı <b>ayarlardan</b> açıp kapatabilirsiniz.',
      acceptPermissionButton: 'İzin ver',
      rejectPermissionButton: 'Şimdi değil',
      backAlertModal: {
        title: 'Emin misiniz?',
        descNotFinish: 'Konuşmayı tamamlamadan bitireceksiniz.',
        descFinish: 'Konuşmadan çıkıp inceleme sayfasına geçeceksiniz',
        descHome: 'Konuşmadan çıkıp ana sayfaya geçeceksiniz',
        cancel: 'Vazgeç',
        ok2: 'Bitir',
      },
      hardcodedResponses: scriptedLines,
    },
  },
};
