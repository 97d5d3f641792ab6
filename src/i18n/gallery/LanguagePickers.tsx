import { useState } from 'react';
import type { AccentCode } from '../../accounts/types';
import { Text } from '../../ui/base/Text';
import { Button } from '../../ui/controls/Button';
import { Section, Specimen } from '../../ui/gallery/Specimen';
import { LanguageSelect } from '../LanguageSelect';
import { LanguageSelectModal } from '../LanguageSelectModal';

/** For the kit's gallery: how languages are picked. */
export function LanguagePickers() {
  const [learn, setLearn] = useState<AccentCode>();
  const [known, setKnown] = useState<AccentCode | undefined>('enUS');
  const [openDialog, setOpenDialog] = useState<'grouped' | 'plain'>();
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
        <Button onPress={() => setOpenDialog('grouped')}>Switch the language</Button>
        <Button appearance="outline" onPress={() => setOpenDialog('plain')}>
          All languages
        </Button>
        <Text>{picked ?? 'Nothing picked'}</Text>
        <LanguageSelectModal
          languageModalVisible={openDialog !== undefined}
          setLanguageModalVisible={() => setOpenDialog(undefined)}
          setSelectedLanguage={setPicked}
          dontGroup={openDialog === 'plain'}
        />
      </Specimen>
    </Section>
  );
}
