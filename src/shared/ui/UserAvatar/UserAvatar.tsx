import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { LinearGradient } from 'platform/gradient';
import { cfs, Colors, TextStyles } from 'src/shared/design';
import { general } from 'src/shared/testIds';
import { getFirstEmoji } from 'src/utils/getFirstEmoji';
import { FastImage } from '../FastImage/FastImage';
import { RozivLogoRoundSymbol } from '../RozivLogoRoundSymbol';
import { getUsername, type AvatarUser } from './getUsername';

const GRADIENT = [Colors.lightPurple, Colors.mediumPurple, Colors.lightPurple] as const;
const PLAIN = [Colors.black60, Colors.black60] as const;

interface Props {
  user?: AvatarUser | null;
  size: number;
  radius?: number;
  borderWidth?: number;
  borderColor?: string;
  /** Puts the logo mark of this size into the lower end corner. */
  iconSize?: number;
  isGradientBackground?: boolean;
  style?: StyleProp<ViewStyle>;
}

export function UserAvatar({
  user,
  size,
  radius = size / 2,
  borderWidth,
  borderColor,
  iconSize,
  isGradientBackground,
  style,
}: Props) {
  const square = { width: size, height: size };
  return (
    <View style={[styles.avatar, square, { borderRadius: radius }, style]} testID={general.profileIcon}>
      <LinearGradient
        colors={isGradientBackground ? GRADIENT : PLAIN}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 1 }}
        style={[styles.ground, square]}
      >
        <Face user={user} size={size} />
      </LinearGradient>
      {!!iconSize && <RozivLogoRoundSymbol width={iconSize} height={iconSize} style={styles.icon} />}
      {!!borderWidth && !!borderColor && (
        <View style={[StyleSheet.absoluteFill, { borderWidth, borderColor, borderRadius: radius }]} />
      )}
    </View>
  );
}

function Face({ user, size }: Pick<Props, 'user' | 'size'>) {
  const uri = user?.avatar?.preview;
  const name = getUsername(user);
  const mark = name ? (
    <Text
      allowFontScaling={false}
      style={[styles.initial, { fontSize: cfs(size / 2), lineHeight: cfs(size) }]}
    >
      {getFirstEmoji(name) ?? [...name][0]}
    </Text>
  ) : (
    <RozivLogoRoundSymbol width={size} height={size} />
  );
  return uri ? <FastImage source={{ uri }} fallback={mark} style={{ width: size, height: size }} /> : mark;
}

const styles = StyleSheet.create({
  avatar: { overflow: 'hidden' },
  ground: { alignItems: 'center', justifyContent: 'center' },
  initial: { ...TextStyles.BoldFont, color: Colors.white, textAlign: 'center' },
  icon: { position: 'absolute', bottom: 0, end: 0 },
});
