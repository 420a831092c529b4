import type { RefObject } from 'react';
import { useAppSelector, useAppStore } from 'src/shared/store/hooks';
import type { ErrorPopupHandle } from '../components/ErrorPopup';
import { heroApi } from '../store/heroApi';
import { getPlayer } from '../store/heroRequests';
import { getOnboardingStage } from '../store/nftGameSelectors';
import { OnboardingStage } from '../store/nftGameSlice';

/** The battle coins with which a new player is welcomed. The popup offers another try after a claim that has failed. */
export function useBattleCoinsGift(popup: RefObject<ErrorPopupHandle | null>) {
  const { dispatch, getState } = useAppStore();
  const isDue = useAppSelector(getOnboardingStage) === OnboardingStage.BATTLE_COINS_GIFT;
  const { data: amount } = heroApi.useGetBattleCoinsGiftQuery(undefined, { skip: !isDue });
  const [send, { isLoading: isClaiming }] = heroApi.useClaimBattleCoinsGiftMutation();

  async function claim(): Promise<void> {
    try {
      await send().unwrap();
    } catch {
      // Perhaps only the answer was lost.
      await dispatch(getPlayer());
      if (getOnboardingStage(getState()) === OnboardingStage.BATTLE_COINS_GIFT)
        popup.current?.show({ onButtonPress: () => void claim() });
    }
  }
  return { amount, isClaiming, claim };
}
