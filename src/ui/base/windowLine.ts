/** The windows that want to lie in one place, over the app or over another window. The first is shown. */
export type WindowLine = (() => void)[];

type Phase = 'away' | 'asked' | 'late' | 'coming' | 'there' | 'going' | 'withdrawn';

/**
 * What follows when iOS says nothing, and after how many milliseconds. A window that is taken away
 * while it comes stays for ever, and one that is shown while it goes ends the app. So whatever iOS has
 * begun, it may end in its own time; the long waits are for an end that is never told.
 *
 * Of a window that it refuses, nothing is heard at all. An app that stood still hears late: so the last
 * wait for a window begins once the app moves again.
 */
const afterSilence = {
  asked: ['late', 700],
  late: ['withdrawn', 700],
  coming: ['there', 10_000],
  going: ['away', 10_000],
  withdrawn: ['away', 700],
} as const;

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
    if (next === 'asked') setVisible(true);
    if (next === 'going' || next === 'withdrawn') setVisible(false);
    if (next === 'away') {
      line.shift();
      line[0]?.();
      want(isWanted);
    } else if (next !== 'there') {
      const [following, patience] = afterSilence[next];
      timer = setTimeout(() => enter(following), patience);
    }
  }
  const begin = () => enter('asked');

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
    /** iOS has taken the window, and is about to show it. */
    hasBegun() {
      if (phase === 'asked' || phase === 'late') enter('coming');
    },
    hasCome() {
      if (phase === 'asked' || phase === 'late' || phase === 'coming') enter('there');
    },
    hasGone() {
      if (phase === 'going' || phase === 'withdrawn') enter('away');
    },
    /** Its view is gone, and nothing more will be heard of it. */
    leave() {
      want(false);
      if (phase !== 'away') enter('withdrawn');
    },
  };
}
