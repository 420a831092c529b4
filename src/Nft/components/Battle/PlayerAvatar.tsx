import { FormattedMessage } from 'react-intl';
import { StyleSheet, View, type StyleProp, type ViewProps, type ViewStyle } from 'react-native';
import { leftMiddle, rightMiddle } from 'libs/design-kit/gradientEnds';
import { LinearGradient } from 'platform/gradient';
import { cfs, Colors, rem, TextStyles } from 'src/shared/design';
import { heroScreen } from 'src/shared/testIds';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { getFirstEmoji } from 'src/utils/getFirstEmoji';
import type { Player } from '../../store/records';
import { emptyStyle, plainStyle, purple, type AvatarGradientStyle } from './avatarStyles';

const messages = {
  bot: { id: 'Nft.components.Battle.PlayerAvatar.bot', defaultMessage: 'BOT' },
};

type AvatarPlayer = Pick<Player, 'first_name' | 'username'> & { avatar_url?: string | null };

interface Props {
  player?: AvatarPlayer;
  /** The picture's diameter, in points. */
  size: number;
  bot?: boolean;
  /** No text beside it says whose it is, so screen readers hear the name here. */
  isNamed?: boolean;
  gradientStyle?: AvatarGradientStyle;
  style?: StyleProp<ViewStyle>;
}

const corners = { start: { x: 0, y: 0 }, end: { x: 1, y: 1 } };
const circle = (size: number) => ({ width: size, height: size, borderRadius: size / 2 });

/** The gradient of an iPhone knows these properties only by their older names. */
const spoken = ({ first_name, username }: AvatarPlayer): ViewProps => ({
  accessible: true,
  accessibilityRole: 'image',
  accessibilityLabel: first_name || username,
});

export function PlayerAvatar({
  player,
  size,
  bot = false,
  isNamed = false,
  gradientStyle = plainStyle,
  style,
}: Props) {
  const { colors, border, placeholderGradient } = player ? gradientStyle : emptyStyle;
  return (
    <LinearGradient
      colors={colors}
      {...corners}
      {...(player && isNamed && !bot && spoken(player))}
      style={[styles.ring, circle(size + (border === 'outer' ? rem(4) : 0)), style]}
    >
      {player && <Face player={player} size={size} hasDisc={placeholderGradient} />}
      {player && bot && (
        <LinearGradient
          colors={['#FF2969', '#B81FFF']}
          start={leftMiddle}
          end={rightMiddle}
          style={[styles.band, { height: size / 3 }]}
        >
          <TextStyles.CalloutM
            allowFontScaling={false}
            style={{ fontSize: cfs(size / 5), lineHeight: cfs(size / 5) }}
          >
            <FormattedMessage {...messages.bot} />
          </TextStyles.CalloutM>
        </LinearGradient>
      )}
      {gradientStyle.border === 'inner' && (
        <View style={[styles.edge, { borderRadius: size / 2, borderColor: gradientStyle.colors[0] }]} />
      )}
    </LinearGradient>
  );
}

interface FaceProps {
  player: AvatarPlayer;
  size: number;
  hasDisc: boolean;
}

function Face(props: FaceProps) {
  const { avatar_url: uri } = props.player;
  const initial = <Initial {...props} />;
  return uri ? <FastImage source={{ uri }} fallback={initial} style={circle(props.size)} /> : initial;
}

function Initial({ player, size, hasDisc }: FaceProps) {
  const name = player.first_name || player.username || '';
  const mark = (
    <TextStyles.CalloutM
      allowFontScaling={false}
      style={[styles.mark, { fontSize: cfs(size / 2), lineHeight: cfs(size) }]}
    >
      {getFirstEmoji(name) ?? [...name][0]?.toUpperCase()}
    </TextStyles.CalloutM>
  );
  if (!hasDisc) return mark;
  return (
    <LinearGradient colors={purple} {...corners} style={circle(size)} testID={heroScreen.userAvatar}>
      {mark}
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  ring: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  mark: { color: Colors.white, textAlign: 'center' },
  band: { position: 'absolute', bottom: 0, width: '100%', alignItems: 'center', justifyContent: 'center' },
  edge: { ...StyleSheet.absoluteFill, borderWidth: 1 },
});
