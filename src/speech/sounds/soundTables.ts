import type { SoundSource } from './sound';

/** Every sound effect of the app, under its own name. */
export const SoundEnums = {
  CONVERSATION_OVER: 'CONVERSATION_OVER',
  LISTENING_START: 'LISTENING_START',
  LISTENING_STOP: 'LISTENING_STOP',
  MESSAGE_CORRECT: 'MESSAGE_CORRECT',
  MESSAGE_INCORRECT: 'MESSAGE_INCORRECT',
  MESSAGE_SEND: 'MESSAGE_SEND',
  SOUND_INCREASE: 'SOUND_INCREASE',
  LEGAL_MODAL_CATTY: 'LEGAL_MODAL_CATTY',
  LEGAL_MODAL_DOGGO: 'LEGAL_MODAL_DOGGO',
  SKILL_PROGRESS_MASTERED: 'SKILL_PROGRESS_MASTERED',
  SKILL_PROGRESS_INCREASE: 'SKILL_PROGRESS_INCREASE',
  SKILL_PROGRESS_FIREWORKS_CROWD_CHEER: 'SKILL_PROGRESS_FIREWORKS_CROWD_CHEER',
  STREAK_INCREMENT: 'STREAK_INCREMENT',
} as const;

export type SoundName = keyof typeof SoundEnums;

export const SoundFiles: Record<SoundName, SoundSource> = {
  CONVERSATION_OVER: require('~/assets/sounds/conversation_over.wav'),
  LISTENING_START: require('~/assets/sounds/listening_start.wav'),
  LISTENING_STOP: require('~/assets/sounds/listening_stop.wav'),
  MESSAGE_CORRECT: require('~/assets/sounds/sfx/message_correct.wav'),
  MESSAGE_INCORRECT: require('~/assets/sounds/sfx/message_incorrect.wav'),
  MESSAGE_SEND: require('~/assets/sounds/message_send.wav'),
  SOUND_INCREASE: require('~/assets/sounds/sound_increase.wav'),
  LEGAL_MODAL_CATTY: require('~/assets/sounds/legalModal/catty.wav'),
  LEGAL_MODAL_DOGGO: require('~/assets/sounds/legalModal/doggo.wav'),
  SKILL_PROGRESS_MASTERED: require('~/assets/sounds/sfx/skill_progress_mastered.wav'),
  SKILL_PROGRESS_INCREASE: require('~/assets/sounds/sfx/skill_progress_increase.wav'),
  SKILL_PROGRESS_FIREWORKS_CROWD_CHEER: require('~/assets/sounds/sfx/skill_progress_fireworks_crowd_cheer.wav'),
  STREAK_INCREMENT: require('~/assets/sounds/sfx/streak_increase.wav'),
};

/** Milliseconds, for sounds that are played by fractions of their length. */
export const SoundFileDurations: Partial<Record<SoundName, number>> = {
  SKILL_PROGRESS_MASTERED: 1590,
  SKILL_PROGRESS_INCREASE: 5016,
};

/** What a screen loads before it is needed, by the screen's route. */
export const ScreenSounds: Partial<Record<string, SoundName[]>> = {
  chat: ['MESSAGE_CORRECT', 'MESSAGE_INCORRECT', 'MESSAGE_SEND', 'SOUND_INCREASE'],
  progress: ['MESSAGE_CORRECT'],
  postChat: ['SKILL_PROGRESS_INCREASE', 'SKILL_PROGRESS_MASTERED'],
  streak: ['STREAK_INCREMENT'],
};
