import { Dimensions, StyleSheet, type ViewStyle } from 'react-native';
import { isWeb } from '@/core/platform/device/device';
import { isBigScreen } from '@/core/storage/screenSize';
import { SPACER_SIZE } from './sizes';

/** Taken once: what depends on it stays as it was loaded. */
export const startsBig = isBigScreen(Dimensions.get('window').width);

const onBigScreens = (style: ViewStyle): ViewStyle => (startsBig ? style : {});

/** A share of the page within limits. The window may become narrower than the lower one. */
function column(share: `${number}%`, least: number, most: number): ViewStyle {
  if (isWeb) {
    const minWidth = `min(${least}px, 100%)` as '100%';
    return onBigScreens({ width: share, minWidth, maxWidth: most });
  }
  // Phones know no `min()`. On no tablet does the share come near `most`.
  return onBigScreens({ width: least, minWidth: share, maxWidth: '100%' });
}

/** Layout presets that many screens share. */
export const appStyles = StyleSheet.create({
  // The arrow, also over text. The platform's types don't know this value.
  normalCursor: isWeb ? { cursor: 'default' as 'auto' } : {},

  flexColumn: { display: 'flex', flexDirection: 'column' },
  flexRow: { display: 'flex', flexDirection: 'row' },
  flexCenter: { display: 'flex', justifyContent: 'center', alignItems: 'center' },
  flexSpaceBetween: { justifyContent: 'space-between' },

  marginTopSm: { marginTop: SPACER_SIZE.sm },
  marginTopMd: { marginTop: SPACER_SIZE.md },
  marginBottomSm: { marginBottom: SPACER_SIZE.sm },
  marginBottomMd: { marginBottom: SPACER_SIZE.md },
  marginBottomXxl: { marginBottom: SPACER_SIZE.xxl },
  marginRightSm: { marginRight: SPACER_SIZE.sm },
  marginRightMd: { marginRight: SPACER_SIZE.md },

  settingsGroup: {
    display: 'flex',
    flexDirection: 'column',
    width: '100%',
    marginVertical: SPACER_SIZE.md,
    padding: SPACER_SIZE.md,
    borderRadius: 16,
    borderStyle: 'solid',
    borderWidth: 1,
  },

  bigScreenContentWidth: column('50%', 600, 1200),
  bigScreenContentWidthMinWidth: column('23%', 400, 525),
  bigScreenContentWidthSmall: column('30%', 400, 700),
  bigScreenContentWidthBig: onBigScreens({ width: '70%', minWidth: 850, maxWidth: 1400 }),
  bigScreenContentWidthBiggest: onBigScreens({ width: '90%', minWidth: 1000, maxWidth: 1400 }),

  closeButtonStyle: {
    position: 'absolute',
    alignSelf: 'flex-start',
    top: SPACER_SIZE.sm,
    right: SPACER_SIZE.md,
  },
  tooltipTextContentStyle: { flex: 1, flexGrow: 1 },
  toolTipStyle: {
    padding: SPACER_SIZE.sm,
    ...(startsBig ? { maxWidth: '50%' } : { width: 'auto' }),
  },
  tooltipWrapperStyle: { paddingTop: SPACER_SIZE.sm, borderRadius: 8 },
});
