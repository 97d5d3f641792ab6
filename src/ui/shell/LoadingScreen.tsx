import { View } from 'react-native';
import { Spinner } from '../progress/Spinner';

/** In place of a screen, or a part of one, whose code is on its way. */
export const LoadingScreen = () => (
  <View style={{ flex: 1, alignItems: 'center', justifyContent: 'center' }}>
    <Spinner size="large" />
  </View>
);
