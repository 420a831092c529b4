/*
 * Runs findTracedEnd against a sandbox relayer, for two ways in which it can end without knowing
 * what became of a payment. Each test starts its own wallet and closes the sandbox when it is
 * through.
 */
import { startWallet } from 'src/testing/startWallet';

// A wait of 2000 ms takes 100 ms here.
jest.mock('src/utils/sleep', () => ({
  sleep: (ms: number) => new Promise((resolve) => setTimeout(resolve, ms / 20)),
}));

it('asks no more after a payment that the relayer has forgotten, and for which it will never answer', async () => {
  const { sandbox, store } = await startWallet();
  const { findTracedEnd } = await import('./findTracedEnd');
  const trace = { sequenceId: 'forgotten' };
  expect(await findTracedEnd(store, trace, { isPurpose: () => true })).toEqual({
    end: 'unknown',
    isForgotten: true,
  });
  sandbox.close();
});

it('leaves a payment that was open when the network went to a later look', async () => {
  const { sandbox, store, control } = await startWallet();
  const { findTracedEnd } = await import('./findTracedEnd');
  const match = 'transaction_sequences/open';
  const transactions = [{ position: 0, status: 'submitted', receiver_id: 'maya.roziv.near', actions: [] }];
  const body = { data: { transaction_sequence: { id: 'open', transactions } } };
  await control('POST answers', { match, status: 200, body });
  // The first look reads an open sequence and the later ones fail, so isUnread goes from false
  // back to true before the time runs out.
  await control('POST answers', { match, status: 502, times: 99 });
  expect(await findTracedEnd(store, { sequenceId: 'open' }, { isPurpose: () => true })).toEqual({
    end: 'unknown',
    isUnread: true,
  });
  sandbox.close();
});
