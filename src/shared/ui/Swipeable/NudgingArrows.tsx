import { StyleSheet, View, type ViewProps } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { PlayedView, usePlay } from 'platform/play';
import { SQUARE_SIZE } from './types';

/** The drawing's side, and how far an arrow is nudged in it. */
const SIDE = 500;
const NUDGE = 40;

/**
 * Two chevrons that nudge forward, drawn pointing down. They move for as long as a payment waits, so they are not a
 * vector animation, which a browser would paint again for every frame.
 */
export const NudgingArrows = ({ style, ...props }: ViewProps) => (
  <View aria-hidden {...props} style={[styles.square, style]}>
    <Arrow y={251} color="#FFFFFF" opacity={0.8} lag={0.1} />
    <Arrow y={178} color="#F7BFD8" opacity={0.5} lag={0.05} />
  </View>
);

/** `lag` is a part of the loop. */
function Arrow({ y, color, opacity, lag }: { y: number; color: string; opacity: number; lag: number }) {
  const way = (NUDGE / SIDE) * SQUARE_SIZE;
  const nudging = (progress: number) => {
    'worklet';
    return { translateY: way * Math.sin((progress - lag) * Math.PI) ** 2 };
  };
  return (
    <PlayedView play={usePlay(1000, nudging, { isEndless: true })} style={StyleSheet.absoluteFill}>
      <Svg width={SQUARE_SIZE} height={SQUARE_SIZE} viewBox={`0 0 ${SIDE} ${SIDE}`}>
        <Path d={`M307.6 ${y - 27}l-57.6 54l-57.6 -54`} {...stroke} stroke={color} strokeOpacity={opacity} />
      </Svg>
    </PlayedView>
  );
}

const stroke = { fill: 'none', strokeWidth: 30, strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

const styles = StyleSheet.create({
  square: { width: SQUARE_SIZE, height: SQUARE_SIZE, pointerEvents: 'none' },
});
