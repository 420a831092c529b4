import type { BottomSheetBackdropProps, BottomSheetHandleProps } from '@gorhom/bottom-sheet';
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

const backgrounds = {
  default: BottomSheetBackground,
  activating: BottomSheetBackground,
  enabled: BottomSheetBackgroundSuccess,
  failed: BottomSheetBackgroundFailure,
};

const getIsActivating = (state: RootState) => getAddingSocialRecoveryState(state) === 'activating';

/** The sheet's look follows the addition, and it can't be put away while that runs. */
export function useAddMagicKeyNavigationOptions(): SheetOptions {
  const state = useAppSelector(getAddingSocialRecoveryState);
  const isActivating = state === 'activating';
  useSuccessAhead(isActivating);
  return {
    handleComponent: AnimatedBottomSheetHandle,
    backdropComponent: HoldingBackdrop,
    backgroundComponent: backgrounds[state],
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
