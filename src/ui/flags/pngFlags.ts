import type { ImageSourcePropType } from 'react-native';

/** Square pictures of the flags of all accents, under the flag's code in capitals. */
export const pngFlags: Record<string, ImageSourcePropType> = {
  US: require('~/assets/images/flagsPNG/US.png'),
  NL: require('~/assets/images/flagsPNG/NL.png'),
  FR: require('~/assets/images/flagsPNG/FR.png'),
  DE: require('~/assets/images/flagsPNG/DE.png'),
  GR: require('~/assets/images/flagsPNG/GR.png'),
  IT: require('~/assets/images/flagsPNG/IT.png'),
  PT: require('~/assets/images/flagsPNG/PT.png'),
  BR: require('~/assets/images/flagsPNG/BR.png'),
  ES: require('~/assets/images/flagsPNG/ES.png'),
  SE: require('~/assets/images/flagsPNG/SE.png'),
  CZ: require('~/assets/images/flagsPNG/CZ.png'),
  DK: require('~/assets/images/flagsPNG/DK.png'),
  FI: require('~/assets/images/flagsPNG/FI.png'),
  ID: require('~/assets/images/flagsPNG/ID.png'),
  JP: require('~/assets/images/flagsPNG/JP.png'),
  PL: require('~/assets/images/flagsPNG/PL.png'),
  RO: require('~/assets/images/flagsPNG/RO.png'),
  RU: require('~/assets/images/flagsPNG/RU.png'),
  TR: require('~/assets/images/flagsPNG/TR.png'),
  CN: require('~/assets/images/flagsPNG/CN.png'),
  UA: require('~/assets/images/flagsPNG/UA.png'),
  KR: require('~/assets/images/flagsPNG/KR.png'),
  NB: require('~/assets/images/flagsPNG/NB.png'),
};
