import { truncateToDecimals } from '../curriculum';

/**
 * Whole percents, cut: 99.9 % of the way is not there yet. The tiny share makes up for fractions
 * such as 0.29, which times 100 come out just below the whole number.
 */
export const percentOf = (progress = 0): number => truncateToDecimals(progress * 100 + 1e-9, 0);
