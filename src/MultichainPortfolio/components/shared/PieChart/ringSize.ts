import { useFrameSize } from 'platform/frame';
import { rem } from 'src/shared/design';
import { useIsNarrow } from 'src/shared/hooks/useIsNarrow';

const MARGIN = rem(16);

/** The half ring fills the screen's width. */
export const useRingSize = () => ({
  radius: (useFrameSize().width - 2 * MARGIN) / 2,
  strokeWidth: 44,
  borderRadius: 4,
});

/** Holds the figures inside the half ring. On a narrow screen they stand lower, where there is room for a caption. */
export const useFiguresPlace = () =>
  ({
    position: 'absolute',
    bottom: useIsNarrow() ? rem(2) : rem(16),
    width: '60%',
    pointerEvents: 'box-none',
  }) as const;
