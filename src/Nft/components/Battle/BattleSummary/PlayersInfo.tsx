/*
 * Sets the two sides next to each other in columns of equal width, with the points above the card.
 * Both columns get the same countdown and reveal, so they move in step. A side that is undefined
 * leaves its column empty but in place, and the other one keeps its half.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { rem } from 'src/shared/design';
import { leftToRight, ownDirection } from 'src/shared/ui/leftToRight';
import { entrance } from 'src/shared/ui/motion';
import { BattleOutcome } from '../../../store/enums';
import { NftCard } from './NftCard/NftCard';
import { PlayerStatsBubble } from './PlayerStatsBubble';
import { TimeoutBanner } from './TimeoutBanner';
import type { Progress, SideInfo } from './types';

interface Props {
  /** The player's first. A side that the server doesn't name is left out. */
  sides: (SideInfo | undefined)[];
  countdown: Progress;
  reveal: Progress;
}

/** Both players with their legs. The own one is on the left in every language. */
export const PlayersInfo = ({ sides, ...progress }: Props) => (
  <View style={[styles.row, leftToRight]}>
    {sides.map((side, index) => (
      <View key={index} style={[styles.column, ownDirection]}>
        {side && <Player side={side} {...progress} />}
      </View>
    ))}
  </View>
);

const RISE = 40;

function Player({ side, countdown, reveal }: { side: SideInfo } & Omit<Props, 'sides'>) {
  // Whoever is in front comes nearer to the middle.
  const shift = (side.isInFront ? 5 : -10) * (side.isOwn ? 1 : -1);
  // In the left column the own card has a shift of 5 in front and -10 behind; the rival's on the
  // right has -5 and 10. Positive x goes right, so a card in front moves 5 inwards and one behind
  // moves 10 outwards while both rise by 40.
  const moved = useAnimatedStyle(() => ({
    transform: [{ translateY: -RISE * reveal.get() }, { translateX: shift * reveal.get() }],
  }));
  // In a draw the player's own card goes without the banner even if the score came late. A late
  // rival gets it whatever the outcome.
  const isLate = !side.score.submitted_in_time && !(side.isOwn && side.outcome === BattleOutcome.DRAW);
  return (
    <>
      <PlayerStatsBubble side={side} countdown={countdown} reveal={reveal} />
      <Animated.View style={moved}>
        <NftCard side={side} reveal={reveal} />
        {isLate && (
          <Animated.View style={[styles.banner, entrance()]}>
            <TimeoutBanner />
          </Animated.View>
        )}
      </Animated.View>
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: rem(4), paddingHorizontal: rem(16) },
  column: { flex: 1, gap: rem(4) },
  banner: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: '2.5%',
    right: '2.5%',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});
