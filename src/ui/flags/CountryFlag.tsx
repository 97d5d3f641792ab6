import { View, type ViewProps } from 'react-native';
import { COUNTRY_FLAGS_SIZE, type Size } from '../theme/sizes';
import { svgFlags } from './svgFlags';

type CountryFlagProps = ViewProps & {
  /** A country's two letters, the first one a capital. */
  countryCode: string;
  /** Without a size, the flag takes the room that its surroundings give it. */
  size?: Size;
};

/** The flag of a country. */
export function CountryFlag({ countryCode, size, style, ...rest }: CountryFlagProps) {
  const side = size && COUNTRY_FLAGS_SIZE[size];
  const Flag = svgFlags[`Svg${countryCode}`];
  return (
    <View {...rest} style={[style, side !== undefined && { width: side, height: side }]}>
      {Flag && <Flag />}
    </View>
  );
}
