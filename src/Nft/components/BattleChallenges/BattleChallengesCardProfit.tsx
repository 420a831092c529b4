/*
 * Springs a badge with the won or lost amount into place and calls onAppear once there has been
 * time to read it. The sign of the profit picks the colours and the message, and a single shared
 * value drives both position and size.
 */
import { useEffect, useEffectEvent } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { leftMiddle, rightMiddle } from 'libs/design-kit/gradientEnds';
import { LinearGradient } from 'platform/gradient';
import { Colors, rem, TextStyles } from 'src/shared/design';
import { useTimeout } from 'src/shared/hooks/useTimeout';
import { BN } from 'src/utils/decimal';
import { BC } from '../../exchange/coins';

/**
 * Only the positive message writes a sign, since a negative number brings its own: a balance of 5
 * reads +5, one of -5 reads -5.
 */
const messages = {
  positiveProfit: {
    id: 'Nft.components.BattleChallenges.BattleChallengesCardProfit.positiveProfit',
    defaultMessage: '+{profit, number, ::.##}',
  },
  negativeProfit: {
    id: 'Nft.components.BattleChallenges.BattleChallengesCardProfit.negativeProfit',
    defaultMessage: '{profit, number, ::.##}',
  },
};

/**
 * Used for the pill's height and for the distance it rises, so the badge starts exactly its own
 * height below its place.
 */
const HEIGHT = rem(44);
/** How long the badge takes to come to rest and be read. */
const READING_TIME = 2500;

const gain = { colors: ['#F19540', '#FFDF74'], glow: 'rgba(174, 128, 30, 0.5)', ink: Colors.white } as const;
const loss = {
  colors: ['#D2CCC5', '#FFFFFF'],
  glow: 'rgba(146, 141, 132, 0.5)',
  ink: Colors.darkPurple80,
} as const;

interface Props {
  profit: number;
  /** The user has seen it. */
  onAppear: () => void;
}

/** Rises into its place: what a battle has brought. */
export function BattleChallengesCardProfit({ profit, onAppear }: Props) {
  const { colors, glow, ink } = profit < 0 ? loss : gain;
  const { balance, coin } = BC(new BN(profit));
  const progress = useSharedValue(0);
  const rise = useEffectEvent(() => progress.set(withSpring(1, { damping: 14, stiffness: 120 })));
  // Runs on mount alone; a profit that changes later is redrawn without rising again.
  useEffect(() => rise(), []);
  useTimeout(onAppear, READING_TIME);

  // At progress 0 the badge is rem(44) too low and has no size, at 0.5 it is rem(22) too low at
  // half size, at 1 it is in place. The spring may swing a little past 1, which lifts and enlarges
  // the badge for a moment.
  const place = useAnimatedStyle(() => ({
    transform: [{ translateY: (1 - progress.get()) * HEIGHT }, { scale: progress.get() }],
  }));
  return (
    <Animated.View style={[styles.badge, { boxShadow: `0 0 20px ${glow}` }, place]}>
      <LinearGradient colors={colors} start={leftMiddle} end={rightMiddle} style={styles.pill}>
        <View>{coin.logo(19, ink)}</View>
        <TextStyles.TitleS style={{ color: ink }}>
          <FormattedMessage
            {...(profit < 0 ? messages.negativeProfit : messages.positiveProfit)}
            values={{ profit: balance.toNumber() }}
          />
        </TextStyles.TitleS>
      </LinearGradient>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  badge: { borderRadius: rem(100) },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rem(6),
    height: HEIGHT,
    paddingHorizontal: rem(14),
    borderRadius: rem(100),
  },
});
