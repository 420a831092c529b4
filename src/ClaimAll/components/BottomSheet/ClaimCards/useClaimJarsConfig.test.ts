import { getTotalInterest } from 'src/Grow/chain/interestReads';
import { growApi } from 'src/Grow/store/growApi';
import { createWalletStore } from 'src/testing/createWalletStore';
import { mountHook } from 'src/testing/mountHook';
import { openClaim } from '../../../store/claimSteps';
import { useClaimJarsConfig } from './useClaimJarsConfig';

it.each([true, false])(
  'proposes a first jar only when it was known as the sheet opened that none owes anything (%s)',
  async (isKnown) => {
    const store = createWalletStore({ isSignedIn: true });
    const read = async () => {
      const jars = { indexes: [], entities: {} };
      await store.dispatch(growApi.util.upsertQueryData('getJars', undefined, jars));
      store.dispatch(getTotalInterest.fulfilled({ amount: { total: '0', detailed: {} } }, 'interest'));
    };
    if (isKnown) await read();
    store.dispatch(openClaim());
    // The cards are drawn once the relayer has answered, which takes its time.
    if (!isKnown) await read();
    const { result } = mountHook(store, useClaimJarsConfig);
    expect(result.current).toMatchObject({ state: 'UNCLAIMABLE', isUnread: !isKnown });
  },
);
