import { useAtomValue } from 'jotai';
import { useRef, useState } from 'react';
import { Pressable, StyleSheet, type TextInputInstance, View } from 'react-native';
import { ttsSpeed } from '@/core/config/constants';
import type { AccentCode } from '@/core/records/account';
import { userAccountAtom } from '@/core/state/appAtoms';
import { showPronunciationAtom } from '@/core/state/chatSettingsAtoms';
import { accentToFlagCode, searchTranslated } from '@/i18n/languages';
import { useText } from '@/i18n/useText';
import { useTextLanguages } from '@/i18n/useTextLanguages';
import { pronunciationWrapper } from '@/speech/segmentation';
import { TTSButton } from '@/speech/TTSButton';
import { Icon } from '@/ui/base/Icon';
import { Input } from '@/ui/fields/Input';
import { CountryFlag } from '@/ui/flags/CountryFlag';
import { Spinner } from '@/ui/progress/Spinner';
import { COUNTRY_FLAGS_SIZE, ICON_SIZE, SPACER_SIZE } from '@/ui/theme/sizes';
import { useTheme } from '@/ui/theme/ThemeContext';
import { HELPER_TEXTS } from '../helperIDs';
import { PronunciationLine } from './PronunciationLine';
import { otherSide, type Side, useTranslator } from './useTranslator';

/** Two fields, in the known and in the learnt language, that translate into each other. */
export function Translate() {
  const t = useText();
  const account = useAtomValue(userAccountAtom);
  const { learnt } = useTextLanguages();
  const showsPronunciation = pronunciationWrapper(account, useAtomValue(showPronunciationAtom));
  const languages = { known: account?.knownLanguage ?? '', learn: account?.mainLanguage ?? '' };
  const { texts, pendingSide, failedSide, onSearchEdit } = useTranslator(languages);
  const [upper, setUpper] = useState<Side>('known');
  const lower = otherSide(upper);
  const nameOf = (side: Side) => t('helpers.languageNames.', languages[side]);

  return (
    <View style={styles.translator}>
      {[upper, lower].map((side) => (
        <View key={side}>
          <Field
            {...(side === 'learn' && learnt)}
            name={nameOf(side)}
            language={languages[side]}
            text={texts[side]}
            isWaiting={pendingSide === otherSide(side)}
            hasFailed={failedSide === side}
            onEdit={(text) => onSearchEdit(text, side)}
          />
          {side === 'learn' && showsPronunciation && texts.learn !== '' && (
            <PronunciationLine text={texts.learn} lang={languages.learn} />
          )}
        </View>
      ))}
      <View style={styles.controls}>
        {[ttsSpeed.NORMAL, ttsSpeed.SLOW].map((speed) => (
          <Speaker key={speed} speed={speed} text={texts.learn} />
        ))}
        <OrderSwitch name={`${nameOf(upper)} ⇅ ${nameOf(lower)}`} onPress={() => setUpper(lower)} />
      </View>
    </View>
  );
}

type FieldProps = {
  /** Of the language, for screen readers. */
  name: string;
  language: AccentCode;
  text: string;
  /** The other field is being translated into this one. */
  isWaiting: boolean;
  /** There is no translation of this text. */
  hasFailed: boolean;
  onEdit: (text: string) => void;
};

function Field(props: FieldProps) {
  const { name, language, text, isWaiting, hasFailed, onEdit, ...rest } = props;
  const t = useText();
  const field = useRef<TextInputInstance>(null);
  return (
    <Input
      {...rest}
      ref={field}
      multiline
      maxLines={4}
      blurOnSubmit
      aria-label={name}
      value={text}
      onChangeText={onEdit}
      disabled={isWaiting}
      placeholder={isWaiting ? t(HELPER_TEXTS, 'translate.loading') : searchTranslated[language]}
      error={hasFailed ? t('components.ChatMessages.ChatMessage.', 'translationIssue') : undefined}
      accessoryLeft={
        <View style={styles.flag}>
          {isWaiting ? (
            <Spinner size="small" />
          ) : (
            <CountryFlag size="sm" countryCode={accentToFlagCode[language] ?? ''} />
          )}
        </View>
      }
      accessoryRight={
        text !== '' && (
          <Icon
            hint
            name="close"
            accessibilityLabel={t('common.', 'clear')}
            onPress={() => {
              onEdit('');
              field.current?.focus();
            }}
            style={styles.clear}
          />
        )
      }
      style={styles.field}
    />
  );
}

function Speaker({ speed, text }: { speed: 'normal' | 'slow'; text: string }) {
  const borderColor = useTheme()[text ? 'text-basic-color' : 'border-basic-color-2'];
  return (
    <View style={[styles.ring, { borderColor, pointerEvents: text ? 'auto' : 'none' }]}>
      <TTSButton ttsButtonType="translate" size="md" speed={speed} text={text} disabled={!text} />
    </View>
  );
}

function OrderSwitch({ name, onPress }: { name: string; onPress: () => void }) {
  const color = useTheme()['text-basic-color'];
  return (
    <Pressable
      role="button"
      accessibilityLabel={name}
      onPress={onPress}
      style={[styles.ring, { borderColor: color, marginLeft: 'auto' }]}
    >
      <Icon name="swap-outline" color={color} style={{ transform: [{ rotate: '90deg' }] }} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  translator: { gap: SPACER_SIZE.sm },
  field: { minHeight: 44 },
  flag: { width: COUNTRY_FLAGS_SIZE.sm, marginLeft: SPACER_SIZE.smd, alignItems: 'center' },
  clear: { marginRight: SPACER_SIZE.sm },
  controls: { flexDirection: 'row', gap: SPACER_SIZE.sm, marginTop: 4 },
  ring: {
    width: ICON_SIZE.xl,
    height: ICON_SIZE.xl,
    borderRadius: ICON_SIZE.xl,
    borderWidth: 1,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
