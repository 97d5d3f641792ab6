import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import { chromium } from '@playwright/test';
import { markColors, markShapes, wordShape } from '@/ui/display/logoShapes';
import { flagShapes, type Shape } from '@/ui/flags/flagShapes';
import { palette } from '@/ui/theme/palette';
import { launchOptions } from '~/e2e/browser';
import { partnerPortrait, tutorPortrait, tutors } from './portraits';
import { scenes } from './scenes';

/**
 * Draws the pictures that phones and browsers want as files from the same outlines that the app
 * draws itself: `npx tsx scripts/makers/draw-pictures.ts`. Run it when a flag or the logo changes.
 */
const paths = (shapes: readonly Shape[]) =>
  shapes.map(([color, path]) => `<path fill="${color}" d="${path}"/>`).join('');

const mark = (colors = markColors) =>
  paths([
    [colors.bubble, markShapes.bubble],
    [colors.answer, markShapes.answer],
    [colors.letter, markShapes.letter],
  ]);

const svg = (viewBox: string, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${viewBox}">${content}</svg>`;

const { indigo, coral, grey } = palette;
const light = { bubble: grey[0], answer: coral[300], letter: indigo[600] };
const field = `<rect x="-500" y="-500" width="1000" height="1000" fill="${indigo[600]}"/>`;
const word = `<path transform="translate(-34 84) scale(0.36)" fill="${indigo[800]}" d="${wordShape}"/>`;

/** Flags whose signs stand beside the mast. */
const mastFlags = new Set(['Us', 'Gr', 'Cz', 'Cn', 'Tr', 'Dk', 'Fi', 'Se', 'Nb', 'Pt', 'Es', 'Sk']);

type Picture = {
  file: string;
  /** Where the app's own pictures lie, unless given. */
  folder?: string;
  width: number;
  height?: number;
  drawing: string;
};

/** Pictures that the app fetches from the services: 290 points wide there. */
const fetched = (group: string, drawings: Record<string, string>): Picture[] =>
  Object.entries(drawings).map(([name, drawing]) => ({
    file: `${group}/${name}.png`,
    folder: 'services/pictures',
    width: 580,
    drawing: svg('0 0 200 200', drawing),
  }));

const pictures: Picture[] = [
  { file: 'icon.png', width: 1024, drawing: svg('-15 -16 96 96', field + mark(light)) },
  { file: 'adaptive-icon.png', width: 1024, drawing: svg('-28 -28 120 120', mark(light)) },
  {
    file: 'splash/splash.png',
    width: 1024,
    height: 1536,
    drawing: svg('-68 -120 200 300', mark() + word),
  },
  // What a phone shows while the app starts. Android cuts a circle out of it.
  { file: 'splash/launch.png', width: 768, drawing: svg('-14 -14 92 92', mark()) },
  { file: 'splash/launch-dark.png', width: 768, drawing: svg('-14 -14 92 92', mark(light)) },
  { file: 'people/tutor.png', width: 400, drawing: svg('0 0 200 200', tutorPortrait) },
  { file: 'people/partner.png', width: 400, drawing: svg('0 0 200 200', partnerPortrait) },
  ...Object.entries<Shape[]>(flagShapes).map(([code, shapes]) => ({
    file: `flagsPNG/${code.toUpperCase()}.png`,
    width: 96,
    // Flags with their signs beside the mast are cut there, the others around their middle.
    drawing: svg(`${mastFlags.has(code) ? 0 : 80} 0 480 480`, paths(shapes)),
  })),
  ...fetched('custom', scenes),
  ...fetched('predefined', { meeting: scenes.meeting ?? '' }),
  ...fetched('tutors', tutors),
];

async function draw() {
  const browser = await chromium.launch(launchOptions());
  const page = await browser.newPage();
  for (const { file, folder = 'assets/images', width, height = width, drawing } of pictures) {
    const path = `${folder}/${file}`;
    mkdirSync(dirname(path), { recursive: true });
    await page.setViewportSize({ width, height });
    await page.setContent(`<style>body{margin:0}svg{display:block}</style>${drawing}`);
    await page.screenshot({ path, omitBackground: true });
  }
  await browser.close();
  writeFileSync('public/favicon.svg', svg('0 0 64 64', `<title>Talvora</title>${mark()}`));
}

draw();
