import { act, render, screen } from '@testing-library/react-native';
import type { ReactElement, ReactNode } from 'react';
import { translations } from '@/i18n/locales/locales';
import { setLocale } from '@/i18n/text';
import type { LocaleTexts } from '@/i18n/textKeys';
import { useText } from '@/i18n/useText';
import { Text } from '../base/Text';
import { richElements, type TagHandlers, tRich } from './tRich';

jest.mock('@/i18n/locales/locales', () => ({ translations: {} }));

const style = { fontSize: 20 };
const bold = jest.fn((inner?: string, position?: number): ReactNode => `${position}:${inner}`);

/** Each element as its text; an unstyled one in brackets. */
function cut(text: string, handlers: TagHandlers) {
  return richElements({ text, handlers, style }).map((element) => {
    if (typeof element === 'string') return element;
    const { children, style: given } = (
      element as ReactElement<{ children: string; style: object }>
    ).props;
    return given === style ? children : `(${children})`;
  });
}

test.each<[string, TagHandlers, string[]]>([
  ['Get <b>help</b> here.', { b: bold }, ['Get ', '1:help', ' here.']],
  ['Get <b>help</b> here.', {}, ['Get ', '(<b>)', 'help', ' here.']],
  ['Get <b>help</b> here.', { b: () => null }, ['Get ', ' here.']],
  ['<b><i>x</i></b>', { b: bold }, ['0:<i>', 'x']],
  ['To <b>', { b: bold }, ['To ', '1:undefined']],
  ['Mail to <b></b', { b: bold }, ['Mail to ', '1:/b']],
  ['1 < 2 <a b> <img src=x onerror=y>', {}, ['1 ', '< 2 <a b>', ' ', '<img src=x onerror=y>']],
  ['<toString>', {}, ['(<toString>)']],
  ['', {}, []],
])('cuts %j into elements', (text, handlers, elements) => {
  expect(cut(text, handlers)).toEqual(elements);
});

function Screen() {
  const t = useText();
  return (
    <>
      <Text>{t('screens.home.', 'connectionError')}</Text>
      <Text testID="rich">
        {tRich('components.ChatBigWrapper.helperTooltip2', { b: (inner) => inner?.toUpperCase() })}
      </Text>
    </>
  );
}

test('a screen that is open changes its language', async () => {
  translations.de = async () => ({
    default: {
      screens: { home: { connectionError: 'Keine Verbindung' } },
      components: { ChatBigWrapper: { helperTooltip2: 'Hier gibt es <b>Hilfe</b>.' } },
    } as unknown as LocaleTexts,
  });
  render(<Screen />);
  expect(screen.getByTestId('rich')).toHaveTextContent('🚨 Get HELP here.');
  await act(() => setLocale('de'));
  expect(screen.getByText('Keine Verbindung')).toBeTruthy();
  expect(screen.getByTestId('rich')).toHaveTextContent('Hier gibt es HILFE.');
});
