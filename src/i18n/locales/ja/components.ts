/**
 * Supplies the Japanese wording for reusable interface pieces such as cards, modals, inputs,
 * settings tabs and login views, as a single nested object with no imports and no logic. Branches
 * are mostly named after the piece that they serve, and nesting follows sub-parts and states, so a
 * string is reached by its full path, for example exercises.pronunciation.title.mistake. The
 * locale module in this folder places the object under the components key of the Japanese bundle.
 * Values stay raw templates: slots and tags are still unfilled when the object is exported.
 */
export const components = {
  ChatCard: {
    errorTitle: 'おっと',
    errorMessage: 'エラーが発生しました。しばらくしてからもう一度お試しください',
    slowMessage:
      '通常より時間がかかっています。このままお待ちいただくか、あとでもう一度お試しください',
    chatType: {
      placement: 'レベル判定テスト',
      tutor: 'チューターとのレッスン',
      custom: 'カスタム会話',
      personalized: '会話',
    },
    chatTitle: {
      waiting: 'チャットを読み込み中…',
      placement: '新しい友達との出会い',
      custom: 'ほかのことを話しませんか？',
    },
    chatDescription: { placement: 'レベル判定の会話から、新しい言語の学習を始めましょう。' },
    modalTitle: {
      placement: 'スタート地点を見つけよう',
      personalized: 'あなたに合わせた会話',
      tutor: 'チューターとのレッスン',
      custom: 'カスタム会話',
    },
    modalDescription: {
      placement:
        'このレベル判定テストは普通の会話です。話すだけで、あなたに合うレベルがわかります。',
      personalized: '習得を目指すスキル：',
      custom:
        '好きなことを話しましょう。話題も相手も場所も自由に選べます。\n思いつかないときは、おまかせください。',
      tutor:
        'このレッスンではチューターと話します。言語について知りたいことを何でも聞いてください。',
    },
    modalButtons: { start: '始める', moreDetails: '詳細' },
    customSceneCard: {
      title: 'ほかの話題',
      description: '特に話したいことはありますか？',
      buttonYes: 'はい',
      buttonNo: 'いいえ',
    },
  },
  SkillProgressCard: { skill: 'スキル', mastered: '習得済み' },
  ChatMessageActionConversationLevelSelect: {
    defaultMessage: '「{{learnLanguage}}」のレベルを選択',
  },
  ChatMessageActionLanguageSelect: { defaultMessage: '言語を選択…' },
  AchievementBadge: {
    level: 'レベル',
    modal: { ok: '了解' },
  },
  headerBars: {
    homeProgressHeader: {
      workingTowards: '取り組み中のスキル',
      nothingToSee: 'まだ何もありません',
      nothingToSeeDesc: '会話を始めると、ここに進捗状況が表示されます。',
    },
  },
  exercises: {
    shuffledSentenceInput: {
      submit: '答える',
      title: { default: '文を組み立てましょう', success: '正解！', mistake: 'もう一度！' },
      hint: 'ヒントを見る',
    },
    pronunciation: {
      title: {
        default: '言ってみましょう…',
        analyzing: '分析中',
        listening: '聞いています',
        mistake: '惜しい、もう一度',
        success: 'よくできました！',
        skip: 'スキップします…',
      },
      continue: '続ける',
    },
  },
  shareTranscriptButton: {
    shareTranscript: '会話記録をダウンロード',
    shareTranscriptShort: 'ダウンロード',
    generatingTranscript: 'PDFを作成中…',
  },
  DownloadAppBanner: { desc1: '{{appName}}はアプリならもっと快適です。', callToAction: '入手' },
  ChatComponents: {
    TTSButton: { volumeReminder: '音量を上げてください' },
  },
  SceneBuilderHelper: {
    newSceneView: {
      aboutPlaceholder: '話したい話題は？',
      withPlaceholder: '友達？',
      inPlaceholder: '{{country}}？',
      shuffle: 'シャッフル',
      about: '会話の話題',
      with: '相手',
      in: '場所',
      start: '始める',
      unsafeScene: 'このシーンは少し不自然です。もう一度お試しください。',
      topicRequired: '話題を入力してください',
    },
  },
  ChatMessages: {
    ChatMessageAction: {
      ChatMessageActionInput: { send: '送信', invalidName: '名前が無効です', edit: '編集' },
    },
    ChatMessage: {
      correctMe: '修正する',
      original: '元の文',
      corrected: '添削後',
      loading: 'メッセージを確認中…',
      translationIssue: 'このメッセージはうまく翻訳できません 😔',
      literalTranslation1: '文脈に合わせた訳：',
      explanationLoading: '考え中…',
      longerThanExpected: '通常より時間がかかっています…',
      suggestion: '提案',
      error: 'うーん、この修正を提案した理由がはっきりしません 🤔。ただ、少し不自然に聞こえます。',
      unknown1: '自信がありません',
      failed: '利用できません 🙈',
      sayThis: '自信がないのですが、こう言いたかったのですか？',
      noExplanation: 'すみません、これについての説明を作成できませんでした。',
      success: {
        0: 'すばらしい！',
        1: '完璧！',
        2: '上出来！',
        3: 'すごい！',
        4: 'いいね！',
        5: 'お見事！',
      },
    },
  },
  CheckVerificationStatusBtn: { title: '状況を確認', checking: '確認中…' },
  ChatBigWrapper: {
    helperTitle: 'お困りですか？',
    helperTooltip2: '🚨 <b>ヘルプ</b>はこちらです。',
  },
  ChatColumns: {
    MessageColumn: {
      ChatInput: {
        inputPlaceholderWrite: '何か話してみましょう…',
        inputPlaceholderWriteLoading: '少々お待ちください…',
        inputPlaceholderTutor: {
          0: 'チューターに質問しましょう…',
          1: '過去形の作り方を聞いてみましょう…',
          2: '「私の名前は」の言い方を聞いてみましょう…',
          3: '今の表現が自然か聞いてみましょう…',
          4: '動詞の活用を聞いてみましょう…',
          5: '口語表現の例を聞いてみましょう…',
          6: '文法のルールを説明してもらいましょう…',
          7: '会話での文の組み立て方を聞いてみましょう…',
          8: '文化やマナーについて聞いてみましょう…',
          9: '気持ちの伝え方を聞いてみましょう…',
          10: 'よく使う表現や慣用句を聞いてみましょう…',
        },
        inputPlaceholderLastMessageActions: '上のボタンで先に進んでください。',
        recordingFailed: '問題が発生しました。もう一度お試しください。',
      },
    },
    ChatInputCard: {
      chatInputTip2: '🎤 録音中です。何か話してください！',
      GuidedInputCard: { switchToFree: '自由に話す', loading: '考え中…' },
    },
    HelperColumn: {
      helperList: {
        moreHelp: 'その他のヘルプ',
        taskList: { title: 'タスク' },
        hint: {
          title: 'ヒント',
          moreHints: 'ほかのヒント',
          noHints: 'ヒントはありません。',
          loadingHints: 'ヒントを読み込み中…',
          wait: '返事を待っています…',
        },
        share: { title: 'シーンを共有' },
        translate: { title: '翻訳', loading: '読み込み中…' },
        feedback: { title: 'フィードバック' },
      },
    },
    PreChat: { startConvo: '会話を始める', moreDetails: '詳細' },
  },
  ShareScene: {
    copy: 'クリップボードにコピー',
    share: '共有',
    loading: '読み込み中…',
    desc: 'シーンを誰かと共有しましょう',
    disclaimer: '🤫 共有されるのはシーンだけです。話した内容は共有されません。',
    shareTranscriptCopied: 'リンクをコピーしました',
    shareDesc1: '{{appName}}のAIチューターと、生きた会話で学び始めましょう！',
    shareTitle: '「{{about}}」についてのチャットで言語を学ぼう',
    shareDialog: {
      title1: '{{appName}}でこの会話を{{language}}で試してみよう！',
      message1:
        '{{appName}}で「{{about}}」について{{language}}で会話しました。あなたも試してみて！\n{{url}}',
    },
  },
  TaskList: {
    autoCheck: 'タスクは達成すると自動でチェックされます。',
    noTasks: 'この会話にはタスクがありません。',
  },
  AccountCompletionStepper: {
    conversationLevels: {
      defaultMessage: 'レベルを選択',
      buttonText: '完了',
      title: 'あなたのレベルは？',
    },
    howDidYouHearAboutUs: {
      friends: '友人や家族',
      google: 'Google検索',
      newsBlogs: 'ニュースやブログ',
      socialMedia: 'ソーシャル・メディア',
      referral: '紹介コードがあります',
      other: 'その他',
      defaultMessage: '選択してください',
      buttonText: '完了',
      title: 'このアプリをどこで知りましたか？',
    },
  },
  AccountDataInput: {
    NameInput: { firstName: '名前', invalidName: '名前が無効です' },
    EmailInput: { invalid: 'メールアドレスが無効です' },
    PasswordForEmail: {
      invalid: 'パスワードが無効です',
      noMatch: 'パスワードが一致しません',
      password: 'パスワード',
      forgot: 'パスワードをお忘れですか？',
      requirements: { minLength: '6文字以上', number: '数字を含む', letter: '英字を含む' },
    },
  },
  SettingsSavedBtn: {
    save: '設定を保存',
    saved: '保存しました！',
    error: 'エラーが発生しました。しばらくしてからもう一度お試しください',
  },
  LanguageSelect: {
    try: '{{language}}を試す',
    maybe: 'もしかして{{language}}？',
    accentSelectPrompt1: '学びたい言語を選んでください',
    motherTongue: '普段は何語を話しますか？',
  },
  LevelSelect: { levelSelectLabel: 'レベルを選んでください' },
  SettingsTabs: {
    DisplayTab: { title: 'ナイトモード' },
    NotificationTab: {
      reminderTitle: 'リマインダー',
      timeFormat: { am: '午前{{h}}時', pm: '午後{{h}}時', military: '{{h}}時' },
      reminderTime: '希望の時間',
      permissionPopUp: {
        close: '閉じる',
        settings: '設定',
        textShown1:
          'リマインダーを送るには許可が必要です。端末の設定でプッシュ通知を有効にしてください。',
        title: '通知',
      },
    },
    AccountSettingsTab: {
      password1Label: '新しいパスワード',
      password2Label: '新しいパスワード（確認）',
    },
    FeedbackTab: {
      desc1: '{{appName}}についてのご意見をお聞かせください。',
      buttonLabel: 'フィードバックを送る',
    },
    LanguageTab: { title: '言語', errorSaving: '問題が発生しました' },
    PrivacyTab: {
      deleteHeading: 'アカウントの削除',
      deleteDesc: 'アカウントを削除すると、すべてのデータが失われます。',
      buttonLabel: 'アカウントを削除',
      logoutHeading: 'アカウントからログアウト',
      logoutButtonLabel: 'ログアウト',
      logoutModal: {
        title: 'ログアウト',
        text: 'ログアウトしてもよろしいですか？',
        cancel: 'キャンセル',
        logout: 'ログアウト',
      },
    },
  },
  Modals: {
    GuidedConversationModal: {
      desc: '自由に話すのはまだ不安ですか？ガイドモードを試してみましょう！',
      close: '閉じる',
      switch: '切り替える',
      title: 'ガイドモード',
    },
    LanguageModal: {
      title: '何を学びたいですか？',
      studying: '学習中：',
      started: '始めた言語：',
      notYetStarted: 'まだ始めていない言語：',
      button: '完了',
    },
    wordElementModal: { ok: '了解', example: '例文' },
    shareTranscriptModal: {
      shareTranscriptCopied: 'リンクをコピーしました',
      title: '会話記録を共有',
      close: '閉じる',
      email: {
        title: 'メール',
        subject1: '{{appName}}の会話記録',
        body2:
          'こんにちは。\n\n{{appName}}で「{{about}}」について会話したので、会話記録のリンクを送ります。\n\nリンク：{{url}}\n\nそれでは、\n{{name}}',
      },
      view: { title: '表示' },
      whatsapp: { body2: '{{appName}}で「{{about}}」について話した会話を見てみて！\n\n{{url}}' },
    },
    EASUpdateModal: {
      title: 'アップデートの準備完了 ✨',
      desc1:
        'アップデートがバックグラウンドでダウンロードされました。{{appName}}を再起動してください',
      button: '再起動',
    },
    ChatSettingsModal: {
      close: '閉じる',
      ttsRow: '音声の速さ',
      autorecordRow: '自動録音',
      autorecordRowDesc: 'AIが話し終わったら、すぐにマイクの録音を始めます。',
      autoSubmitRow: '自動送信',
      autoSubmitRowDescSeconds: '秒',
      autoSubmitRowDesc: '話し終えてから<b></b>後にメッセージを自動で送信します。',
      autoSubmitRowDescDont: 'メッセージを自動で送信<b>しません</b>',
      audioOnlyRow: '音声のみモード',
      pronunciation: '発音を表示',
      autoExpandSuggestion1: '添削を常に表示',
      title: 'チャット設定',
      free: 'フリー',
      guided: 'ガイド',
      mode: 'モード',
      keyboardShortcuts: 'すべてのショートカットを見る',
      seeKeyboardShortcuts: 'ショートカット',
    },
    KeyboardShortcutsModal: {
      title: 'キーボード・ショートカット',
      spaceKey: 'スペースキー',
      recordingStart: '録音を開始',
      sendMessage: 'メッセージを送信',
      openSettings: 'チャット設定を開く',
      openTasks: 'タスクを開く',
      openTranslator: '翻訳を開く',
      openFeedback: 'フィードバックを開く',
      openHints: 'ヒントを開く',
      openShareScene: '「シーンを共有」を開く',
      toggleTutorMode: 'チューター・モードを切り替える',
      replayLastMessage: '最後のメッセージをもう一度再生',
      close: '閉じる',
    },
    ReauthModal: { reauthTitle: '再ログインが必要です' },
    FeedbackModal: {
      sendFeedback1: '{{appName}}チームにフィードバックを送る 😊',
      title: 'ご意見をお聞かせください',
      likeLabel1: '{{appName}}の好きなところは？',
      likePlaceholder1: '気に入っているのは…',
      dislikeLabel1: '{{appName}}の不満なところは？',
      dislikePlaceholder1: 'こうなるとうれしいのは…',
      submitButton: '送信',
      closeButton: '閉じる',
      howSad: {
        title1: '{{appName}}が使えなくなったら、どう感じますか？',
        options: { 0: 'とても残念', 1: '少し残念', 2: '残念ではない' },
      },
      randomThanks: {
        0: 'ありがとうございます！😃',
        1: '検討します！😊',
        2: 'とても助かります！😁',
      },
    },
    PasswordResetModal: {
      title: 'パスワードの再設定',
      desc: 'メールアドレスを入力してください。パスワード再設定用のリンクをお送りします。',
      descSent:
        '再設定用のリンクを<emailAddress></emailAddress>に送信しました。受信トレイを確認してください。',
      submitButton: '送信',
      closeButton: '閉じる',
    },
    MicModal: {
      mic: 'マイク',
      keyboard: 'キーボード',
      title: 'マイクがおすすめです',
      text1:
        '{{appName}}はマイクで使うように作られています。キーボードはほかに方法がないときだけ使ってください。',
      textSafari1:
        '{{appName}}はマイクで使うように作られています。\n\n残念ながら、Safariでは録音がうまく動作しません。ChromeかFirefoxを使ってください。',
    },
    MicPermissionModal: {
      title: 'マイクの使用許可',
      blocked:
        'マイクの使用が拒否されたため、現在ブロックされています。\n端末の設定から手動で有効にできます。',
      source_denied: '端末がマイクへのアクセスを拒否しました。端末の設定を確認してください。',
      systemd_denied: '端末がマイクへのアクセスを拒否しました。端末の設定を確認してください。',
      unavailable:
        'この端末にはマイクがありません。\n{{appName}}はキーボードでも使えますが、できることが限られます。',
      denied:
        '音声認識のため、{{appName}}はマイクへのアクセスが必要です。端末の設定で有効にしてください。',
      text2: '音声認識のため、{{appName}}はマイクへのアクセスが必要です。',
      buttonPositive: '許可する',
      buttonNegative: 'キャンセル',
      ok: '了解',
    },
    SignupModal: {
      title: '無料アカウントを作成',
      desc: '会員登録すると、もっと多くの会話を楽しめます。',
    },
    TutorIntroModal: {
      title1: 'チューター・モード',
      desc1:
        '文法や語彙について質問があれば、今押したボタンからAIチューターの私に聞いてください。わかりやすいように{{knownLanguage}}で話します。',
      button: 'わかりました',
    },
  },
  OpenInboxButton: {
    openInbox: '受信トレイを開く',
    whichEmail: 'どのメールアプリを使っていますか？',
  },
  LoginView: {
    signup: '会員登録',
    login: 'ログイン',
    repeatPassword: 'パスワード（確認）',
    noAccount: 'アカウントをお持ちでないですか？',
    haveAccount: 'アカウントをお持ちですか？',
    errorMessage: {
      emailInUse: 'このメールアドレスはすでに使われています。ログインをお試しください。',
      passwordInUse:
        'このログイン情報は、すでに別のアカウントに登録されています。ログインをお試しください。',
      credentialsUnknown:
        'メールアドレスまたはパスワードが正しくありません。もう一度お試しください。',
      passwordWrong: 'パスワードが正しくありません。もう一度お試しください。',
      email:
        'このメールアドレスで登録したアカウントがすでにあります。そちらでログインしてください。',
      google:
        'このメールアドレスに連携したGoogleアカウントがすでにあります。そちらでログインしてください。',
      apple:
        'このメールアドレスに連携したAppleアカウントがすでにあります。そちらでログインしてください。',
      unknown: '不明なエラーが発生しました。もう一度お試しください',
    },
    SignUpButtons: {
      continue: '続ける',
      login: 'ログイン',
      signup: '会員登録',
      continueGoogle: 'Googleで続ける',
      continueApple: 'アップルで続ける',
    },
  },
  ImageModal: {
    type: {
      gradient: {
        title: 'AIが生成したシーン',
        desc: 'これまでの会話をもとにAIが生成したシーンです。',
        ok: '了解',
      },
      custom: {
        title: 'AIが生成した画像',
        desc: 'この画像はAIが生成しました。不適切だと思われる場合は報告してください。',
        report: '報告する',
        ok: '了解',
      },
      predefined: {
        title: 'AIが生成した画像',
        desc: '会話の内容や場所をイメージしやすくするために、AIが生成した画像です。',
        ok: '了解',
      },
    },
  },
  LegalModal: {
    text: '私は<linkTerms>利用規約</linkTerms>と<linkPrivacy>プライバシー・ポリシー</linkPrivacy>を読み、これに同意します。',
    checkbox: '同意する',
    button: '続ける',
  },
  posTranslations: {
    adjective: '形容詞',
    preposition: '前置詞',
    adverb: '副詞',
    verb: '動詞',
    conjunction: '接続詞',
    interjection: '間投詞',
    noun: '名詞',
    numeral: '数詞',
    particle: '助詞',
    pronoun: '代名詞',
    punctuation: '句読点',
    symbol: '記号',
  },
  ActionSheets: {
    LegacySheet: {
      title: '大型アップデート！',
      great: 'いいね！',
      infos: {
        0: {
          title: 'あなただけの会話',
          description: '会話があなた専用に作られ、学んでいる内容に合うようになりました。',
        },
        1: {
          title: 'スキル',
          description: '会話ごとにいくつかのスキルを鍛え、上達ぶりを確認できます。',
        },
        2: { title: 'レベル', description: '語学力の国際基準CEFRに沿って学習できます。' },
        3: {
          title: 'ストリークとバッジ',
          description: 'こつこつ練習してストリークを伸ばし、バッジを集めましょう。',
        },
      },
    },
    RebrandingSheet: {
      buttonGreat: 'いいね！',
      text: '新しい年に心機一転。AIチューターはそのままに、名前とデザインが新しくなりました：',
      introductio1n: '{{appName}}へようこそ',
    },
  },
  TutorBadge: {
    toast: '家庭教師には{{knownLanguage}}で話しかけてください',
    toastBack: '会話の相手には{{knownLanguage}}で話しかけてください',
  },
  Tutorial: {
    0: {
      title: '{{appName}}へようこそ！',
      description: 'あなた専属のAI家庭教師と言語を練習できます',
    },
    1: {
      title: '自由な会話で言語を練習',
      description: 'AIの話の流れに乗ることも、あなたの返事で流れを変えることもできます。',
    },
    2: {
      title: 'スキルの習得を目指そう',
      description:
        'どの会話も特定のスキルに合わせて作られています。会話のあとには、そのスキルがどれだけ伸びたかを確認できます。',
    },
    3: {
      title: '困ったらAIチューターに質問！',
      description: 'AIチューターが文法、発音、語彙についてフィードバックします。',
    },
    continue: '続ける',
    start: '始めよう！',
  },
};
