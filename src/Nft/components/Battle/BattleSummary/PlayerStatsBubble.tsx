/*
 * Draws one side's avatar and total over a small arrow that points down at that side's card. Two
 * shared values drive it: countdown runs the number from the side's total down to 0, and reveal
 * then takes the whole bubble away. The bubble only reads them, so its timing is decided wherever
 * they are set.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import Animated, { interpolate, useAnimatedStyle } from 'react-native-reanimated';
import { Path } from 'react-native-svg';
import { FittedLine } from 'libs/design-kit/FittedLine';
import { Colors, rem, TextStyles } from 'src/shared/design';
import { ScalableSvg } from 'src/shared/ui/ScalableSvg';
import { nftParamNames } from '../../../constants';
import { AnimatedAmount } from '../../AnimatedAmount';
import { PrizeInfoBackground } from '../../ChallengeAccept/PrizeInfoBackground';
import { PlayerAvatar } from '../PlayerAvatar';
import type { Progress, SideInfo } from './types';

interface Props {
  side: SideInfo;
  countdown: Progress;
  reveal: Progress;
}

/** A side's points. They drain into its bar, and then the bubble makes room for the result. */
export function PlayerStatsBubble({ side: { player, score, isBot }, countdown, reveal }: Props) {
  // Opacity falls from 1 to 0 over the first 0.4 of the reveal and stays at 0 after that, so at
  // 0.2 it is 0.5. A faded bubble still takes up its space in the column, and the card in
  // PlayersInfo moves up into it.
  const faded = useAnimatedStyle(() => ({ opacity: interpolate(reveal.get(), [0, 0.4, 1], [1, 0, 0]) }));
  return (
    <Animated.View style={[styles.bubble, faded]}>
      <PrizeInfoBackground radius={6} style={styles.content}>
        <PlayerAvatar isNamed player={player} bot={isBot} size={36} />
        <View style={styles.texts}>
          <FittedLine as={TextStyles.Footnote} style={styles.label}>
            <FormattedMessage {...nftParamNames.totalScore} />
          </FittedLine>
          <AnimatedAmount
            startValue={score.total}
            toValue={0}
            animationProgress={countdown}
            style={styles.amount}
          />
        </View>
      </PrizeInfoBackground>
      <ScalableSvg size={[21, 12]} style={styles.arrow}>
        <Path d="M1 1H20L12.4 9.4Q10.5 11.4 8.6 9.4Z" fill={Colors.white10} />
      </ScalableSvg>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  bubble: { alignItems: 'center' },
  content: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    gap: rem(6),
    height: rem(62),
    paddingHorizontal: rem(12),
  },
  texts: { flex: 1 },
  label: { color: Colors.white60 },
  amount: { alignSelf: 'flex-start' },
  arrow: { marginTop: rem(2) },
});
