/*
 * Draws the small pictures of the history as vectors, mostly in a box of 16 units handed to
 * ScalableSvg. Sending and receiving share one arrow component and differ in path and colour. The
 * shapes with openings in them are single paths whose inner outlines are cut out by the even-odd
 * rule.
 */
import { useId } from 'react';
import { Defs, G, LinearGradient, Path, Rect, Stop, type SvgProps } from 'react-native-svg';
import { stepsSign } from 'libs/design-kit/icons/signs';
import { mirrored } from 'libs/design-kit/mirrored';
import { Colors } from 'src/shared/design';
import { ScalableSvg } from 'src/shared/ui/ScalableSvg';

/**
 * Splits before each M and keeps the letter, so "M1 1ZM2 2Z" gives "M1 1Z" and "M2 2Z". The sign
 * must consist of at least four such pieces in this order; an absent one would put the word
 * "undefined" into the path data.
 */
const [leftSole, leftHeel, rightSole, rightHeel] = stepsSign.path.split(/(?=M)/);

export function MintIcon(props: SvgProps) {
  // Each icon on the screen needs a gradient id of its own, since the fill refers to the gradient
  // by id and several rows may show this icon together.
  const id = useId();
  return (
    <ScalableSvg size={[16, 16]} {...props}>
      <Defs>
        <LinearGradient id={id} x1="0" y1="0" x2="0" y2="1">
          <Stop offset={0} stopColor={Colors.white} />
          <Stop offset={1} stopColor={Colors.white} stopOpacity={0.6} />
        </LinearGradient>
      </Defs>
      <G transform="translate(1.8 0) scale(0.16)" fill={`url(#${id})`}>
        <Path d={`${leftSole}${leftHeel}`} />
        <Path d={`${rightSole}${rightHeel}`} opacity={0.8} />
      </G>
    </ScalableSvg>
  );
}

/**
 * A stroke lies half on each side of its line. Insetting the rectangle by 0.7, half of 1.4, fits
 * the outline exactly: 0.7 + 14.6 + 0.7 = 16 wide and 0.7 + 10.6 + 0.7 = 12 high.
 */
export const BuyIcon = () => (
  <ScalableSvg size={[16, 12]}>
    <G fill="none" stroke={Colors.white} strokeWidth={1.4}>
      <Rect x={0.7} y={0.7} width={14.6} height={10.6} rx={2} />
      <Path d="M1 4H15M3.2 8.2H6.8" />
    </G>
  </ScalableSvg>
);

const Arrow = ({ path, color }: { path: string; color: string }) => (
  <ScalableSvg size={[16, 16]} style={mirrored}>
    <Path
      d={path}
      fill="none"
      stroke={color}
      strokeWidth={2.2}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </ScalableSvg>
);

/**
 * Runs from the lower left to the upper right, with the corner of its head at 12.5, 3.5. The next
 * one runs the opposite way.
 */
export const SendIcon = () => <Arrow path="M3.5 12.5L12 4M5.5 3.5H12.5V10.5" color="#ffb3b3" />;
export const ReceiveIcon = () => <Arrow path="M12.5 3.5L4 12M10.5 12.5H3.5V5.5" color="#7ee890" />;

/**
 * The dot's arc ends at 5.01 instead of 5, because an arc that ends where it starts is not drawn
 * at all.
 */
export const NftIcon = () => (
  <ScalableSvg size={[16, 16]}>
    <Path
      d="M4 0H12Q16 0 16 4V12Q16 16 12 16H4Q0 16 0 12V4Q0 0 4 0ZM5 3.2A1.7 1.7 0 1 0 5.01 3.2ZM2.5 13H13.5L10.2 7L7.6 10.8L5.6 9Z"
      fill={Colors.white80}
      fillRule="evenodd"
    />
  </ScalableSvg>
);

/**
 * Brings its own round backdrop, a square of 32 with corners of 16. The props come after the size,
 * so a caller can override it.
 */
export const MintingPauseIcon = (props: SvgProps) => (
  <ScalableSvg size={[32, 32]} {...props}>
    <Rect width={32} height={32} rx={16} fill={Colors.white10} />
    <Path
      d="M14.3 8.5Q16 6 17.7 8.5L24.4 20.2Q25.6 23 22.6 23H9.4Q6.4 23 7.6 20.2ZM15.1 12V17.2H16.9V12ZM16 18.6A1.1 1.1 0 1 0 16.01 18.6Z"
      fill={Colors.white80}
      fillRule="evenodd"
    />
  </ScalableSvg>
);
