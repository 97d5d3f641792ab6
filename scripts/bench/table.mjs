/*
 * Turns the raw rounds into one aligned table on the console, each row with its goal and a
 * verdict. Times are medians, while script sizes take the largest visit. Several rows are judged
 * against a yardstick from the same run, such as the page of bare libraries or a chat of 10, so
 * that the speed of the machine weighs less.
 */
import { PAUSE } from './conversation.mjs';
import { median } from './stopwatch.mjs';

const ms = (values) => `${Math.round(median(values))} ms`;
const kB = (visits) => Math.max(...visits.map(({ bytes }) => bytes)) / 1000;
const timesOf = (visits) => visits.map(({ time }) => time);

/**
 * The verdict uses the unrounded value: 1.254 against a goal of 1.25 prints as "1.25 times" and is
 * MISSED. A value equal to the goal is met.
 */
function row(what, { value, unit, goal, detail = '' }) {
  const figure = `${value.toFixed(unit === 'times' ? 2 : 0)} ${unit}`;
  return [what, figure, `at most ${goal} ${unit}`, value <= goal ? 'met' : 'MISSED', detail];
}

/**
 * Divides median by median: 900 ms against 750 ms gives 1.2, which meets a goal of 1.25.
 */
const ratio = (values, yardstick, goal) => ({
  value: median(values) / median(yardstick),
  unit: 'times',
  goal,
  detail: `${ms(values)} against ${ms(yardstick)}`,
});

export function printTable({ libraries, signUp, home }, times, crowd) {
  const size = (visits) => ({
    value: kB(visits) - kB(libraries),
    unit: 'kB',
    goal: 190,
    detail: `gzip, beyond the ${Math.round(kB(libraries))} kB of the libraries alone`,
  });
  const opening = ratio(times.openLong, times.openShort, 1.5);
  const rows = [
    ['what', 'measured', 'goal', '', ''],
    row('first usable screen: sign-up', ratio(timesOf(signUp), timesOf(libraries), 1.25)),
    row('  signed in: home with its chats', ratio(timesOf(home), timesOf(libraries), 1.4)),
    row("the first picture on a phone's line", {
      value: median(times.firstPicture),
      unit: 'ms',
      goal: 1500,
    }),
    row('JavaScript for it: sign-up', size(signUp)),
    row('  signed in: home with its chats', size(home)),
    row('send, in a chat of 500', { value: median(times.send), unit: 'ms', goal: 50 }),
    row('a reply, beyond the bare listener', {
      value: median(times.reply) - median(times.bareReply),
      unit: 'ms',
      goal: 50,
      detail: `${ms(times.reply)} against ${ms(times.bareReply)}`,
    }),
    row('opening a chat of 500, against 10', {
      ...opening,
      detail: `${opening.detail}; after a pause of ${PAUSE} ms in which the app reads ahead`,
    }),
    row(
      "among 1,000 learners, against 10: Home's query",
      ratio(crowd.home.many, crowd.home.few, 2),
    ),
    row('  a reply, while another looks at Home', ratio(crowd.reply.many, crowd.reply.few, 2)),
  ];
  // The heading row counts too, so a column is as wide as its longest cell. The blanks this leaves
  // at the end of a line are trimmed on printing.
  const widthOf = (column) => Math.max(...rows.map((cells) => cells[column].length));
  const lines = rows.map((cells) => cells.map((cell, at) => cell.padEnd(widthOf(at))).join('  '));
  console.log(`\n${lines.map((line) => line.trimEnd()).join('\n')}\n`);
}
