import { useStore } from 'jotai';
import { useRef, useState } from 'react';
import { textTypes } from '@/core/config/dataNames';
import type { ChatMessage } from '@/core/records/message';
import { onTranslationSetMessage } from '../messageUpdates';
import type { TextSide, TranslateButtonHandle } from '../TranslateButton';
import { wordPopoverAtom } from '../words/wordPopover';

/** A message that turns between the learnt and the known language, also by a press on its bubble. */
export function useTwoSides({ id, content }: ChatMessage) {
  const store = useStore();
  const translateRef = useRef<TranslateButtonHandle>(null);
  const [side, setSide] = useState<TextSide>(textTypes.LEARN);
  const otherSide = side === textTypes.LEARN ? textTypes.KNOWN : textTypes.LEARN;

  return {
    side,
    onPress() {
      const isWordOpen = store.get(wordPopoverAtom)?.messageId === id;
      store.set(wordPopoverAtom, null);
      if (!isWordOpen) translateRef.current?.onTranslatePress();
    },
    translateProps: {
      ref: translateRef,
      size: 'lg' as const,
      message: content,
      setMessage: (translated: ChatMessage['content']) =>
        onTranslationSetMessage(store, id, translated),
      onTranslate(addedSide?: TextSide) {
        store.set(wordPopoverAtom, null);
        setSide(addedSide ?? otherSide);
      },
    },
  };
}
