import { RouteSheet } from 'src/shared/navigation/RouteSheet';
import { BottomSheetContent } from '../components/BottomSheet/Content';
import { useClaimAllBottomSheetOptions } from '../hooks/useClaimAllBottomSheetOptions';

export const ClaimAll = () => (
  <RouteSheet {...useClaimAllBottomSheetOptions()}>
    <BottomSheetContent />
  </RouteSheet>
);
