import { getTotalInterest } from 'src/Grow/chain/interestReads';
import { growApi } from 'src/Grow/store/growApi';
import { mountHook } from 'src/testing/mountHook';
import { startWallet } from 'src/testing/startWallet';
import { useUpdateBalanceOnClose } from '../../../hooks/useUpdateBalanceOnClose';
import { useClaimJarsConfig } from './useClaimJarsConfig';

it('proposes no first jar while the jars are unread, and then offers what they owe', async () => {
  const { sandbox, store } = await startWallet();
  const sheet = mountHook(store, useUpdateBalanceOnClose);
  const showCard = () => mountHook(store, useClaimJarsConfig).result.current;
  expect(showCard()).toMatchObject({ state: 'UNCLAIMABLE', isUnread: true });
  await sheet.act(async () => {
    await store.dispatch(getTotalInterest());
    await store.dispatch(growApi.endpoints.getJars.initiate());
  });
  // The store tells of it with the next frame.
  await sheet.waitFor(() => expect(store.getState().claimAll.claimableJarsNumber).toBe(4));
  expect(showCard()).toMatchObject({ state: 'CLAIMABLE', isUnread: false, caption: '4 JARS' });
  sandbox.close();
});
