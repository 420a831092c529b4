/*
 * Draws half a ring from slices and lays icons over it in a second layer. Each Pie and IconView
 * keeps its angles in shared values, so new data turns the shapes and icons on the UI thread. A
 * tap goes the other way: its point becomes an angle, the angle an index, and the index a slice
 * for onPress. Slices must come in ascending order of fromAngle, because the search stops at the
 * first later start.
 */
import { useEffect, useId, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  Easing,
  FadeIn,
  useAnimatedProps,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { Defs, LinearGradient, Path, Stop, Svg } from 'react-native-svg';
import { scheduleOnRN } from 'react-native-worklets';
import { rem } from 'src/shared/design';
import { findSlice, getAngleOfPoint, getSlicePath, type Slice } from './geometry';

/**
 * Shared by slices and icons so that they move in step.
 */
const TURN = { duration: 300, easing: Easing.inOut(Easing.quad) };
const ICON_BOX = rem(40);

/**
 * Lets the outline change on each frame without a React render.
 */
const AnimatedPath = Animated.createAnimatedComponent(Path);

interface Ring {
  radius: number;
  strokeWidth: number;
}

interface Props extends Ring {
  /** How round the slices' corners are. */
  borderRadius: number;
  data: readonly Slice[];
  onPress?: (slice: Slice) => void;
  onRenderIcon?: (slice: Slice) => ReactNode;
}

/** Half a ring of slices with an icon on each. New angles turn them into place. */
export function PieChart({ radius, strokeWidth, borderRadius, data, onPress, onRenderIcon }: Props) {
  const starts = data.map(({ fromAngle }) => fromAngle);
  // The index is -1 when there are no slices, or when the tap lies before the first one, so the
  // slice may be undefined.
  const choose = (index: number) => {
    const slice = data[index];
    if (slice) onPress?.(slice);
  };
  const tap = Gesture.Tap()
    .enabled(onPress !== undefined)
    .onEnd(({ x, y }) => {
      'worklet';
      // The gesture runs on the UI thread, while choose calls React code and must be sent back.
      // With starts at 0 and 60, an angle of 54 gives index 0 and 57 gives 1. The distance from
      // the middle plays no part.
      scheduleOnRN(choose, findSlice(getAngleOfPoint(x, y, radius), starts));
    });
  // A radius of 150 with corners of 10 gives 300 by 170. Taps in the strip below the ring count
  // for the nearer end.
  const size = { width: 2 * radius, height: radius + 2 * borderRadius };

  // Keys are positions, so a slice with new data stays mounted and turns from its old angles
  // instead of being drawn afresh.
  return (
    <View style={[size, styles.chart]}>
      <GestureDetector gesture={tap}>
        <View style={size}>
          <Svg width={size.width} height={size.height}>
            {data.map((slice, index) => (
              <Pie key={index} {...{ radius, strokeWidth, borderRadius }} {...slice} />
            ))}
          </Svg>
        </View>
      </GestureDetector>
      <View style={styles.icons}>
        {data.map((slice, index) => (
          <IconView key={index} angle={slice.fromAngle + slice.toAngle} {...{ radius, strokeWidth }}>
            {onRenderIcon?.(slice)}
          </IconView>
        ))}
      </View>
    </View>
  );
}

function Pie({
  radius,
  strokeWidth,
  borderRadius,
  fromAngle,
  toAngle,
  colors: [start, end],
}: Ring & Pick<Slice, 'fromAngle' | 'toAngle' | 'colors'> & { borderRadius: number }) {
  // All slices share one Svg, so each gradient needs an id of its own.
  const gradient = useId();
  const from = useSharedValue(fromAngle);
  // toAngle is the length of the slice, not its end.
  const sweep = useSharedValue(toAngle);
  useEffect(() => {
    from.set(withTiming(fromAngle, TURN));
    sweep.set(withTiming(toAngle, TURN));
  }, [from, fromAngle, sweep, toAngle]);
  const outline = useAnimatedProps(() => ({
    d: getSlicePath(radius, strokeWidth, borderRadius, from.get(), sweep.get()),
  }));
  return (
    <>
      <Defs>
        <LinearGradient id={gradient} x1="0" y1="0" x2="1" y2="1">
          <Stop offset={0} stopColor={start} />
          <Stop offset={1} stopColor={end} />
        </LinearGradient>
      </Defs>
      <AnimatedPath animatedProps={outline} fill={`url(#${gradient})`} />
    </>
  );
}

/** Holds an icon near the end of its slice. It comes up along the ring from below. */
function IconView({ angle, radius, strokeWidth, children }: Ring & { angle: number; children?: ReactNode }) {
  // Decides the starting side and the nudge.
  const isRight = angle >= 90;
  // Comes to radius minus half an icon: 150 - 25 + 5 = 130 for a radius of 150, a stroke of 50 and
  // a box of 40. Before the nudge, the icon thus touches the ring's outer edge.
  const distance = radius - strokeWidth / 2 + (strokeWidth - ICON_BOX) / 2;
  // Here 0 points right and positive angles point down, so both starts lie below the ring. Only
  // the first render uses them.
  const direction = useSharedValue(isRight ? Math.PI / 4 : (3 * Math.PI) / 4);
  useEffect(() => {
    // Five degrees before the slice's end, counted from the right: an end at 90 becomes -95, just
    // left of the top. The value falls from its start, so icons rise at the right end and run
    // towards the left.
    direction.set(withTiming(((angle - 180 - 5) * Math.PI) / 180, TURN));
  }, [angle, direction]);
  const nudge = isRight ? -5 : 2;
  // Places the box's top left corner; adding distance moves the origin to the ring's middle, less
  // half a box.
  const place = useAnimatedStyle(() => ({
    transform: [
      { translateX: distance * Math.cos(direction.get()) + distance + nudge },
      { translateY: distance * Math.sin(direction.get()) + distance },
    ],
  }));
  return (
    <Animated.View entering={FadeIn} style={styles.iconPlace}>
      <Animated.View style={[styles.icon, place]}>{children}</Animated.View>
    </Animated.View>
  );
}

/**
 * The icon layer lies over the ring and lets touches through, so taps on an icon still reach the
 * gesture below.
 */
const styles = StyleSheet.create({
  // Angles run the same way in every language.
  chart: { direction: 'ltr' },
  icons: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
  iconPlace: { position: 'absolute', left: 0, top: 0 },
  icon: { width: ICON_BOX, height: ICON_BOX, alignItems: 'center', justifyContent: 'center' },
});
