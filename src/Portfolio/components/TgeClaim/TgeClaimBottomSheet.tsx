/*
 * Runs the claim sheet from opening to dismissal. A request in the store together with something
 * to claim starts an opening, which clears the last claim's outcome and then presents the sheet.
 * While a claim runs, the sheet and its backdrop are firm. Dismissal ends the opening, drops the
 * loading state and asks for new balances.
 */
import { useEffect, useRef, useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { analytics } from 'src/shared/analytics/analytics';
import { readBalancesAgain } from 'src/shared/chain/balances/balancesSlice';
import { useAppDispatch, useAppSelector } from 'src/shared/store/hooks';
import { BottomSheetBackgroundCooldown } from 'src/shared/ui/BottomSheet/BottomSheetBackgroundCooldown';
import {
  BottomSheetBackgroundSuccess,
  useSuccessAhead,
} from 'src/shared/ui/BottomSheet/BottomSheetBackgroundSuccess';
import { FirmBackdrop, ModalBackdrop } from 'src/shared/ui/BottomSheet/ModalBackdrop';
import { OverlaySheet, type SheetHandle } from 'src/shared/ui/BottomSheet/OverlaySheet';
import { tgeClaimEvent } from '../../events';
import { useTgeClaim } from '../../hooks/TgeClaim/useTgeClaim';
import {
  getShowUpsell,
  getTgeClaimShow,
  getTgeClaimSuccess,
  tgeClaimActions,
} from '../../store/tgeClaimSlice';
import { BottomSheetContent } from './BottomSheetContent';

/**
 * Kept outside the component so that the sheet gets the same array on every render.
 */
const FULL_HEIGHT = ['100%'];

/** Opens when somebody has asked for it and there is something to claim. */
export function TgeClaimBottomSheet() {
  const dispatch = useAppDispatch();
  const { top } = useSafeAreaInsets();
  const { canClaim, availableToClaim, claimed } = useTgeClaim();
  // Matters for starting only. When `canClaim` turns false after a claim, or the request is
  // withdrawn, the sheet stays, since from then on `opening` stands for it.
  const isDue = useAppSelector(getTgeClaimShow) && canClaim;
  const isSuccess = useAppSelector(getTgeClaimSuccess);
  const showUpsell = useAppSelector(getShowUpsell);
  const sheet = useRef<SheetHandle>(null);
  // Another object for each opening: the next one may follow at once.
  const [opening, setOpening] = useState<object>();
  const isPresented = opening !== undefined;
  const [isLoading, setIsLoading] = useState(false);
  // Done during render; `isPresented` keeps it from repeating. While a sheet is up, a further
  // request waits, and it takes effect once `onDismiss` has cleared `opening`.
  if (isDue && !isPresented) setOpening({});

  // The resets come before `present`, or a second opening would begin with the success view and
  // amount of the first. When `opening` is cleared the effect runs again and returns at once.
  useEffect(() => {
    if (!opening) return;
    dispatch(tgeClaimActions.setIsClaimSuccess(false));
    dispatch(tgeClaimActions.setClaimedAmount(undefined));
    dispatch(tgeClaimActions.showUpsell(false));
    sheet.current?.present();
  }, [dispatch, opening]);

  // Only starts the slide out. The state is tidied up in `onDismiss`, so the content keeps its
  // look until the sheet is gone.
  const close = () => sheet.current?.close();

  // Runs as the sheet starts to slide in or out: who asks for it while it slides out means the next opening.
  const onAnimate = () => void dispatch(tgeClaimActions.hideTgeClaim());

  // There is one snap point, so index 0 means fully open and -1 closed. The badge is therefore put
  // away only once the sheet has really been seen.
  const onChange = (index: number) => {
    if (index !== 0) return;
    analytics.trackEvent(tgeClaimEvent.DRAWER_VIEWED);
    dispatch(tgeClaimActions.setShowPortfolioBadge(false));
  };

  useSuccessAhead(isLoading);

  // Clearing `opening` is what allows the next one. Without resetting `isLoading`, that next sheet
  // would start out firm and with no close button.
  const onDismiss = () => {
    analytics.trackEvent(tgeClaimEvent.DRAWER_CLOSED);
    setOpening(undefined);
    setIsLoading(false);
    dispatch(readBalancesAgain());
  };

  // The success background belongs to the celebration alone. The offer before it and the
  // recommendation after it both have the cooldown background.
  return (
    <OverlaySheet
      ref={sheet}
      isFirm={isLoading}
      detached
      snapPoints={FULL_HEIGHT}
      topInset={top}
      enableDynamicSizing={false}
      handleComponent={null}
      backdropComponent={isLoading ? FirmBackdrop : ModalBackdrop}
      backgroundComponent={
        isSuccess && !showUpsell ? BottomSheetBackgroundSuccess : BottomSheetBackgroundCooldown
      }
      onAnimate={onAnimate}
      onChange={onChange}
      onDismiss={onDismiss}
    >
      <BottomSheetContent
        allocation={availableToClaim}
        claimed={claimed}
        onClose={close}
        {...{ isSuccess, isLoading, setIsLoading }}
      />
    </OverlaySheet>
  );
}
