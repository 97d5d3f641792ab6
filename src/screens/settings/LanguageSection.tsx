import { useAtomValue, useSetAtom } from 'jotai';
import { useState } from 'react';
import type { UserAccount } from '@/core/records/account';
import { freeModeAtom, showPronunciationAtom } from '@/core/state/chatSettingsAtoms';
import { useText } from '@/i18n/useText';
import { levelIds } from '@/learning/curriculumTables';
import { defaultPronunciationValue } from '@/speech/segmentation';
import { Spacer } from '@/ui/base/Spacer';
import { Select } from '@/ui/fields/Select';
import { LanguageSelect } from '@/ui/languages/LanguageSelect';
import {
  canSaveLanguages,
  chooseLearnLanguage,
  entryOf,
  getStoredChoice,
  type LanguageChoice,
  saveLanguages,
  unknowableAccents,
} from './languageChoice';
import type { LearnerProps } from './learnerProps';
import { SettingsBox } from './SettingsBox';
import { SettingsSavedButton } from './SettingsSavedButton';

/** The language that is learnt, the level in it, and the language that the learner speaks. */
export function LanguageSection({ user, account }: LearnerProps) {
  const t = useText();
  const isFreeModeEnabled = useAtomValue(freeModeAtom);
  const setShowPronunciation = useSetAtom(showPronunciationAtom);
  const [choice, setChoice] = useState(() => getStoredChoice(account));
  const [status, setStatus] = useState<'open' | 'saving' | 'saved' | 'failed'>('open');
  const [recordBeforeFailure, setRecordBeforeFailure] = useState<UserAccount>();

  // A save may fail half-way, with a part of it stored: then the next press does all of it again.
  const record = recordBeforeFailure ?? account;
  const canSave = canSaveLanguages(choice, record);
  const hasPractised = (entryOf(account, choice.learn)?.chatsFinished ?? 0) > 0;

  const choose = (next: LanguageChoice) => {
    setChoice(next);
    setRecordBeforeFailure(undefined);
    if (status === 'saved') setStatus('open');
  };

  const save = async () => {
    setStatus('saving');
    try {
      await saveLanguages(choice, {
        user,
        account: record,
        isFreeModeEnabled,
        onNewLanguage: (learn) => setShowPronunciation(defaultPronunciationValue(learn)),
      });
      setRecordBeforeFailure(undefined);
      setStatus('saved');
    } catch (error) {
      console.error('The languages could not be saved', error);
      setRecordBeforeFailure(record);
      setStatus('failed');
    }
  };

  return (
    <>
      <SettingsBox>
        <LanguageSelect
          chosenAccentLang={choice.learn}
          setChosenAccentLang={(learn) => choose(chooseLearnLanguage(choice, learn, account))}
        />
        {choice.level && hasPractised && (
          <>
            <Spacer size="sm" />
            <Select
              label={t('components.LevelSelect.', 'levelSelectLabel')}
              options={levelIds.map((id) => ({ value: id, label: t('levels.', `${id}.title`) }))}
              value={choice.level}
              onChange={(level) => choose({ ...choice, level })}
            />
          </>
        )}
        <Spacer size="sm" />
        <LanguageSelect
          type="knownLang"
          chosenAccentLang={choice.known}
          setChosenAccentLang={(known) => choose({ ...choice, known })}
          hiddenAccents={unknowableAccents(choice.learn)}
        />
      </SettingsBox>
      <SettingsSavedButton
        updateSettings={save}
        loading={status === 'saving'}
        canSave={canSave}
        savedSuccess={status === 'saved' && !canSave}
        savedError={status === 'failed' && t('components.SettingsTabs.LanguageTab.', 'errorSaving')}
      />
    </>
  );
}
