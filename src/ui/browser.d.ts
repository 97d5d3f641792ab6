import type { TextStyle } from 'react-native';

// What browsers add to React Native's types.
declare module 'react-native' {
  interface PressableStateCallbackType {
    readonly hovered: boolean;
  }

  interface ViewProps {
    inert?: boolean;
    /** The "data-" attributes of the element, for the page's own style sheet. */
    dataSet?: Record<string, boolean>;
  }

  interface ViewStyle {
    scrollbarWidth?: string;
    scrollbarColor?: string;
    touchAction?: string;
    userSelect?: TextStyle['userSelect'];
    transitionDuration?: string | string[] | number;
  }
}
