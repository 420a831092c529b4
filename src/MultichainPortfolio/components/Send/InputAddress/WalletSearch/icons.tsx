/*
 * Holds stroked icons, each a single path on a square canvas. The caller's props are spread last,
 * so a colour or stroke width passed in wins over what is set here.
 */
import type { SvgProps } from 'react-native-svg';
import { StrokedIcon } from 'src/shared/ui/StrokedIcon';

/** Two links of a chain. */
export const LinkIcon = (props: SvgProps) => (
  <StrokedIcon
    size={[19, 19]}
    path="M8 11A3.6 3.6 0 0 0 13.1 11L15.9 8.2A3.6 3.6 0 0 0 10.8 3.1L9.6 4.3M11 8A3.6 3.6 0 0 0 5.9 8L3.1 10.8A3.6 3.6 0 0 0 8.2 15.9L9.4 14.7"
    {...props}
  />
);

export const CheckIcon = (props: SvgProps) => (
  <StrokedIcon size={[16, 16]} path="M3 8.5L6.5 12L13 4.5" {...props} />
);

/** A wand with sparkles. */
export const MagicIcon = (props: SvgProps) => (
  <StrokedIcon
    size={[18, 18]}
    path="M2.5 15.5L10.5 7.5M13 2V5M14.5 3.5H11.5M15 9V11M16 10H14M6.5 3V5M7.5 4H5.5"
    strokeWidth={1.6}
    {...props}
  />
);

/**
 * Three squares make the corner marks of a QR code, and loose strokes fill the fourth corner.
 */
export const QRIcon = (props: SvgProps) => (
  <StrokedIcon
    size={[18, 18]}
    path="M3 3H7.5V7.5H3ZM10.5 3H15V7.5H10.5ZM3 10.5H7.5V15H3ZM10.5 10.5H12M15 10.5V12M12 13.5V15M15 15H14.5"
    strokeWidth={1.5}
    {...props}
  />
);
