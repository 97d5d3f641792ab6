import { useEffect, useState } from 'react';

type CountUpProps = { from: number; to: number; duration: number };

/** A whole number that runs from one value to another. */
export function CountUp({ from, to, duration }: CountUpProps) {
  const [shown, setShown] = useState(from);

  useEffect(() => {
    const start = performance.now();
    const count = (now: number) => {
      const share = Math.min(Math.max((now - start) / duration, 0), 1);
      setShown(Math.floor(from + (to - from) * share));
      if (share < 1) frame = requestAnimationFrame(count);
    };
    let frame = requestAnimationFrame(count);
    return () => cancelAnimationFrame(frame);
  }, [from, to, duration]);

  return shown;
}
