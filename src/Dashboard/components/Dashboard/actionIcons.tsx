// The icons of the money actions. @shared
import type { SvgProps } from 'react-native-svg';
import { mirrored } from 'libs/design-kit/mirrored';
import { circlingArrows } from 'src/shared/ui/circlingArrows';
import { StrokedIcon } from 'src/shared/ui/StrokedIcon';

/**
 * The style is taken out of the props so that the later spread can't replace the merged array; the
 * caller's style comes after mirrored and wins where both set a property.
 */
export const TransferIcon = ({ style, ...props }: SvgProps) => (
  <StrokedIcon
    size={[17, 16]}
    path="M3 4.5H14.5M11.5 1.5L14.5 4.5L11.5 7.5"
    faintPath="M14 11.5H2.5M5.5 8.5L2.5 11.5L5.5 14.5"
    style={[mirrored, style]}
    {...props}
  />
);

export const BuyIcon = ({ style, ...props }: SvgProps) => (
  <StrokedIcon size={[16, 16]} path="M8 2.2V13.8M2.2 8H13.8" style={[mirrored, style]} {...props} />
);

/**
 * The drawing comes from circlingArrows, spread before style and the other props so that those
 * take precedence.
 */
export const ExchangeIcon = ({ style, ...props }: SvgProps) => (
  <StrokedIcon size={[17, 16]} {...circlingArrows} style={[mirrored, style]} {...props} />
);
