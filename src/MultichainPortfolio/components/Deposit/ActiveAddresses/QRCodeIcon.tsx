/*
 * Draws a small QR code as a single path on a 16 by 16 grid.
 */
import { Path } from 'react-native-svg';
import { Colors } from 'src/shared/design';
import { ScalableSvg } from 'src/shared/ui/ScalableSvg';

/**
 * A frame of 6 by 6 with a hole of 3 by 3, so its border is 1.5 wide. `mark(9, 1)` reaches from 9
 * to 15 across.
 */
const mark = (x: number, y: number) =>
  `M${x + 1} ${y}h4a1 1 0 0 1 1 1v4a1 1 0 0 1-1 1h-4a1 1 0 0 1-1-1v-4a1 1 0 0 1 1-1ZM${x + 1.5} ${y + 1.5}v3h3v-3Z`;
const dot = (x: number, y: number) => `M${x} ${y}h1.5v1.5h-1.5Z`;

const OUTLINE = [
  mark(1, 1),
  mark(9, 1),
  mark(1, 9),
  dot(9, 9),
  dot(11.5, 9),
  dot(13.5, 11),
  dot(9, 11.5),
  dot(11.5, 13.5),
  dot(13.5, 13.5),
].join('');

export const QRCodeIcon = () => (
  <ScalableSvg size={[16, 16]}>
    <Path d={OUTLINE} fill={Colors.white} fillRule="evenodd" />
  </ScalableSvg>
);
