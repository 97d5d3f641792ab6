import { scriptedLines } from './scriptedLines';
import { streakLines } from './streakLines';

export const screens = {
  progress: {
    title: '进展情况',
    tabs: { skills: '技能', vocabulary: '词汇' },
  },
  postChatStreak: {
    finish: '完成',
    warmUp: '连胜热身',
    streakIncreaseText: { day: '连续', streak: '天' },
    tutorMessages: streakLines,
  },
  postChat: {
    title: '做得好，这是你的进步：',
    startLoading: '我正在分析你们的对话。',
    error: '我在分析你们的对话时遇到了问题。',
    errorDesc: '我稍后会再试一次，并在后台更新您的进度。',
    finish: '完成',
    continue: '继续',
    loadingTexts: {
      0: '分析你的对话。',
      1: '嗯，发音正确吗？',
      2: '说得真好',
      3: '有趣的词汇选择',
      4: '一针见血',
    },
  },
  app: {
    appNewVersionWarning1: {
      title: '有新版本可用',
      desc2: '从应用程序商店获取 {{appName}} 的最新版本',
    },
    appVersionWarning1: {
      title: '版本检查',
      desc2:
        '我们无法验证您的应用程序版本。您仍然可以使用 {{appName}} 的各项功能，但可能会出现异常。\n\n请到应用商店查看是否有更新。',
    },
  },
  home: {
    placementDescription: '您精彩的学习之旅从这里开始',
    degradedPerformance: '目前服务有些缓慢。我们正在解决，请稍候。',
    maxUnfinishedConvos: '同一时间最多只能生成 {{maxUnfinishedConvos}} 个未完成的聊天。',
    connectionError: '出了点问题。请检查您的网络连接，然后关闭并重新打开应用程序。',
  },
  emailVerification: {
    checkSpamModal: {
      title: '看看你的垃圾邮件文件夹',
      desc: '验证邮件有时会被归入垃圾邮件。如果你找不到，请到那里看看。',
      button: '我去看看垃圾邮件',
      stillNothing: '我找不到',
    },
    helpEmail: {
      emailBody: '你好！我没有收到验证邮件。你能帮帮我吗？我的电子邮件地址是',
      emailSubject: '未收到验证邮件',
    },
    title: '验证你的电子邮件以继续',
    description:
      '要确认您的电子邮件地址，请点击我们发送给<emailAddress></emailAddress>的电子邮件中的链接。',
    resend: '重新发送邮件',
    emailSent: '验证邮件已发送',
    errorUnknown: '发生未知错误，请稍后再试。',
    checkSpam: '也请查看您的垃圾邮件文件夹。',
  },
  account: {
    statsCardSubtitles: {
      learnLanguage: '正在学习',
      wordsUsed: '用过的单词',
      wordsMastered: '掌握的单词',
      streak: '连胜',
      skillsMastered: '掌握的技能',
      achievements: '成就',
    },
  },
  accountSettings: {
    index: {
      tabLabels: {
        credentials: '登录信息',
        feedback: '反馈意见',
        language: '语言',
        display: '模式',
        notifications: '通知',
        privacy: '隐私保护',
      },
    },
  },
  progressOverview: {
    proficiencyLevels: { started: '开始', mastered: '掌握', learning: '学习', favorite: '收藏夹' },
    buttons: { practiceVocabulary: '练习"{{level}}"中的词语' },
    nothing: '这里还没有内容。继续练习吧！',
    nothingFavorite: '您还没有收藏任何单词。点击星形图标即可加入收藏夹。',
  },
  signup: {
    login: { title: '欢迎', desc: '很高兴再次见到你。' },
    signup: { title: '欢迎', desc: '很高兴你来到这里。' },
    tryIt: '无需账户，先试一试',
  },
  chat: {
    prepare: {
      studyPhase2: { finish1: '返回进度概览' },
      studyTypeFlashCards: {
        title1: '填空',
        restart: '重新开始',
        more: '更多',
        backTitleMadeIt: '你做到了！😊',
        loadingDesc: '正在加载您的练习，请稍等。',
        backTitleFirstTry: '你第一次就答对了{{count}}个单词。',
        backTitleCorrect: '你刚刚练习了{{count}}个单词。',
        backDescPractice: '您想再练习一些单词，还是返回？',
      },
    },
    index: {
      startNew: '新对话',
      continueButton: '继续',
      reviewButton: '回顾',
      skipButton: '跳过',
      leaveButton: '完成',
      questionButton: '我有个问题',
      micRecommendation: '强烈建议使用话筒',
      autorecord2: '⚙️ 您可以在<b>设置</b>中开启或关闭自动录音。',
      acceptPermissionButton: '允许',
      rejectPermissionButton: '暂时不要',
      backAlertModal: {
        title: '你确定吗？',
        descNotFinish: '对话尚未完成，您将提前结束它。',
        descFinish: '你将退出对话并进入回顾页面',
        descHome: '你将退出对话并返回首页',
        cancel: '取消',
        ok2: '完成',
      },
      hardcodedResponses: scriptedLines,
    },
  },
};
