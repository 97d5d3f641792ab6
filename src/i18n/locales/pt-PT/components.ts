/**
 * Supplies the European Portuguese wording for interface components as one nested object keyed by
 * component, then by element or state. Texts address the user as "tu", and sentences treat
 * {{appName}} as feminine ("na {{appName}}"), so new strings should match. Names in double braces
 * are filled by name: with h as 7, timeFormat.am gives "7 a.m." and military "7:00". Empty tag
 * pairs, such as <b></b> in autoSubmitRowDesc, mark a spot inside the sentence and must survive
 * rewording. Numbered groups are objects, not arrays: inputPlaceholderTutor runs from 0 to 10,
 * eleven entries, so code picking by number depends on an unbroken run.
 */
export const components = {
  ChatCard: {
    errorTitle: 'Ups',
    errorMessage: 'Ocorreu um erro. Tenta novamente mais tarde',
    slowMessage: 'Está a demorar mais do que o previsto. Aguarda ou tenta novamente mais tarde',
    chatType: {
      placement: 'Teste de nível',
      tutor: 'Sessão com o tutor',
      custom: 'Conversa livre',
      personalized: 'Conversa',
    },
    chatTitle: {
      waiting: 'A carregar a conversa...',
      placement: 'Conhecer um novo amigo',
      custom: 'Queres falar de outra coisa?',
    },
    chatDescription: {
      placement: 'Começa a aprender uma nova língua com uma conversa para avaliar o teu nível.',
    },
    modalTitle: {
      placement: 'Descobre o teu ponto de partida',
      personalized: 'Conversa personalizada',
      tutor: 'Sessão com o tutor',
      custom: 'Conversa livre',
    },
    modalDescription: {
      placement:
        'Este teste de nível é uma conversa normal. Basta falares, e no fim ficas a saber qual é o teu nível.',
      personalized: 'Competências que vais treinar:',
      custom:
        'Fala do que quiseres: tu escolhes o tópico, a pessoa e o local.\nEstás sem ideias? Então deixa-nos surpreender-te.',
      tutor:
        'Nesta sessão, falas com o teu tutor. Pergunta tudo o que quiseres saber sobre a língua.',
    },
    modalButtons: { start: 'Começa', moreDetails: 'mais detalhes' },
    customSceneCard: {
      title: 'Outra coisa',
      description: 'Queres falar de algo em particular?',
      buttonYes: 'Sim',
      buttonNo: 'Não',
    },
  },
  SkillProgressCard: { skill: 'Competência', mastered: 'Dominada' },
  ChatMessageActionConversationLevelSelect: {
    defaultMessage: 'Seleciona o teu nível de "{{learnLanguage}}"',
  },
  ChatMessageActionLanguageSelect: { defaultMessage: 'Seleciona uma língua...' },
  AchievementBadge: {
    level: 'Nível',
    modal: { ok: 'Ok' },
  },
  headerBars: {
    homeProgressHeader: {
      workingTowards: 'Estás a treinar',
      nothingToSee: 'Ainda não há nada para ver',
      nothingToSeeDesc: 'Começa uma conversa e verás aqui o teu progresso.',
    },
  },
  exercises: {
    shuffledSentenceInput: {
      submit: 'Envia',
      title: { default: 'Constrói a frase', success: 'Certo!', mistake: 'Tenta outra vez!' },
      hint: 'Pede uma dica',
    },
    pronunciation: {
      title: {
        default: 'Diz...',
        analyzing: 'A analisar',
        listening: 'A ouvir',
        mistake: 'Quase, tenta outra vez',
        success: 'Muito bem!',
        skip: 'A saltar...',
      },
      continue: 'Continua',
    },
  },
  shareTranscriptButton: {
    shareTranscript: 'Transfere a transcrição',
    shareTranscriptShort: 'Transfere',
    generatingTranscript: 'A gerar o PDF...',
  },
  DownloadAppBanner: { desc1: 'A {{appName}} é melhor na aplicação.', callToAction: 'Instala' },
  ChatComponents: {
    TTSButton: { volumeReminder: 'Aumenta o volume' },
  },
  SceneBuilderHelper: {
    newSceneView: {
      aboutPlaceholder: 'Tens algum tópico em mente?',
      withPlaceholder: 'um amigo?',
      inPlaceholder: '{{country}}?',
      shuffle: 'Baralha',
      about: 'Conversa sobre',
      with: 'com ',
      in: 'local',
      start: 'Começa',
      unsafeScene: 'Esta cena parece estranha, tenta outra vez.',
      topicRequired: 'Indica um tópico',
    },
  },
  ChatMessages: {
    ChatMessageAction: {
      ChatMessageActionInput: { send: 'envia', invalidName: 'Nome inválido', edit: 'Edita' },
    },
    ChatMessage: {
      correctMe: 'Corrige',
      original: 'Original',
      corrected: 'Corrigido',
      loading: 'A verificar a tua mensagem...',
      translationIssue: 'Não sei bem como traduzir esta mensagem 😔',
      literalTranslation1: 'Tradução em contexto:',
      explanationLoading: 'A pensar...',
      longerThanExpected: 'Está a demorar mais do que o previsto...',
      suggestion: 'Sugestão',
      error:
        'Hmm, não sei bem porque sugeriria esta alteração 🤔. Tirando isso, soa um pouco estranho.',
      unknown1: 'Não tenho a certeza',
      failed: 'Indisponível 🙈',
      sayThis: 'Não tenho a certeza, querias dizer isto?',
      noExplanation: 'Desculpa, não consegui gerar uma explicação para isto.',
      success: {
        0: 'Excelente!',
        1: 'Perfeito!',
        2: 'Ótimo!',
        3: 'Espetacular!',
        4: 'Boa!',
        5: 'Muito bem!',
      },
    },
  },
  CheckVerificationStatusBtn: { title: 'Verifica o estado', checking: 'A verificar...' },
  ChatBigWrapper: {
    helperTitle: 'Precisas de ajuda?',
    helperTooltip2: '🚨 Pede <b>ajuda</b> aqui.',
  },
  ChatColumns: {
    MessageColumn: {
      ChatInput: {
        inputPlaceholderWrite: 'Diz alguma coisa...',
        inputPlaceholderWriteLoading: 'Só um instante...',
        inputPlaceholderTutor: {
          0: 'Faz uma pergunta ao teu tutor...',
          1: 'Pergunta ao tutor como se forma o passado...',
          2: 'Pergunta ao tutor como se diz "Chamo-me"...',
          3: 'Pergunta ao tutor se o que disseste soa natural...',
          4: 'Pergunta ao tutor como se conjuga um verbo...',
          5: 'Pede ao tutor exemplos de expressões coloquiais...',
          6: 'Pede ao tutor que esclareça uma regra gramatical...',
          7: 'Pergunta ao tutor como construir frases numa conversa...',
          8: 'Pergunta ao tutor sobre costumes culturais...',
          9: 'Pergunta ao tutor como exprimir o que sentes...',
          10: 'Pergunta ao tutor sobre frases e expressões comuns...',
        },
        inputPlaceholderLastMessageActions: 'Usa os botões acima para continuares.',
        recordingFailed: 'Algo correu mal, tenta outra vez...',
      },
    },
    ChatInputCard: {
      chatInputTip2: '🎤 Está a gravar, diz alguma coisa!',
      GuidedInputCard: { switchToFree: 'Fala livremente', loading: 'A pensar...' },
    },
    HelperColumn: {
      helperList: {
        moreHelp: 'mais ajuda',
        taskList: { title: 'Tarefas' },
        hint: {
          title: 'Dicas',
          moreHints: 'Mais dicas',
          noHints: 'Não há dicas disponíveis.',
          loadingHints: 'A carregar dicas...',
          wait: 'À espera de resposta...',
        },
        share: { title: 'Partilha a cena' },
        translate: { title: 'Tradutor', loading: 'A carregar...' },
        feedback: { title: 'Comentários' },
      },
    },
    PreChat: { startConvo: 'Inicia a conversa', moreDetails: 'mais detalhes' },
  },
  ShareScene: {
    copy: 'Copia a ligação',
    share: 'Partilha',
    loading: 'A carregar...',
    desc: 'Partilha a cena com alguém',
    disclaimer: '🤫 Psst, não vais partilhar nada do que disseste, apenas a cena.',
    shareTranscriptCopied: 'Ligação copiada para a área de transferência',
    shareDesc1: 'Começa a aprender com o tutor de IA da {{appName}} em conversas dinâmicas!',
    shareTitle: 'Aprende uma língua numa conversa sobre "{{about}}"',
    shareDialog: {
      title1: 'Experimenta esta conversa em {{language}} na {{appName}}!',
      message1:
        'Acabei de ter uma conversa sobre "{{about}}" em {{language}} na {{appName}}. Experimenta tu também!\n{{url}}',
    },
  },
  TaskList: {
    autoCheck: 'As tarefas são assinaladas automaticamente à medida que as concluis.',
    noTasks: 'Não há tarefas para esta conversa.',
  },
  AccountCompletionStepper: {
    conversationLevels: {
      defaultMessage: 'Seleciona o teu nível',
      buttonText: 'Concluído',
      title: 'Qual é o teu nível?',
    },
    howDidYouHearAboutUs: {
      friends: 'Amigos e família',
      google: 'Google',
      newsBlogs: 'Notícias ou blogue',
      socialMedia: 'Redes sociais',
      referral: 'Tenho um código de convite',
      other: 'Outro',
      defaultMessage: 'Seleciona uma opção',
      buttonText: 'Concluído',
      title: 'Como ouviste falar de nós?',
    },
  },
  AccountDataInput: {
    NameInput: { firstName: 'Nome próprio', invalidName: 'Nome inválido' },
    EmailInput: { invalid: 'E-mail inválido' },
    PasswordForEmail: {
      invalid: 'Palavra-passe inválida',
      noMatch: 'As palavras-passe não coincidem',
      password: 'Palavra-passe',
      forgot: 'Esqueceste-te da palavra-passe?',
      requirements: {
        minLength: 'Tem pelo menos 6 caracteres',
        number: 'Inclui um número',
        letter: 'Inclui uma letra',
      },
    },
  },
  SettingsSavedBtn: {
    save: 'Guarda as definições',
    saved: 'Guardado!',
    error: 'Ocorreu um erro. Tenta novamente mais tarde',
  },
  LanguageSelect: {
    try: 'Experimenta {{language}}',
    maybe: 'Que tal {{language}}?',
    accentSelectPrompt1: 'Escolhe uma língua para aprender',
    motherTongue: 'Que língua falas?',
  },
  LevelSelect: { levelSelectLabel: 'Escolhe o teu nível' },
  SettingsTabs: {
    DisplayTab: { title: 'Modo noturno' },
    NotificationTab: {
      reminderTitle: 'Lembretes',
      timeFormat: { am: '{{h}} a.m.', pm: '{{h}} p.m.', military: '{{h}}:00' },
      reminderTime: 'Hora ideal',
      permissionPopUp: {
        close: 'Fecha',
        settings: 'Definições',
        textShown1:
          'Precisamos da tua autorização para te enviar lembretes. Ativa as notificações nas definições do teu dispositivo.',
        title: 'Notificações',
      },
    },
    AccountSettingsTab: {
      password1Label: 'Nova palavra-passe',
      password2Label: 'Repete a nova palavra-passe',
    },
    FeedbackTab: { desc1: 'Diz-nos o que achas da {{appName}}.', buttonLabel: 'Envia comentários' },
    LanguageTab: { title: 'Língua', errorSaving: 'Algo correu mal' },
    PrivacyTab: {
      deleteHeading: 'Elimina a tua conta',
      deleteDesc: 'Se eliminares a tua conta, perdes todos os teus dados.',
      buttonLabel: 'Elimina a conta',
      logoutHeading: 'Sai da tua conta',
      logoutButtonLabel: 'Termina a sessão',
      logoutModal: {
        title: 'Terminar sessão',
        text: 'Tens a certeza de que queres terminar a sessão?',
        cancel: 'Cancela',
        logout: 'Termina a sessão',
      },
    },
  },
  Modals: {
    GuidedConversationModal: {
      desc: 'Ainda não te sentes à vontade para falar livremente? Experimenta o modo guiado!',
      close: 'Fecha',
      switch: 'Muda agora',
      title: 'Modo guiado',
    },
    LanguageModal: {
      title: 'O que queres aprender?',
      studying: 'Atualmente a estudar:',
      started: 'Línguas que começaste:',
      notYetStarted: 'Línguas que ainda não começaste:',
      button: 'Concluído',
    },
    wordElementModal: { ok: 'Ok', example: 'Exemplo' },
    shareTranscriptModal: {
      shareTranscriptCopied: 'Ligação copiada para a área de transferência',
      title: 'Partilha a transcrição',
      close: 'Fecha',
      email: {
        title: 'E-mail',
        subject1: 'Transcrição de uma conversa na {{appName}}',
        body2:
          'Olá,\n\nAcabei de ter uma conversa na {{appName}} sobre "{{about}}" e queria partilhar contigo a ligação para a transcrição.\n\nLigação: {{url}}\n\nUm abraço,\n{{name}}',
      },
      view: { title: 'Vê' },
      whatsapp: {
        body2: 'Vê a conversa que acabei de ter na {{appName}} sobre "{{about}}"!\n\n{{url}}',
      },
    },
    EASUpdateModal: {
      title: 'Atualização pronta ✨',
      desc1:
        'Foi transferida uma atualização em segundo plano e a {{appName}} precisa de reiniciar',
      button: 'Reinicia',
    },
    ChatSettingsModal: {
      close: 'Fecha',
      ttsRow: 'Velocidade da voz',
      autorecordRow: 'Gravação automática',
      autorecordRowDesc: 'O microfone começa a gravar assim que a IA acaba de falar.',
      autoSubmitRow: 'Envio automático',
      autoSubmitRowDescSeconds: 'segundos',
      autoSubmitRowDesc: 'Envia a tua mensagem automaticamente <b></b> depois de parares de falar.',
      autoSubmitRowDescDont: '<b>Não</b> enviar a tua mensagem automaticamente',
      audioOnlyRow: 'Apenas áudio',
      pronunciation: 'Mostra a pronúncia',
      autoExpandSuggestion1: 'Mostra sempre a correção',
      title: 'Definições do chat',
      free: 'Livre',
      guided: 'Guiado',
      mode: 'Modo',
      keyboardShortcuts: 'Vê todos os atalhos de teclado',
      seeKeyboardShortcuts: 'Atalhos',
    },
    KeyboardShortcutsModal: {
      title: 'Atalhos de teclado',
      spaceKey: 'Barra de espaços',
      recordingStart: 'Inicia a gravação',
      sendMessage: 'Envia a mensagem',
      openSettings: 'Abre as definições do chat',
      openTasks: 'Abre as tarefas',
      openTranslator: 'Abre o tradutor',
      openFeedback: 'Abre os comentários',
      openHints: 'Abre as dicas',
      openShareScene: 'Abre "Partilha a cena"',
      toggleTutorMode: 'Liga ou desliga o modo tutor',
      replayLastMessage: 'Repete a última mensagem',
      close: 'Fecha',
    },
    ReauthModal: { reauthTitle: 'Inicia sessão novamente' },
    FeedbackModal: {
      sendFeedback1: 'Envia os teus comentários à equipa da {{appName}} 😊',
      title: 'Dá-nos a tua opinião',
      likeLabel1: 'De que gostas mais na {{appName}}?',
      likePlaceholder1: 'Agrada-me que...',
      dislikeLabel1: 'De que não gostas na {{appName}}?',
      dislikePlaceholder1: 'Gostava que...',
      submitButton: 'Envia',
      closeButton: 'Fecha',
      howSad: {
        title1: 'Como te sentirias se já não pudesses usar a {{appName}}?',
        options: { 0: 'Muito desiludido', 1: 'Um pouco desiludido', 2: 'Nada desiludido' },
      },
      randomThanks: { 0: 'Obrigado!😃', 1: 'Vamos ver isso!😊', 2: 'Agradecemos muito!😁' },
    },
    PasswordResetModal: {
      title: 'Repõe a palavra-passe',
      desc: 'Introduz o teu endereço de e-mail e enviamos-te uma ligação para repores a palavra-passe.',
      descSent:
        'Enviámos uma ligação de reposição para <emailAddress></emailAddress>. Verifica a tua caixa de entrada.',
      submitButton: 'Envia',
      closeButton: 'Fecha',
    },
    MicModal: {
      mic: 'Microfone',
      keyboard: 'Teclado',
      title: 'Microfone recomendado',
      text1:
        'A {{appName}} foi feita para ser usada com microfone. Usa o teclado apenas se não tiveres outra opção.',
      textSafari1:
        'A {{appName}} foi feita para ser usada com microfone.\n\nInfelizmente, o navegador Safari não funciona bem com a gravação de áudio. Usa o Chrome ou o Firefox.',
    },
    MicPermissionModal: {
      title: 'Permissão do microfone',
      blocked:
        'A permissão do microfone foi recusada recentemente e está bloqueada.\nPodes ativá-la manualmente nas definições do dispositivo.',
      source_denied: 'O teu dispositivo recusou o acesso ao microfone, verifica as definições.',
      systemd_denied: 'O teu dispositivo recusou o acesso ao microfone, verifica as definições.',
      unavailable:
        'O teu dispositivo não tem microfone.\nPodes usar a {{appName}} com o teclado, mas a experiência será limitada.',
      denied:
        'Para o reconhecimento de voz, a {{appName}} precisa de aceder ao teu microfone. Ativa-o nas definições do dispositivo.',
      text2: 'Para o reconhecimento de voz, a {{appName}} precisa de aceder ao teu microfone.',
      buttonPositive: 'Permite',
      buttonNegative: 'Cancela',
      ok: 'Ok',
    },
    SignupModal: {
      title: 'Cria a tua conta gratuita',
      desc: 'Inscreve-te para teres acesso a mais conversas.',
    },
    TutorIntroModal: {
      title1: 'Modo tutor',
      desc1:
        'Se tiveres dúvidas de gramática ou de vocabulário, toca no botão em que acabaste de carregar e pergunta-me a mim, o teu tutor de IA. Para facilitar, vou falar em {{knownLanguage}}.',
      button: 'É bom saber',
    },
  },
  OpenInboxButton: {
    openInbox: 'Abre a caixa de entrada',
    whichEmail: 'Que aplicação de e-mail usas?',
  },
  LoginView: {
    signup: 'Inscreve-te',
    login: 'Inicia sessão',
    repeatPassword: 'Repete a palavra-passe',
    noAccount: 'Não tens conta?',
    haveAccount: 'Já tens conta?',
    errorMessage: {
      emailInUse: 'Este e-mail já está a ser usado. Experimenta iniciar sessão.',
      passwordInUse:
        'Estes dados de início de sessão já pertencem a outra conta. Experimenta iniciar sessão.',
      credentialsUnknown: 'O e-mail ou a palavra-passe estão incorretos. Tenta novamente.',
      passwordWrong: 'A palavra-passe está incorreta. Tenta novamente.',
      email:
        'Já tens uma conta de e-mail associada a este endereço. Experimenta iniciar sessão com ela.',
      google:
        'Já tens uma conta Google associada a este endereço. Experimenta iniciar sessão com ela.',
      apple:
        'Já tens uma conta Apple associada a este endereço. Experimenta iniciar sessão com ela.',
      unknown: 'Ocorreu um erro desconhecido. Tenta novamente',
    },
    SignUpButtons: {
      continue: 'Continua',
      login: 'Inicia sessão',
      signup: 'Inscreve-te',
      continueGoogle: 'Continua com o Google',
      continueApple: 'Continua com a Apple',
    },
  },
  ImageModal: {
    type: {
      gradient: {
        title: 'Cena gerada por IA',
        desc: 'Esta cena foi gerada por IA com base nas tuas conversas anteriores.',
        ok: 'Ok',
      },
      custom: {
        title: 'Imagem gerada por IA',
        desc: 'Esta imagem foi gerada por IA. Se a achares imprópria, denuncia-a.',
        report: 'Denuncia',
        ok: 'Ok',
      },
      predefined: {
        title: 'Imagem gerada por IA',
        desc: 'Esta imagem gerada por IA dá-te mais contexto sobre a conversa e o local onde decorre.',
        ok: 'Ok',
      },
    },
  },
  LegalModal: {
    text: 'Tal como outras aplicações, temos <linkTerms>Termos de Serviço</linkTerms> e uma <linkPrivacy>Política de Privacidade</linkPrivacy>.',
    checkbox: 'Concordo',
    button: 'Continua',
  },
  posTranslations: {
    adjective: 'adjetivo',
    preposition: 'preposição',
    adverb: 'advérbio',
    verb: 'verbo',
    conjunction: 'conjunção',
    interjection: 'interjeição',
    noun: 'nome',
    numeral: 'numeral',
    particle: 'partícula',
    pronoun: 'pronome',
    punctuation: 'pontuação',
    symbol: 'símbolo',
  },
  ActionSheets: {
    LegacySheet: {
      title: 'Grande atualização!',
      great: 'Ótimo!',
      infos: {
        0: {
          title: 'À tua medida',
          description:
            'As tuas conversas são agora escritas só para ti e acompanham o que estás a aprender.',
        },
        1: {
          title: 'Competências',
          description: 'Cada conversa treina algumas competências, e vês até onde já chegaste.',
        },
        2: {
          title: 'Níveis',
          description:
            'Alinha a tua aprendizagem com o QECR, o padrão linguístico reconhecido em todo o mundo.',
        },
        3: {
          title: 'Séries e medalhas',
          description: 'Pratica com regularidade para aumentares a tua série e ganhares medalhas.',
        },
      },
    },
    RebrandingSheet: {
      buttonGreat: 'Ótimo!',
      text: 'Ano novo, cara nova: o mesmo tutor de IA, mas com um novo nome e um novo visual:',
      introductio1n: 'Bem-vindo à {{appName}}',
    },
  },
  TutorBadge: {
    toast: 'Fala com o tutor em {{knownLanguage}}',
    toastBack: 'Fala com o teu parceiro de conversa em {{knownLanguage}}',
  },
  Tutorial: {
    0: {
      title: 'Bem-vindo à {{appName}}!',
      description: 'Aqui podes praticar uma língua com o teu tutor pessoal de IA',
    },
    1: {
      title: 'Pratica uma língua em conversas abertas',
      description: 'Segue o rumo da conversa da IA ou condu-la com as tuas respostas.',
    },
    2: {
      title: 'Desenvolve competências',
      description:
        'Cada conversa é pensada para competências específicas. No fim, vês quanto melhoraste em cada uma.',
    },
    3: {
      title: 'Bloqueaste? Pergunta ao teu tutor de IA!',
      description: 'O tutor de IA comenta a tua gramática, a tua pronúncia e o teu vocabulário.',
    },
    continue: 'Continua',
    start: 'Começa!',
  },
};
