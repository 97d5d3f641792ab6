import { useWindowDimensions, View } from 'react-native';
import { APP_NAME } from '@/core/config/constants';
import { useText } from '@/i18n/useText';
import { Tutorial } from '../Tutorial';
import { SheetFrame, type SheetProps } from './SheetFrame';

/** The tutorial for big screens, which don't start with it. */
export function TutorialSheet({ visible, onClose }: SheetProps) {
  const t = useText();
  const { height } = useWindowDimensions();
  const title = t('components.Tutorial.', '0.title', { appName: APP_NAME });
  return (
    <SheetFrame isBare visible={visible} onClose={onClose} aria-label={title}>
      <View style={{ height: Math.min(800, height * 0.9) }}>
        <Tutorial onClose={onClose} />
      </View>
    </SheetFrame>
  );
}
