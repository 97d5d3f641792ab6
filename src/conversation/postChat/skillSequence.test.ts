import type { SkillChange } from './awaitSkillProgress';
import { countTrophies, firstStep, getNextStep, sortForCelebration } from './skillSequence';

const change = (id: string, oldProgress: number, newProgress: number): SkillChange => ({
  id,
  oldProgress,
  newProgress,
});

/** The whole show: each step with its time in seconds and the trophies by then. */
function play(skills: SkillChange[]) {
  const shown: string[] = [];
  let time = 0;
  let next = getNextStep(firstStep, skills);
  while (next) {
    time += next.delay;
    const { position, phase } = next.step;
    const trophies = countTrophies(next.step, skills);
    shown.push(`${time / 1000} ${skills[position]?.id} ${phase} ${trophies}`);
    next = getNextStep(next.step, skills);
  }
  return shown;
}

test('the skills come one after the other, the mastered ones last', () => {
  const skills = sortForCelebration([
    change('mastered', 0.2, 1),
    change('better', 0.3, 0.5),
    change('again', 1, 1),
    change('almost', 0.59, 0.99),
  ]);
  expect(play(skills)).toEqual([
    '1 better running 0',
    '2 better resting 0',
    '3 almost arriving 0',
    '4 almost running 0',
    '6 almost resting 0',
    '7 mastered arriving 0',
    '8 mastered running 0',
    '12 mastered mastered 1',
    '16.5 again arriving 1',
    '17.5 again running 1',
    '17.5 again mastered 2',
    '22 again over 2',
  ]);
});

test('nothing moves where nothing was practised, and a lost skill takes no time', () => {
  expect(play([])).toEqual([]);
  expect(play([change('worse', 0.6, 0.4)])).toEqual([
    '1 worse running 0',
    '1 worse resting 0',
    '2 worse over 0',
  ]);
});
