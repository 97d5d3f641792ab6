import { useState } from 'react';
import type { AccentCode } from '@/core/records/account';
import { Text } from '@/ui/base/Text';
import { Button } from '@/ui/controls/Button';
import { LanguageSelect } from '@/ui/languages/LanguageSelect';
import { LanguageSelectModal } from '@/ui/languages/LanguageSelectModal';
import { Section, Specimen } from '../Specimen';

/** For the kit's gallery: how languages are picked. */
export function LanguagePickers() {
  const [learn, setLearn] = useState<AccentCode>();
  const [known, setKnown] = useState<AccentCode | undefined>('enUS');
  const [dialog, setDialog] = useState({ isOpen: false, dontGroup: false });
  const [picked, setPicked] = useState<AccentCode>();
  return (
    <Section title="Languages">
      <Specimen name="language to learn" style={{ width: 320 }}>
        <LanguageSelect chosenAccentLang={learn} setChosenAccentLang={setLearn} />
      </Specimen>
      <Specimen name="mother tongue, without the language to learn" style={{ width: 320 }}>
        <LanguageSelect
          type="knownLang"
          chosenAccentLang={known}
          setChosenAccentLang={setKnown}
          hiddenAccents={learn ? [learn] : []}
        />
      </Specimen>
      <Specimen name="dialog: grouped, plain">
        <Button onPress={() => setDialog({ isOpen: true, dontGroup: false })}>
          Switch the language
        </Button>
        <Button appearance="outline" onPress={() => setDialog({ isOpen: true, dontGroup: true })}>
          All languages
        </Button>
        <Text>{picked ?? 'Nothing picked'}</Text>
        <LanguageSelectModal
          languageModalVisible={dialog.isOpen}
          setLanguageModalVisible={(isOpen) => setDialog({ ...dialog, isOpen })}
          setSelectedLanguage={setPicked}
          dontGroup={dialog.dontGroup}
        />
      </Specimen>
    </Section>
  );
}
