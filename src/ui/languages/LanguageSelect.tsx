import { useAtomValue } from 'jotai';
import { useEffect, useEffectEvent, useState } from 'react';
import type { AccentCode } from '@/core/records/account';
import { userAccountAtom } from '@/core/state/appAtoms';
import { getRandomSubarray } from '@/core/utils/random';
import { accentLanguages, accentToLanguage, possibleKnownLanguages } from '@/i18n/languages';
import { useText } from '@/i18n/useText';
import { Icon } from '../base/Icon';
import { Select } from '../fields/Select';
import { FlagPicture } from './FlagPicture';

type LanguageSelectProps = {
  /** "knownLang" picks the mother tongue; otherwise the language to learn. */
  type?: 'knownLang';
  chosenAccentLang: AccentCode | undefined;
  /** Gets no value when the chosen accent becomes a hidden one. */
  setChosenAccentLang: (accent: AccentCode | undefined) => void;
  /** Neither offered nor suggested. */
  hiddenAccents?: AccentCode[];
};

const pngFlagSize = 32;

const allAccents: AccentCode[] = Object.values(accentLanguages);

const canBeKnown = (accent: AccentCode) =>
  possibleKnownLanguages.includes(accentToLanguage[accent] ?? '');

const getRandomAccent = (accents: AccentCode[], hidden: AccentCode[]) =>
  getRandomSubarray(accents, 1, hidden)[0];

/** A field that picks a language. Those that the learner has started come first. */
export function LanguageSelect(props: LanguageSelectProps) {
  const { type, chosenAccentLang, setChosenAccentLang, hiddenAccents = [] } = props;
  const t = useText();
  const account = useAtomValue(userAccountAtom);
  const [suggestion, setSuggestion] = useState<AccentCode>();
  const isKnownLanguage = type === 'knownLang';
  const accents = isKnownLanguage ? allAccents.filter(canBeKnown) : allAccents;

  const getRandomLanguageSuggestion = useEffectEvent(() => getRandomAccent(accents, hiddenAccents));
  useEffect(() => {
    if (!chosenAccentLang) setSuggestion(getRandomLanguageSuggestion());
  }, [chosenAccentLang]);

  const isChosenHidden = !!chosenAccentLang && hiddenAccents.includes(chosenAccentLang);
  const dropChoice = useEffectEvent(() => setChosenAccentLang(undefined));
  useEffect(() => {
    if (isChosenHidden) dropChoice();
  }, [isChosenHidden]);

  const isStarted = (accent: AccentCode) => accent in (account?.skillMetadata ?? {});
  const options = accents
    .filter((accent) => !hiddenAccents.includes(accent))
    .map((accent) => ({
      value: accent,
      label: t('helpers.languageNames.', accent),
      accessoryLeft: <FlagPicture accent={accent} size={pngFlagSize} />,
      accessoryRight: !isKnownLanguage && isStarted(accent) && accent !== account?.mainLanguage && (
        <Icon name="arrow-right" />
      ),
    }))
    .sort(
      (a, b) =>
        Number(isStarted(b.value)) - Number(isStarted(a.value)) || a.label.localeCompare(b.label),
    );

  const language = suggestion ? t('helpers.languageNames.', suggestion) : '';
  return (
    <Select
      hidesChosen
      label={t(
        'components.LanguageSelect.',
        isKnownLanguage ? 'motherTongue' : 'accentSelectPrompt1',
      )}
      placeholder={
        language && t('components.LanguageSelect.', isKnownLanguage ? 'maybe' : 'try', { language })
      }
      placeholderAccessory={<Icon name="search-outline" hint />}
      options={options}
      value={chosenAccentLang}
      onChange={setChosenAccentLang}
      style={{ width: '100%' }}
    />
  );
}
