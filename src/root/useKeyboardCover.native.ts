import { useEffect, useState } from 'react';
import { Keyboard, type KeyboardEvent, type KeyboardMetrics, Platform } from 'react-native';
import { useSafeAreaFrame } from 'react-native-safe-area-context';

/** How much of the window the keyboard covers, from the bottom edge up. */
export function useKeyboardCover(): number {
  const window = useSafeAreaFrame();
  const keyboard = useKeyboard();

  // Android tells only when the keyboard comes and goes, not where it is once the phone has turned.
  useEffect(() => {
    if (Platform.OS === 'android') Keyboard.dismiss();
  }, [window.width]);

  if (!keyboard) return 0;
  // Android's height leaves out the system's bar below the keys, so the upper edge counts.
  if (Platform.OS === 'android') return Math.max(0, window.height - keyboard.screenY);
  const isFloating = keyboard.width < window.width - 1;
  return isFloating ? 0 : keyboard.height;
}

function useKeyboard() {
  const [keyboard, setKeyboard] = useState<KeyboardMetrics>();
  useEffect(() => {
    // iOS tells beforehand and how long it takes, so the app moves along; Android afterwards.
    const when = Platform.OS === 'ios' ? 'Will' : 'Did';
    const follow = (isShown: boolean) => (event: KeyboardEvent) => {
      Keyboard.scheduleLayoutAnimation(event);
      setKeyboard(isShown ? event.endCoordinates : undefined);
    };
    const shown = Keyboard.addListener(`keyboard${when}Show`, follow(true));
    const hidden = Keyboard.addListener(`keyboard${when}Hide`, follow(false));
    return () => {
      shown.remove();
      hidden.remove();
    };
  }, []);
  return keyboard;
}
