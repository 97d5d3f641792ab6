/** The loading skeleton's own colours, by theme. */
export const skeletonColors = {
  light: {
    wrapperBackgroundColor: '#EDF1F7',
    cardBackgroundColor: '#F7F9FC',
    lineBackgroundColor: '#E4E9F2',
    skeletonBackgroundGradient: '#E4E9F2',
    overlayBackgroundColor: 'rgba(128, 128, 128, 0.32)',
  },
  dark: {
    wrapperBackgroundColor: '#383838',
    cardBackgroundColor: '#292929',
    lineBackgroundColor: '#4A4A4A',
    skeletonBackgroundGradient: '#4A4A4A',
    overlayBackgroundColor: 'rgba(128, 128, 128, 0.32)',
  },
};
