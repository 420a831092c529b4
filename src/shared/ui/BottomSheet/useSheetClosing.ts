import { useAnimatedReaction, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

const CLOSED = -1;

/** Props for a sheet that is drawn in place. The library itself reports no closing before it had fully opened. */
export function useSheetClosing(onClose: () => void) {
  const animatedIndex = useSharedValue(CLOSED);
  useAnimatedReaction(
    () => animatedIndex.get() <= CLOSED,
    (isClosed, wasClosed) => {
      if (isClosed && wasClosed === false) scheduleOnRN(onClose);
    },
  );
  return { animatedIndex, onClose };
}
