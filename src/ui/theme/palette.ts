/**
 * Every colour of the app comes from here. A scale runs from the palest step to the deepest;
 * the steps of all scales are about equally light, so that one can stand in for another.
 */
export const palette = {
  indigo: {
    50: '#F5F6FE',
    100: '#E8ECFF',
    200: '#D4DAFE',
    300: '#B6BFFE',
    400: '#959FFF',
    500: '#7579FE',
    600: '#5A58DF',
    700: '#4640BE',
    800: '#34318F',
    900: '#24264E',
  },
  coral: {
    50: '#FEF4F1',
    100: '#FEE7E1',
    200: '#FED0C4',
    300: '#FBAE99',
    400: '#F38769',
    500: '#E15C37',
    600: '#BE3A11',
    700: '#9D2800',
    800: '#791C00',
    900: '#4E262C',
  },
  teal: {
    50: '#EFF9F8',
    100: '#DDF2EF',
    200: '#C0E5E0',
    300: '#97D1CA',
    400: '#62BBB1',
    500: '#0FA196',
    600: '#048077',
    700: '#01665F',
    800: '#004E48',
    900: '#10322E',
  },
  honey: {
    50: '#FFF6E7',
    100: '#FEEAC9',
    200: '#FCD698',
    300: '#EEBB5E',
    400: '#E0991A',
    500: '#DC7A00',
    600: '#956301',
    700: '#784E00',
    800: '#5B3B01',
    900: '#3A270B',
  },
  sky: {
    50: '#F0F8FE',
    100: '#DDF0FE',
    200: '#BFE2FB',
    300: '#96CBF1',
    400: '#61B2E9',
    500: '#1A95D8',
    600: '#0076AF',
    700: '#015E8C',
    800: '#00476C',
    900: '#102E42',
  },
  orchid: {
    50: '#FFF3FB',
    100: '#FEE4F5',
    200: '#FACDEB',
    300: '#EFABDB',
    400: '#E383C9',
    500: '#CE59B1',
    600: '#AC3992',
    700: '#8F2278',
    800: '#6C1B5B',
    900: '#3F1D36',
  },
  green: {
    50: '#F0FAF2',
    100: '#DFF3E2',
    200: '#C4E7CA',
    300: '#9ED4A8',
    400: '#6EBE80',
    500: '#36A558',
    600: '#02853C',
    700: '#006B2E',
    800: '#005121',
    900: '#15331D',
  },
  red: {
    50: '#FFF4F3',
    100: '#FEE6E6',
    200: '#FFCFCE',
    300: '#FEAAA9',
    400: '#FE7B7F',
    500: '#ED4857',
    600: '#C91F3A',
    700: '#A60129',
    800: '#7F041E',
    900: '#491A1C',
  },
  grey: {
    0: '#FFFFFF',
    50: '#FCF9F5',
    100: '#F6F4F0',
    200: '#ECE9E5',
    300: '#DBD9D5',
    400: '#BDBAB6',
    500: '#918F8B',
    600: '#72706C',
    700: '#56545B',
    800: '#3E3C43',
    850: '#312F36',
    900: '#26242A',
  },
  /** The greys of the dark theme, which lean towards the indigo. */
  slate: {
    100: '#F0F2F9',
    200: '#E0E3EF',
    300: '#CBCFE0',
    400: '#ADB2C8',
    500: '#8389A2',
    700: '#494F66',
    800: '#32374A',
    850: '#272B3C',
    900: '#1D202E',
    950: '#14161F',
    1000: '#06070B',
  },
} as const;

/** The soft shapes behind the home screen, by day. */
export const dayShapes = {
  yellow: '#FFF4BD',
  violet: '#DAC7FF',
  green: '#A0FFB3',
  cyan: '#A0F9FF',
} as const;

/**
 * The surfaces that belong to a colour by night: slate with a trace of its hue, since a darkened
 * yellow or orange is brown. `deep` fills a screen, `plain` a bubble, `raised` what lies on that.
 */
export const nightSurfaces = {
  indigo: { plain: '#30346E', raised: '#3D4385' },
  coral: { plain: '#372C46' },
  teal: { plain: '#172F38' },
  honey: { deep: '#1A1B27', plain: '#2F3040', raised: '#46475B' },
  sky: { deep: '#151D2B', plain: '#223349', raised: '#304865' },
  orchid: { deep: '#1E192A', plain: '#382B48', raised: '#4F3C63' },
} as const;

/** A colour with its opacity (0 to 1) as a hex colour of 8 digits. */
export function translucent(color: string, opacity: number): string {
  const alpha = Math.round(opacity * 255);
  return `${color}${alpha.toString(16).padStart(2, '0').toUpperCase()}`;
}
