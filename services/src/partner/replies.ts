import type { PartnerLine } from './lines/types.ts';
import { partnerLines } from './lines.ts';
import { isGoodbye, isQuestion } from './texts/signalWords.ts';

export const pickOne = <Item>(list: readonly Item[]): Item | undefined =>
  list[Math.floor(Math.random() * list.length)];

/** The partner's first line: it names the scene. */
export function openWith(scene: string, accent: string): string {
  const line = pickOne(partnerLines[accent]?.openings ?? []);
  return line?.text.replace('{{scene}}', () => scene) ?? scene;
}

/** The next line: it suits what the learner wrote, and hasn't been said in the conversation. */
export function replyTo(message: string, accent: string, said: readonly string[]): string {
  const lines = partnerLines[accent];
  if (!lines) throw new Error(`The partner has no lines for "${accent}".`);
  const { answers, reactions, closings } = lines;
  const unsaid = (group: readonly PartnerLine[]) =>
    pickOne(group.filter(({ text }) => !said.includes(text)))?.text;
  return (
    (isGoodbye(message, accent) ? unsaid(closings) : undefined) ??
    unsaid(isQuestion(message, accent) ? answers : reactions) ??
    unsaid([...answers, ...reactions]) ??
    mixLines(reactions, said)
  );
}

/** After some twenty lines: the beginning of one with the question of another. */
function mixLines(lines: readonly PartnerLine[], said: readonly string[]): string {
  const parts = lines.flatMap(({ text }) => {
    const [, start, question] = /^(.+?[.!。！…] ?)(.+)$/su.exec(text) ?? [];
    return start && question ? [{ start, question }] : [];
  });
  const mixed = parts.flatMap(({ start }) => parts.map(({ question }) => start + question));
  const fresh = mixed.filter((text) => !said.includes(text));
  return pickOne(fresh) ?? pickOne(mixed) ?? '';
}
