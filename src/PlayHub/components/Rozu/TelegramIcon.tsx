/*
 * Draws a paper plane as a single filled path. The caller's style comes after the mirroring one,
 * so it wins where both set the same property.
 */
import { Path, type SvgProps } from 'react-native-svg';
import { mirrored } from 'libs/design-kit/mirrored';
import { ScalableSvg } from 'src/shared/ui/ScalableSvg';

/**
 * The coordinates belong to the 15 by 12 size below, so the two have to change together.
 */
const plane =
  'M1 5.2 13.2.4C13.9.1 14.6.6 14.4 1.5L12.4 10.9C12.2 11.7 11.6 11.9 11 11.5L7.8 9.1 6.2 10.7C6 10.9 5.8 11.1 5.5 11.1' +
  'L5.7 7.8 11.6 2.5C11.9 2.3 11.6 2.1 11.2 2.3L3.9 6.9.9 6C.3 5.8.3 5.4 1 5.2Z';

/** A paper plane that flies in reading direction. */
export const TelegramIcon = ({ style, ...props }: SvgProps) => (
  <ScalableSvg size={[15, 12]} {...props} style={[mirrored, style]}>
    <Path d={plane} fill="#191841" fillRule="evenodd" />
  </ScalableSvg>
);
