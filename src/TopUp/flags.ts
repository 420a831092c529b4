import type { RootState } from 'src/App/store/rootReducer';
import { getAvailableNearBalance } from 'src/shared/chain/balances/balancesSelectors';
import { featureFlag } from 'src/shared/store/config/featureFlag';
import { getHumanAmount, NEAR_DECIMALS } from 'src/utils/amounts';

export const feature_multiple_top_up_providers = featureFlag('feature_multiple_top_up_providers', false);
export const feature_balance_boosters_offer = featureFlag('feature_balance_boosters_offer', false);
/** In NEAR: redeeming a booster costs gas. */
const feature_balance_boosters_min_balance = featureFlag('feature_balance_boosters_min_balance', '0.01');
export const feature_booster_contract = featureFlag('feature_booster_contract', {
  mainnet: 'bboosters.roziv',
  testnet: 'v1.booster.kavrity.testnet',
});

export const getIsBoostersOfferEnabled = (state: RootState): boolean =>
  feature_balance_boosters_offer.select(state) &&
  getHumanAmount(getAvailableNearBalance(state), NEAR_DECIMALS).gt(
    feature_balance_boosters_min_balance.select(state),
  );
