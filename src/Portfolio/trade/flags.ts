import { featureFlag } from 'src/shared/store/config/featureFlag';
import type { BySymbol } from './quote';

/** How many of the best levels of a book a limit price may skip. */
export const feature_trade_aggressive_price_offset = featureFlag<BySymbol>(
  'feature_trade_aggressive_price_offset',
  { DEFAULT: 3 },
);
/** The app's fees, in percent of what is paid. */
export const feature_trade_fees = featureFlag<BySymbol>('feature_trade_fees', { DEFAULT: 1.5 });
/** Checks whether the exchange shows what was moved there, and the base of the pauses between them in milliseconds. */
export const feature_orderly_balance_polling = featureFlag('feature_orderly_balance_polling', {
  maxRetries: 8,
  baseDelay: 3000,
});
/** Seconds between two quotes on the confirmation screen. */
export const feature_trade_quotes_refresh_interval = featureFlag('feature_trade_quotes_refresh_interval', 10);
/** The trade screen asks for a newer version of the app. */
export const feature_trade_show_app_update = featureFlag('feature_trade_show_app_update', false);
/** Which trade screens there are: "2" trades, "2.5" is a preview that trades nothing, "3" swaps on a partner's page. */
export const feature_trade_version = featureFlag('feature_trade_version', '2');
