import { useAtomValue, useStore } from 'jotai';
import { type RefObject, use, useRef } from 'react';
import { Pressable, StyleSheet, View, type ViewInstance } from 'react-native';
import { CHAT_MESSAGE_SIZE } from '@/core/config/constants';
import { isWeb } from '@/core/platform/device/device';
import { userAccountAtom } from '@/core/state/appAtoms';
import { showPronunciationAtom } from '@/core/state/chatSettingsAtoms';
import { useTextLanguages } from '@/i18n/useTextLanguages';
import { getAccentColorFromUserAccount } from '@/learning/curriculum';
import { PronunciationWrapper } from '@/speech/PronunciationWrapper';
import { Text } from '@/ui/base/Text';
import type { Box } from '@/ui/dialogs/placePopover';
import { useTheme } from '@/ui/theme/ThemeContext';
import { ConversationContext } from '../ConversationContext';
import { openWord, wordPopoverAtom } from './wordPopover';

type SingleWordTranslationProps = {
  word: string;
  wordIndex: number;
  messageId: string;
  /** The whole message, which decides what the word means. */
  context: string;
  pronunciation?: string;
};

/** A word that shows its meaning when it is tapped, and hides it when it is tapped again. */
export function SingleWordTranslation(props: SingleWordTranslationProps) {
  const { word, wordIndex, messageId, context, pronunciation } = props;
  const theme = useTheme();
  const { learnt } = useTextLanguages();
  const store = useStore();
  const account = useAtomValue(userAccountAtom);
  const showPronunciation = useAtomValue(showPronunciationAtom);
  const popover = useAtomValue(wordPopoverAtom);
  const { containerRef } = use(ConversationContext);
  const wordRef = useRef<ViewInstance>(null);
  const isOpen = popover?.messageId === messageId && popover.wordIndex === wordIndex;

  const press = async () => {
    const { mainLanguage, knownLanguage } = account ?? {};
    if (isOpen || !mainLanguage || !knownLanguage) return store.set(wordPopoverAtom, null);
    const place = await measureInside(wordRef, containerRef);
    const languages = { learnLanguage: mainLanguage, knownLanguage };
    await openWord(store, { word, wordIndex, messageId, context, place, ...languages });
  };

  const accent = getAccentColorFromUserAccount(account);
  const color = theme['color-primary-default'];
  const borderColor = theme[isOpen ? (`text-2-${accent}` as const) : (`text-${accent}` as const)];
  return (
    <Pressable
      ref={wordRef}
      {...learnt}
      role="button"
      aria-expanded={isOpen}
      onPress={press}
      style={({ hovered }) => [
        styles.word,
        isWeb && styles.markable,
        hovered && { backgroundColor: theme[`background-2-${accent}` as const] },
      ]}
    >
      <PronunciationWrapper
        pronunciation={pronunciation}
        showPronunciation={showPronunciation}
        fontColor={color}
      >
        <Text size={CHAT_MESSAGE_SIZE} color={color}>
          {word}
        </Text>
      </PronunciationWrapper>
      {/* iOS draws no dashed border on one side alone: the others are cut off. */}
      <View style={styles.underline}>
        <View style={[styles.line, { borderColor, borderStyle: isOpen ? 'solid' : 'dashed' }]} />
      </View>
    </Pressable>
  );
}

async function measureInside(
  view: RefObject<ViewInstance | null>,
  container: RefObject<ViewInstance | null>,
): Promise<Box> {
  const [inner, outer] = await Promise.all([measure(view), measure(container)]);
  return { ...inner, x: inner.x - outer.x, y: inner.y - outer.y };
}

const measure = ({ current }: RefObject<ViewInstance | null>) =>
  new Promise<Box>((resolve) => {
    current?.measureInWindow((x, y, width, height) => resolve({ x, y, width, height }));
  });

const styles = StyleSheet.create({
  word: { flexShrink: 1, borderRadius: 4 },
  /** Browsers let nobody begin to mark a text in a button, unless it says so itself. */
  markable: { userSelect: 'text' },
  underline: { height: 1, overflow: 'hidden' },
  line: { height: 2, borderWidth: 1 },
});
