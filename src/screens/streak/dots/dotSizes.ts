import { SPACER_SIZE } from '@/ui/theme/sizes';

/** Every size of a dot and of a line in the small variant. */
export const wrapScaleInShowSmall = (value: number, small?: boolean) =>
  small ? value * 0.8 : value;

/** How wide a dot is and how high a row. */
export const dotSize = (showSmall?: boolean) => wrapScaleInShowSmall(SPACER_SIZE.xl, showSmall);
