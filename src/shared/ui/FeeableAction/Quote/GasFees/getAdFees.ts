import type { Quote } from 'src/shared/relayer/metaApi';
import { getHumanAmount, ROZIV_DECIMALS } from 'src/utils/amounts';
import { cut } from 'src/utils/decimal';

/** What watching ads has done to a quote's fee and can still do. */
export function getAdFees(quote: Quote) {
  const { ad_views, maximum_ad_views } = quote;
  const full = getHumanAmount(quote.fee_subtotal.roziv, ROZIV_DECIMALS);
  const saved = full.minus(getHumanAmount(quote.fee_after_next_ad_view.roziv, ROZIV_DECIMALS));
  return {
    fee: getHumanAmount(quote.fee_total.roziv, ROZIV_DECIMALS),
    /** Absent before the first ad. */
    former: ad_views > 0 ? full : undefined,
    /** The share of the full fee that is saved after one more ad, in whole percent. */
    discount: full.isZero() ? 0 : cut(saved.times(100).div(full)).toNumber(),
    adsLeft: maximum_ad_views - ad_views,
    isUsedUp: ad_views >= maximum_ad_views,
  };
}
