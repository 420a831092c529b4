import { inTime } from 'src/shared/chain/patience';
import type { WalletStore } from 'src/shared/store/hooks';
import { oneAtATime } from 'src/utils/oneAtATime';
import { reloadMethods, securityApi } from './securityApi';
import { getUnreportedPublicKey } from './securitySelectors';
import { securityActions } from './securitySlice';

const inOrder = oneAtATime();

/**
 * Tells the server of the phrase that has replaced the old one, if that is still to do. Never fails: the key is remembered
 * for the next occasion. After an attempt whose answer was lost the server may have it, which `looksFirst` finds out.
 */
export const reportNewPhrase = ({ dispatch, getState }: WalletStore, { looksFirst = false } = {}) =>
  inOrder(async () => {
    const public_key = getUnreportedPublicKey(getState());
    if (!public_key) return;
    const list = looksFirst ? await inTime(dispatch(reloadMethods()).unwrap()) : [];
    if (getUnreportedPublicKey(getState()) !== public_key) return;
    if (!list.some((method) => method.public_key === public_key)) {
      const request = securityApi.endpoints.addAuthMethod.initiate({
        kind: 'seed_phrase',
        meta: { public_key },
      });
      await inTime(dispatch(request).unwrap());
      // The cached list still holds the old key's record.
      await inTime(dispatch(reloadMethods()).unwrap());
    }
    dispatch(securityActions.serverTold(public_key));
  }).catch(() => undefined);
