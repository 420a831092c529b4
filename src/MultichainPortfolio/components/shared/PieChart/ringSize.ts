import { useFrameSize } from 'platform/frame';
import { rem } from 'src/shared/design';

const MARGIN = rem(16);

/** The half ring fills the screen's width. */
export const useRingSize = () => ({
  radius: (useFrameSize().width - 2 * MARGIN) / 2,
  strokeWidth: 44,
  borderRadius: 4,
});
