/*
 * Supplies the Korean wording for the app's screens as one nested object, with the same key tree
 * as the Italian and Japanese versions so that a given path resolves in all three. Two branches
 * are filled from sibling modules: the tutor messages after a streak come from streakLines, and
 * the chat's hardcoded responses from scriptedLines. The rest is inline text, exported as raw
 * templates whose slots and tags are filled later.
 */
import { scriptedLines } from './scriptedLines';
import { streakLines } from './streakLines';

/**
 * Korean particles depend on the sound before them, which is unknown when that word comes from a
 * slot. In appVersionWarning1.desc2 the noun 앱 therefore follows appName, so the object particle 을
 * attaches to 앱 and is correct for any name. The verification description does the same by putting
 * 주소 after the emailAddress tag pair, so 로 fits whatever the address ends in. The particle 의 after
 * appName in appNewVersionWarning1 has a single form and needs no such noun. Keep these helper
 * nouns when rewording.
 */
export const screens = {
  progress: {
    title: '진행 상황',
    tabs: { skills: '스킬', vocabulary: '어휘' },
  },
  postChatStreak: {
    finish: '마무리',
    warmUp: '스트릭 워밍업',
    streakIncreaseText: { day: '연속', streak: '일' },
    tutorMessages: streakLines,
  },
  postChat: {
    title: '잘했어요, 진행 상황을 확인하세요:',
    startLoading: '대화를 분석하고 있습니다.',
    error: '대화를 분석하는 데 문제가 생겼습니다.',
    errorDesc: '나중에 다시 시도해서 진행 상황을 백그라운드에서 업데이트할게요.',
    finish: '완료',
    continue: '계속하기',
    loadingTexts: {
      0: '대화 분석 중입니다.',
      1: '음, 발음이 정확했나요?',
      2: '멋진 표현이네요!',
      3: '흥미로운 어휘 선택이에요.',
      4: '딱 맞아요!',
    },
  },
  app: {
    appNewVersionWarning1: {
      title: '새 버전 출시',
      desc2: '앱 스토어에서 {{appName}}의 최신 버전을 받으세요',
    },
    appVersionWarning1: {
      title: '버전 확인',
      desc2:
        '앱 버전을 확인하지 못했습니다. {{appName}} 앱을 계속 사용할 수 있지만 예상과 다르게 작동할 수 있습니다.\n\n앱 스토어에서 업데이트를 확인하세요.',
    },
  },
  home: {
    placementDescription: '멋진 학습 여정이 여기서 시작됩니다',
    degradedPerformance: '현재 서비스가 다소 느립니다. 문제를 해결하는 동안 잠시만 기다려 주세요.',
    maxUnfinishedConvos:
      '완료하지 않은 채팅은 한 번에 {{maxUnfinishedConvos}}개까지만 만들 수 있습니다.',
    connectionError: '문제가 발생했습니다. 인터넷 연결을 확인하고 앱을 종료한 뒤 다시 실행하세요.',
  },
  emailVerification: {
    checkSpamModal: {
      title: '스팸 폴더를 확인하세요',
      desc: '인증 이메일이 스팸 폴더로 가는 경우가 있습니다. 찾을 수 없다면 그곳도 확인하세요.',
      button: '스팸 폴더 확인하기',
      stillNothing: '찾을 수 없어요',
    },
    helpEmail: {
      emailBody: '안녕하세요! 인증 이메일을 받지 못했습니다. 도와주실 수 있나요? 제 이메일 주소:',
      emailSubject: '인증 이메일 미수신',
    },
    title: '계속하려면 이메일을 인증하세요',
    description:
      '이메일 주소를 확인하려면 <emailAddress></emailAddress> 주소로 보낸 이메일의 링크를 탭하세요',
    resend: '이메일 다시 보내기',
    emailSent: '인증 이메일 전송됨',
    errorUnknown: '알 수 없는 오류가 발생했습니다. 나중에 다시 시도하세요.',
    checkSpam: '스팸 폴더도 꼭 확인하세요.',
  },
  account: {
    statsCardSubtitles: {
      learnLanguage: '현재 학습 중',
      wordsUsed: '사용한 단어',
      wordsMastered: '마스터한 단어',
      streak: '스트릭',
      skillsMastered: '마스터한 기술',
      achievements: '업적',
    },
  },
  accountSettings: {
    index: {
      tabLabels: {
        credentials: '로그인 정보',
        feedback: '피드백',
        language: '언어',
        display: '모드',
        notifications: '알림',
        privacy: '개인정보 보호',
      },
    },
  },
  progressOverview: {
    proficiencyLevels: {
      started: '시작됨',
      mastered: '마스터',
      learning: '학습 중',
      favorite: '즐겨찾기',
    },
    buttons: { practiceVocabulary: '"{{level}}" 단어 연습하기' },
    nothing: '아직 표시할 내용이 없습니다. 계속 연습하세요!',
    nothingFavorite: '아직 즐겨찾기한 단어가 없습니다. 별 아이콘을 눌러 즐겨찾기에 추가하세요.',
  },
  signup: {
    login: { title: '환영합니다', desc: '다시 만나서 반가워요.' },
    signup: { title: '환영합니다', desc: '함께하게 되어 기뻐요.' },
    tryIt: '계정 없이 사용해 보기',
  },
  chat: {
    prepare: {
      studyPhase2: { finish1: '진행 상황으로 돌아가기' },
      studyTypeFlashCards: {
        title1: '빈칸 채우기',
        restart: '다시 시작',
        more: '더 하기',
        backTitleMadeIt: '해냈어요! 😊',
        loadingDesc: '연습 문제를 불러오고 있습니다. 잠시만 기다려 주세요.',
        backTitleFirstTry: '첫 시도에 {{count}} 단어를 맞혔습니다.',
        backTitleCorrect: '방금 {{count}} 단어를 연습했습니다.',
        backDescPractice: '단어를 더 연습하시겠습니까, 아니면 돌아가시겠습니까?',
      },
    },
    index: {
      startNew: '새 대화',
      continueButton: '계속하기',
      reviewButton: '검토하기',
      skipButton: '건너뛰기',
      leaveButton: '완료',
      questionButton: '질문이 있어요',
      micRecommendation: '마이크 사용을 적극 권장합니다',
      autorecord2: '⚙️ <b>설정</b>에서 자동 녹음을 켜거나 끌 수 있습니다.',
      acceptPermissionButton: '허용',
      rejectPermissionButton: '나중에',
      backAlertModal: {
        title: '정말 끝내시겠습니까?',
        descNotFinish: '대화를 완료하지 않고 끝내게 됩니다.',
        descFinish: '대화를 종료하고 검토 페이지로 이동합니다',
        descHome: '대화를 종료하고 홈 화면으로 이동합니다',
        cancel: '취소',
        ok2: '완료',
      },
      hardcodedResponses: scriptedLines,
    },
  },
};
