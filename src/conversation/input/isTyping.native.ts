import { TextInput } from 'react-native';

export const isTyping = () => Boolean(TextInput.State.currentlyFocusedInput());
