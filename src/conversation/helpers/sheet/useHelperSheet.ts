import { atom, useAtom, useAtomValue } from 'jotai';
import { useEffect, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { Gesture } from 'react-native-gesture-handler';
import { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { hideHelpersAtom, microphonePressedAtom } from '@/core/state/chatScreenAtoms';
import { type HelperID, helperIDs } from '../helperIDs';
import { ignoreClickOfDrag } from './ignoreClickOfDrag';
import {
  helperStyleAt,
  maxHeightAfterSnap,
  minHelperHeight,
  moveForChoice,
  snapHeight,
} from './sheetRules';
import { helperOverflowsAtom } from './useOverflowReport';

/** Lasts from one conversation to the next. */
const maxHelperHeightAtom = atom(400);

const easing = Easing.bezier(0.25, 0.1, 0.25, 1);

/** Points that a finger may stray before it counts as a drag. */
const SLACK = 10;

type SheetOptions = {
  /** The card shows the helper panel. */
  hasPanel: boolean;
  /** The conversation is being reviewed: the messages need the room. */
  isReviewing: boolean;
};

/** The input card of small screens as a sheet: a badge or a drag opens it to show a helper. */
export function useHelperSheet({ hasPanel, isReviewing }: SheetOptions) {
  const windowHeight = useWindowDimensions().height;
  const [maxHeight, setMaxHeight] = useAtom(maxHelperHeightAtom);
  const isMicrophoneHeld = useAtomValue(microphonePressedAtom);
  const isHeldBack = useAtomValue(hideHelpersAtom);
  const helperOverflows = useAtomValue(helperOverflowsAtom);
  const [selected, setSelected] = useState<HelperID>();
  /** What a drag opens. */
  const [lastHelper, setLastHelper] = useState<HelperID>(helperIDs.taskList);
  const height = useSharedValue(minHelperHeight);
  const heightAtStart = useSharedValue(minHelperHeight);

  useEffect(() => {
    if (hasPanel && !isReviewing) return;
    height.set(minHelperHeight);
    setSelected(undefined);
  }, [hasPanel, isReviewing]);

  const select = (helper: HelperID | undefined) => {
    const move = moveForChoice(helper, { height: height.get(), maxHeight, windowHeight });
    height.set(withTiming(move.target, { duration: 300, easing }));
    setMaxHeight(move.maxHeight);
    setSelected(helper);
    if (helper) setLastHelper(helper);
  };
  const settle = (target: number) => {
    ignoreClickOfDrag();
    setMaxHeight(maxHeightAfterSnap(target, lastHelper, windowHeight));
    setSelected(target === minHelperHeight ? undefined : lastHelper);
  };

  const drag = Gesture.Pan()
    .enabled(hasPanel && !isReviewing && !isMicrophoneHeld && !isHeldBack)
    .hitSlop({ top: 0, height: selected && helperOverflows ? minHelperHeight : windowHeight })
    .activeOffsetY([-SLACK, SLACK])
    .failOffsetX([-2 * SLACK, 2 * SLACK])
    .onStart(() => {
      heightAtStart.set(height.get());
      scheduleOnRN(setSelected, lastHelper);
    })
    .onUpdate(({ translationY }) => {
      const dragged = heightAtStart.get() - translationY;
      height.set(Math.min(maxHeight, Math.max(minHelperHeight, dragged)));
    })
    .onEnd(({ translationY: translation, velocityY: velocity }, isReleased) => {
      // A drag that the system takes over, for scrolling perhaps, has no end that could be trusted.
      const release = isReleased ? { translation, velocity } : { translation: 0, velocity: 0 };
      const target = snapHeight(height.get(), maxHeight, release);
      height.set(withTiming(target, { duration: 350, easing }));
      scheduleOnRN(settle, target);
    });

  return {
    drag,
    selectedHelper: { value: selected, setValue: select },
    animatedHelperStyle: useAnimatedStyle(() => helperStyleAt(height.get())),
  };
}
