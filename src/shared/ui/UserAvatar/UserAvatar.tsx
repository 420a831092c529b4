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

type FaceProps = Pick<Props, 'user' | 'size'>;

function Face({ user, size }: FaceProps) {
  const uri = user?.avatar?.preview;
  const initial = <Initial user={user} size={size} />;
  if (!uri) return initial;
  return <FastImage source={{ uri }} fallback={initial} style={{ width: size, height: size }} />;
}

function Initial({ user, size }: FaceProps) {
  const name = getUsername(user);
  if (!name) return <RozivLogoRoundSymbol width={size} height={size} />;
  return (
    <Text
      allowFontScaling={false}
      style={[styles.initial, { fontSize: cfs(size / 2), lineHeight: cfs(size) }]}
    >
      {getFirstEmoji(name) ?? [...name][0]}
    </Text>
  );
}

const styles = StyleSheet.create({
  avatar: { overflow: 'hidden' },
  ground: { alignItems: 'center', justifyContent: 'center' },
  initial: { ...TextStyles.BoldFont, color: Colors.white, textAlign: 'center' },
  icon: { position: 'absolute', bottom: 0, end: 0 },
});
