import type { ViewProps, ViewStyle } from 'react-native';
import { rem } from 'src/shared/design';
import { GradientFrame, type Point } from './GradientFrame';

interface Props extends ViewProps {
  colors: readonly string[];
  /** Both points in the unit square of the view. */
  startPoint: Point;
  endPoint: Point;
  /** Radii in design units; start and end follow the layout direction. */
  borderRadius?: number;
  borderTopStartRadius?: number;
  borderTopEndRadius?: number;
  borderBottomStartRadius?: number;
  borderBottomEndRadius?: number;
}

/** A view with a gradient border. Without any radius of its own it is as round as its style says. */
export function GradientBorderedView({
  colors,
  startPoint,
  endPoint,
  borderRadius,
  borderTopStartRadius,
  borderTopEndRadius,
  borderBottomStartRadius,
  borderBottomEndRadius,
  style,
  ...props
}: Props) {
  const corners = {
    borderTopStartRadius,
    borderTopEndRadius,
    borderBottomStartRadius,
    borderBottomEndRadius,
  };
  const isRound = [borderRadius, ...Object.values(corners)].some(Boolean);
  const radii: ViewStyle = Object.fromEntries(
    Object.entries(corners).map(([name, radius]) => [name, rem(radius ?? borderRadius ?? 0)]),
  );
  return (
    <GradientFrame
      {...props}
      gradient={{ start: startPoint, end: endPoint, colors }}
      style={[style, isRound && radii]}
    />
  );
}
