import { memo, startTransition, useEffect, useState, type ComponentType } from 'react';
import { StyleSheet, View, type TextProps } from 'react-native';
import Animated, { cubicBezier } from 'react-native-reanimated';
import { rem } from 'src/shared/design';
import { StepsTickerStyle, Styles } from './styles';

const DIGITS = [0, 1, 2, 3, 4, 5, 6, 7, 8, 9];
const quadraticInOut = cubicBezier(0.455, 0.03, 0.515, 0.955);

interface Props {
  value: number;
  /** A change rolls; else it jumps. */
  animating: boolean;
  isLinearAnimation: boolean;
  duration: number;
  color: string;
  textComponent?: ComponentType<TextProps>;
}

/** One digit, seen through a window on a strip of all ten. As high as the row that it stands in. */
export const Ticker = memo(function Ticker({
  value,
  animating,
  isLinearAnimation,
  duration,
  color,
  textComponent: Digit = Styles[StepsTickerStyle.MINTING].IntegerText,
}: Props) {
  // A new column rolls in from the 9, which must have been drawn for that.
  const [first, setFirst] = useState<number | undefined>(animating ? 9 : value);
  useEffect(() => {
    const frame = requestAnimationFrame(() => startTransition(() => setFirst(undefined)));
    return () => cancelAnimationFrame(frame);
  }, []);

  const rolled = {
    transform: [{ translateY: `${(first ?? value) * -10}%` }],
    transitionProperty: 'transform',
    transitionDuration: animating ? duration : 0,
    transitionTimingFunction: isLinearAnimation ? 'linear' : quadraticInOut,
  } as const;

  return (
    <View style={styles.window}>
      <Digit style={styles.sizer}>0</Digit>
      <Animated.View style={[styles.strip, rolled]}>
        <Cells Digit={Digit} color={color} only={first} />
      </Animated.View>
    </View>
  );
});

interface CellsProps {
  Digit: ComponentType<TextProps>;
  color: string;
  /** A strip that has not moved yet needs no digit but the one in its window. */
  only?: number;
}

const Cells = memo(function Cells({ Digit, color, only }: CellsProps) {
  return (only === undefined ? DIGITS : [only]).map((digit) => (
    <Digit key={digit} style={[styles.cell, { color, bottom: `${(9 - digit) * 10}%` }]}>
      {digit}
    </Digit>
  ));
});

const styles = StyleSheet.create({
  window: { overflow: 'hidden', marginRight: -rem(1) },
  sizer: { opacity: 0 },
  strip: { position: 'absolute', top: 0, width: '100%', height: '1000%' },
  cell: { position: 'absolute', width: '100%', textAlign: 'center' },
});
