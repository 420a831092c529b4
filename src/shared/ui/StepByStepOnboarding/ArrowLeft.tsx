/*
 * Draws an arrow's shaft and its two-stroke head, pointing left.
 */
import { mirrored } from 'libs/design-kit/mirrored';
import { StrokedIcon } from '../StrokedIcon';

export const ArrowLeft = () => (
  <StrokedIcon size={[17, 12]} path="M16 6H1M6 1L1 6L6 11" strokeWidth={2} style={mirrored} />
);
