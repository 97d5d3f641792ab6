import { buffer } from 'node:stream/consumers';
import PDFDocument from 'pdfkit';
import { lightTheme as theme } from '@/ui/theme/themes.ts';
import { localeOf } from '../translation/words.ts';
import { breakLines } from './breakLines.ts';
import { chooseFonts, type Lettering } from './fonts.ts';

/** A text with its language. */
type Passage = { text: string; accent: string };

export type Speech = {
  speaker: 'learner' | 'partner' | 'tutor';
  /** Stands above it. */
  name?: string;
  said: Passage;
  correction?: Passage;
  /** The translation and the tutor's explanation. */
  notes: Passage[];
};

export type Transcript = { title: Passage; subtitle: Passage; speeches: Speech[] };

const MARGIN = 56;
const PADDING = 9;
const BUBBLE_TEXT_WIDTH = 370;

const styles = {
  title: { size: 22, isBold: true, color: theme['text-primary-color'] },
  name: { size: 8.5, isBold: true, color: theme['text-hint-color'] },
  said: { size: 11.5, color: theme['text-basic-color'] },
  correction: { size: 11.5, color: theme['text-success-color'] },
  note: { size: 9.5, color: theme['text-hint-color'] },
};

const bubbleColors = {
  learner: theme['background-basic-color-5'],
  partner: theme['background-accent-color-1'],
  tutor: theme['background-color-tutor'],
};

type Look = Lettering & { size: number; color: string };
type Line = Look & { text: string; width: number; height: number };

/** The document, and how far down its page is filled. */
type Sheet = { pdf: PDFDocument; top: number };

/** The conversation on paper, in bubbles as in the app. */
export function writePdf({ title, subtitle, speeches }: Transcript): Promise<Buffer> {
  const about = { lang: localeOf(title.accent), info: { Title: title.text } };
  const pdf = new PDFDocument({ size: 'A4', margin: MARGIN, ...about });
  const sheet = { pdf, top: MARGIN };
  const maxWidth = pdf.page.width - 2 * MARGIN;
  const heading = [
    ...toLines(pdf, title, { ...styles.title, maxWidth }),
    ...toLines(pdf, subtitle, { ...styles.note, maxWidth }),
  ];
  for (const line of heading) drawLine(sheet, line, MARGIN);
  sheet.top += 2 * PADDING;
  for (const speech of speeches) drawSpeech(sheet, speech);
  pdf.end();
  return buffer(pdf);
}

/** A bubble stays on one page, unless it is longer than that. */
function drawSpeech(sheet: Sheet, { speaker, name = '', said, correction, notes }: Speech): void {
  const { pdf } = sheet;
  const inBubble = (passage: Passage, style: keyof typeof styles) =>
    toLines(pdf, passage, { ...styles[style], maxWidth: BUBBLE_TEXT_WIDTH });
  const lines = [
    ...inBubble({ ...said, text: name }, 'name'),
    ...inBubble(said, 'said'),
    ...(correction ? inBubble({ ...correction, text: `→ ${correction.text}` }, 'correction') : []),
    ...notes.flatMap((note) => inBubble(note, 'note')),
  ];
  const width = Math.max(...lines.map((line) => line.width)) + 2 * PADDING;
  const left = speaker === 'learner' ? pdf.page.width - MARGIN - width : MARGIN;

  for (const part of cutToPages(lines, pdf.page.height - 2 * MARGIN)) {
    if (sheet.top + heightOf(part) > pdf.page.height - MARGIN) {
      pdf.addPage();
      sheet.top = MARGIN;
    }
    pdf.roundedRect(left, sheet.top, width, heightOf(part), PADDING).fill(bubbleColors[speaker]);
    sheet.top += PADDING;
    for (const line of part) drawLine(sheet, line, left + PADDING);
    sheet.top += 2 * PADDING;
  }
}

const heightOf = (bubble: Line[]) => bubble.reduce((sum, { height }) => sum + height, 2 * PADDING);

function cutToPages(lines: Line[], pageHeight: number): Line[][] {
  const parts: Line[][] = [];
  for (const line of lines) {
    const last = parts.at(-1);
    if (last && heightOf([...last, line]) <= pageHeight) last.push(line);
    else parts.push([line]);
  }
  return parts;
}

type Setting = Omit<Look, 'accent'> & { maxWidth: number };

function toLines(pdf: PDFDocument, { text, accent }: Passage, setting: Setting): Line[] {
  if (!text) return [];
  const look = { ...setting, accent };
  pdf.fontSize(look.size);
  const widthOf = (line: string) =>
    chooseFonts(line, look).reduce(
      (sum, run) => sum + pdf.font(run.font).widthOfString(run.text),
      0,
    );
  return breakLines(text, (line) => widthOf(line) <= setting.maxWidth).map((line) => ({
    ...look,
    text: line,
    width: widthOf(line),
    height: 1.45 * look.size,
  }));
}

function drawLine(sheet: Sheet, line: Line, left: number): void {
  const { pdf } = sheet;
  const baseline = sheet.top + 1.08 * line.size;
  pdf.fontSize(line.size).fillColor(line.color);
  let x = left;
  for (const { text, font } of chooseFonts(line.text, line)) {
    pdf.font(font).text(text, x, baseline, { lineBreak: false, baseline: 'alphabetic' });
    x += pdf.widthOfString(text);
  }
  sheet.top += line.height;
}
