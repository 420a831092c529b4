import { useId, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, View, type DimensionValue, type ViewProps, type ViewStyle } from 'react-native';
import { Defs, LinearGradient, Path, Stop } from 'react-native-svg';
import { locales } from 'platform/locales';
import { toStop } from 'platform/toStop';
import { FillingSvg } from './FillingSvg';
import { getFramePath, type Size } from './framePath';

export interface Point {
  x: number;
  y: number;
}

export interface BorderGradient {
  /** Both ends in the unit square of the view. */
  start: Point;
  end: Point;
  colors: readonly string[];
}

interface Props extends ViewProps {
  gradient: BorderGradient;
}

/** A view whose border, as wide and round as its style says, is painted with a gradient. Its inside stays clear. */
export function GradientFrame({ gradient, style, children, onLayout, ...props }: Props) {
  const view = useRef<View>(null);
  const [size, setSize] = useState<Size>();
  const flat = StyleSheet.flatten(style) ?? {};

  const measure = () => {
    if (!view.current) return;
    const { offsetWidth: width, offsetHeight: height } = view.current;
    setSize((before) => (before?.width === width && before.height === height ? before : { width, height }));
  };
  // Measured before it is first seen, so that the border never comes late.
  useLayoutEffect(measure, []);

  return (
    <View
      {...props}
      ref={view}
      style={[flat, giveRoomToBorder(flat)]}
      onLayout={(event) => {
        measure();
        onLayout?.(event);
      }}
    >
      {children}
      {/* An outline of nothing has no numbers, which ends the app on Android. */}
      {size && size.width > 0 && size.height > 0 && (
        <Border size={size} gradient={gradient} path={getFramePath(size, flat, locales.isRTL())} />
      )}
    </View>
  );
}

interface BorderProps {
  size: Size;
  gradient: BorderGradient;
  path: string;
}

function Border({ size: { width, height }, gradient: { start, end, colors }, path }: BorderProps) {
  const id = useId();
  return (
    <FillingSvg style={styles.border} viewBox={`0 0 ${width} ${height}`} preserveAspectRatio="none">
      <Defs>
        <LinearGradient
          id={id}
          gradientUnits="userSpaceOnUse"
          x1={start.x * width}
          y1={start.y * height}
          x2={end.x * width}
          y2={end.y * height}
        >
          {colors.map((color, index) => (
            <Stop key={index} offset={index / Math.max(1, colors.length - 1)} {...toStop(color)} />
          ))}
        </LinearGradient>
      </Defs>
      <Path d={path} fill={`url(#${id})`} fillRule="evenodd" />
    </FillingSvg>
  );
}

const rooms = [
  'paddingTop',
  'paddingBottom',
  'paddingVertical',
  'paddingStart',
  'paddingEnd',
  'paddingLeft',
  'paddingRight',
  'paddingHorizontal',
] as const;

/** A view that clips its contents would clip the drawn border too, so the border becomes a part of the padding. */
function giveRoomToBorder(style: ViewStyle): ViewStyle {
  const { borderWidth = 0 } = style;
  const widen = (room: DimensionValue = 0) => (typeof room === 'number' ? room + borderWidth : room);
  const given = rooms.filter((room) => style[room] !== undefined);
  return {
    borderWidth: 0,
    padding: widen(style.padding),
    ...Object.fromEntries(given.map((room) => [room, widen(style[room])])),
  };
}

const styles = StyleSheet.create({
  // A browser would cut the drawing at whole pixels, and a part of the border with it.
  border: { overflow: 'visible' },
});
