import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Animated } from 'react-native';
import type { SkillChange } from './awaitSkillProgress';
import { SkillCards } from './SkillCards';
import { countTrophies, sortForCelebration } from './skillSequence';
import { useSkillSequence } from './useSkillSequence';

jest.mock('@/speech/sounds/soundManager', () => ({
  SoundEnums: {},
  soundManager: { playSoundByName: jest.fn() },
}));
jest.mock('@/learning/skillLook', () => ({ skillLook: (id: string) => ({ description: id }) }));

const change = (id: string, oldProgress: number, newProgress: number): SkillChange => ({
  id,
  oldProgress,
  newProgress,
});

function Show({ skills, onStep }: { skills: SkillChange[]; onStep: (name: string) => void }) {
  const { step, onCardEnded } = useSkillSequence(skills);
  onStep(`${skills[step.position]?.id} ${step.phase} ${countTrophies(step, skills)}`);
  return <SkillCards skills={skills} step={step} onCardEnded={onCardEnded} />;
}

/** The show with its real cards: each step, after how many seconds, and the trophies by then. */
async function play(skills: SkillChange[], seconds: number) {
  jest.useFakeTimers();
  // What is played natively takes no time here.
  const { timing } = Animated;
  jest
    .spyOn(Animated, 'timing')
    .mockImplementation((value, config) => timing(value, { ...config, useNativeDriver: false }));
  const shown: string[] = [];
  let last = { name: '', time: Date.now() };
  function onStep(name: string) {
    if (name === last.name) return;
    shown.push(`+${Math.round((Date.now() - last.time) / 500) / 2} ${name}`);
    last = { name, time: Date.now() };
  }
  render(<Show skills={skills} onStep={onStep} />);
  const layout = { nativeEvent: { layout: { width: 300, height: 64 } } };
  for (let time = 0; time < seconds; time += 0.1) {
    for (const part of [
      ...screen.getAllByLabelText(/^[a-z]+$/),
      ...screen.getAllByText(/^[a-z]+$/),
    ]) {
      fireEvent(part, 'layout', layout);
    }
    await act(() => jest.advanceTimersByTimeAsync(100));
  }
  return shown;
}

test('each card starts the next one by its end; the mastered skills come last', async () => {
  const skills = sortForCelebration([
    change('mastered', 0.8, 1),
    change('almost', 0.79, 0.99),
    change('again', 1, 1),
    change('same', 0.3, 0.3),
    change('worse', 1, 0.4),
  ]);
  expect(await play(skills, 21)).toEqual([
    '+0 same arriving 0',
    '+0 same resting 0',
    '+1 worse arriving 0',
    '+1 worse running 0',
    '+0 worse resting 0',
    '+1 almost arriving 0',
    '+1 almost running 0',
    '+1 almost resting 0',
    '+1 mastered arriving 0',
    '+1 mastered running 0',
    '+1 mastered mastered 1',
    '+4.5 again arriving 1',
    '+1 again mastered 2',
    '+4.5 again over 2',
  ]);
});
