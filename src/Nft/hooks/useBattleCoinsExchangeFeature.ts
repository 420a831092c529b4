/*
 * Combines flags, onboarding stage, battle configs, player and Roziv balance into what the
 * exchange may offer. The values come from hooks, so the answer follows the store.
 */
import { getFormattedAvailableRozivBalance } from 'src/shared/chain/balances/balancesSelectors';
import { featureFlag, useFeatureFlag } from 'src/shared/store/config/featureFlag';
import { useAppSelector } from 'src/shared/store/hooks';
import { BN, cut } from 'src/utils/decimal';
import { getBattleConfigs, getOnboardingStage } from '../store/nftGameSelectors';
import { OnboardingStage } from '../store/nftGameSlice';
import { usePlayer } from './usePlayer';

const feature_currency_exchange = featureFlag('feature_currency_exchange', false);
const feature_currency_exchange_bc2roziv = featureFlag('feature_currency_exchange_bc2roziv', true);

/** Whether, and how far, battle coins and Roziv can be exchanged. */
export function useBattleCoinsExchangeFeature() {
  const isOn = useFeatureFlag(feature_currency_exchange);
  const isBc2RozivExchangeEnabled = useFeatureFlag(feature_currency_exchange_bc2roziv);
  // Compared by order below: `ARENA_TRAINING` and the stages after it open the exchange, if the
  // flag is on too.
  const stage = useAppSelector(getOnboardingStage);
  const configs = useAppSelector(getBattleConfigs);
  const player = usePlayer();
  const available = new BN(useAppSelector(getFormattedAvailableRozivBalance));
  // With a limit of 12.5, a balance of 40 gives 12.5 and one of 8 gives 8.
  const limit = player?.deposit_limit && cut(player.deposit_limit.human, 2);
  // Absent counts are taken as 0. Without configs 0 < 0 limits nothing, while 1 battle played of 3
  // does.
  return {
    isExchangeEnabled: isOn && stage >= OnboardingStage.ARENA_TRAINING,
    isBc2RozivExchangeEnabled,
    isBc2RozivExchangeLimited:
      (player?.onboarding_challenges_played ?? 0) < (configs?.onboarding?.challenges_to_complete ?? 0),
    isRoziv2BcExchangeLimited: Boolean(limit),
    totalAvailableRoziv: limit ? BN.min(limit, available) : available,
  };
}
