/*
 * Draws progress along a rounded rectangle's outline as two strokes on the same path: a full one
 * in the empty colour and over it a dashed one with a gradient. The dash is as long as the
 * progress, measured on the computed length of the path. With a shared value the dash is moved by
 * an animation, otherwise its length is set directly.
 */
import { useId, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedProps, type SharedValue } from 'react-native-reanimated';
import { Defs, LinearGradient, Path, Stop, Svg, type PathProps } from 'react-native-svg';

interface Props {
  width: number;
  height: number;
  borderRadius: number;
  strokeWidth?: number;
  /** From 0 to 100. */
  progress: number;
  startColor: string;
  endColor: string;
  emptyColor: string;
  /** From 0 to 1: the share of the progress that shows so far. */
  animationProgress?: SharedValue<number>;
  /** Lies behind the outline. */
  background?: ReactNode;
  /** Stand in its middle. */
  children?: ReactNode;
  testID?: string;
}

/** A rounded outline that fills clockwise from the middle of its top. */
export function RectangleProgress({
  width,
  height,
  borderRadius,
  strokeWidth = 2,
  progress,
  startColor,
  endColor,
  emptyColor,
  animationProgress,
  background,
  children,
  testID,
}: Props) {
  // The gradient is found by id, so each instance needs its own, or several outlines on a page
  // could take each other's colours.
  const gradient = useId();
  // A stroke spreads evenly to both sides of its path. Half its width of inset keeps the outer
  // edge inside the box.
  const inset = strokeWidth / 2;
  // The radius is held to half the shorter side and then measured at the stroke's middle. For a
  // box of 100 by 60, a border radius of 20 and a stroke of 2 it is 19, which leaves straight
  // parts of 60 across and 20 down.
  const radius = Math.max(0, Math.min(borderRadius, width / 2, height / 2) - inset);
  const across = width - strokeWidth - 2 * radius;
  const down = height - strokeWidth - 2 * radius;
  // A quarter circle, clockwise; the signs of x and y say which way it heads.
  const corner = (x: number, y: number) => `a${radius} ${radius} 0 0 1 ${x * radius} ${y * radius}`;
  const line = {
    d: `M${width / 2} ${inset}h${across / 2}${corner(1, 1)}v${down}${corner(-1, 1)}h${-across}${corner(-1, -1)}v${-down}${corner(1, -1)}Z`,
    fill: 'none',
    strokeWidth,
  };
  // Four quarter circles make one whole, 2 * pi * radius. The box above gives about 2 * (60 + 20 +
  // 59.7) = 279.4, so a progress of 25 draws a dash of about 69.8.
  const length = 2 * (across + down + Math.PI * radius);
  // Round caps would show as a dot even on a dash of no length, hence the check for progress above
  // 0 below.
  const filled = { ...line, stroke: `url(#${gradient})`, strokeLinecap: 'round' } as const;

  return (
    <View
      role="progressbar"
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={progress}
      style={[styles.box, { width, height }]}
      testID={testID}
    >
      {background}
      <Svg width={width} height={height} style={StyleSheet.absoluteFill}>
        <Defs>
          <LinearGradient id={gradient}>
            <Stop offset={0} stopColor={startColor} />
            <Stop offset={1} stopColor={endColor} />
          </LinearGradient>
        </Defs>
        <Path {...line} stroke={emptyColor} />
        {progress > 0 &&
          (animationProgress ? (
            <GrowingPath {...filled} length={length} share={animationProgress} progress={progress} />
          ) : (
            <Path {...filled} strokeDasharray={[(length * progress) / 100, length]} />
          ))}
      </Svg>
      {children}
    </View>
  );
}

const AnimatedPath = Animated.createAnimatedComponent(Path);

interface GrowingPathProps extends PathProps {
  length: number;
  share: SharedValue<number>;
  progress: number;
}

/**
 * Here the dash is as long as the path and the offset pushes it out of sight. With a share of 0.5
 * and a progress of 60 the offset is 0.7 of the length, so 0.3 shows. The cap at 1 keeps the
 * offset from turning negative, which would open a gap at the start.
 */
function GrowingPath({ length, share, progress, ...line }: GrowingPathProps) {
  const animatedProps = useAnimatedProps(() => ({
    strokeDashoffset: length * (1 - Math.min((share.get() * progress) / 100, 1)),
  }));
  return <AnimatedPath {...line} strokeDasharray={length} animatedProps={animatedProps} />;
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center' },
});
