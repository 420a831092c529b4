import type { BottomSheetBackdropProps } from '@gorhom/bottom-sheet';
import { useMemo } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { SheetOptions } from 'src/shared/navigation/RouteSheet';
import { useAppSelector } from 'src/shared/store/hooks';
import { BottomSheetBackgroundCooldown } from 'src/shared/ui/BottomSheet/BottomSheetBackgroundCooldown';
import {
  BottomSheetBackgroundSuccess,
  useSuccessAhead,
} from 'src/shared/ui/BottomSheet/BottomSheetBackgroundSuccess';
import { ModalBackdrop } from 'src/shared/ui/BottomSheet/ModalBackdrop';
import { getIsClaimAllLoading, getIsClaimAllSuccess } from '../store';

function ClaimBackdrop(props: BottomSheetBackdropProps) {
  const isLoading = useAppSelector(getIsClaimAllLoading);
  return <ModalBackdrop {...props} pressBehavior={isLoading ? 'none' : 'close'} />;
}

/** How the route of the claim sheet is presented. The sheet stays while the claim runs. */
export function useClaimAllBottomSheetOptions(): SheetOptions {
  const { top } = useSafeAreaInsets();
  const isSuccess = useAppSelector(getIsClaimAllSuccess);
  const isLoading = useAppSelector(getIsClaimAllLoading);
  useSuccessAhead(isLoading);
  return useMemo(
    () => ({
      topInset: top,
      backgroundComponent: isSuccess ? BottomSheetBackgroundSuccess : BottomSheetBackgroundCooldown,
      snapPoints: ['100%'],
      enableDynamicSizing: false,
      handleComponent: null,
      enableOverDrag: false,
      detached: true,
      backdropComponent: ClaimBackdrop,
      enablePanDownToClose: !isLoading,
    }),
    [isLoading, isSuccess, top],
  );
}
