/*
 * Puts two bars of points, an icon between them and a strip with the outcome into one panel. Four
 * shared values from the owner move it: a fill for each bar, a reveal that settles the look of
 * both, and a message that trades the amount at stake for the outcome. Animated styles read them,
 * so the movement needs no new render.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import Animated, { interpolate, useAnimatedStyle } from 'react-native-reanimated';
import botIcon from 'assets/images/hero/bot_icon.webp';
import jarIcon from 'assets/images/hero/jar_icon.webp';
import vsIcon from 'assets/images/hero/vs_icon.webp';
import { leftMiddle, rightMiddle } from 'libs/design-kit/gradientEnds';
import { LinearGradient } from 'platform/gradient';
import { Colors, rem, TextStyles } from 'src/shared/design';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { BattleMode, BattleOutcome } from '../../../store/enums';
import { PrizeInfoBackground } from '../../ChallengeAccept/PrizeInfoBackground';
import { BattleCoinLogoIcon } from '../../shared/BattleCoinLogoIcon';
import { AnimatedGradientProgressBar } from './AnimatedGradientProgressBar';
import { BattleOutcomeMessageBadge } from './BattleOutcomeMessageBadge';
import type { Progress } from './types';

const messages = {
  title: {
    id: 'Nft.components.Battle.BattleSummary.BattlePrizeProgress.title',
    defaultMessage: 'Battle Results',
  },
  battleCoins: {
    id: 'Nft.components.Battle.BattleSummary.BattlePrizeProgress.battleCoins',
    defaultMessage: '{battleCoins, number, ::.##}',
  },
};

interface Props {
  mode: BattleMode;
  battleOutcome: BattleOutcome;
  /** The prize of both; 0 where nothing was at stake. */
  battleCoins: number;
  userFill: Progress;
  opponentFill: Progress;
  reveal: Progress;
  message: Progress;
}

/** The points of both sides run towards each other, and then it is told who has won, and how much. */
export function BattlePrizeProgress({ mode, battleOutcome, battleCoins, ...progress }: Props) {
  const { userFill, opponentFill, reveal, message } = progress;
  // Affects three things: the icon, whether the amount is drawn, and whether the outcome stays at
  // the end.
  const isFree = battleCoins === 0;
  // The amount is gone at 0.5 and back at 1. At 0.25 it and the outcome both stand at half.
  const paidAmount = useAnimatedStyle(() => ({
    opacity: interpolate(message.get(), [0, 0.5, 1], [1, 0, 1]),
  }));
  // Runs against the amount. In a paid battle the outcome goes again after 0.5 to let the amount
  // return, in a free one it stays, as nothing would take its place.
  const outcome = useAnimatedStyle(() => ({
    opacity: interpolate(message.get(), [0, 0.5, 1], [0, 1, isFree ? 1 : 0]),
  }));
  // The demo is tested first, so it shows the bot even when it is free.
  const icon = mode === BattleMode.DEMO ? botIcon : isFree ? vsIcon : jarIcon;
  // The opponent's bar is turned by half a circle, so that it fills from the right edge towards
  // the icon. In a draw neither side counts as the winner, and both bars run empty.
  return (
    <View>
      <TextStyles.TitleS role="heading" style={styles.title}>
        <FormattedMessage {...messages.title} />
      </TextStyles.TitleS>
      <PrizeInfoBackground radius={8} style={styles.panel}>
        <View style={styles.bars}>
          <AnimatedGradientProgressBar
            fillAnimationProgress={userFill}
            fadeAnimationProgress={reveal}
            isWinner={battleOutcome === BattleOutcome.VICTORY}
            colors={[Colors.pink, '#FF4E9A']}
            style={styles.bar}
          />
          <FastImage source={icon} resizeMode="contain" style={styles.icon} />
          <AnimatedGradientProgressBar
            fillAnimationProgress={opponentFill}
            fadeAnimationProgress={reveal}
            isWinner={battleOutcome === BattleOutcome.DEFEAT}
            colors={['#7C06B2', '#DA4DE8']}
            style={[styles.bar, styles.fromRight]}
          />
        </View>
        <LinearGradient
          colors={['rgba(255, 255, 255, 0)', Colors.white10, 'rgba(255, 255, 255, 0)']}
          start={leftMiddle}
          end={rightMiddle}
          style={styles.strip}
        >
          {!isFree && (
            <Animated.View style={[styles.amount, paidAmount]}>
              <TextStyles.CalloutL>
                <FormattedMessage {...messages.battleCoins} values={{ battleCoins }} />
              </TextStyles.CalloutL>
              <BattleCoinLogoIcon width={rem(16)} height={rem(16)} />
            </Animated.View>
          )}
          <Animated.View style={[StyleSheet.absoluteFill, outcome]}>
            <BattleOutcomeMessageBadge outcome={battleOutcome} />
          </Animated.View>
        </LinearGradient>
      </PrizeInfoBackground>
    </View>
  );
}

/**
 * The strip needs a height of its own: in a free battle its only child is placed absolutely and
 * gives it none. It equals the 34 of the badge inside.
 */
const styles = StyleSheet.create({
  title: { textAlign: 'center' },
  panel: { marginTop: rem(12), marginHorizontal: rem(16) },
  // The player is on the left in every language, as in the columns below.
  bars: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rem(8),
    paddingVertical: rem(8),
    paddingHorizontal: rem(16.5),
    direction: 'ltr',
  },
  bar: { flex: 1 },
  fromRight: { transform: [{ rotate: '180deg' }] },
  icon: { width: rem(46), height: rem(46) },
  strip: { height: rem(34), justifyContent: 'center' },
  amount: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: rem(4) },
});
