import { atom, useAtom, useAtomValue } from 'jotai';
import { useEffect, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { usePanGesture } from 'react-native-gesture-handler';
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
  const [maxHelperHeight, setMaxHelperHeight] = useAtom(maxHelperHeightAtom);
  const isMicrophoneHeld = useAtomValue(microphonePressedAtom);
  const isHeldBack = useAtomValue(hideHelpersAtom);
  const helperOverflows = useAtomValue(helperOverflowsAtom);
  const [selected, setSelected] = useState<HelperID>();
  /** What a drag opens. */
  const [prevSelectedHelper, setPrevSelectedHelper] = useState<HelperID>(helperIDs.taskList);
  const helperHeight = useSharedValue(minHelperHeight);
  const heightAtStart = useSharedValue(minHelperHeight);

  useEffect(() => {
    if (hasPanel && !isReviewing) return;
    helperHeight.set(minHelperHeight);
    setSelected(undefined);
  }, [hasPanel, isReviewing]);

  const setSelectedHelperHandler = (helper: HelperID | undefined) => {
    const move = moveForChoice(helper, {
      height: helperHeight.get(),
      maxHeight: maxHelperHeight,
      windowHeight,
    });
    helperHeight.set(withTiming(move.target, { duration: 300, easing }));
    setMaxHelperHeight(move.maxHeight);
    setSelected(helper);
    if (helper) setPrevSelectedHelper(helper);
  };
  const settle = (target: number) => {
    ignoreClickOfDrag();
    setMaxHelperHeight(maxHeightAfterSnap(target, prevSelectedHelper, windowHeight));
    setSelected(target === minHelperHeight ? undefined : prevSelectedHelper);
  };

  const drag = usePanGesture({
    // @ts-expect-error The types leave it out. Without it no field in the card has a menu for pasting.
    enableContextMenu: true,
    enabled: hasPanel && !isReviewing && !isMicrophoneHeld && !isHeldBack,
    hitSlop: { top: 0, height: selected && helperOverflows ? minHelperHeight : windowHeight },
    activeOffsetY: [-SLACK, SLACK],
    failOffsetX: [-2 * SLACK, 2 * SLACK],
    onActivate: () => {
      heightAtStart.set(helperHeight.get());
      scheduleOnRN(setSelected, prevSelectedHelper);
    },
    onUpdate: ({ translationY }) => {
      const dragged = heightAtStart.get() - translationY;
      helperHeight.set(Math.min(maxHelperHeight, Math.max(minHelperHeight, dragged)));
    },
    onDeactivate: ({ translationY: translation, velocityY: velocity, canceled }) => {
      // A drag that the system takes over, for scrolling perhaps, has no end that could be trusted.
      const release = canceled ? { translation: 0, velocity: 0 } : { translation, velocity };
      const target = snapHeight(helperHeight.get(), maxHelperHeight, release);
      helperHeight.set(withTiming(target, { duration: 350, easing }));
      scheduleOnRN(settle, target);
    },
  });

  return {
    drag,
    selectedHelper: { value: selected, setValue: setSelectedHelperHandler },
    animatedHelperStyle: useAnimatedStyle(() => helperStyleAt(helperHeight.get())),
  };
}
