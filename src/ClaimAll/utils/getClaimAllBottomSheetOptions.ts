import type { BottomSheetNavigationOptions } from '@th3rdwave/react-navigation-bottom-sheet';
import { BottomSheetBackgroundCooldown } from 'src/shared/ui/BottomSheet/BottomSheetBackgroundCooldown';
import { BottomSheetBackgroundSuccess } from 'src/shared/ui/BottomSheet/BottomSheetBackgroundSuccess';
import { ModalBackdrop } from 'src/shared/ui/BottomSheet/ModalBackdrop';

interface Claim {
  isSuccess: boolean;
  /** While it runs, the sheet stays. */
  isLoading: boolean;
}

/** How the claim sheet is presented. `topInset` is the safe area's. */
export const getClaimAllBottomSheetOptions = (
  { isSuccess, isLoading }: Claim,
  topInset: number,
): BottomSheetNavigationOptions => ({
  topInset,
  backgroundComponent: isSuccess ? BottomSheetBackgroundSuccess : BottomSheetBackgroundCooldown,
  snapPoints: ['100%'],
  enableDynamicSizing: false,
  handleComponent: null,
  enableOverDrag: false,
  detached: true,
  backdropComponent: ModalBackdrop,
  enablePanDownToClose: !isLoading,
});
