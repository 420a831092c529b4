import { useEffect } from 'react';
import { imageFolders } from 'assets/lottie/imageFolders';
import { lazyAnimations } from 'assets/lottie/lazyAnimations';
import { afterStart } from 'src/shared/afterStart';
import { useSignedIn } from 'src/shared/hooks/useSignedIn';
import { LAST_PAYMENT, type CutOffPayments } from 'src/shared/payments/cutOffPayments';
import type { TracedEnd } from 'src/shared/payments/findTracedEnd';
import type { RunningPayment } from 'src/shared/payments/runningPaymentsSlice';
import type { StartUpHook } from 'src/shared/startUp';
import { useAppDispatch, useAppSelector, type WalletStore } from 'src/shared/store/hooks';
import { getMayPlay } from './store/accessSelectors';
import { getPlayer } from './store/heroRequests';
import { getOnboardingStage } from './store/nftGameSelectors';
import { OnboardingStage } from './store/nftGameSlice';
// Logging out clears the pictures, also when the game was never opened since the start.
import './store/legsImages';

function usePlayerUpdate(): void {
  const dispatch = useAppDispatch();
  const isSignedIn = useSignedIn();
  const mayPlay = useAppSelector(getMayPlay);
  useEffect(() => {
    if (isSignedIn && mayPlay) void dispatch(getPlayer());
  }, [dispatch, isSignedIn, mayPlay]);
}

/** The game welcomes newcomers with a picture that moves, and would stand empty until that has come. */
function useWelcomeAhead(): void {
  const isNewcomer = useAppSelector(getOnboardingStage) === OnboardingStage.ONBOARDING;
  const mayPlay = useAppSelector(getMayPlay);
  useEffect(() => {
    if (!isNewcomer || !mayPlay) return undefined;
    return afterStart(() => void loadWelcomePicture().catch(() => undefined));
  }, [isNewcomer, mayPlay]);
}

async function loadWelcomePicture(): Promise<void> {
  const { loadAhead } = await import('platform/animation');
  loadAhead(lazyAnimations.heroGameplay, imageFolders.heroGameplay);
}

export const hooks: StartUpHook[] = [usePlayerUpdate, useWelcomeAhead];

/** The game takes the coins with the order, which may still be on its way. */
async function findWithdrawal({ dispatch }: WalletStore, { coinsLeft }: RunningPayment): Promise<TracedEnd> {
  const player = await dispatch(getPlayer())
    .unwrap()
    .catch(() => undefined);
  return { end: player?.battle_coins === coinsLeft ? 'done' : 'unknown', isUnread: !player };
}

export const payments = {
  'battle_wallet/withdrawal': { ...LAST_PAYMENT, findEnd: findWithdrawal },
} satisfies CutOffPayments;
