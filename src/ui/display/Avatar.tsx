import type { ReactNode } from 'react';
import {
  type GestureResponderEvent,
  Image,
  type ImageStyle,
  Pressable,
  View,
  type ViewStyle,
} from 'react-native';
import { Icon } from '../base/Icon';
import { Text } from '../base/Text';
import { AVATAR_SIZE, type Size } from '../theme/sizes';
import { useTheme } from '../theme/ThemeContext';
import type { TextCategory } from '../theme/textStyle';

type AvatarProps = {
  /** A display name, or whoever is signed in; left out for nobody in particular. */
  using?: string | { photoURL: string | null; displayName: string | null } | null;
  size?: Size;
  style?: ViewStyle;
  /** Greys the initials. */
  inactive?: boolean;
  isTutor?: boolean;
  tutorImg?: string;
  conversationPartnerImg?: string;
  onPress?: (event: GestureResponderEvent) => void;
};

/** The round picture of the learner, the tutor or the conversation partner. */
export function Avatar(props: AvatarProps) {
  const { using, size, style, isTutor, tutorImg, conversationPartnerImg } = props;
  const theme = useTheme();
  const side = AVATAR_SIZE[size ?? 'md'];
  const circle: ViewStyle = {
    width: side,
    height: side,
    borderRadius: 100,
    alignItems: 'center',
    justifyContent: 'center',
    ...style,
  };

  if (isTutor && !tutorImg) {
    return (
      <View style={[{ backgroundColor: theme['background-color-tutor'] }, circle]}>
        <Icon name="robot-happy-outline" pack="materialCommunity" />
      </View>
    );
  }
  const person = typeof using === 'string' ? { photoURL: null, displayName: using } : using;
  const picture = isTutor ? tutorImg : conversationPartnerImg || person?.photoURL;
  if (picture) return <Image source={{ uri: picture }} style={circle as ImageStyle} />;
  if (person === undefined) return <EmptyAvatar {...props} circle={circle} />;
  return <InitialsAvatar {...props} name={person?.displayName ?? null} circle={circle} />;
}

type FormProps = Pick<AvatarProps, 'size' | 'inactive' | 'onPress'> & { circle: ViewStyle };

const initialsCategories: Partial<Record<Size, TextCategory>> = {
  sm: 'p2',
  md: 'p1',
  lg: 'h6',
  xl: 'h5',
  xxl: 'h4',
};

function InitialsAvatar({ name, size, inactive, ...rest }: FormProps & { name: string | null }) {
  const theme = useTheme();
  const mainColor = theme[inactive ? 'color-basic-600' : 'text-primary-color'];
  const backgroundColor = theme[inactive ? 'color-basic-200' : 'text-secondary-color'];
  const ring: ViewStyle = { borderWidth: 2, borderColor: mainColor, backgroundColor };
  return (
    <PressCircle {...rest} look={ring}>
      {name === null ? (
        <Icon name="person-outline" size={size} color={mainColor} />
      ) : (
        <Text
          category={size && initialsCategories[size]}
          color={mainColor}
          numberOfLines={1}
          selectable={false}
        >
          {Array.from(name).slice(0, 2).join('').toUpperCase()}
        </Text>
      )}
    </PressCircle>
  );
}

function EmptyAvatar({ size, ...rest }: FormProps) {
  const theme = useTheme();
  return (
    <PressCircle {...rest} look={{ backgroundColor: theme['color-basic-600'] }}>
      <Icon name="person" size={size} color={theme['color-basic-100']} />
    </PressCircle>
  );
}

type PressCircleProps = Pick<FormProps, 'circle' | 'onPress'> & {
  look: ViewStyle;
  children: ReactNode;
};

function PressCircle({ circle, onPress, look, children }: PressCircleProps) {
  const style = [look, circle, { overflow: 'hidden' as const }];
  if (!onPress) return <View style={style}>{children}</View>;
  return (
    <Pressable role="button" onPress={onPress} style={style}>
      {children}
    </Pressable>
  );
}
