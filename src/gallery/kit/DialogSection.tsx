import { useState } from 'react';
import { Text } from '@/ui/base/Text';
import { Button } from '@/ui/controls/Button';
import { ActionSheet } from '@/ui/dialogs/ActionSheet';
import { showAlert } from '@/ui/dialogs/alert';
import { EASUpdateModal } from '@/ui/dialogs/EASUpdateModal';
import { GeneralSelectionModal } from '@/ui/dialogs/GeneralSelectionModal';
import { ImageModal } from '@/ui/dialogs/ImageModal';
import { NotificationPermissionModal } from '@/ui/dialogs/NotificationPermissionModal';
import { Tooltip } from '@/ui/dialogs/Tooltip';
import { showToast } from '@/ui/dialogs/toast';
import { Section, Specimen } from '../Specimen';

const topics = ['Food', 'Travel', 'Work', 'Family', 'Films', 'Music', 'Sports', 'Weather', 'Pets'];

type DialogName =
  'sheet' | 'selection' | 'picture' | 'update' | 'notifications' | 'above' | 'below';

export function DialogSection() {
  const [open, setOpen] = useState<DialogName>();
  const [topic, setTopic] = useState('');
  const close = () => setOpen(undefined);
  const opener = (name: DialogName, text: string) => (
    <Button size="small" appearance="outline" onPress={() => setOpen(name)}>
      {text}
    </Button>
  );
  return (
    <Section title="Dialogs and messages">
      <Specimen name="toasts">
        <Button
          size="small"
          onPress={() => showToast({ type: 'info', text1: 'Link copied', placement: 'center' })}
        >
          Info toast
        </Button>
        <Button
          size="small"
          status="success"
          onPress={() => showToast({ type: 'success', text1: 'Saved', text2: 'Your level is B1.' })}
        >
          Success toast
        </Button>
        <Button
          size="small"
          status="danger"
          onPress={() => showToast({ type: 'error', text1: 'Something went wrong, try again..' })}
        >
          Error toast
        </Button>
      </Specimen>
      <Specimen name="alerts">
        <Button
          size="small"
          onPress={() => showAlert({ title: 'Version check', message: 'All is well.' })}
        >
          Alert
        </Button>
        <Button
          size="small"
          status="danger"
          onPress={() =>
            showAlert({
              title: 'Delete account?',
              message: 'All your data will be lost.',
              buttons: [
                { text: 'Cancel', style: 'cancel' },
                {
                  text: 'Delete',
                  style: 'destructive',
                  onPress: () => showToast({ type: 'info', text1: 'Nothing was deleted.' }),
                },
              ],
            })
          }
        >
          Question
        </Button>
      </Specimen>
      <Specimen name="tooltips">
        <Tooltip
          visible={open === 'above'}
          onBackdropPress={close}
          placement="top"
          anchor={() => opener('above', 'Tooltip above')}
        >
          It's recording now, say something!
        </Tooltip>
        <Tooltip
          visible={open === 'below'}
          onBackdropPress={close}
          anchor={() => opener('below', 'Tooltip below')}
          copy={
            <Button size="small" appearance="outline">
              Tooltip below
            </Button>
          }
        >
          Get help here.
        </Tooltip>
      </Specimen>
      <Specimen name={`dialogs${topic && `; chosen: ${topic}`}`}>
        {opener('sheet', 'Action sheet')}
        {opener('selection', 'Selection')}
        {opener('picture', 'About a picture')}
        {opener('update', 'Update')}
        {opener('notifications', 'Notifications')}
      </Specimen>

      <ActionSheet visible={open === 'sheet'} onClose={close} title="What is a streak?">
        <Text>Talk every day, and the flame keeps burning. Drag this sheet down to close it.</Text>
        <Button onPress={close} style={{ marginTop: 16 }}>
          Got it
        </Button>
      </ActionSheet>
      <GeneralSelectionModal
        modalVisible={open === 'selection'}
        setModalVisible={close}
        setSelection={setTopic}
        content={topics.map((display) => ({ key: display, display }))}
        title="Choose a topic"
        buttonText="Close"
      />
      <ImageModal
        visible={open === 'picture'}
        onBackdropPress={close}
        modalProp={{ modalType: 'custom', onReport: close }}
      />
      <EASUpdateModal visible={open === 'update'} onConfirm={close} />
      <NotificationPermissionModal visible={open === 'notifications'} onClose={close} />
    </Section>
  );
}
