/** Browsers need no root for gestures, so their library can come with the screens that use it. */
export { View as GestureRoot } from 'react-native';
