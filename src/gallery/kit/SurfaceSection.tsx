import { useState } from 'react';
import { Card } from '@/ui/base/Card';
import { Group } from '@/ui/base/Group';
import { Modal } from '@/ui/base/Modal';
import { PasswordInput } from '@/ui/base/PasswordInput';
import { Text } from '@/ui/base/Text';
import { Button } from '@/ui/controls/Button';
import { sizeEnum } from '@/ui/theme/sizes';
import { Section, Specimen } from '../Specimen';

export function SurfaceSection() {
  return (
    <Section title="Cards and dialogs">
      <Specimen name="shadow and radius">
        <Group position="left" style={{ gap: 16, flexWrap: 'wrap' }}>
          {Object.values(sizeEnum).map((size) => (
            <Card key={size} shadow={size} radius={size} padding="md" withBorder={size === 'na'}>
              <Text>{size}</Text>
            </Card>
          ))}
        </Group>
      </Specimen>
      <Specimen name="to press">
        <Card radius="lg" padding="md" withBorder showPressable onPress={() => {}}>
          <Text>showPressable</Text>
        </Card>
      </Specimen>
      <Specimen name="dialog">
        <DialogButton />
      </Specimen>
    </Section>
  );
}

function DialogButton() {
  const [isOpen, setOpen] = useState(false);
  const [password, setPassword] = useState('');
  const close = () => setOpen(false);
  return (
    <>
      <Button onPress={() => setOpen(true)}>Open a dialog</Button>
      <Modal
        visible={isOpen}
        title="Are you still you?"
        canClose
        onClose={close}
        footer={
          <Group position="right" style={{ gap: 8 }}>
            <Button appearance="ghost" onPress={close}>
              Cancel
            </Button>
            <Button onPress={close}>Confirm</Button>
          </Group>
        }
      >
        <PasswordInput
          label="Password"
          value={password}
          onChangeText={setPassword}
          error={password.length > 0 && password.length < 6 ? 'Too short' : ''}
        />
      </Modal>
    </>
  );
}
