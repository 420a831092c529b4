import type { ViewProps } from 'react-native';
import { leftMiddle, rightMiddle } from 'libs/design-kit/gradientEnds';
import { LinearGradient } from 'platform/gradient';

/** One colour, or a gradient from left to right. */
export type Paint = readonly [string, ...string[]];

export const Painted = ({
  paint: [first, second = first, ...rest],
  ...props
}: ViewProps & { paint: Paint }) => (
  <LinearGradient colors={[first, second, ...rest]} start={leftMiddle} end={rightMiddle} {...props} />
);
