/*
 * Supplies the Japanese wording for the app's screens as one nested object whose key tree matches
 * the Italian and Korean versions. The inline strings are joined by two imported sets, streakLines
 * for the messages after a streak and scriptedLines for the chat's hardcoded responses. Both are
 * attached by reference at load time, so edits to those lines belong in their own modules. The
 * locale module in this folder then exposes the object under the screens key. Slots and tags pass
 * through unfilled.
 */
import { scriptedLines } from './scriptedLines';
import { streakLines } from './streakLines';

/**
 * The keys in streakIncreaseText name a position, not a meaning. Japanese puts the word for
 * consecutive before the number and the day counter after it, so day holds 連続 and streak holds 日;
 * with 5 between them the phrase reads 連続5日. Swapping them to match the key names would give 日5連続,
 * which is not valid wording. The emailBody in helpEmail likewise ends with a full-width colon,
 * leaving room for the address to follow.
 */
export const screens = {
  progress: {
    title: '進捗状況',
    tabs: { skills: 'スキル', vocabulary: '語彙力' },
  },
  postChatStreak: {
    finish: '完了',
    warmUp: 'ストリークのウォームアップ',
    streakIncreaseText: { day: '連続', streak: '日' },
    tutorMessages: streakLines,
  },
  postChat: {
    title: 'お疲れさまでした。今回の成果はこちら：',
    startLoading: '会話を分析しています。',
    error: '会話をうまく分析できませんでした。',
    errorDesc: 'あとでもう一度試して、進捗状況をバックグラウンドで更新します。',
    finish: '完了',
    continue: '続ける',
    loadingTexts: {
      0: '会話を分析中。',
      1: 'うーん、発音は合っていたかな？',
      2: 'うまい言い回しですね！',
      3: 'おもしろい言葉選びですね。',
      4: 'ばっちり！',
    },
  },
  app: {
    appNewVersionWarning1: {
      title: '新しいバージョンがあります',
      desc2: 'アプリストアから{{appName}}の最新バージョンを入手してください',
    },
    appVersionWarning1: {
      title: 'バージョンの確認',
      desc2:
        'アプリのバージョンを確認できませんでした。{{appName}}は引き続き使えますが、予期しない動作をする場合があります。\n\nアプリストアでアップデートを確認してください。',
    },
  },
  home: {
    placementDescription: 'ここからすてきな学びの旅が始まります',
    degradedPerformance: '現在、動作が遅くなっています。復旧までしばらくお待ちください。',
    maxUnfinishedConvos:
      '未完了のチャットは同時に{{maxUnfinishedConvos}}件までしか作成できません。',
    connectionError:
      '問題が発生しました。インターネット接続を確認し、アプリを閉じて再起動してください。',
  },
  emailVerification: {
    checkSpamModal: {
      title: '迷惑メールを確認してください',
      desc: '確認メールが迷惑メールフォルダに入ることがあります。見つからない場合はそちらも確認してください。',
      button: '迷惑メールを確認する',
      stillNothing: '見つかりません',
    },
    helpEmail: {
      emailBody: 'こんにちは。確認メールが届きません。対応していただけますか？私のメールアドレス：',
      emailSubject: '確認メールが届きません',
    },
    title: '続けるにはメールアドレスを確認してください',
    description:
      'メールアドレスを確認するには、<emailAddress></emailAddress>に送信したメールのリンクをタップしてください。',
    resend: 'メールを再送信',
    emailSent: '確認メールを送信しました',
    errorUnknown: '不明なエラーが発生しました。しばらくしてからもう一度お試しください。',
    checkSpam: '迷惑メールフォルダも確認してください。',
  },
  account: {
    statsCardSubtitles: {
      learnLanguage: '学習中の言語',
      wordsUsed: '使った単語',
      wordsMastered: '習得した単語',
      streak: 'ストリーク',
      skillsMastered: '習得したスキル',
      achievements: '実績',
    },
  },
  accountSettings: {
    index: {
      tabLabels: {
        credentials: 'ログイン情報',
        feedback: 'フィードバック',
        language: '言語',
        display: '表示モード',
        notifications: '通知',
        privacy: 'プライバシー',
      },
    },
  },
  progressOverview: {
    proficiencyLevels: {
      started: '使い始め',
      mastered: '習得済み',
      learning: '学習中',
      favorite: 'お気に入り',
    },
    buttons: { practiceVocabulary: '「{{level}}」の単語を練習' },
    nothing: 'まだ何もありません。練習を続けましょう！',
    nothingFavorite: 'お気に入りの単語はまだありません。星のアイコンをタップして追加してください。',
  },
  signup: {
    login: { title: 'ようこそ', desc: 'またお会いできてうれしいです。' },
    signup: { title: 'ようこそ', desc: '来てくださってうれしいです。' },
    tryIt: 'アカウントなしで試す',
  },
  chat: {
    prepare: {
      studyPhase2: { finish1: '進捗状況に戻る' },
      studyTypeFlashCards: {
        title1: '空欄を埋めましょう',
        restart: 'もう一度',
        more: 'もっと',
        backTitleMadeIt: 'やりましたね！ 😊',
        loadingDesc: '練習問題を読み込んでいます。少々お待ちください。',
        backTitleFirstTry: '{{count}}語を1回目で正解しました。',
        backTitleCorrect: '{{count}}語を練習しました。',
        backDescPractice: 'ほかの単語も練習しますか？それとも戻りますか？',
      },
    },
    index: {
      startNew: '新しい会話',
      continueButton: '続ける',
      reviewButton: 'レビュー',
      skipButton: 'スキップ',
      leaveButton: '終了',
      questionButton: '質問があります',
      micRecommendation: 'マイクの使用を強くおすすめします',
      autorecord2: '⚙️ <b>設定</b>で自動録音のON/OFFを切り替えられます。',
      acceptPermissionButton: '許可する',
      rejectPermissionButton: '今はしない',
      backAlertModal: {
        title: 'よろしいですか？',
        descNotFinish: '会話を完了せずに終了します。',
        descFinish: '会話を終了してレビューのページに進みます',
        descHome: '会話を終了してホームに戻ります',
        cancel: 'キャンセル',
        ok2: '終了',
      },
      hardcodedResponses: scriptedLines,
    },
  },
};
