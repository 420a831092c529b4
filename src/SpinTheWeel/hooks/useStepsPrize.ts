import { getStepsPerRozivLocal } from 'src/shared/chain/rozivNetwork/rozivNetworkSelectors';
import { useAppSelector } from 'src/shared/store/hooks';

/** How many steps make one Roziv, and what a prize of steps comes to. Both are 0 while the rate is unknown. */
export function useStepsPrize(steps: number) {
  const rate = useAppSelector(getStepsPerRozivLocal) ?? 0;
  return { rate, roziv: rate > 0 ? steps / rate : 0 };
}
