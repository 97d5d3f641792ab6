import { useState } from 'react';
import { View } from 'react-native';
import { InputModal } from '@/conversation/input/InputModal';
import { MicrophoneButtonMockTooltip } from '@/conversation/input/voice/MicrophoneButtonMockTooltip';
import { Text } from '@/ui/base/Text';
import { Button } from '@/ui/controls/Button';
import { Section, Specimen } from '../Specimen';
import { LevelQuestion } from './LevelQuestion';

/** For the gallery: what stands around the input of a chat. */
export function InputSection() {
  return (
    <Section title="Input">
      <Specimen name="keyboard or microphone">
        <InputChoice label="Choose the input" canRecord />
      </Specimen>
      <Specimen name="the same in a browser that can't record">
        <InputChoice label="Choose the input in Safari" canRecord={false} />
      </Specimen>
      <Specimen name="picture of the microphone: at rest, listening, waiting">
        <View style={{ flexDirection: 'row', gap: 48, padding: 40 }}>
          <MicrophoneButtonMockTooltip />
          <MicrophoneButtonMockTooltip isListening />
          <MicrophoneButtonMockTooltip responseIsLoading />
        </View>
      </Specimen>
      <LevelQuestion />
    </Section>
  );
}

function InputChoice({ label, canRecord }: { label: string; canRecord: boolean }) {
  const [isOpen, setOpen] = useState(false);
  const [useMic, setUseMic] = useState<boolean>();
  return (
    <View style={{ gap: 8 }}>
      <Button onPress={() => setOpen(true)}>{label}</Button>
      {useMic !== undefined && <Text>{useMic ? 'By microphone' : 'By keyboard'}</Text>}
      <InputModal
        showInputModal={isOpen}
        setShowInputModal={setOpen}
        setUseMic={setUseMic}
        canRecord={canRecord}
      />
    </View>
  );
}
