import { useEffect, useRef, useState } from 'react';
import { lightImpact } from '@/core/platform/device/haptics';
import type { AccentCode } from '@/core/records/account';
import { removeBracketContent } from '@/core/utils/text';
import { useEndOnLeaving } from '../microphone/useEndOnLeaving';
import { stopAllTTS } from '../playback';
import { ROOM_MEASUREMENTS } from '../recognition/audioInput';
import { type Recognition, startRecognition } from '../recognizer';
import { createLoudnessMeter } from './loudnessMeter';

type ReadingOptions = {
  accent: AccentCode;
  /** What is read aloud. */
  text: string;
  /** Gets the service's judgement as JSON. */
  onRecognized: (details: string) => void;
  onError: () => void;
};

/** Listens while the learner reads a text aloud, until they fall silent. */
export function useReading({ accent, text, onRecognized, onError }: ReadingOptions) {
  const [isListening, setListening] = useState(false);
  const [loudness, setLoudness] = useState(0);
  const recognition = useRef<Recognition>(undefined);
  const latest = useRef({ onRecognized, onError });
  useEffect(() => {
    latest.current = { onRecognized, onError };
  });
  useEffect(() => () => recognition.current?.cancel(), []);

  const rest = () => {
    setListening(false);
    setLoudness(0);
  };
  /** A result for what was read so far may still come. */
  const stopPronunciation = () => {
    recognition.current?.stop();
    rest();
  };
  const cancel = () => {
    recognition.current?.cancel();
    rest();
  };
  useEndOnLeaving(stopPronunciation);
  const startPronunciationOnce = () => {
    if (recognition.current?.isOn()) return; // it is about to open
    lightImpact();
    stopAllTTS();
    const measure = createLoudnessMeter(ROOM_MEASUREMENTS);
    recognition.current = startRecognition({
      accent,
      once: true,
      referenceText: removeBracketContent(text),
      onStart: () => setListening(true),
      onLevel(level) {
        const { ring, isOver } = measure(level, performance.now());
        if (isOver) stopPronunciation();
        else setLoudness(ring);
      },
      onFinal: (_, details) => latest.current.onRecognized(details),
      onEnd: rest,
      onError() {
        rest();
        latest.current.onError();
      },
    });
  };
  return { isListening, loudness, startPronunciationOnce, stopPronunciation, cancel };
}
