/*
 * Paints upright and level gradients as a CSS background, which the browser fits to the view by
 * itself. Slanted ones go to the Expo component with their props untouched.
 */
import {
  LinearGradient as MeasuredGradient,
  type LinearGradientPoint,
  type LinearGradientProps,
} from 'expo-linear-gradient';
import { View, type ViewStyle } from 'react-native';

export type { LinearGradientProps };

const toPair = (point: LinearGradientPoint) => (Array.isArray(point) ? point : [point.x, point.y]);

/** Only a slanted gradient depends on the size of its view, and is drawn again whenever that changes. */
export function LinearGradient(props: LinearGradientProps) {
  // What is taken out here has no meaning for a plain view and must not reach it through `view`.
  const { colors, locations, start, end, dither, style, ...view } = props;
  const [startX = 0, startY = 0] = toPair(start ?? [0.5, 0]);
  const [endX = 0, endY = 0] = toPair(end ?? [0.5, 1]);
  if (startX !== endX && startY !== endY) return <MeasuredGradient {...props} />;

  // From [0, 0] to [1, 0] the heights are equal and x grows, so the side is `right`. Two equal
  // points give `bottom`.
  const side = startX === endX ? (endY < startY ? 'top' : 'bottom') : endX < startX ? 'left' : 'right';
  // A location is a share, CSS wants percent: red at 0.25 becomes `red 25%`. Colors without a
  // location are spread by the browser.
  const stops = colors.map((color, index) =>
    locations?.[index] === undefined ? color : `${String(color)} ${locations[index] * 100}%`,
  );
  const paint = { backgroundImage: `linear-gradient(to ${side}, ${stops.join()})` } as ViewStyle;
  return <View {...view} style={[style, paint]} />;
}
