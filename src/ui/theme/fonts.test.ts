import { readFileSync } from 'node:fs';
import { basename } from 'node:path';
import { expo } from '~/app.json';
import { fontFamilies } from './fonts';

const asStoredInFonts = (name: string) => Buffer.from(name, 'utf16le').swap16();

test('the app holds each text face under the one name by which both phones find it', () => {
  const [, options] = expo.plugins.find(([name]) => name === 'expo-font') ?? [];
  const { fonts } = options as { fonts: string[] };
  const families = Object.values(fontFamilies);
  expect(fonts.map((file) => basename(file, '.ttf'))).toEqual(families);
  const nameless = fonts.filter(
    (file) => !readFileSync(file).includes(asStoredInFonts(basename(file, '.ttf'))),
  );
  expect(nameless).toEqual([]);
});
