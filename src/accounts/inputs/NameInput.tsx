import { useAtomValue } from 'jotai';
import { useEffect, useEffectEvent, useState } from 'react';
import type { AccentCode } from '@/core/records/account';
import { userAccountAtom } from '@/core/state/appAtoms';
import { getRandomSubarray } from '@/core/utils/random';
import { nameIsValid } from '@/core/utils/text';
import { aiNames } from '@/i18n/aiNames';
import { useText } from '@/i18n/useText';
import { TextField } from '@/ui/fields/TextField';

type NameInputProps = {
  displayName: string;
  setDisplayName: (name: string) => void;
  /** The owner's flag, kept by this field. */
  nameError: boolean;
  setNameError: (hasError: boolean) => void;
};

const PREFIX = 'components.AccountDataInput.NameInput.';

/** A first name, with one that is common where the learner's language is spoken as an example. */
export function NameInput(props: NameInputProps) {
  const { displayName, setDisplayName, nameError, setNameError } = props;
  const t = useText();
  const knownLanguage = useAtomValue(userAccountAtom)?.knownLanguage;
  const [example, setExample] = useState(() => getRandomFirstName(knownLanguage));

  const reportError = useEffectEvent(setNameError);
  useEffect(() => reportError(!nameIsValid(displayName.trim())), [displayName]);

  const changeName = (name: string) => {
    setDisplayName(name);
    if (name === '') setExample(getRandomFirstName(knownLanguage));
  };

  return (
    <TextField
      label={t(PREFIX, 'firstName')}
      value={displayName}
      onChangeText={changeName}
      placeholder={`${example}?`}
      error={nameError && displayName !== '' ? t(PREFIX, 'invalidName') : undefined}
      status={nameError && displayName.length > 1 ? 'danger' : 'basic'}
      autoComplete="given-name"
    />
  );
}

function getRandomFirstName(accent: AccentCode = 'enUS'): string {
  const { MALE = [], FEMALE = [] } = aiNames[accent] ?? aiNames.enUS ?? {};
  return getRandomSubarray([...MALE, ...FEMALE])[0] ?? '';
}
