/** The windows that want to lie in one place, over the app or over another window. The first is shown. */
export type WindowLine = (() => void)[];

type Phase = 'away' | 'coming' | 'late' | 'there' | 'going';

/** Milliseconds in which iOS has shown a window, or let it go. */
const PATIENCE = 700;

/**
 * What follows when iOS says nothing. A phone that stood still answers late, and would keep for ever
 * what is to go before it has come: so the last wait for a window begins once the phone moves again.
 */
const afterSilence = { coming: 'late', late: 'going', going: 'away' } as const;

/**
 * Gives a window its turn. iOS refuses one while another lies or fades in its place, and never says
 * so. What other parts of the system show there (a browser, a share sheet) can't be known: a window
 * that nothing is heard of goes to the end of the line, and asks again.
 */
export function joinLine(line: WindowLine, setVisible: (isVisible: boolean) => void) {
  let phase: Phase = 'away';
  let isWanted = false;
  let timer: ReturnType<typeof setTimeout>;

  function enter(next: Phase) {
    phase = next;
    clearTimeout(timer);
    if (next === 'there' && !isWanted) return enter('going');
    if (next === 'coming') setVisible(true);
    if (next === 'going') setVisible(false);
    if (next === 'away') {
      line.shift();
      line[0]?.();
      want(isWanted);
    } else if (next !== 'there') {
      timer = setTimeout(() => enter(afterSilence[next]), PATIENCE);
    }
  }
  const begin = () => enter('coming');

  function want(isWantedNow: boolean) {
    isWanted = isWantedNow;
    if (phase === 'there' && !isWanted) enter('going');
    if (phase !== 'away') return;
    const place = line.indexOf(begin);
    if (isWanted && place < 0 && line.push(begin) === 1) begin();
    if (!isWanted && place > 0) line.splice(place, 1);
  }

  return {
    want,
    hasCome() {
      if (phase === 'coming' || phase === 'late') enter('there');
    },
    hasGone() {
      if (phase === 'going') enter('away');
    },
    /** Its view is gone, and nothing more will be heard of it. */
    leave() {
      want(false);
      if (phase === 'coming' || phase === 'late') enter('going');
    },
  };
}
