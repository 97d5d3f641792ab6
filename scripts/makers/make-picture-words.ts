import { existsSync, readFileSync, writeFileSync } from 'node:fs';

/**
 * Writes the everyday words that the local services can translate: the names of pictures in all
 * languages that can be learnt. They come from the package `cldr-annotations-full`, unpacked in the
 * folder that is given: `npx tsx scripts/makers/make-picture-words.ts <folder>`.
 */
const locales = {
  enUS: 'en',
  nlNL: 'nl',
  frFR: 'fr',
  deDE: 'de',
  elGR: 'el',
  itIT: 'it',
  ptPT: 'pt-PT',
  ptBR: 'pt',
  esES: 'es',
  svSE: 'sv',
  csCZ: 'cs',
  daDK: 'da',
  fiFI: 'fi',
  idID: 'id',
  jaJP: 'ja',
  plPL: 'pl',
  roRO: 'ro',
  ruRU: 'ru',
  trTR: 'tr',
  cmnCN: 'zh',
  ukUA: 'uk',
  koKR: 'ko',
  nbNO: 'no',
};

const pictures =
  '👻 🤖 🤳 🦵 🦶 👂 👃 🧠 🦷 🦴 👀 👅 👄 👶 🧒 👦 👧 🧑 👨 👩 🧑‍🎓 🧑‍🏫 🧑‍🌾 🧑‍🍳 🧑‍🔬 🧑‍🎤 🧑‍🎨 🧑‍✈ 🧑‍🚀 🕵 🤴 👸 🧚 🧜‍♀ 👪 🐒 🐕 🐺 🦊 🐈 🦁 🐅 🫏 🐎 🦄 🦓 🦌 🐄 🐖 🐐 🐪 🦒 🐘 🐁 🐀 🐹 🐇 🦔 🐻 🐼 🦘 🐔 🐓 🐦 🐧 🕊 🦅 🦆 🦢 🦉 🪶 🦚 🦜 🪽 🐸 🐊 🐢 🐍 🐉 🐋 🐬 🐟 🦈 🐙 🦀 🐌 🦋 🐛 🐜 🐝 🕷 🦟 🪰 💐 🌹 🌻 🌷 🌵 🍄 🍇 🍈 🍉 🍊 🍋 🍌 🍍 🥭 🍐 🍑 🍒 🍓 🍅 🥥 🥑 🍆 🥔 🥕 🥒 🥦 🧄 🧅 🍞 🥐 🥞 🥓 🍔 🍕 🥪 🥚 🍿 🧈 🧂 🍝 🍣 🍪 🍬 🍭 🫖 🧊 🥢 🥄 🧭 ⛰ 🌋 🏕 🏜 🏟 🧱 🪨 🪵 🏘 🏠 🏥 🏦 🏨 🏫 🏭 🏰 💒 ⛪ 🕌 ⛲ ⛺ 🌇 🚆 🚇 🚉 🚊 🚌 🚑 🚕 🚗 🚜 🏍 🚲 🛹 🛞 ⚓ ⛵ 🚢 ✈ 🪂 💺 🚁 🚀 🧳 ⌚ 🌡 ☀ ☁ 🌫 🌈 ☂ ❄ 🔥 💧 🎆 🎈 🎀 🎫 🏆 ⚽ 🏀 🏐 🎾 🏸 🪁 🧵 👓 🕶 👔 👕 👖 🧣 🧤 🧥 🧦 👗 👙 👜 🎒 👑 💍 🔔 🎤 🎧 📻 🎺 🎸 🎻 🥁 🪈 ☎ 🔋 💻 🖨 ⌨ 📺 📷 🕯 🔦 📓 📰 🪙 🧾 ✉ 📦 ✏ 🖊 📅 ✂ 🔑 🔨 💣 🛡 🧲 🪜 🔬 🔭 💊 🚪 🛗 🪞 🪟 🛏 🪑 🚽 🚿 🛁 🧹 🧺 🪣 🧼 🪥 🚬 🎦';

const folder = process.argv[2] ?? 'node_modules/cldr-annotations-full';

function namesIn(locale: string): (picture: string) => string | undefined {
  const file = `${folder}/annotations/${locale}/annotations.json`;
  const { annotations } = JSON.parse(readFileSync(file, 'utf8')).annotations;
  // A variant of a language lists only what differs.
  const parent = locale.includes('-') ? namesIn(locale.split('-')[0] ?? '') : undefined;
  return (picture) => annotations[picture]?.tts?.[0] ?? parent?.(picture);
}

/** The plain word: without a second form for women and the like, and nothing where it takes a phrase. */
function toWord(name = ''): string {
  if (name === 'automobile') return 'car';
  const word = name.replace(/ ?\(.*\)|\/.*/, '').trim();
  return word.split(' ').length > 3 ? '' : word;
}

if (!existsSync(folder)) throw new Error(`There is no package in ${folder}.`);
const names = Object.values(locales).map(namesIn);
const rows = pictures
  .split(' ')
  .map((picture) => names.map((nameOf) => toWord(nameOf(picture))))
  .filter(([english]) => english);
const lines = [Object.keys(locales), ...rows].map((row) => row.join('\t'));
writeFileSync('services/src/translation/pictureWords.tsv', `${lines.join('\n')}\n`);
console.log(`${rows.length} words in ${names.length} languages`);
