import { BottomSheetModal } from '@gorhom/bottom-sheet';
import { useEffect, useRef, useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { analytics } from 'src/shared/analytics/analytics';
import { updateBalances } from 'src/shared/chain/balances/balancesSlice';
import { useFetchBalance } from 'src/shared/chain/balances/useFetchBalance';
import { getLockedBalance } from 'src/shared/chain/lockups/rozivLockupsSelectors';
import { fetchRozivLockups } from 'src/shared/chain/lockups/rozivLockupsSlice';
import { useBackPress } from 'src/shared/hooks/useBackPress';
import { useAppDispatch, useAppSelector, useAppStore } from 'src/shared/store/hooks';
import { BottomSheetBackgroundCooldown } from 'src/shared/ui/BottomSheet/BottomSheetBackgroundCooldown';
import {
  BottomSheetBackgroundSuccess,
  useSuccessAhead,
} from 'src/shared/ui/BottomSheet/BottomSheetBackgroundSuccess';
import { FirmBackdrop, ModalBackdrop } from 'src/shared/ui/BottomSheet/ModalBackdrop';
import { verticalPull } from 'src/shared/ui/BottomSheet/verticalPull';
import { tgeClaimEvent } from '../../events';
import { useTgeClaim } from '../../hooks/TgeClaim/useTgeClaim';
import {
  getShowUpsell,
  getTgeClaimShow,
  getTgeClaimSuccess,
  tgeClaimActions,
} from '../../store/tgeClaimSlice';
import { BottomSheetContent } from './BottomSheetContent';

const FULL_HEIGHT = ['100%'];

/** Lock-ups first: a new balance beside the old lock-ups would count the claimed tokens twice. */
function useReadWhatWasClaimed() {
  const { dispatch, getState } = useAppStore();
  const fetchBalance = useFetchBalance();
  return async () => {
    const locked = getLockedBalance(getState());
    if (!fetchRozivLockups.fulfilled.match(await dispatch(fetchRozivLockups()))) return;
    if (getLockedBalance(getState()).eq(locked)) await dispatch(updateBalances());
    // Until the balance is read, the claimed tokens are in no figure. This shows none meanwhile, or an error.
    else await fetchBalance();
  };
}

/** Opens when somebody has asked for it and there is something to claim. */
export function TgeClaimBottomSheet() {
  const dispatch = useAppDispatch();
  const readWhatWasClaimed = useReadWhatWasClaimed();
  const { top } = useSafeAreaInsets();
  const { canClaim, availableToClaim } = useTgeClaim();
  const isDue = useAppSelector(getTgeClaimShow) && canClaim;
  const isSuccess = useAppSelector(getTgeClaimSuccess);
  const showUpsell = useAppSelector(getShowUpsell);
  const sheet = useRef<BottomSheetModal>(null);
  const [isPresented, setPresented] = useState(false);
  const [isLoading, setIsLoading] = useState(false);
  if (isDue && !isPresented) setPresented(true);

  useEffect(() => {
    if (!isPresented) return;
    dispatch(tgeClaimActions.setIsClaimSuccess(false));
    dispatch(tgeClaimActions.showUpsell(false));
    sheet.current?.present();
  }, [dispatch, isPresented]);

  const close = () => sheet.current?.dismiss();
  useBackPress(isPresented, () => isLoading || close());

  const onChange = (index: number) => {
    if (index !== 0) return;
    analytics.trackEvent(tgeClaimEvent.DRAWER_VIEWED);
    dispatch(tgeClaimActions.setShowPortfolioBadge(false));
  };

  useSuccessAhead(isLoading);

  const onDismiss = () => {
    analytics.trackEvent(tgeClaimEvent.DRAWER_CLOSED);
    dispatch(tgeClaimActions.hideTgeClaim());
    setPresented(false);
    setIsLoading(false);
    void readWhatWasClaimed();
  };

  return (
    <BottomSheetModal
      ref={sheet}
      accessible={false}
      {...verticalPull}
      detached
      snapPoints={FULL_HEIGHT}
      topInset={top}
      enableDynamicSizing={false}
      enableOverDrag={false}
      enablePanDownToClose={!isLoading}
      handleComponent={null}
      backdropComponent={isLoading ? FirmBackdrop : ModalBackdrop}
      backgroundComponent={
        isSuccess && !showUpsell ? BottomSheetBackgroundSuccess : BottomSheetBackgroundCooldown
      }
      onChange={onChange}
      onDismiss={onDismiss}
    >
      <BottomSheetContent
        allocation={availableToClaim}
        onClose={close}
        {...{ isSuccess, isLoading, setIsLoading }}
      />
    </BottomSheetModal>
  );
}
