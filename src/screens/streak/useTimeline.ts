import { useEffect, useState } from 'react';

/** Tells which steps are due. They are named with their milliseconds from the first showing on. */
export function useTimeline<Step extends string>(steps: Record<Step, number>) {
  const [time, setTime] = useState(0);

  useEffect(() => {
    const times = Object.values<number>(steps);
    const timers = times.map((next) => setTimeout(() => setTime(next), next));
    return () => timers.forEach(clearTimeout);
  }, []);

  return (step: Step) => time >= steps[step];
}
