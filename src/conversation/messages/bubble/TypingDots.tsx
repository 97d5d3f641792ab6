import { View } from 'react-native';
import { LoadingDots } from '@/ui/progress/LoadingDots';

/** Stands in a bubble whose text is still being written. */
export const TypingDots = ({ color }: { color?: string }) => (
  <View style={{ width: 40, height: 24, justifyContent: 'center', alignItems: 'center' }}>
    <LoadingDots color={color} />
  </View>
);
