import { useStore } from 'react-redux';
import type { RootState } from 'src/App/store/rootReducer';
import { AdState } from 'src/shared/relayer/AdState';
import { getAdState } from 'src/shared/relayer/metaSelectors';
import { useIronSource } from 'src/shared/relayer/useIronSource';

const PLACEMENT = 'ROZIV_SPIN_THE_WHEEL';
/** The ad service may stay silent when it has nothing to show. */
const LOADING_LIMIT = 20_000;

/** The ad that pays for a spin. */
export function useSpinAd() {
  const store = useStore<RootState>();
  const [adState, { show, cancel }, listen] = useIronSource(undefined, PLACEMENT, PLACEMENT);

  /** Tells whether an ad was shown and closed. One that can't be loaded or shown, or is cancelled, was not. */
  const play = () =>
    new Promise<boolean>((resolve) => {
      let last: AdState | undefined;
      const limit = setTimeout(cancel, LOADING_LIMIT);
      // The store itself is watched: of two changes at once a view would see only the last.
      const unsubscribe = store.subscribe(() => {
        const state = getAdState(PLACEMENT)(store.getState());
        const isOfEarlierAd = last === undefined && state !== AdState.LOADING;
        if (isOfEarlierAd || state === last) return;
        if (state !== AdState.LOADING) clearTimeout(limit);
        if (state === AdState.CLOSED || state === AdState.ERROR) {
          unsubscribe();
          resolve(state === AdState.CLOSED && last === AdState.SHOWING);
        }
        last = state;
      });
      listen();
      void show();
    });

  return { play, cancel, isLoading: adState === AdState.LOADING };
}
