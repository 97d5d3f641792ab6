import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { APP_NAME } from '@/core/config/constants';
import { isMobile } from '@/core/platform/device/device';
import { isBigScreen } from '@/core/storage/screenSize';
import { useText } from '@/i18n/useText';
import { Group } from '@/ui/base/Group';
import { Modal } from '@/ui/base/Modal';
import { Text } from '@/ui/base/Text';
import { Button } from '@/ui/controls/Button';
import { Input } from '@/ui/fields/Input';
import { SPACER_SIZE } from '@/ui/theme/sizes';
import { HowSadChoice } from './HowSadChoice';
import { useFeedback } from './useFeedback';

type FeedbackModalProps = {
  /** Whether the dialog shows; a form that is part of another view always does. */
  visible: boolean;
  /** Called once the form has been emptied. */
  onClose: () => void;
  /** Draws the form as part of another view. */
  nonModal?: boolean;
  /** Thanks the learner after sending. */
  showThanks?: boolean;
  /** Milliseconds between sending and closing. */
  submitOnCloseTimeout?: number;
  likeTitle?: string;
  likePlaceholder?: string;
  dislikeTitle?: string;
  dislikePlaceholder?: string;
};

type Feedback = ReturnType<typeof useFeedback>;
type PartProps = FeedbackModalProps & { feedback: Feedback };

const texts = 'components.Modals.FeedbackModal.';

/** Asks learners what they think of the app, in a dialog or within another view. */
export function FeedbackModal(props: FeedbackModalProps) {
  const t = useText();
  const feedback = useFeedback(props);

  if (props.nonModal) {
    return (
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.form}>
        <Text category="s1" center>
          {t(texts, 'sendFeedback1', { appName: APP_NAME })}
        </Text>
        <Questions {...props} feedback={feedback} />
        <Submit feedback={feedback} />
        <Thanks {...props} feedback={feedback} />
      </ScrollView>
    );
  }
  return (
    <Modal
      visible={props.visible}
      title={t(texts, 'title')}
      canClose
      onClose={feedback.close}
      footer={
        <View style={styles.footer}>
          <Group position="right" style={styles.buttons}>
            <Button appearance="outline" onPress={feedback.close}>
              {t(texts, 'closeButton')}
            </Button>
            <Submit feedback={feedback} />
          </Group>
          <Thanks {...props} feedback={feedback} />
        </View>
      }
    >
      <View style={styles.form}>
        <Questions {...props} feedback={feedback} />
      </View>
    </Modal>
  );
}

function Questions({ feedback, nonModal, ...own }: PartProps) {
  const t = useText();
  const { width, height } = useWindowDimensions();
  const isCramped = nonModal && !isBigScreen(width) && height < 710;
  const field = {
    autoCorrect: true,
    returnKeyType: 'next',
    // In a chat, a browser's learner would go on in the message to the partner.
    blurOnSubmit: isMobile,
    ...(isCramped ? { textStyle: styles.oneLine } : { maxLines: 4 }),
  } as const;
  return (
    <>
      <Input
        {...field}
        label={own.likeTitle ?? t(texts, 'likeLabel1', { appName: APP_NAME })}
        placeholder={own.likePlaceholder ?? t(texts, 'likePlaceholder1')}
        value={feedback.like}
        onChangeText={feedback.setLike}
      />
      <Input
        {...field}
        label={own.dislikeTitle ?? t(texts, 'dislikeLabel1', { appName: APP_NAME })}
        placeholder={own.dislikePlaceholder ?? t(texts, 'dislikePlaceholder1')}
        value={feedback.dislike}
        onChangeText={feedback.setDislike}
      />
      <HowSadChoice value={feedback.howSad} onChange={feedback.setHowSad} />
    </>
  );
}

function Submit({ feedback }: { feedback: Feedback }) {
  const t = useText();
  return (
    <Button disabled={!feedback.canSend} onPress={feedback.send} style={styles.submit}>
      {t(texts, 'submitButton')}
    </Button>
  );
}

function Thanks({ feedback, showThanks }: PartProps) {
  const t = useText();
  if (!feedback.isSubmitted || !showThanks) return null;
  return (
    <Text role="status" style={styles.thanks}>
      {t(texts, `randomThanks.${feedback.thanks}`)}
    </Text>
  );
}

const styles = StyleSheet.create({
  form: { gap: SPACER_SIZE.md },
  oneLine: { height: 30, minHeight: 30, textAlignVertical: 'center' },
  footer: { gap: SPACER_SIZE.sm },
  buttons: { gap: SPACER_SIZE.sm },
  submit: { alignSelf: 'flex-end' },
  thanks: { textAlign: 'right' },
});
