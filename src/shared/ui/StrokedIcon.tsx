/*
 * Draws one or two stroked paths with shared defaults for colour, width and line ends.
 */
import { Path, type SvgProps } from 'react-native-svg';
import { Colors } from 'src/shared/design';
import { ScalableSvg } from './ScalableSvg';

/**
 * Other SVG props are spread after the defaults, so a caller's own `fill` or `stroke` replaces
 * them.
 */
interface Props extends SvgProps {
  size: readonly [width: number, height: number];
  path: string;
  /** A second line, drawn fainter. */
  faintPath?: string;
}

/** A small drawing of round-ended lines. */
export const StrokedIcon = ({
  path,
  faintPath,
  color = Colors.white,
  strokeWidth = 1.8,
  ...props
}: Props) => (
  <ScalableSvg
    fill="none"
    stroke={color}
    strokeLinecap="round"
    strokeLinejoin="round"
    {...{ strokeWidth, ...props }}
  >
    <Path d={path} />
    {faintPath && <Path d={faintPath} opacity={0.6} />}
  </ScalableSvg>
);
