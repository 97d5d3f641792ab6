export const components = {
  ChatCard: {
    errorTitle: 'Oops',
    errorMessage: 'An error occurred. Please try again later',
    slowMessage: 'This takes longer than expected. Please be patient or try again later',
    chatType: {
      placement: 'Placement Test',
      tutor: 'Tutor session',
      custom: 'Custom Conversation',
      personalized: 'Conversation',
    },
    chatTitle: {
      waiting: 'Loading chat...',
      placement: 'Meeting a new friend',
      custom: 'Do you want to talk about something else?',
    },
    chatDescription: {
      placement: 'Start learning a new language by doing a placement conversation.',
    },
    modalTitle: {
      placement: 'Discover Your Starting Point',
      personalized: 'Personalized Conversation',
      tutor: 'Tutor session',
      custom: 'Custom Conversation',
    },
    modalDescription: {
      placement:
        "This placement test is a normal conversation. Just talk, and afterwards you'll know which level suits you.",
      personalized: "Skills you'll be working towards completing:",
      custom:
        'Talk about anything you like: you choose the topic, the person and the place.\nNo idea right now? Then let us surprise you.',
      tutor:
        'In a tutor session you talk with your tutor. Ask anything you want to know about the language.',
    },
    modalButtons: { start: 'Start', moreDetails: 'more details' },
    customSceneCard: {
      title: 'Something else',
      description: 'Something specific you want to talk about?',
      buttonYes: 'Yes',
      buttonNo: 'No',
    },
  },
  SkillProgressCard: { skill: 'Skill', mastered: 'Mastered' },
  ChatMessageActionConversationLevelSelect: {
    defaultMessage: 'Select your "{{learnLanguage}}" level',
  },
  ChatMessageActionLanguageSelect: { defaultMessage: 'Select a language...' },
  AchievementBadge: {
    level: 'Level',
    modal: { ok: 'Ok' },
  },
  headerBars: {
    homeProgressHeader: {
      workingTowards: 'You are working towards',
      nothingToSee: 'Nothing to see here yet',
      nothingToSeeDesc: "Start a conversation and you'll see your progress here.",
    },
  },
  exercises: {
    shuffledSentenceInput: {
      submit: 'Submit',
      title: { default: 'Construct the sentence', success: 'Correct!', mistake: 'Try again!' },
      hint: 'Get hint',
    },
    pronunciation: {
      title: {
        default: 'Say...',
        analyzing: 'Analyzing',
        listening: 'Listening',
        mistake: 'Almost, try again',
        success: 'Good job!',
        skip: 'Skipping...',
      },
      continue: 'Continue',
    },
  },
  shareTranscriptButton: {
    shareTranscript: 'Download Transcript',
    shareTranscriptShort: 'Download',
    generatingTranscript: 'Generating PDF...',
  },
  DownloadAppBanner: { desc1: '{{appName}} is better on the App.', callToAction: 'Get it' },
  ChatComponents: {
    TTSButton: { volumeReminder: 'Please turn the volume up' },
  },
  SceneBuilderHelper: {
    newSceneView: {
      aboutPlaceholder: 'Any topic in mind?',
      withPlaceholder: 'a friend?',
      inPlaceholder: '{{country}}?',
      shuffle: 'Shuffle',
      about: 'Conversation about',
      with: 'with ',
      in: 'in ',
      start: 'Start',
      unsafeScene: 'This Scene looks odd, try again.',
      topicRequired: 'A topic is required',
    },
  },
  ChatMessages: {
    ChatMessageAction: {
      ChatMessageActionInput: { send: 'send', invalidName: 'Invalid Name', edit: 'Edit' },
    },
    ChatMessage: {
      correctMe: 'Correct it',
      original: 'Original',
      corrected: 'Corrected',
      loading: 'Checking your message...',
      translationIssue: "I'm not sure how to translate this message 😔",
      literalTranslation1: 'In-context translation:',
      explanationLoading: 'Thinking...',
      longerThanExpected: 'This is taking longer than expected...',
      suggestion: 'Suggestion',
      error:
        "Hmm, I'm not sure why I would suggest this change 🤔. Other than that, it seems a bit odd.",
      unknown1: "I'm unsure",
      failed: 'Not available 🙈',
      sayThis: "I'm unsure, did you mean to say this?",
      noExplanation: "I'm sorry, I could not generate an explanation for this.",
      success: {
        0: 'Excellent!',
        1: 'Perfect!',
        2: 'Great!',
        3: 'Awesome!',
        4: 'Nice!',
        5: 'Well done!',
      },
    },
  },
  CheckVerificationStatusBtn: { title: 'Check status', checking: 'Checking...' },
  ChatBigWrapper: { helperTitle: 'Need some help?', helperTooltip2: '🚨 Get <b>help</b> here.' },
  ChatColumns: {
    MessageColumn: {
      ChatInput: {
        inputPlaceholderWrite: 'Say something...',
        inputPlaceholderWriteLoading: 'Wait for it...',
        inputPlaceholderTutor: {
          0: 'Ask your tutor a question...',
          1: 'Ask your tutor how to form the past tense...',
          2: 'Ask your tutor how to say "My name is"...',
          3: 'Ask your tutor if what you said sounds natural..',
          4: 'Ask your tutor how to conjugate a verb...',
          5: 'Ask your tutor for examples of colloquial expressions...',
          6: 'Ask your tutor to clarify a grammatical rule...',
          7: 'Ask your tutor how to structure sentences in a conversation...',
          8: 'Ask your tutor about cultural norms in the language...',
          9: 'Ask your tutor how to express your feelings...',
          10: 'Ask your tutor about common phrases or idioms...',
        },
        inputPlaceholderLastMessageActions: 'Use the buttons above to continue.',
        recordingFailed: 'Something went wrong, try again..',
      },
    },
    ChatInputCard: {
      chatInputTip2: "🎤 It's recording now, say something!",
      GuidedInputCard: { switchToFree: 'Speak freely', loading: 'Thinking...' },
    },
    HelperColumn: {
      helperList: {
        moreHelp: 'more help',
        taskList: { title: 'Tasks' },
        hint: {
          title: 'Hints',
          moreHints: 'More hints',
          noHints: 'No hints available.',
          loadingHints: 'Loading hints...',
          wait: 'Waiting for response...',
        },
        share: { title: 'Share Scene' },
        translate: { title: 'Translator', loading: 'Loading...' },
        feedback: { title: 'Feedback' },
      },
    },
    PreChat: { startConvo: 'Start Conversation', moreDetails: 'more details' },
  },
  ShareScene: {
    copy: 'Copy to clipboard',
    share: 'Share',
    loading: 'Loading...',
    desc: 'Share the scene with someone',
    disclaimer: '🤫 Psst, this will not share anything you said, just the scene itself.',
    shareTranscriptCopied: 'Link copied to clipboard',
    shareDesc1: "Start learning with {{appName}}'s AI tutor in dynamic conversations!",
    shareTitle: 'Learn a language in a chat about "{{about}}"',
    shareDialog: {
      title1: 'Try this conversation in {{language}} on {{appName}}!',
      message1:
        'I just had a conversation about "{{about}}" in {{language}} on {{appName}}. Try it yourself!\n{{url}}',
    },
  },
  TaskList: {
    autoCheck: 'The tasks will be automatically ticked off as you complete them.',
    noTasks: 'There are no tasks available for this conversation.',
  },
  AccountCompletionStepper: {
    conversationLevels: {
      defaultMessage: 'Select your level',
      buttonText: 'Done',
      title: "What's your level?",
    },
    howDidYouHearAboutUs: {
      friends: 'Friends and Family',
      google: 'Google',
      newsBlogs: 'News or blog',
      socialMedia: 'Social media',
      referral: 'I have a referral code',
      other: 'Other',
      defaultMessage: 'Select an option',
      buttonText: 'Done',
      title: 'How did you hear about us?',
    },
  },
  AccountDataInput: {
    NameInput: { firstName: 'First Name', invalidName: 'Invalid Name' },
    EmailInput: { invalid: 'Invalid Email' },
    PasswordForEmail: {
      invalid: 'Invalid Password',
      noMatch: 'Passwords do not match',
      password: 'Password',
      forgot: 'Forgot your password?',
      requirements: {
        minLength: 'Includes at least 6 characters',
        number: 'Includes a number',
        letter: 'Includes a letter',
      },
    },
  },
  SettingsSavedBtn: {
    save: 'Save settings',
    saved: 'Saved!',
    error: 'An error occurred. Please try again later',
  },
  LanguageSelect: {
    try: 'Try {{language}}',
    maybe: 'Maybe {{language}}?',
    accentSelectPrompt1: 'Pick a language to learn',
    motherTongue: 'What language do you speak?',
  },
  LevelSelect: { levelSelectLabel: 'Choose your language level' },
  SettingsTabs: {
    DisplayTab: { title: 'Night Mode' },
    NotificationTab: {
      reminderTitle: 'Reminders',
      timeFormat: { am: '{{h}} am', pm: '{{h}} pm', military: '{{h}}:00' },
      reminderTime: 'Ideal Time',
      permissionPopUp: {
        close: 'Close',
        settings: 'Settings',
        textShown1:
          "We need your consent to send you reminders. Please activate push notifications in your device's settings.",
        title: 'Notifications',
      },
    },
    AccountSettingsTab: { password1Label: 'New Password', password2Label: 'Repeat new password' },
    FeedbackTab: {
      desc1: 'Tell us what you think about {{appName}}.',
      buttonLabel: 'Send Feedback',
    },
    LanguageTab: { title: 'Language', errorSaving: 'Something went wrong' },
    PrivacyTab: {
      deleteHeading: 'Delete your account',
      deleteDesc: 'After you delete your account all your data will be lost.',
      buttonLabel: 'Delete Account',
      logoutHeading: 'Logout of your account',
      logoutButtonLabel: 'Logout',
      logoutModal: {
        title: 'Logout',
        text: 'Are you sure you want to logout?',
        cancel: 'Cancel',
        logout: 'Logout',
      },
    },
  },
  Modals: {
    GuidedConversationModal: {
      desc: "You don't feel comfortable talking freely yet? Try our Guided Mode!",
      close: 'Close',
      switch: 'Switch now',
      title: 'Guided Mode',
    },
    LanguageModal: {
      title: 'What do you want to learn?',
      studying: 'Currently studying:',
      started: 'Languages you started:',
      notYetStarted: "Languages you haven't started yet:",
      button: 'Done',
    },
    wordElementModal: { ok: 'Ok', example: 'Example' },
    shareTranscriptModal: {
      shareTranscriptCopied: 'Link copied to clipboard',
      title: 'Share Transcript',
      close: 'Close',
      email: {
        title: 'Email',
        subject1: '{{appName}} conversation transcript',
        body2:
          "Hi,\n\nI just had a conversation on {{appName}} about '{{about}}' and I wanted to share a link to the transcript with you.\n\nLink: {{url}}\n\nAll the best,\n{{name}}",
      },
      view: { title: 'View' },
      whatsapp: {
        body2: "Check out the conversation I just had on {{appName}} about '{{about}}'!\n\n{{url}}",
      },
    },
    EASUpdateModal: {
      title: 'Update ready ✨',
      desc1: 'A new update was downloaded in the background and {{appName}} needs to restart',
      button: 'Restart',
    },
    ChatSettingsModal: {
      close: 'Close',
      ttsRow: 'Voice Speed',
      autorecordRow: 'Auto Recording',
      autorecordRowDesc:
        'If the microphone should start recording right after the AI has stopped talking.',
      autoSubmitRow: 'Auto Submit',
      autoSubmitRowDescSeconds: 'seconds',
      autoSubmitRowDesc: 'Send your message automatically <b></b> after you stop talking.',
      autoSubmitRowDescDont: "<b>Don't</b> send your message automatically",
      audioOnlyRow: 'Audio Only Mode',
      pronunciation: 'Show Pronunciation',
      autoExpandSuggestion1: 'Always Show Correction',
      title: 'Chat Settings',
      free: 'Free',
      guided: 'Guided',
      mode: 'Mode',
      keyboardShortcuts: 'See all keyboard shortcuts',
      seeKeyboardShortcuts: 'Shortcuts',
    },
    KeyboardShortcutsModal: {
      title: 'Keyboard Shortcuts',
      spaceKey: 'Space key',
      recordingStart: 'Start recording',
      sendMessage: 'Send message',
      openSettings: 'Open chat settings',
      openTasks: 'Open tasks',
      openTranslator: 'Open translator',
      openFeedback: 'Open feedback',
      openHints: 'Open hints',
      openShareScene: "Open 'Share Scene'",
      toggleTutorMode: 'Toggle tutor mode',
      replayLastMessage: 'Replay last message',
      close: 'Close',
    },
    ReauthModal: { reauthTitle: 'Reauthentication Needed' },
    FeedbackModal: {
      sendFeedback1: 'Send Feedback to the {{appName}} Crew 😊',
      title: 'Share your thoughts',
      likeLabel1: 'What do you love about {{appName}}?',
      likePlaceholder1: 'I appreciate that...',
      dislikeLabel1: 'What do you dislike about {{appName}}?',
      dislikePlaceholder1: 'I wish that...',
      submitButton: 'Submit',
      closeButton: 'Close',
      howSad: {
        title1: 'How would you feel if you could no longer use {{appName}}?',
        options: { 0: 'Very disappointed', 1: 'Somewhat disappointed', 2: 'Not disappointed' },
      },
      randomThanks: { 0: 'Thanks!😃', 1: "We'll look into it!😊", 2: 'We appreciate it!😁' },
    },
    PasswordResetModal: {
      title: 'Reset Password',
      desc: 'Enter your email address and we will send you a link to reset your password.',
      descSent: 'A reset link was sent to <emailAddress></emailAddress>. Please check your inbox.',
      submitButton: 'Submit',
      closeButton: 'Close',
    },
    MicModal: {
      mic: 'Microphone',
      keyboard: 'Keyboard',
      title: 'Microphone Recommended',
      text1:
        '{{appName}} was built to be used with a microphone. Only use the keyboard if you have no other option.',
      textSafari1:
        '{{appName}} was built to be used with a microphone.\n\nUnfortunately, the Safari Browser does not work well with recording audio. Use Chrome or Firefox instead.',
    },
    MicPermissionModal: {
      title: 'Microphone Permission',
      blocked:
        'The Microphone permission was recently denied and is currently blocked.\nYou can manually enable it in your device settings.',
      source_denied:
        'Your device denied access to the microphone, please check your device settings.',
      systemd_denied:
        'Your device denied access to the microphone, please check your device settings.',
      unavailable:
        'Your device does not have a microphone.\nYou can use {{appName}} with a keyboard, but the experience will be limited.',
      denied:
        'For voice recognition, {{appName}} needs access to your microphone. Check your device settings to enable it.',
      text2: 'For voice recognition, {{appName}} needs access to your microphone.',
      buttonPositive: 'Allow',
      buttonNegative: 'Cancel',
      ok: 'Ok',
    },
    SignupModal: {
      title: 'Create your free account',
      desc: 'Sign up to access more conversations.',
    },
    TutorIntroModal: {
      title1: 'Tutor mode',
      desc1:
        'If you have questions about grammar or vocabulary, you can click the button you just pressed and ask me, your AI Tutor. To make things easier, I will speak {{knownLanguage}}.',
      button: 'Good to know',
    },
  },
  OpenInboxButton: { openInbox: 'Open Inbox', whichEmail: 'Which email app do you use?' },
  LoginView: {
    signup: 'Sign up',
    login: 'Log in',
    repeatPassword: 'Repeat Password',
    noAccount: "Don't have an account?",
    haveAccount: 'Already have an account?',
    errorMessage: {
      emailInUse: 'This email is already in use. Try logging in instead.',
      passwordInUse: 'This sign-in already belongs to another account. Try logging in instead.',
      credentialsUnknown: 'The email or password is incorrect. Please try again.',
      passwordWrong: 'The password is incorrect. Please try again.',
      email:
        'You already have an email account associated with this email address. Try logging in with that.',
      google:
        'You already have a Google account associated with this email address. Try logging in with that.',
      apple:
        'You already have an Apple account associated with this email address. Try logging in with that.',
      unknown: 'An unknown error occurred. Please try again',
    },
    SignUpButtons: {
      continue: 'Continue',
      login: 'Log in',
      signup: 'Sign up',
      continueGoogle: 'Continue with Google',
      continueApple: 'Continue with Apple',
    },
  },
  ImageModal: {
    type: {
      gradient: {
        title: 'AI generated scene',
        desc: 'This is an AI generated scene based on your past conversations.',
        ok: 'Ok',
      },
      custom: {
        title: 'AI generated image',
        desc: "This image was AI generated. If you think it's inappropriate, please report it.",
        report: 'Report',
        ok: 'Ok',
      },
      predefined: {
        title: 'AI generated image',
        desc: "This AI generated image should give you more context about the conversation and where it's taking place.",
        ok: 'Ok',
      },
    },
  },
  LegalModal: {
    text: 'Like other apps, we have <linkTerms>Terms of Service</linkTerms> and a <linkPrivacy>Privacy Policy</linkPrivacy>.',
    checkbox: 'I agree',
    button: 'Continue',
  },
  posTranslations: {
    adjective: 'adjective',
    preposition: 'preposition',
    adverb: 'adverb',
    verb: 'verb',
    conjunction: 'conjunction',
    interjection: 'interjection',
    noun: 'noun',
    numeral: 'numeral',
    particle: 'particle',
    pronoun: 'pronoun',
    punctuation: 'punctuation',
    symbol: 'symbol',
  },
  ActionSheets: {
    LegacySheet: {
      title: 'Big update!',
      great: 'Great!',
      infos: {
        0: {
          title: 'Uniquely Yours',
          description:
            "Your conversations are now written just for you and fit what you're learning.",
        },
        1: {
          title: 'Skills',
          description: "Each conversation trains a few skills, and you see how far you've come.",
        },
        2: {
          title: 'Levels',
          description:
            'Align your learning with the globally recognized CEFR standards for language skills.',
        },
        3: {
          title: 'Streaks and badges',
          description: 'Practice regularly to grow your streak and earn badges.',
        },
      },
    },
    RebrandingSheet: {
      buttonGreat: 'Great!',
      text: 'New year, new us - the same AI Tutor, just with a new name and design:',
      introductio1n: 'Welcome to {{appName}}',
    },
  },
  TutorBadge: {
    toast: 'Speak to the Tutor in {{knownLanguage}}',
    toastBack: 'Speak to your conversation partner in {{knownLanguage}}',
  },
  Tutorial: {
    0: {
      title: 'Welcome to {{appName}}!',
      description: 'Here you can practice a language with your personal AI tutor',
    },
    1: {
      title: 'Practice a language in open conversations',
      description: 'Follow the conversation flow of the AI or steer it with your responses.',
    },
    2: {
      title: 'Work toward skills',
      description:
        'Every conversation is tailored towards specific skills. After each conversation, you see how much you have improved in those specific areas.',
    },
    3: {
      title: 'Stuck? Ask your AI tutor!',
      description:
        'The AI tutor gives you feedback on your grammar, pronunciation, and vocabulary.',
    },
    continue: 'Continue',
    start: 'Get started!',
  },
} as const;
