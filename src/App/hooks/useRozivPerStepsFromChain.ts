import {
  getRozivPerStep,
  getStepsSinceTGE,
  rozivActions,
} from 'src/shared/chain/rozivNetwork/rozivNetworkSlice';
import { useMount } from 'src/shared/hooks/useMount';
import { useRefreshWhileSignedIn } from 'src/shared/hooks/useRefreshWhileSignedIn';
import { useAppDispatch } from 'src/shared/store/hooks';

/** Keeps the chain's minting rate up to date. */
export function useRozivPerStepsFromChain(): void {
  const dispatch = useAppDispatch();
  // A start never goes on from what an earlier run counted up.
  useMount(() => void dispatch(rozivActions.setStepsPerRozivLocal()));
  useRefreshWhileSignedIn(async () => {
    const steps = await dispatch(getStepsSinceTGE());
    if (getStepsSinceTGE.fulfilled.match(steps)) await dispatch(getRozivPerStep(steps.payload));
  });
}
