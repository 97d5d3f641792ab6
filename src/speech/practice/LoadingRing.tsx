import { useEffect, useState } from 'react';
import { ProgressRing } from '@/ui/progress/ProgressRing';
import { Spinner } from '@/ui/progress/Spinner';
import { ICON_SIZE } from '@/ui/theme/sizes';
import { useTheme } from '@/ui/theme/ThemeContext';

/** Most exercises are written by then. */
const USUAL_MS = 8000;
const STEP_MS = 100;

/** A ring that fills while exercises are written; after the usual time a spinner goes on. */
export function LoadingRing() {
  const theme = useTheme();
  const [progress, setProgress] = useState(0);

  useEffect(() => {
    const timer = setInterval(() => setProgress((last) => last + STEP_MS / USUAL_MS), STEP_MS);
    return () => clearInterval(timer);
  }, []);

  if (progress >= 1) return <Spinner />;
  return (
    <ProgressRing
      progress={progress}
      size={ICON_SIZE.md}
      strokeWidth={4}
      lineCap="butt"
      trackColor={theme['background-alternative-2-color-1']}
    />
  );
}
