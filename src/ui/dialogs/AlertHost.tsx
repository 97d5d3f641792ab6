import { getDefaultStore, useAtomValue } from 'jotai';
import { useState } from 'react';
import { useText } from '@/i18n/useText';
import { Group } from '../base/Group';
import { Modal } from '../base/Modal';
import { Button } from '../controls/Button';
import { type AlertButton, alertsAtom, answerAlert } from './alert';

/** Shows the app's alerts, one after the other. */
export function AlertHost() {
  const t = useText();
  const waiting = useAtomValue(alertsAtom, { store: getDefaultStore() })[0];
  // The last one stays in place while its dialog fades away.
  const [shown, setShown] = useState(waiting);
  if (waiting && waiting !== shown) setShown(waiting);
  if (!shown) return null;

  const buttons = shown.buttons ?? [{ text: t('common.', 'ok') }];
  // Leaving the dialog means "cancel"; a question without it has to be answered.
  const wayOut = buttons.find(({ style }) => style === 'cancel') ?? onlyOne(buttons);
  return (
    <Modal
      visible={waiting !== undefined}
      title={shown.title}
      onBackdropPress={wayOut && (() => answerAlert(shown.id, wayOut))}
      footer={
        <Group position="right" style={{ flexWrap: 'wrap', gap: 8 }}>
          {buttons.map((button) => (
            <Button
              key={button.text}
              appearance={button.style === 'cancel' ? 'outline' : 'filled'}
              status={button.style === 'destructive' ? 'danger' : 'primary'}
              onPress={() => answerAlert(shown.id, button)}
            >
              {button.text}
            </Button>
          ))}
        </Group>
      }
    >
      {shown.message}
    </Modal>
  );
}

function onlyOne(buttons: AlertButton[]) {
  return buttons.length === 1 ? buttons[0] : undefined;
}
