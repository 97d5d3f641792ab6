import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { getDefaultStore } from 'jotai';
import type { UserAccount } from '@/core/records/account';
import { userAccountAtom } from '@/core/state/appAtoms';
import { LanguageSelect } from './LanguageSelect';
import { LanguageSelectModal } from './LanguageSelectModal';

const setAccount = (account: object | null) =>
  act(() => getDefaultStore().set(userAccountAtom, account as UserAccount | null));

const account = {
  mainLanguage: 'esES',
  knownLanguage: 'enUS',
  skillMetadata: { svSE: {}, esES: {}, deDE: {}, frFR: undefined },
};

beforeEach(() => setAccount(account));

afterEach(() => jest.restoreAllMocks());

type Node = { children: (Node | string)[] };
const textOf = (node: Node): string =>
  node.children.map((child) => (typeof child === 'string' ? child : textOf(child))).join('');

/** What stands on them, without the icons: their glyphs lie in the private range. */
const names = (role: 'radio' | 'button') =>
  screen.getAllByRole(role).map((element) => textOf(element).replace(/[\ue000-\uf8ff]/g, ''));

describe('the field', () => {
  const open = () => fireEvent.press(screen.getByRole('button', { name: /learn|speak/ }));

  test('offers started languages first, without the chosen and the hidden ones', () => {
    const choose = jest.fn();
    render(
      <LanguageSelect
        chosenAccentLang="deDE"
        setChosenAccentLang={choose}
        hiddenAccents={['nlNL']}
      />,
    );
    open();
    const offered = names('radio');
    expect(offered.slice(0, 5)).toEqual([
      'French',
      'Spanish',
      'Swedish',
      'Brazilian Portuguese',
      'Chinese',
    ]);
    expect(offered).toHaveLength(21);
    fireEvent.press(screen.getByRole('radio', { name: 'Greek' }));
    expect(choose.mock.calls).toEqual([['elGR']]);
  });

  test('suggests a language while none is chosen, also without an account', () => {
    setAccount(null);
    jest.spyOn(Math, 'random').mockReturnValue(0);
    const props = { setChosenAccentLang: jest.fn(), hiddenAccents: ['enUS'] };
    render(<LanguageSelect type="knownLang" chosenAccentLang={undefined} {...props} />);
    expect(screen.getByText(/^Maybe (?!English).+\?$/)).toBeTruthy();
  });

  test('gives the choice up when it becomes hidden', () => {
    const choose = jest.fn();
    const props = { chosenAccentLang: 'deDE', setChosenAccentLang: choose };
    const { rerender } = render(<LanguageSelect {...props} hiddenAccents={['frFR']} />);
    expect(choose).not.toHaveBeenCalled();
    rerender(<LanguageSelect {...props} hiddenAccents={['deDE']} />);
    expect(choose.mock.calls).toEqual([[undefined]]);
  });
});

describe('the dialog', () => {
  const show = (dontGroup = false) => {
    const [select, setVisible] = [jest.fn(), jest.fn()];
    render(
      <LanguageSelectModal
        languageModalVisible
        setLanguageModalVisible={setVisible}
        setSelectedLanguage={select}
        dontGroup={dontGroup}
      />,
    );
    return { select, setVisible };
  };

  test('groups the languages by what the learner has started', () => {
    const { select, setVisible } = show();
    const languages = names('button');
    expect(languages.slice(0, 5)).toEqual([
      'Spanish',
      'German',
      'Swedish',
      'Brazilian Portuguese',
      'Chinese',
    ]);
    expect(languages).not.toContain('English');

    fireEvent.press(screen.getByRole('button', { name: 'Spanish' }));
    expect(setVisible).toHaveBeenLastCalledWith(false);
    expect(select).not.toHaveBeenCalled();
    fireEvent.press(screen.getByRole('button', { name: 'French' }));
    expect(select.mock.calls).toEqual([['frFR']]);
  });

  test('offers the known language only if it is English', () => {
    setAccount({ ...account, knownLanguage: 'deDE' });
    show();
    expect(names('button')).not.toContain('German');
    const startedEnglish = { ...account.skillMetadata, enUS: {} };
    setAccount({ ...account, skillMetadata: startedEnglish });
    expect(names('button')).toContain('English');
  });

  test('lists all languages where nothing is known of the learner yet', () => {
    setAccount(null);
    show();
    expect(screen.queryByText('Currently studying:')).toBeNull();
    expect(names('button')).toEqual(expect.arrayContaining(['English', 'Ukrainian']));
  });

  test('the plain list leaves nothing out', () => {
    const { select } = show(true);
    expect(names('button').slice(0, 2)).toEqual(['English', 'Dutch']);
    fireEvent.press(screen.getByRole('button', { name: 'English' }));
    expect(select.mock.calls).toEqual([['enUS']]);
  });
});
