/**
 * Supplies the Brazilian Portuguese wording for reusable interface pieces as a single constant
 * tree, grouped by component, with no logic of its own. Callers substitute the double-brace
 * values: in timeFormat, h = 7 under am gives "7 a.m." and h = 19 under military gives "19:00", so
 * the hour must already suit the chosen format. Paired tags mark where markup or a value goes, and
 * an empty pair, as in autoSubmitRowDesc, must keep its place mid-sentence. Numbered groups are
 * objects, not arrays: success runs 0 to 5 and inputPlaceholderTutor 0 to 10, so code picking an
 * entry by number must match those ranges.
 */
export const components = {
  ChatCard: {
    errorTitle: 'Ops',
    errorMessage: 'Ocorreu um erro. Tente novamente mais tarde',
    slowMessage: 'Está demorando mais do que o esperado. Aguarde ou tente novamente mais tarde',
    chatType: {
      placement: 'Teste de nivelamento',
      tutor: 'Sessão com o tutor',
      custom: 'Conversa livre',
      personalized: 'Conversa',
    },
    chatTitle: {
      waiting: 'Carregando o bate-papo...',
      placement: 'Conhecendo um novo amigo',
      custom: 'Quer falar sobre outra coisa?',
    },
    chatDescription: {
      placement: 'Comece a aprender um novo idioma com uma conversa de nivelamento.',
    },
    modalTitle: {
      placement: 'Descubra seu ponto de partida',
      personalized: 'Conversa personalizada',
      tutor: 'Sessão com o tutor',
      custom: 'Conversa livre',
    },
    modalDescription: {
      placement:
        'Este teste de nivelamento é uma conversa normal. É só falar, e depois você vai saber qual é o seu nível.',
      personalized: 'Habilidades que você vai treinar:',
      custom:
        'Fale sobre o que quiser: você escolhe o assunto, a pessoa e o lugar.\nEstá sem ideias? Deixe a surpresa por nossa conta.',
      tutor:
        'Nesta sessão, você conversa com seu tutor. Pergunte tudo o que quiser saber sobre o idioma.',
    },
    modalButtons: { start: 'Começar', moreDetails: 'mais detalhes' },
    customSceneCard: {
      title: 'Outra coisa',
      description: 'Quer falar sobre algo específico?',
      buttonYes: 'Sim',
      buttonNo: 'Não',
    },
  },
  SkillProgressCard: { skill: 'Habilidade', mastered: 'Dominada' },
  ChatMessageActionConversationLevelSelect: {
    defaultMessage: 'Selecione seu nível de "{{learnLanguage}}"',
  },
  ChatMessageActionLanguageSelect: { defaultMessage: 'Selecione um idioma...' },
  AchievementBadge: {
    level: 'Nível',
    modal: { ok: 'Ok' },
  },
  headerBars: {
    homeProgressHeader: {
      workingTowards: 'Você está treinando',
      nothingToSee: 'Ainda não há nada aqui',
      nothingToSeeDesc: 'Comece uma conversa para ver seu progresso aqui.',
    },
  },
  exercises: {
    shuffledSentenceInput: {
      submit: 'Enviar',
      title: { default: 'Monte a frase', success: 'Correto!', mistake: 'Tente de novo!' },
      hint: 'Ver dica',
    },
    pronunciation: {
      title: {
        default: 'Diga...',
        analyzing: 'Analisando',
        listening: 'Ouvindo',
        mistake: 'Quase, tente de novo',
        success: 'Muito bem!',
        skip: 'Pulando...',
      },
      continue: 'Continuar',
    },
  },
  shareTranscriptButton: {
    shareTranscript: 'Baixar transcrição',
    shareTranscriptShort: 'Baixar',
    generatingTranscript: 'Gerando PDF...',
  },
  DownloadAppBanner: { desc1: 'O {{appName}} é melhor no aplicativo.', callToAction: 'Baixar' },
  ChatComponents: {
    TTSButton: { volumeReminder: 'Aumente o volume' },
  },
  SceneBuilderHelper: {
    newSceneView: {
      aboutPlaceholder: 'Tem algum assunto em mente?',
      withPlaceholder: 'um amigo?',
      inPlaceholder: '{{country}}?',
      shuffle: 'Sortear',
      about: 'Conversa sobre',
      with: 'com ',
      in: 'lugar',
      start: 'Começar',
      unsafeScene: 'Esta cena parece estranha, tente de novo.',
      topicRequired: 'Informe um assunto',
    },
  },
  ChatMessages: {
    ChatMessageAction: {
      ChatMessageActionInput: { send: 'enviar', invalidName: 'Nome inválido', edit: 'Editar' },
    },
    ChatMessage: {
      correctMe: 'Corrigir',
      original: 'Original',
      corrected: 'Corrigido',
      loading: 'Verificando sua mensagem...',
      translationIssue: 'Não sei bem como traduzir esta mensagem 😔',
      literalTranslation1: 'Tradução no contexto:',
      explanationLoading: 'Pensando...',
      longerThanExpected: 'Está demorando mais do que o esperado...',
      suggestion: 'Sugestão',
      error:
        'Hmm, não sei bem por que eu sugeriria essa mudança 🤔. Fora isso, soa um pouco estranho.',
      unknown1: 'Não tenho certeza',
      failed: 'Indisponível 🙈',
      sayThis: 'Não tenho certeza, você quis dizer isto?',
      noExplanation: 'Desculpe, não consegui gerar uma explicação para isso.',
      success: {
        0: 'Excelente!',
        1: 'Perfeito!',
        2: 'Ótimo!',
        3: 'Incrível!',
        4: 'Boa!',
        5: 'Muito bem!',
      },
    },
  },
  CheckVerificationStatusBtn: { title: 'Verificar status', checking: 'Verificando...' },
  ChatBigWrapper: {
    helperTitle: 'Precisa de ajuda?',
    helperTooltip2: '🚨 Peça <b>ajuda</b> aqui.',
  },
  ChatColumns: {
    MessageColumn: {
      ChatInput: {
        inputPlaceholderWrite: 'Diga alguma coisa...',
        inputPlaceholderWriteLoading: 'Só um instante...',
        inputPlaceholderTutor: {
          0: 'Faça uma pergunta ao seu tutor...',
          1: 'Pergunte ao tutor como formar o passado...',
          2: 'Pergunte ao tutor como dizer "Meu nome é"...',
          3: 'Pergunte ao tutor se o que você disse soa natural...',
          4: 'Pergunte ao tutor como conjugar um verbo...',
          5: 'Peça ao tutor exemplos de expressões coloquiais...',
          6: 'Peça ao tutor que explique uma regra gramatical...',
          7: 'Pergunte ao tutor como montar frases em uma conversa...',
          8: 'Pergunte ao tutor sobre costumes culturais...',
          9: 'Pergunte ao tutor como expressar seus sentimentos...',
          10: 'Pergunte ao tutor sobre frases e expressões comuns...',
        },
        inputPlaceholderLastMessageActions: 'Use os botões acima para continuar.',
        recordingFailed: 'Algo deu errado, tente de novo...',
      },
    },
    ChatInputCard: {
      chatInputTip2: '🎤 Está gravando, diga alguma coisa!',
      GuidedInputCard: { switchToFree: 'Falar livremente', loading: 'Pensando...' },
    },
    HelperColumn: {
      helperList: {
        moreHelp: 'mais ajuda',
        taskList: { title: 'Tarefas' },
        hint: {
          title: 'Dicas',
          moreHints: 'Mais dicas',
          noHints: 'Nenhuma dica disponível.',
          loadingHints: 'Carregando dicas...',
          wait: 'Aguardando resposta...',
        },
        share: { title: 'Compartilhar cena' },
        translate: { title: 'Tradutor', loading: 'Carregando...' },
        feedback: { title: 'Comentários' },
      },
    },
    PreChat: { startConvo: 'Iniciar a conversa', moreDetails: 'mais detalhes' },
  },
  ShareScene: {
    copy: 'Copiar link',
    share: 'Compartilhar',
    loading: 'Carregando...',
    desc: 'Compartilhe a cena com alguém',
    disclaimer: '🤫 Psiu, nada do que você disse será compartilhado, só a cena.',
    shareTranscriptCopied: 'Link copiado para a área de transferência',
    shareDesc1: 'Comece a aprender com o tutor de IA do {{appName}} em conversas dinâmicas!',
    shareTitle: 'Aprenda um idioma em um bate-papo sobre "{{about}}"',
    shareDialog: {
      title1: 'Experimente esta conversa em {{language}} no {{appName}}!',
      message1:
        'Acabei de conversar sobre "{{about}}" em {{language}} no {{appName}}. Experimente você também!\n{{url}}',
    },
  },
  TaskList: {
    autoCheck: 'As tarefas são marcadas automaticamente conforme você as conclui.',
    noTasks: 'Não há tarefas para esta conversa.',
  },
  AccountCompletionStepper: {
    conversationLevels: {
      defaultMessage: 'Selecione seu nível',
      buttonText: 'Pronto',
      title: 'Qual é o seu nível?',
    },
    howDidYouHearAboutUs: {
      friends: 'Amigos e família',
      google: 'Google',
      newsBlogs: 'Notícias ou blog',
      socialMedia: 'Redes sociais',
      referral: 'Tenho um código de indicação',
      other: 'Outro',
      defaultMessage: 'Selecione uma opção',
      buttonText: 'Pronto',
      title: 'Como você ficou sabendo de nós?',
    },
  },
  AccountDataInput: {
    NameInput: { firstName: 'Nome', invalidName: 'Nome inválido' },
    EmailInput: { invalid: 'E-mail inválido' },
    PasswordForEmail: {
      invalid: 'Senha inválida',
      noMatch: 'As senhas não coincidem',
      password: 'Senha',
      forgot: 'Esqueceu sua senha?',
      requirements: {
        minLength: 'Tem pelo menos 6 caracteres',
        number: 'Inclui um número',
        letter: 'Inclui uma letra',
      },
    },
  },
  SettingsSavedBtn: {
    save: 'Salvar configurações',
    saved: 'Salvo!',
    error: 'Ocorreu um erro. Tente novamente mais tarde',
  },
  LanguageSelect: {
    try: 'Experimente {{language}}',
    maybe: 'Que tal {{language}}?',
    accentSelectPrompt1: 'Escolha um idioma para aprender',
    motherTongue: 'Que idioma você fala?',
  },
  LevelSelect: { levelSelectLabel: 'Escolha seu nível no idioma' },
  SettingsTabs: {
    DisplayTab: { title: 'Modo noturno' },
    NotificationTab: {
      reminderTitle: 'Lembretes',
      timeFormat: { am: '{{h}} a.m.', pm: '{{h}} p.m.', military: '{{h}}:00' },
      reminderTime: 'Horário ideal',
      permissionPopUp: {
        close: 'Fechar',
        settings: 'Configurações',
        textShown1:
          'Precisamos da sua permissão para enviar lembretes. Ative as notificações nas configurações do seu dispositivo.',
        title: 'Notificações',
      },
    },
    AccountSettingsTab: { password1Label: 'Nova senha', password2Label: 'Repita a nova senha' },
    FeedbackTab: {
      desc1: 'Conte o que você acha do {{appName}}.',
      buttonLabel: 'Enviar comentários',
    },
    LanguageTab: { title: 'Idioma', errorSaving: 'Algo deu errado' },
    PrivacyTab: {
      deleteHeading: 'Excluir sua conta',
      deleteDesc: 'Ao excluir sua conta, todos os seus dados serão perdidos.',
      buttonLabel: 'Excluir conta',
      logoutHeading: 'Sair da sua conta',
      logoutButtonLabel: 'Sair',
      logoutModal: {
        title: 'Sair',
        text: 'Tem certeza de que quer sair?',
        cancel: 'Cancelar',
        logout: 'Sair',
      },
    },
  },
  Modals: {
    GuidedConversationModal: {
      desc: 'Ainda não se sente à vontade para falar livremente? Experimente o modo guiado!',
      close: 'Fechar',
      switch: 'Mudar agora',
      title: 'Modo guiado',
    },
    LanguageModal: {
      title: 'O que você quer aprender?',
      studying: 'Estudando agora:',
      started: 'Idiomas que você começou:',
      notYetStarted: 'Idiomas que você ainda não começou:',
      button: 'Pronto',
    },
    wordElementModal: { ok: 'Ok', example: 'Exemplo' },
    shareTranscriptModal: {
      shareTranscriptCopied: 'Link copiado para a área de transferência',
      title: 'Compartilhar transcrição',
      close: 'Fechar',
      email: {
        title: 'E-mail',
        subject1: 'Transcrição de conversa no {{appName}}',
        body2:
          'Oi,\n\nAcabei de ter uma conversa no {{appName}} sobre "{{about}}" e queria compartilhar com você o link da transcrição.\n\nLink: {{url}}\n\nUm abraço,\n{{name}}',
      },
      view: { title: 'Ver' },
      whatsapp: {
        body2: 'Veja a conversa que acabei de ter no {{appName}} sobre "{{about}}"!\n\n{{url}}',
      },
    },
    EASUpdateModal: {
      title: 'Atualização pronta ✨',
      desc1: 'Uma atualização foi baixada em segundo plano e o {{appName}} precisa reiniciar',
      button: 'Reiniciar',
    },
    ChatSettingsModal: {
      close: 'Fechar',
      ttsRow: 'Velocidade da voz',
      autorecordRow: 'Gravação automática',
      autorecordRowDesc: 'O microfone começa a gravar assim que a IA para de falar.',
      autoSubmitRow: 'Envio automático',
      autoSubmitRowDescSeconds: 'segundos',
      autoSubmitRowDesc:
        'Enviar sua mensagem automaticamente <b></b> depois que você parar de falar.',
      autoSubmitRowDescDont: '<b>Não</b> enviar sua mensagem automaticamente',
      audioOnlyRow: 'Somente áudio',
      pronunciation: 'Mostrar pronúncia',
      autoExpandSuggestion1: 'Sempre mostrar a correção',
      title: 'Configurações do bate-papo',
      free: 'Livre',
      guided: 'Guiado',
      mode: 'Modo',
      keyboardShortcuts: 'Ver todos os atalhos de teclado',
      seeKeyboardShortcuts: 'Atalhos',
    },
    KeyboardShortcutsModal: {
      title: 'Atalhos de teclado',
      spaceKey: 'Barra de espaço',
      recordingStart: 'Iniciar gravação',
      sendMessage: 'Enviar mensagem',
      openSettings: 'Abrir configurações do bate-papo',
      openTasks: 'Abrir tarefas',
      openTranslator: 'Abrir tradutor',
      openFeedback: 'Abrir comentários',
      openHints: 'Abrir dicas',
      openShareScene: 'Abrir "Compartilhar cena"',
      toggleTutorMode: 'Alternar o modo tutor',
      replayLastMessage: 'Repetir a última mensagem',
      close: 'Fechar',
    },
    ReauthModal: { reauthTitle: 'É preciso entrar de novo' },
    FeedbackModal: {
      sendFeedback1: 'Envie seus comentários à equipe do {{appName}} 😊',
      title: 'Dê sua opinião',
      likeLabel1: 'Do que você mais gosta no {{appName}}?',
      likePlaceholder1: 'Eu gosto que...',
      dislikeLabel1: 'Do que você não gosta no {{appName}}?',
      dislikePlaceholder1: 'Eu queria que...',
      submitButton: 'Enviar',
      closeButton: 'Fechar',
      howSad: {
        title1: 'Como você se sentiria se não pudesse mais usar o {{appName}}?',
        options: { 0: 'Muito decepcionado', 1: 'Um pouco decepcionado', 2: 'Nada decepcionado' },
      },
      randomThanks: { 0: 'Obrigado!😃', 1: 'Vamos dar uma olhada!😊', 2: 'Agradecemos muito!😁' },
    },
    PasswordResetModal: {
      title: 'Redefinir senha',
      desc: 'Digite seu endereço de e-mail e enviaremos um link para redefinir sua senha.',
      descSent:
        'Enviamos um link de redefinição para <emailAddress></emailAddress>. Verifique sua caixa de entrada.',
      submitButton: 'Enviar',
      closeButton: 'Fechar',
    },
    MicModal: {
      mic: 'Microfone',
      keyboard: 'Teclado',
      title: 'Microfone recomendado',
      text1:
        'O {{appName}} foi feito para ser usado com microfone. Só use o teclado se não tiver outra opção.',
      textSafari1:
        'O {{appName}} foi feito para ser usado com microfone.\n\nInfelizmente, o navegador Safari não funciona bem com gravação de áudio. Use o Chrome ou o Firefox.',
    },
    MicPermissionModal: {
      title: 'Permissão do microfone',
      blocked:
        'A permissão do microfone foi negada recentemente e está bloqueada.\nVocê pode ativá-la manualmente nas configurações do dispositivo.',
      source_denied: 'Seu dispositivo negou o acesso ao microfone, verifique as configurações.',
      systemd_denied: 'Seu dispositivo negou o acesso ao microfone, verifique as configurações.',
      unavailable:
        'Seu dispositivo não tem microfone.\nVocê pode usar o {{appName}} com o teclado, mas a experiência será limitada.',
      denied:
        'Para o reconhecimento de voz, o {{appName}} precisa acessar seu microfone. Ative-o nas configurações do dispositivo.',
      text2: 'Para o reconhecimento de voz, o {{appName}} precisa acessar seu microfone.',
      buttonPositive: 'Permitir',
      buttonNegative: 'Cancelar',
      ok: 'Ok',
    },
    SignupModal: {
      title: 'Crie sua conta grátis',
      desc: 'Cadastre-se para acessar mais conversas.',
    },
    TutorIntroModal: {
      title1: 'Modo tutor',
      desc1:
        'Se tiver dúvidas de gramática ou vocabulário, toque no botão que você acabou de apertar e pergunte a mim, seu tutor de IA. Para facilitar, vou falar em {{knownLanguage}}.',
      button: 'Bom saber',
    },
  },
  OpenInboxButton: {
    openInbox: 'Abrir caixa de entrada',
    whichEmail: 'Que aplicativo de e-mail você usa?',
  },
  LoginView: {
    signup: 'Cadastre-se',
    login: 'Entrar',
    repeatPassword: 'Repita a senha',
    noAccount: 'Não tem uma conta?',
    haveAccount: 'Já tem uma conta?',
    errorMessage: {
      emailInUse: 'Este e-mail já está em uso. Tente entrar com ele.',
      passwordInUse: 'Este login já pertence a outra conta. Tente entrar com ele.',
      credentialsUnknown: 'O e-mail ou a senha estão incorretos. Tente novamente.',
      passwordWrong: 'A senha está incorreta. Tente novamente.',
      email: 'Você já tem uma conta de e-mail associada a este endereço. Tente entrar com ela.',
      google: 'Você já tem uma conta do Google associada a este endereço. Tente entrar com ela.',
      apple: 'Você já tem uma conta da Apple associada a este endereço. Tente entrar com ela.',
      unknown: 'Ocorreu um erro desconhecido. Tente novamente',
    },
    SignUpButtons: {
      continue: 'Continuar',
      login: 'Entrar',
      signup: 'Cadastre-se',
      continueGoogle: 'Continuar com o Google',
      continueApple: 'Continuar com a Apple',
    },
  },
  ImageModal: {
    type: {
      gradient: {
        title: 'Cena gerada por IA',
        desc: 'Esta cena foi gerada por IA com base nas suas conversas anteriores.',
        ok: 'Ok',
      },
      custom: {
        title: 'Imagem gerada por IA',
        desc: 'Esta imagem foi gerada por IA. Se achar que ela é inadequada, denuncie.',
        report: 'Denunciar',
        ok: 'Ok',
      },
      predefined: {
        title: 'Imagem gerada por IA',
        desc: 'Esta imagem gerada por IA dá mais contexto sobre a conversa e o lugar onde ela acontece.',
        ok: 'Ok',
      },
    },
  },
  LegalModal: {
    text: 'Como outros aplicativos, temos <linkTerms>Termos de Serviço</linkTerms> e uma <linkPrivacy>Política de Privacidade</linkPrivacy>.',
    checkbox: 'Concordo',
    button: 'Continuar',
  },
  posTranslations: {
    adjective: 'adjetivo',
    preposition: 'preposição',
    adverb: 'advérbio',
    verb: 'verbo',
    conjunction: 'conjunção',
    interjection: 'interjeição',
    noun: 'substantivo',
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
          title: 'Do seu jeito',
          description:
            'Agora suas conversas são escritas só para você e acompanham o que você está aprendendo.',
        },
        1: {
          title: 'Habilidades',
          description: 'Cada conversa treina algumas habilidades, e você vê o quanto já avançou.',
        },
        2: {
          title: 'Níveis',
          description:
            'Alinhe seu aprendizado ao CEFR, o padrão de proficiência reconhecido no mundo todo.',
        },
        3: {
          title: 'Sequências e medalhas',
          description: 'Pratique com regularidade para aumentar sua sequência e ganhar medalhas.',
        },
      },
    },
    RebrandingSheet: {
      buttonGreat: 'Ótimo!',
      text: 'Ano novo, cara nova: o mesmo tutor de IA, só que com novo nome e novo visual:',
      introductio1n: 'Bem-vindo ao {{appName}}',
    },
  },
  TutorBadge: {
    toast: 'Fale com o tutor em {{knownLanguage}}',
    toastBack: 'Fale com seu parceiro de conversa em {{knownLanguage}}',
  },
  Tutorial: {
    0: {
      title: 'Bem-vindo ao {{appName}}!',
      description: 'Aqui você pratica um idioma com seu tutor pessoal de IA',
    },
    1: {
      title: 'Pratique um idioma em conversas abertas',
      description: 'Siga o rumo da conversa da IA ou conduza-a com suas respostas.',
    },
    2: {
      title: 'Desenvolva habilidades',
      description:
        'Cada conversa é pensada para habilidades específicas. Ao final, você vê o quanto melhorou em cada uma.',
    },
    3: {
      title: 'Travou? Pergunte ao seu tutor de IA!',
      description: 'O tutor de IA comenta sua gramática, sua pronúncia e seu vocabulário.',
    },
    continue: 'Continuar',
    start: 'Começar!',
  },
};
