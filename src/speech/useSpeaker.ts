import { atom, useAtomValue, useStore } from 'jotai';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { getTTS } from '@/core/backend/dataOperations';
import type { TtsSpeed } from '@/core/config/constants';
import { processFlags } from '@/core/config/flags';
import { userAccountAtom } from '@/core/state/appAtoms';
import {
  chatInputRefAtom,
  isCorrectionModalOpenAtom,
  mendedMessageAtom,
  micIsListeningAtom,
} from '@/core/state/chatScreenAtoms';
import { useIsMounted } from '@/core/storage/hooks';
import { t } from '@/i18n/text';
import { hideAllToasts, showToast } from '@/ui/dialogs/toast';
import { getMediaVolume } from './mediaVolume';
import { playTextToSpeech, stopAllTTS } from './playback';
import { endRecognition, isRecognizing } from './recognizer';

export type SpeakerOptions = {
  text: string;
  speed: TtsSpeed;
  /** "MALE", "FEMALE" or "NEUTRAL". */
  gender?: string;
  /** The tutor speaks the language that the learner knows. */
  isTutorMessage?: boolean;
  /** Keeps one voice through a conversation. */
  voiceSessionHash?: string | number;
  /** Plays by itself, once, as soon as the audio is there. */
  autoplay?: boolean;
  /** Nothing plays by itself unless this is false: the learner may be reading a hint. */
  tooltipVisible?: boolean;
  /** Hears of the first time that the speech has run to its end. */
  onFirstSpeakDone?: () => void;
};

type Loaded = { text: string; speed: TtsSpeed; url: string };

const LOW_VOLUME = 0.08;

/** The learner reads a correction aloud, or it is about to take the newest lines back. */
const isCorrectingAtom = atom(
  (get) => get(isCorrectionModalOpenAtom) || get(mendedMessageAtom) !== null,
);

/** Fetches and plays the speech of one text. */
export function useSpeaker(options: SpeakerOptions) {
  const { text, speed, gender = 'FEMALE', isTutorMessage, voiceSessionHash } = options;
  const store = useStore();
  const [isPlaying, setPlaying] = useState(false);
  const [isLoading, setLoading] = useState(false);
  /** The speech has just come, and may play by itself. */
  const [isNew, setNew] = useState(false);
  const isCorrecting = useAtomValue(isCorrectingAtom);
  const loaded = useRef<Loaded>(undefined);
  const lastRequest = useRef(0);
  const lastPlayback = useRef(0);
  const hasPlayed = useRef(false);
  const isFirstSpeakDone = useRef(false);
  const latest = useRef(options);
  useEffect(() => {
    latest.current = options;
  });
  /** Speech that arrives when its button has gone must not start on another screen. */
  const isMounted = useIsMounted();

  const loadSound = async () => {
    lastRequest.current += 1;
    const request = lastRequest.current;
    setLoading(true);
    const account = store.get(userAccountAtom);
    const accent = isTutorMessage ? account?.knownLanguage : account?.mainLanguage;
    const speech = accent && (await getTTS(text, accent, speed, gender, voiceSessionHash));
    if (request !== lastRequest.current) return;
    setLoading(false);
    if (typeof speech === 'object') {
      if (!loaded.current) setNew(true);
      loaded.current = { text, speed, url: speech.url };
    } else if (loaded.current?.text !== text) {
      loaded.current = undefined; // speech at the old speed would still say the right thing
    }
  };

  const playByItself = useEffectEvent(() => {
    setNew(false);
    const { autoplay, tooltipVisible } = latest.current;
    if (!autoplay || hasPlayed.current || tooltipVisible !== false) return;
    // The learner is speaking, or has just pressed the microphone.
    if (store.get(micIsListeningAtom) !== 'stopped' || isRecognizing()) return;
    _playSound();
  });
  useEffect(() => {
    if (isNew && !isCorrecting) playByItself();
  }, [isNew, isCorrecting]);

  const _playSound = async (isPressed = false) => {
    if (!isMounted.current) return;
    hasPlayed.current = true;
    lastPlayback.current += 1;
    const playback = lastPlayback.current;
    const end = () => {
      if (playback === lastPlayback.current) setPlaying(false);
    };
    const finish = () => {
      const { onFirstSpeakDone } = latest.current;
      if (!onFirstSpeakDone || isFirstSpeakDone.current) return;
      end();
      isFirstSpeakDone.current = true;
      onFirstSpeakDone();
    };
    store.get(chatInputRefAtom).current?.stopListening();
    endRecognition();
    setPlaying(true);
    await showToasIfVolumeTooLow(isPressed);
    await playTextToSpeech(loaded.current?.url ?? '', end, finish, end);
  };

  const pauseSound = async () => {
    await stopAllTTS();
    setPlaying(false);
  };

  const onSpeakerPress = async () => {
    if (isPlaying) {
      isFirstSpeakDone.current = true;
      await pauseSound();
      return;
    }
    hasPlayed.current = true;
    if (loaded.current?.text !== text || loaded.current.speed !== speed) await loadSound();
    await _playSound(true);
  };

  const playSound = () => {
    // What is still on its way plays when it comes.
    if (loaded.current) _playSound();
  };

  return { isPlaying, isLoading, loadSound, playSound, onSpeakerPress };
}

async function showToasIfVolumeTooLow(isPressed: boolean) {
  if ((await getMediaVolume()) >= LOW_VOLUME) return;
  if (!isPressed && !processFlags.canShowVolumeDisclaimer) return;
  hideAllToasts();
  showToast({
    type: 'info',
    text1: t('components.ChatComponents.TTSButton.', 'volumeReminder'),
    duration: 4000,
    onPress() {
      hideAllToasts();
      processFlags.canShowVolumeDisclaimer = false;
    },
  });
}
