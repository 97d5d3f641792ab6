/*
 * Supplies the European Portuguese text for the app's screens as one nested object, grouped by
 * screen and then by the part of the screen where the text appears. Nothing is computed here: a
 * reader walks a key path such as home.connectionError down to a plain string. Two branches come
 * from sibling modules instead of being written inline: streakLines is mounted at
 * postChatStreak.tutorMessages and scriptedLines at chat.index.hardcodedResponses. Both are
 * mounted by reference, so their shape is decided in those modules, and a change to their keys
 * alters the paths below those two points without any edit in this object.
 */
import { scriptedLines } from './scriptedLines';
import { streakLines } from './streakLines';

/**
 * Key names, {{...}} placeholders and inline tags such as <b> are part of the contract with the
 * code that reads these strings, so translate only the words around them. With count 7, filling in
 * backTitleFirstTry gives "Acertaste 7 palavras à primeira."; a renamed placeholder would no
 * longer match the value passed for it. The \n\n in appVersionWarning1.desc2 separates two
 * paragraphs. loadingTexts is an object with keys 0 to 4, not an array, so it has no length or
 * array methods. No type annotation is applied, so a dropped key raises no error at this
 * declaration.
 */
export const screens = {
  progress: {
    title: 'Progresso',
    tabs: { skills: 'Competências', vocabulary: 'Vocabulário' },
  },
  postChatStreak: {
    finish: 'Termina',
    warmUp: 'Aquecimento para a sequência',
    streakIncreaseText: { day: 'Dia', streak: 'da série' },
    tutorMessages: streakLines,
  },
  postChat: {
    title: 'Bom trabalho, aqui está o teu progresso:',
    startLoading: 'Estou a analisar a tua conversa.',
    error: 'Estou a ter dificuldades em analisar a tua conversa.',
    errorDesc: 'Tentarei novamente mais tarde e actualizarei o teu progresso em segundo plano.',
    finish: 'Termina',
    continue: 'Continua',
    loadingTexts: {
      0: 'A analisar a tua conversa.',
      1: 'Hmm, pronunciaste bem?',
      2: 'Que bela frase!',
      3: 'Interessante a tua escolha de vocabulário.',
      4: 'Acertaste em cheio!',
    },
  },
  app: {
    appNewVersionWarning1: {
      title: 'Nova versão disponível',
      desc2: 'Obtém a versão mais recente da {{appName}} na tua loja de aplicações',
    },
    appVersionWarning1: {
      title: 'Verificação da versão',
      desc2:
        'Não conseguimos verificar a versão da tua aplicação. Podes continuar a usar a {{appName}}, mas ela pode comportar-se de forma inesperada.\n\nVê se há atualizações na loja de aplicações.',
    },
  },
  home: {
    placementDescription: 'Este é o início da tua grande viagem de aprendizagem',
    degradedPerformance:
      'Estamos a registar alguma degradação no desempenho. Aguarda um pouco enquanto resolvemos o problema.',
    maxUnfinishedConvos:
      'Só podes gerar {{maxUnfinishedConvos}} conversas por concluir de cada vez.',
    connectionError:
      'Algo correu mal. Verifica a tua ligação à Internet e fecha e reinicia a aplicação.',
  },
  emailVerification: {
    checkSpamModal: {
      title: 'Verifica a tua pasta de spam',
      desc: 'Às vezes, o e-mail de verificação vai parar à pasta de spam. Procura lá se não o encontrares.',
      button: 'Vou ver o spam',
      stillNothing: 'Não o encontro',
    },
    helpEmail: {
      emailBody:
        'Olá! Não recebi o e-mail de verificação. Podes ajudar-me? O meu endereço de e-mail é',
      emailSubject: 'E-mail de verificação não recebido',
    },
    title: 'Verifica o teu e-mail para continuares',
    description:
      'Para confirmares o teu endereço de correio electrónico, toca na ligação da mensagem que enviámos para <emailAddress></emailAddress',
    resend: 'Reenviar Email',
    emailSent: 'E-mail de verificação enviado',
    errorUnknown: 'Ocorreu um erro desconhecido, tenta novamente mais tarde.',
    checkSpam: 'Verifica também a tua pasta de spam.',
  },
  account: {
    statsCardSubtitles: {
      learnLanguage: 'atualmente a estudar',
      wordsUsed: 'palavras usadas',
      wordsMastered: 'palavras dominadas',
      streak: 'Série',
      skillsMastered: 'competências dominadas',
      achievements: 'realizações',
    },
  },
  accountSettings: {
    index: {
      tabLabels: {
        credentials: 'Credenciais',
        feedback: 'Comentários',
        language: 'Língua',
        display: 'Modo',
        notifications: 'Notificações',
        privacy: 'Privacidade',
      },
    },
  },
  progressOverview: {
    proficiencyLevels: {
      started: 'Iniciado',
      mastered: 'Dominado',
      learning: 'A aprender',
      favorite: 'Favoritos',
    },
    buttons: { practiceVocabulary: 'Pratica palavras em "{{level}}"' },
    nothing: 'Ainda não há nada para ver aqui. Continua a praticar!',
    nothingFavorite:
      'Ainda não tens palavras favoritas. Toca na estrela para as adicionares aos favoritos.',
  },
  signup: {
    login: { title: 'Bem-vindo', desc: 'Que bom ver-te de novo.' },
    signup: { title: 'Bem-vindo', desc: 'Que bom ter-te aqui.' },
    tryIt: 'Experimenta sem uma conta',
  },
  chat: {
    prepare: {
      studyPhase2: { finish1: 'Volta ao progresso' },
      studyTypeFlashCards: {
        title1: 'Preenche os espaços',
        restart: 'Reinicia',
        more: 'Mais',
        backTitleMadeIt: 'Conseguiste! 😊',
        loadingDesc: 'Estamos a carregar o teu exercício, só um instante.',
        backTitleFirstTry: 'Acertaste {{count}} palavras à primeira.',
        backTitleCorrect: 'Acabaste de praticar {{count}} palavras.',
        backDescPractice: 'Queres praticar mais algumas palavras ou voltar atrás?',
      },
    },
    index: {
      startNew: 'Nova conversa',
      continueButton: 'Continua',
      reviewButton: 'Rever',
      skipButton: 'Salta',
      leaveButton: 'Termina',
      questionButton: 'Tenho uma pergunta',
      micRecommendation: 'Recomendamos vivamente que uses o microfone',
      autorecord2: '⚙️ Nas <b>configurações</b>, podes activar ou desactivar a gravação automática.',
      acceptPermissionButton: 'Permite',
      rejectPermissionButton: 'Agora não',
      backAlertModal: {
        title: 'Tens a certeza?',
        descNotFinish: 'Vais terminar a conversa sem a concluíres.',
        descFinish: 'Vais sair da conversa e passar à revisão',
        descHome: 'Vais sair da conversa e passar à página inicial',
        cancel: 'Cancela',
        ok2: 'Terminar',
      },
      hardcodedResponses: scriptedLines,
    },
  },
};
