/** Words that many screens need. No screen borrows the text of another. */
export const common = {
  ok: 'Ok',
  close: 'Close',
  back: 'Back',
  clear: 'Clear',
  tryAgain: 'Try again',
  error: 'An error occurred. Please try again later',
  email: 'Email',
  showPassword: 'Show password',
  microphone: 'Microphone',
  sendMessage: 'Send message',
  openChatSettings: 'Open chat settings',
  listen: 'Listen',
  listenSlowly: 'Listen slowly',
  stop: 'Stop',
  favorite: 'Favorite',
  gap: 'Gap',
} as const;
