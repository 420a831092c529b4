/*
 * Builds the navigation options that tie the sheet's handle, backdrop, background and closing
 * gesture to the state of the addition in the store. The hook itself sets only the gesture; the
 * three components are handed over by reference and read the store themselves, so each one follows
 * the state on its own. While the state is 'activating', neither a pan nor a tap on the backdrop
 * closes the sheet.
 */
import type {
  BottomSheetBackdropProps,
  BottomSheetBackgroundProps,
  BottomSheetHandleProps,
} from '@gorhom/bottom-sheet';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import type { RootState } from 'src/App/store/rootReducer';
import {
  getAddingSocialRecoveryState,
  getCanCloseAddingSocialRecovery,
} from '../../../store/security/securitySelectors';
import type { SheetOptions } from 'src/shared/navigation/RouteSheet';
import { useAppSelector } from 'src/shared/store/hooks';
import { BottomSheetBackground } from 'src/shared/ui/BottomSheet/BottomSheetBackground';
import {
  BottomSheetBackgroundFailure,
  BottomSheetBackgroundSuccess,
  useSuccessAhead,
} from 'src/shared/ui/BottomSheet/BottomSheetBackgroundSuccess';
import { BottomSheetHandle } from 'src/shared/ui/BottomSheet/BottomSheetHandle';
import { ModalBackdrop } from 'src/shared/ui/BottomSheet/ModalBackdrop';

/**
 * Keyed by the addition's state; undefined means the plain background alone. A new state needs an
 * entry here, since Ground looks the scene up directly.
 */
const scenes = {
  default: undefined,
  activating: undefined,
  enabled: BottomSheetBackgroundSuccess,
  failed: BottomSheetBackgroundFailure,
};

/** One ground for all steps; the last one's scene takes its place once it is there, as its lights come up. */
function Ground({ style }: BottomSheetBackgroundProps) {
  const Scene = scenes[useAppSelector(getAddingSocialRecoveryState)];
  // Remembers which scene has reported itself drawn. Comparing it with the current one, instead of
  // keeping a plain flag, makes a different scene start at opacity 0 even if another was shown
  // before. The value is itself a component, so the setter is given a function returning it;
  // passed bare, React would call it as an updater.
  const [drawn, setDrawn] = useState<typeof Scene>();
  return (
    <View style={style}>
      <BottomSheetBackground style={StyleSheet.absoluteFill} />
      {Scene && (
        <Animated.View style={[StyleSheet.absoluteFill, fading, { opacity: drawn === Scene ? 1 : 0 }]}>
          <Scene style={StyleSheet.absoluteFill} onDrawn={() => setDrawn(() => Scene)} />
        </Animated.View>
      )}
    </View>
  );
}

/**
 * Only opacity is animated, so a scene fades in over one second after onDrawn, above a plain
 * background that stays in place throughout.
 */
const fading = { transitionProperty: 'opacity', transitionDuration: 1000 } as const;

const getIsActivating = (state: RootState) => getAddingSocialRecoveryState(state) === 'activating';

/** The sheet's look follows the addition, and it can't be put away while that runs. */
export function useAddMagicKeyNavigationOptions(): SheetOptions {
  const state = useAppSelector(getAddingSocialRecoveryState);
  const isActivating = state === 'activating';
  // Success is readied from the first step on: the second is over in a moment.
  useSuccessAhead(true);
  // These components are defined at module level, so their identity is stable between renders.
  // Defined inline, they would be new types each time, and React would remount them, losing
  // Ground's drawn state.
  return {
    handleComponent: AnimatedBottomSheetHandle,
    backdropComponent: HoldingBackdrop,
    backgroundComponent: Ground,
    enableOverDrag: false,
    enablePanDownToClose: !isActivating,
    detached: true,
  };
}

/**
 * Spreading the props first lets pressBehavior here win over one that comes with them.
 */
function HoldingBackdrop(props: BottomSheetBackdropProps) {
  return <ModalBackdrop {...props} pressBehavior={useAppSelector(getIsActivating) ? 'none' : 'close'} />;
}

/**
 * The handle is faded and not removed, so it keeps its space and the content below doesn't jump.
 */
function AnimatedBottomSheetHandle(props: BottomSheetHandleProps) {
  const opacity = useAppSelector(getCanCloseAddingSocialRecovery) ? 1 : 0;
  return (
    <Animated.View style={{ opacity, transitionProperty: 'opacity', transitionDuration: 250 }}>
      <BottomSheetHandle {...props} />
    </Animated.View>
  );
}
