/*
 * Shows one of two popups about a minting pause, depending on whether there is something to claim.
 * A popup is due while there is a pause, none was shown yet, the onboarding is over and the screen
 * is in front. It then waits for open sheets to close and, if claiming is enabled, for the minted
 * amount to be read. Closing the popup either leads to the feed or acknowledges the pause.
 */
import { useRef, useState } from 'react';
import { OS } from 'platform/os';
import { useShowClaimAll } from 'src/ClaimAll/hooks/useShowClaimAll';
import { useClaimAllFeature } from 'src/ClaimAll/flags';
import {
  getAvailableMintedAmount,
  getIsMintedMoreThanZero,
} from 'src/shared/chain/balances/balancesSelectors';
import { useOnboardingShown } from 'src/shared/hooks/useOnboardingShown';
import { useScreenTransitionEffect } from 'src/shared/hooks/useScreenTransitionEffect';
import { useTimeout } from 'src/shared/hooks/useTimeout';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { useIsSheetOpen } from 'src/shared/navigation/openSheets';
import { getRavovozodUser } from 'src/shared/store/account/accountSelectors';
import { setMintingPausesAcknowledge } from 'src/shared/store/account/setMintingPausesAcknowledge';
import { useAppSelector, useAppStore } from 'src/shared/store/hooks';
import { PopupPresenter, type PopupHandle } from 'src/shared/ui/PopupPresenter/PopupPresenter';
import { MintingWasOffPopup } from './MintingWasOffPopup';
import { MintingWasOffWithClaimingPopup } from './MintingWasOffWithClaimingPopup';

const DELAY = OS === 'android' ? 500 : 0;
/** How long to wait for what can be claimed: right after a sign-in it may still be unread. */
const PATIENCE = 15_000;

/** Tells of a minting pause once the home screen is in front and free, and has it acknowledged. */
export function MintingPausePopups() {
  const { dispatch, getState } = useAppStore();
  const { navigate } = useAppNavigation();
  const { showClaimAll } = useShowClaimAll();
  const { isClaimAllEnabled } = useClaimAllFeature();
  const isOnboardingShown = useOnboardingShown();
  const mintingPause = useAppSelector((state) => getRavovozodUser(state)?.minting_pause);
  const plainPopup = useRef<PopupHandle>(null);
  const claimingPopup = useRef<PopupHandle>(null);
  // A ref and not state: the close handler reads it at once, and nothing drawn depends on it.
  const leadsToFeed = useRef(false);
  // The popups stay once there was a pause: one may be open when that is gone.
  const [isNeeded, setNeeded] = useState(false);
  if (mintingPause && !isNeeded) setNeeded(true);

  const [wasTold, setTold] = useState(false);
  const [isInFront, setInFront] = useState(false);
  const [isLate, setLate] = useState(false);
  // An amount of zero counts as known; only undefined keeps the popup waiting.
  const isMintedKnown = useAppSelector((state) => getAvailableMintedAmount(state) !== undefined);
  useScreenTransitionEffect({
    onFocus() {
      setInFront(true);
      return () => setInFront(false);
    },
    onTransitionStart: () => setInFront(false),
    onTransitionEnd: () => setInFront(true),
  });
  const isDue = !!mintingPause && !wasTold && isOnboardingShown && isInFront;
  // The patience runs only while a popup is due, and afterwards it is shown even if the amount is
  // still unread.
  useTimeout(() => setLate(true), isDue ? PATIENCE : undefined);
  // Reads the store at the moment of showing, not at the last render. Since wasTold is never
  // reset, there is one popup at most for as long as this component stays mounted.
  const present = () => {
    const canClaim = isClaimAllEnabled && getIsMintedMoreThanZero(getState());
    setTold(true);
    (canClaim ? claimingPopup : plainPopup).current?.present();
  };
  const isFree = !useIsSheetOpen();
  useTimeout(present, isFree && isDue && (isMintedKnown || isLate || !isClaimAllEnabled) ? DELAY : undefined);

  // Serves both popups. The mark is cleared after each close, so that it can't send a later one to
  // the feed.
  const onMintingWasOffViewClose = () => {
    if (leadsToFeed.current) navigate('Feed');
    else if (mintingPause) void dispatch(setMintingPausesAcknowledge({ id: mintingPause.id }));
    leadsToFeed.current = false;
  };

  if (!isNeeded) return null;
  const presenter = { swipeToClose: true, tapBackgroundToClose: true, onClose: onMintingWasOffViewClose };
  return (
    <>
      <PopupPresenter
        ref={plainPopup}
        component={MintingWasOffPopup}
        forwardProps={{ mintingPause, onOpenDetailedBalance: () => void (leadsToFeed.current = true) }}
        {...presenter}
      />
      <PopupPresenter
        ref={claimingPopup}
        component={MintingWasOffWithClaimingPopup}
        forwardProps={{ mintingPause, onPressCTA: showClaimAll }}
        {...presenter}
      />
    </>
  );
}
