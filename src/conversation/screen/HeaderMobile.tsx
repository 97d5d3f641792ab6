import { useAtomValue } from 'jotai';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { trackActivity } from '../../accounts/tracking/tracking';
import { mixpanelEvents } from '../../core/config/constants';
import { talkingToTutorAtom } from '../../core/state/chatScreenAtoms';
import { SPACER_SIZE } from '../../ui/theme/sizes';
import { useTheme } from '../../ui/theme/ThemeContext';
import { HeaderLeft, type HeaderLeftProps } from './HeaderLeft';
import { HeaderRight, type HeaderRightProps } from './HeaderRight';

/** The bar at the top of small screens. Without a way to open the settings it has no button for them. */
export function HeaderMobile(props: HeaderLeftProps & Partial<HeaderRightProps>) {
  const { tooltipVisible = false, setToolTipVisible = () => {}, ...others } = props;
  const { overflowMenuVisible = false, setOverflowMenuVisible, ...left } = others;
  const theme = useTheme();
  const { top } = useSafeAreaInsets();
  const isTutor = useAtomValue(talkingToTutorAtom);
  const colors = isTutor
    ? {
        backgroundColor: theme['background-color-tutor'],
        borderColor: theme['background-color-tutor'],
      }
    : {
        backgroundColor: theme['background-basic-color-2'],
        borderColor: theme['border-basic-color-3'],
      };

  return (
    <View style={[styles.bar, colors, { paddingTop: top + SPACER_SIZE.sm }]}>
      <HeaderLeft {...left} />
      {setOverflowMenuVisible && !isTutor && (
        <HeaderRight
          {...{ tooltipVisible, setToolTipVisible, overflowMenuVisible }}
          setOverflowMenuVisible={(isVisible) => {
            setOverflowMenuVisible(isVisible);
            trackActivity({ mixpanel: true, ads: false, event: mixpanelEvents.settingsOpened });
          }}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: SPACER_SIZE.md,
    paddingBottom: SPACER_SIZE.sm,
    borderBottomWidth: 1,
  },
});
