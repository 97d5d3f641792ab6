/*
 * Holds the Brazilian Portuguese wording for the app's screens as one nested constant, with keys
 * grouped by screen and then by part of the screen, so a text is reached by a path such as
 * chat.index.backAlertModal.title. Nothing is computed here: the object is built once, when the
 * module loads. Two branches take their content from sibling modules: streakLines becomes
 * postChatStreak.tutorMessages and scriptedLines becomes chat.index.hardcodedResponses. Both are
 * plugged in by reference, so these branches are the very objects those modules export, and a
 * change to their keys or wording is made there.
 */
import { scriptedLines } from './scriptedLines';
import { streakLines } from './streakLines';

/**
 * Key names and the names inside double braces are identifiers, not text: translate around them
 * and keep their spelling, or the value has nowhere to go. With level set to "Dominado",
 * practiceVocabulary reads: Praticar palavras em "Dominado". Tags such as <b> mark a span inside
 * the sentence and must stay in pairs around the right words. loadingTexts is a plain object with
 * keys 0 to 4, not an array, so it has no length or map; Object.values yields its entries in
 * ascending key order. No type is declared, so a key dropped here raises no error at this
 * declaration.
 */
export const screens = {
  progress: {
    title: 'Progresso',
    tabs: { skills: 'Habilidades', vocabulary: 'Vocabulário' },
  },
  postChatStreak: {
    finish: 'Terminar',
    warmUp: 'Aquecimento da sequência',
    streakIncreaseText: { day: 'Dia', streak: 'da sequência' },
    tutorMessages: streakLines,
  },
  postChat: {
    title: 'Bom trabalho, aqui está o seu progresso:',
    startLoading: 'Estou analisando a conversa de vocês.',
    error: 'Estou com dificuldade para analisar a conversa de vocês.',
    errorDesc: 'Vou tentar de novo mais tarde e atualizar seu progresso em segundo plano.',
    finish: 'Terminar',
    continue: 'Continuar',
    loadingTexts: {
      0: 'Analisando sua conversa.',
      1: 'Hmm, será que a pronúncia estava certa?',
      2: 'Bela frase!',
      3: 'Escolha de vocabulário interessante.',
      4: 'Na mosca!',
    },
  },
  app: {
    appNewVersionWarning1: {
      title: 'Nova versão disponível',
      desc2: 'Baixe a versão mais recente do {{appName}} na sua loja de aplicativos',
    },
    appVersionWarning1: {
      title: 'Verificação de versão',
      desc2:
        'Não conseguimos verificar a versão do seu aplicativo. Você ainda pode usar o {{appName}}, mas ele pode se comportar de forma inesperada.\n\nVeja se há atualizações na loja de aplicativos.',
    },
  },
  home: {
    placementDescription: 'Este é o começo da sua grande jornada de aprendizado',
    degradedPerformance:
      'Estamos com um pouco de lentidão. Aguarde enquanto resolvemos o problema.',
    maxUnfinishedConvos:
      'Você só pode gerar {{maxUnfinishedConvos}} bate-papos não concluídos por vez.',
    connectionError:
      'Algo deu errado. Verifique sua conexão com a internet, feche o aplicativo e abra-o de novo.',
  },
  emailVerification: {
    checkSpamModal: {
      title: 'Verifique sua pasta de spam',
      desc: 'Às vezes o e-mail de verificação vai parar na pasta de spam. Procure lá se não o encontrar.',
      button: 'Vou olhar o spam',
      stillNothing: 'Não encontrei',
    },
    helpEmail: {
      emailBody:
        'Olá! Não recebi o e-mail de verificação. Podem me ajudar? Meu endereço de e-mail é',
      emailSubject: 'E-mail de verificação não recebido',
    },
    title: 'Verifique seu e-mail para continuar',
    description:
      'Para confirmar seu endereço de e-mail, toque no link do e-mail que enviamos para <emailAddress></emailAddress',
    resend: 'Reenviar e-mail',
    emailSent: 'E-mail de verificação enviado',
    errorUnknown: 'Ocorreu um erro desconhecido, tente novamente mais tarde.',
    checkSpam: 'Verifique também sua pasta de spam.',
  },
  account: {
    statsCardSubtitles: {
      learnLanguage: 'estudando agora',
      wordsUsed: 'palavras usadas',
      wordsMastered: 'palavras dominadas',
      streak: 'Sequência',
      skillsMastered: 'habilidades dominadas',
      achievements: 'conquistas',
    },
  },
  accountSettings: {
    index: {
      tabLabels: {
        credentials: 'Credenciais',
        feedback: 'Comentários',
        language: 'Idioma',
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
      learning: 'Aprendendo',
      favorite: 'Favoritos',
    },
    buttons: { practiceVocabulary: 'Praticar palavras em "{{level}}"' },
    nothing: 'Ainda não há nada aqui. Continue praticando!',
    nothingFavorite:
      'Você ainda não tem palavras favoritas. Toque na estrela para adicioná-las aos favoritos.',
  },
  signup: {
    login: { title: 'Bem-vindo', desc: 'Que bom ver você de novo.' },
    signup: { title: 'Bem-vindo', desc: 'Que bom ter você aqui.' },
    tryIt: 'Experimentar sem conta',
  },
  chat: {
    prepare: {
      studyPhase2: { finish1: 'Voltar para a visão geral do progresso' },
      studyTypeFlashCards: {
        title1: 'Preencha os espaços em branco',
        restart: 'Reiniciar',
        more: 'Mais',
        backTitleMadeIt: 'Você conseguiu! 😊',
        loadingDesc: 'Estamos carregando seu exercício, só um instante.',
        backTitleFirstTry: 'Você acertou {{count}} palavras de primeira.',
        backTitleCorrect: 'Você acabou de praticar {{count}} palavras.',
        backDescPractice: 'Quer praticar mais palavras ou voltar?',
      },
    },
    index: {
      startNew: 'Nova conversa',
      continueButton: 'Continuar',
      reviewButton: 'Revisar',
      skipButton: 'Pular',
      leaveButton: 'Terminar',
      questionButton: 'Tenho uma pergunta',
      micRecommendation: 'Recomendamos muito o uso do microfone',
      autorecord2:
        '⚙️ Nas <b>configurações</b>, você pode ativar ou desativar a gravação automática.',
      acceptPermissionButton: 'Permitir',
      rejectPermissionButton: 'Agora não',
      backAlertModal: {
        title: 'Tem certeza?',
        descNotFinish: 'Você vai encerrar a conversa sem concluí-la.',
        descFinish: 'Você vai sair da conversa e ir para a revisão',
        descHome: 'Você vai sair da conversa e ir para a página inicial',
        cancel: 'Cancelar',
        ok2: 'Terminar',
      },
      hardcodedResponses: scriptedLines,
    },
  },
};
