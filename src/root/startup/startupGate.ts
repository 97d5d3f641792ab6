import { useEffect, useState } from 'react';
import { isMobile } from '@/core/platform/device/device';

const LONGEST_WAIT = 5000;
/** Lets the first screen settle before it is uncovered. */
const SETTLING_TIME = 500;

/** The steps of a start that the loading skeleton waits for. */
const pending = {
  localeReady: false,
  navigationReady: false,
  updateCheckDone: false,
  versionCheckDone: false,
};

export type StartupStep = keyof typeof pending;

/** Keeps the skeleton on phones until every step is done, but no longer than five seconds. */
export function useStartupGate() {
  const [steps, setSteps] = useState(pending);
  const [isSkeletonVisible, setSkeletonVisible] = useState(isMobile);
  const isOpen = Object.values(steps).every((isDone) => isDone);

  useEffect(() => {
    const timer = setTimeout(() => setSkeletonVisible(false), LONGEST_WAIT);
    return () => clearTimeout(timer);
  }, []);

  useEffect(() => {
    if (!isOpen) return;
    const timer = setTimeout(() => setSkeletonVisible(false), SETTLING_TIME);
    return () => clearTimeout(timer);
  }, [isOpen]);

  const reportDone = (step: StartupStep) =>
    setSteps((done) => (done[step] ? done : { ...done, [step]: true }));
  return { isSkeletonVisible, reportDone };
}
