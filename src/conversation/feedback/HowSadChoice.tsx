import { Pressable, StyleSheet, View } from 'react-native';
import { APP_NAME } from '@/core/config/constants';
import { useText } from '@/i18n/useText';
import { Icon } from '@/ui/base/Icon';
import { Text } from '@/ui/base/Text';
import { controlKeys } from '@/ui/controls/controlKeys';
import { SPACER_SIZE } from '@/ui/theme/sizes';
import { useTheme } from '@/ui/theme/ThemeContext';

type HowSadChoiceProps = { value: number; onChange: (value: number) => void };

const texts = 'components.Modals.FeedbackModal.howSad.';

/** How much the learner would miss the app. */
export function HowSadChoice({ value, onChange }: HowSadChoiceProps) {
  const t = useText();
  const theme = useTheme();
  const question = t(texts, 'title1', { appName: APP_NAME });
  return (
    <View role="radiogroup" aria-label={question} {...controlKeys}>
      <Text>{question}</Text>
      {([0, 1, 2] as const).map((choice) => {
        const isChosen = choice === value;
        return (
          <Pressable
            key={choice}
            role="radio"
            aria-checked={isChosen}
            onPress={() => onChange(choice)}
            style={styles.option}
          >
            <Icon
              name={isChosen ? 'radio-button-on' : 'radio-button-off'}
              size="smd"
              color={theme[isChosen ? 'color-primary-default' : 'text-hint-color']}
            />
            <Text color={theme['text-hint-color']}>{t(texts, `options.${choice}`)}</Text>
          </Pressable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  option: { flexDirection: 'row', alignItems: 'center', gap: SPACER_SIZE.sm, minHeight: 40 },
});
