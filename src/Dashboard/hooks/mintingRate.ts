import { getStepsPerRozivLocal } from 'src/shared/chain/rozivNetwork/rozivNetworkSelectors';
import { featureFlag } from 'src/shared/store/config/featureFlag';
import { useAppSelector } from 'src/shared/store/hooks';

/** By how many steps the price of one Roziv grows in a year. */
export const feature_steps_per_roziv_increased_by_year = featureFlag('feature_steps_per_roziv_increased_by_year', 1600);

/** The steps that one Roziv takes at this moment; absent or 0 until that is known. */
export const useStepsPerRozivLocal = () => useAppSelector(getStepsPerRozivLocal);
