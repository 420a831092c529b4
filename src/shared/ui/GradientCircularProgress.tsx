/*
 * Draws a ring that fills as a progress grows, with a gradient along it and room for content on
 * top. `GradientCircularProgress` turns the progress into `share`, and both the arc and the dot
 * read that one value in their animated props. So they stay together, and move without a render of
 * the component.
 */
import { useId, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import Animated, { useAnimatedProps, useDerivedValue, type DerivedValue } from 'react-native-reanimated';
import { Circle, Defs, LinearGradient, Stop, Svg } from 'react-native-svg';
import { Colors } from 'src/shared/design';

const MAX_VALUE = 100;

const AnimatedCircle = Animated.createAnimatedComponent(Circle);

interface Props {
  radius: number;
  /** From 0 to 100; more starts another round. */
  progress?: Pick<DerivedValue<number>, 'get'>;
  startColor?: string;
  endColor?: string;
  strokeWidth?: number;
  /** In degrees. At 0 the arc starts at the rightmost point, at -90 at the top. */
  rotation?: number;
  /** A white dot on the arc's leading end. */
  withSnail?: boolean;
  /** Lie over the ring and turn with it. */
  children?: ReactNode;
  /**
   * Comes last in the list of styles: a `transform` in it would replace the rotation, not add to
   * it.
   */
  style?: StyleProp<ViewStyle>;
}

export function GradientCircularProgress({
  radius,
  progress,
  startColor = Colors.pink,
  endColor = 'rgba(255, 78, 154, 1)',
  strokeWidth = 6,
  rotation = 0,
  withSnail = true,
  children,
  style,
}: Props) {
  // Different for each ring, so that several on one screen don't refer to each other's gradient.
  const gradient = useId();
  // 100 stays a full ring, as only what is above it wraps: 130 leaves 30 and gives 0.3, while 200
  // leaves 0 and starts from an empty ring.
  const share = useDerivedValue(() => {
    const value = progress?.get() ?? 1;
    return (value > MAX_VALUE ? value % MAX_VALUE : value) / MAX_VALUE;
  });
  const side = 2 * radius;
  // The margin leaves room for the stroke, half of which lies outside the radius. The drawing is
  // scaled to fit the box: with a radius of 44 and a stroke of 6, 100 units go into 88, so the
  // stroke comes out 5.28 wide.
  const center = radius + strokeWidth;
  const ring = { share, center, radius, strokeWidth };

  return (
    <View
      style={[styles.box, { width: side, height: side, transform: [{ rotate: `${rotation}deg` }] }, style]}
    >
      <View style={StyleSheet.absoluteFill}>
        <Svg width={side} height={side} viewBox={`0 0 ${2 * center} ${2 * center}`}>
          <CircleGradient id={gradient} startColor={startColor} endColor={endColor} />
          <CircleStrokeAnimatedPath {...ring} stroke={`url(#${gradient})`} />
          {withSnail && <SnailAnimatedPath {...ring} />}
        </Svg>
      </View>
      {children}
    </View>
  );
}

/**
 * Runs from top to bottom before the ring is turned. With a rotation of -90 the start colour is
 * therefore on the left.
 */
const CircleGradient = ({ id, startColor, endColor }: Record<'id' | 'startColor' | 'endColor', string>) => (
  <Defs>
    <LinearGradient id={id} x1="0%" y1="0%" x2="0%" y2="100%">
      <Stop offset="0%" stopColor={startColor} />
      <Stop offset="100%" stopColor={endColor} />
    </LinearGradient>
  </Defs>
);

interface Ring {
  /** From 0 to 1. */
  share: DerivedValue<number>;
  center: number;
  radius: number;
  strokeWidth: number;
}

/**
 * A single dash as long as the circle is shifted back by the part that is to stay hidden. With a
 * radius of 50 the circumference is about 314, and a share of 0.25 shifts it by 236, which leaves
 * 78 to be seen.
 */
function CircleStrokeAnimatedPath({ share, center, radius, ...line }: Ring & { stroke: string }) {
  const circumference = 2 * Math.PI * radius;
  const arc = useAnimatedProps(() => ({ strokeDashoffset: circumference * (1 - share.get()) }));
  return (
    <AnimatedCircle
      {...line}
      cx={center}
      cy={center}
      r={radius}
      fill="none"
      strokeLinecap="round"
      strokeDasharray={circumference}
      animatedProps={arc}
    />
  );
}

/**
 * Follows the arc's end, since both start at the right and go clockwise: y grows downwards in SVG.
 * A share of 0.25 gives a cosine of 0 and a sine of 1, the lowest point before rotation. Drawn
 * after the arc, the dot lies on top of it.
 */
function SnailAnimatedPath({ share, center, radius, strokeWidth }: Ring) {
  const place = useAnimatedProps(() => {
    const angle = 2 * Math.PI * share.get();
    return { cx: center + Math.cos(angle) * radius, cy: center + Math.sin(angle) * radius };
  });
  return <AnimatedCircle r={strokeWidth / 2} fill={Colors.white} animatedProps={place} />;
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center' },
});
