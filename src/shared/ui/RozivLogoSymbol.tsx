import { memo } from 'react';
import { Path, type SvgProps } from 'react-native-svg';
import { heavyTokenSign } from 'libs/design-kit/icons/signs';
import { Colors } from 'src/shared/design';
import { ScalableSvg } from './ScalableSvg';

const WIDTH = 98;
const HEIGHT = 72;
const SCALE = HEIGHT / 100;
const MARGIN = (WIDTH - heavyTokenSign.width * SCALE) / 2;

/** The empty room on each side of the sign in a box of this size. */
export const getLogoMargin = (width: number, height: number) =>
  (width - (WIDTH - 2 * MARGIN) * Math.min(width / WIDTH, height / HEIGHT)) / 2;

interface Props extends SvgProps {
  tint?: string;
}

/** The token's sign before large Roziv amounts. */
export const RozivLogoSymbol = memo(function RozivLogoSymbol({ tint = Colors.white, ...props }: Props) {
  return (
    <ScalableSvg size={[WIDTH, HEIGHT]} {...props}>
      <Path d={heavyTokenSign.path} fill={tint} transform={`translate(${MARGIN} 0) scale(${SCALE})`} />
    </ScalableSvg>
  );
});
