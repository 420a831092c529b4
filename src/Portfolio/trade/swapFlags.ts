import type { RootState } from 'src/App/store/rootReducer';
import { featureFlag } from 'src/shared/store/config/featureFlag';
import { getRefFinanceIntroShown } from '../store/trade/tradeSelectors';

const feature_trade_maintenance = featureFlag('feature_trade_maintenance', false);
/** The partner's page for swaps. */
export const feature_ref_finance_widget_url = featureFlag(
  'feature_ref_finance_widget_url',
  'https://app.ref-finance.example/',
);

function isWebPage(address: string): boolean {
  try {
    return /^https?:$/.test(new URL(address).protocol);
  } catch {
    return false;
  }
}

/** True also while there is no page that could be shown. */
export const getIsSwapPaused = (state: RootState): boolean =>
  feature_trade_maintenance.select(state) || !isWebPage(feature_ref_finance_widget_url.select(state));

export const getIsSwapOpen = (state: RootState): boolean => !getIsSwapPaused(state);

export const getIsSwapIntroDue = (state: RootState): boolean =>
  getIsSwapOpen(state) && !getRefFinanceIntroShown(state);
