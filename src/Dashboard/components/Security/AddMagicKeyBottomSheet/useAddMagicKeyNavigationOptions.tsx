import type {
  BottomSheetBackdropProps,
  BottomSheetBackgroundProps,
  BottomSheetHandleProps,
} from '@gorhom/bottom-sheet';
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
import { entrance } from 'src/shared/ui/motion';

const scenes = {
  default: undefined,
  activating: undefined,
  enabled: BottomSheetBackgroundSuccess,
  failed: BottomSheetBackgroundFailure,
};

/** The scene begins in the dark: it takes over the ground only as its own lights come up. */
const sceneEntrance = entrance({ duration: 1000 });

/** One ground for all steps; the last one's scene fades in on it. */
function Ground({ style }: BottomSheetBackgroundProps) {
  const Scene = scenes[useAppSelector(getAddingSocialRecoveryState)];
  return (
    <View style={style}>
      <BottomSheetBackground style={StyleSheet.absoluteFill} />
      {Scene && (
        <Animated.View style={[StyleSheet.absoluteFill, sceneEntrance]}>
          <Scene style={StyleSheet.absoluteFill} />
        </Animated.View>
      )}
    </View>
  );
}

const getIsActivating = (state: RootState) => getAddingSocialRecoveryState(state) === 'activating';

/** The sheet's look follows the addition, and it can't be put away while that runs. */
export function useAddMagicKeyNavigationOptions(): SheetOptions {
  const state = useAppSelector(getAddingSocialRecoveryState);
  const isActivating = state === 'activating';
  // From the first step on: the second is over in a moment.
  useSuccessAhead(true);
  return {
    handleComponent: AnimatedBottomSheetHandle,
    backdropComponent: HoldingBackdrop,
    backgroundComponent: Ground,
    enableOverDrag: false,
    enablePanDownToClose: !isActivating,
    detached: true,
  };
}

function HoldingBackdrop(props: BottomSheetBackdropProps) {
  return <ModalBackdrop {...props} pressBehavior={useAppSelector(getIsActivating) ? 'none' : 'close'} />;
}

function AnimatedBottomSheetHandle(props: BottomSheetHandleProps) {
  const opacity = useAppSelector(getCanCloseAddingSocialRecovery) ? 1 : 0;
  return (
    <Animated.View style={{ opacity, transitionProperty: 'opacity', transitionDuration: 250 }}>
      <BottomSheetHandle {...props} />
    </Animated.View>
  );
}
