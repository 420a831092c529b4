import { getStepsPerRozivLocal } from 'src/shared/chain/rozivNetwork/rozivNetworkSelectors';
import { featureFlag, useFeatureFlag } from 'src/shared/store/config/featureFlag';
import { useAppSelector } from 'src/shared/store/hooks';
import { getPrices } from 'src/shared/store/prices/pricesSelectors';

export const feature_steps_per_roziv_at_launch = featureFlag('feature_steps_per_roziv_at_launch', 1000);
export const feature_steps_per_roziv_increased_by_year = featureFlag(
  'feature_steps_per_roziv_increased_by_year',
  1600,
);

/** The steps that mint one whole token, as the app shows them. Absent or 0 while no rate is known. */
export const useStepsPerRozivLocal = () => useAppSelector(getStepsPerRozivLocal);

/** How much the rate grows in a day: in steps, and in percent. */
export function useStepsPerRoziv24HourDiff() {
  const rate = useStepsPerRozivLocal();
  const absoluteDiff = useFeatureFlag(feature_steps_per_roziv_increased_by_year) / 365;
  return { absoluteDiff, relativeDiff: rate ? (absoluteDiff / rate) * 100 : undefined };
}

/** What one token costs in steps and in dollars, each with its change in percent. It fetches no prices. */
export function useRozivRateAndDiff() {
  const price = useAppSelector((state) => getPrices(state).roziv);
  return {
    steps: { value: useStepsPerRozivLocal(), diff_24h: useStepsPerRoziv24HourDiff().relativeDiff },
    usd: { value: price?.usd, diff_24h: price?.usd_24h_change },
  };
}
