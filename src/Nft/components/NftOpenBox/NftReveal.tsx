/*
 * Plays the entrance of newly won legs in one pass. A single shared value, progress, rests at 0,
 * then runs to 1, and every animated style is computed from it, so all parts move in step.
 * Meanwhile the picture shrinks from the space under the title to a centred square, the large
 * avatar gives way to a smaller one, and the texts with the button fade in. The picture's start
 * depends on the measured title.
 */
import { useEffect } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import Animated, {
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useFrameSize } from 'platform/frame';
import { Picture } from 'platform/picture';
import { Button, Colors, rem, TextStyles } from 'src/shared/design';
import { useOnLayout } from 'src/shared/hooks/useOnLayout';
import { leftToRight } from 'src/shared/ui/leftToRight';
import type { Legs, Player } from '../../store/records';
import { NftBattleV2Style } from '../Battle/avatarStyles';
import { PlayerAvatar } from '../Battle/PlayerAvatar';
import { NftRarityBadge } from '../NftRarityBadge';
import { SoftEdges } from '../SoftEdges';

const messages = {
  number: { id: 'Nft.components.NftOpenBox.NftReveal.number', defaultMessage: '#{num}' },
  close: { id: 'Nft.components.NftOpenBox.NftReveal.close', defaultMessage: 'Let’s go' },
  bottomTitle: { id: 'Nft.components.NftOpenBox.NftReveal.bottomTitle', defaultMessage: 'Legs' },
  bottomSubtitle: {
    id: 'Nft.components.NftOpenBox.NftReveal.bottomSubtitle',
    defaultMessage: 'Use your legs to engage in Battle.{br}Ready to play?',
  },
};

/**
 * Milliseconds that the large picture stands still before anything moves.
 */
const DELAY = 3000;
/**
 * Milliseconds of the movement itself, so the scene is at rest 3900 after mounting.
 */
const DURATION = 900;
/**
 * How far below its place the small avatar starts to rise.
 */
const RISE = rem(100);

interface Props {
  legs: Legs;
  player: Player;
  onClose: () => void;
}

/** Shows the new legs as large as the screen, and then beside their player. */
export function NftReveal({ legs, player, onClose }: Props) {
  const frame = useFrameSize();
  const insets = useSafeAreaInsets();
  // Position and size of the title row, which vary with the inset and with how many lines the
  // title takes.
  const [title, onTitleLayout] = useOnLayout();
  const progress = useSharedValue(0);
  // Starts once, as the shared value stays the same object between renders.
  useEffect(() => progress.set(withDelay(DELAY, withTiming(1, { duration: DURATION }))), [progress]);

  // The picture begins this far down, just under the title row.
  const startTop = title.y + title.height + rem(39);
  // On a frame of 390 by 844 with startTop at 168, top goes from 168 to (844 - 390) / 2 = 227 and
  // height from 676 to 390. Halfway they are 197.5 and 533. The width stays that of the surface,
  // which makes the end a square.
  const pictured = useAnimatedStyle(() => ({
    top: interpolate(progress.get(), [0, 1], [startTop, (frame.height - frame.width) / 2]),
    height: interpolate(progress.get(), [0, 1], [frame.height - startTop, frame.width]),
  }));
  // For the large avatar: the exact opposite of arriving, so the two fades cross at one half.
  const leaving = useAnimatedStyle(() => ({ opacity: 1 - progress.get() }));
  // For the texts and the button. They hold their room in the layout from the start, so nothing
  // shifts as they appear.
  const arriving = useAnimatedStyle(() => ({ opacity: progress.get() }));
  // At progress 0.5 the avatar is half visible and 50 of its 100 below its place. At exactly 0 it
  // isn't moved at all; the jump to nearly the full distance goes unseen because the opacity is
  // still close to 0.
  const rising = useAnimatedStyle(() => ({
    opacity: progress.get(),
    transform: [{ translateY: progress.get() === 0 ? 0 : (1 - progress.get()) * RISE }],
  }));

  // The picture comes first, so that title, avatars and texts are painted over it.
  return (
    <View style={styles.surface}>
      <Animated.View style={[styles.picture, pictured]}>
        <Picture source={{ uri: legs.url }} resizeMode="cover" style={styles.filling} />
        <SoftEdges />
      </Animated.View>
      <View onLayout={onTitleLayout} style={[styles.title, leftToRight, { marginTop: insets.top + rem(22) }]}>
        <View style={styles.names}>
          <TextStyles.TitleM role="heading">{legs.title}</TextStyles.TitleM>
          <TextStyles.BodyL style={styles.number}>
            <FormattedMessage {...messages.number} values={{ num: String(legs.number) }} />
          </TextStyles.BodyL>
        </View>
        <NftRarityBadge rarity={legs.rarity} />
      </View>
      <View style={styles.avatars}>
        <Animated.View style={[styles.avatar, leaving]}>
          <PlayerAvatar player={player} size={rem(79)} gradientStyle={NftBattleV2Style} />
        </Animated.View>
        <Animated.View style={[styles.avatar, rising]}>
          <PlayerAvatar player={player} size={rem(66)} gradientStyle={NftBattleV2Style} />
        </Animated.View>
      </View>
      <View style={styles.spacer} />
      <Animated.View style={[styles.bottom, { marginBottom: insets.bottom + rem(16) }, arriving]}>
        <TextStyles.TitleM style={styles.centred}>
          <FormattedMessage {...messages.bottomTitle} />
        </TextStyles.TitleM>
        <TextStyles.BodyM style={[styles.centred, styles.subtitle]}>
          <FormattedMessage {...messages.bottomSubtitle} />
        </TextStyles.BodyM>
        <Button onPress={onClose}>
          <FormattedMessage {...messages.close} />
        </Button>
      </Animated.View>
    </View>
  );
}

/**
 * Both avatars fill the same box and are centred in it, so they change places on one spot. Being
 * absolute they give the box no height, hence its fixed 84, enough for the larger one of 79. The
 * spacer takes the free height and pushes the texts to the bottom.
 */
const styles = StyleSheet.create({
  surface: { ...StyleSheet.absoluteFill, backgroundColor: Colors.darkPurple, overflow: 'hidden' },
  picture: { position: 'absolute', width: '100%' },
  filling: { width: '100%', height: '100%' },
  title: { flexDirection: 'row', alignItems: 'flex-start', gap: rem(12), marginHorizontal: rem(37) },
  names: { flex: 1 },
  number: { color: Colors.white80 },
  avatars: { height: rem(84), marginTop: rem(22) },
  avatar: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  spacer: { flex: 1 },
  bottom: { marginHorizontal: rem(32), marginTop: rem(16) },
  centred: { textAlign: 'center' },
  subtitle: { marginTop: rem(8), marginBottom: rem(32), color: Colors.white80 },
});
