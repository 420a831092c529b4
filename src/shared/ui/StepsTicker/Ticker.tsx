import { memo, useEffect, useState, type ComponentType } from 'react';
import { StyleSheet, View, type TextProps } from 'react-native';
import Animated, { cubicBezier } from 'react-native-reanimated';
import { rem } from 'src/shared/design';
import { StepsTickerStyle, Styles } from './styles';

const DIGITS = [...'0123456789'];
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
  const [isNew, setNew] = useState(animating);
  useEffect(() => {
    const frame = requestAnimationFrame(() => setNew(false));
    return () => cancelAnimationFrame(frame);
  }, []);

  const rolled = {
    transform: [{ translateY: `${(isNew ? 9 : value) * -10}%` }],
    transitionProperty: 'transform',
    transitionDuration: animating ? duration : 0,
    transitionTimingFunction: isLinearAnimation ? 'linear' : quadraticInOut,
  } as const;

  return (
    <View style={styles.window}>
      <Digit style={styles.sizer}>0</Digit>
      <Animated.View style={[styles.strip, rolled]}>
        <Cells Digit={Digit} color={color} />
      </Animated.View>
    </View>
  );
});

const Cells = memo(function Cells({ Digit, color }: { Digit: ComponentType<TextProps>; color: string }) {
  return DIGITS.map((digit) => (
    <View key={digit} style={styles.cell}>
      <Digit style={{ color }}>{digit}</Digit>
    </View>
  ));
});

const styles = StyleSheet.create({
  window: { overflow: 'hidden', marginRight: -rem(1) },
  sizer: { opacity: 0 },
  strip: { position: 'absolute', top: 0, width: '100%', height: '1000%' },
  cell: { height: '10%', alignItems: 'center', justifyContent: 'flex-end' },
});
