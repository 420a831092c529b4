/*
 * Draws white ticks for small places, with one shared set of stroke attributes.
 */
import { Path, Rect, type SvgProps } from 'react-native-svg';
import { ScalableSvg } from './ScalableSvg';

const stroke = { fill: 'none', stroke: '#fff', strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

export const MediumTickIcon = (props: SvgProps) => (
  <ScalableSvg size={[12, 12]} {...props}>
    <Path d="M1.5 6.4 4.6 9.5 10.5 2.8" strokeWidth={2} {...stroke} />
  </ScalableSvg>
);

/**
 * The stroke's right end reaches 9.5 + 0.75 = 10.25, just past the square's edge at 10.
 */
export const SmallTickIcon = (props: SvgProps) => (
  <ScalableSvg size={[12, 8]} {...props}>
    <Rect x={2} width={8} height={8} rx={2} fill="#0A051C" opacity={0.3} />
    <Path d="M2.5 4.2 5 6.6 9.5 1.5" strokeWidth={1.5} {...stroke} />
  </ScalableSvg>
);
