/*
 * Drives the quote hook against a sandboxed wallet whose quote endpoint answers with errors, then
 * looks at the hook's result, the store and the requests sent.
 */
import { balanceActions } from 'src/shared/chain/balances/balancesSlice';
import { mountHook } from 'src/testing/mountHook';
import { startWallet } from 'src/testing/startWallet';
import { useAddSecretPhraseQuote } from './useAddSecretPhraseQuote';

/**
 * Jest lets a mock factory use an outer variable if its name starts with `mock`.
 */
let mockIsInFront = true;
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => mockIsInFront,
}));

it('never quotes under the id of the payment, and is silent beneath the confirmation', async () => {
  const { sandbox, store, control } = await startWallet();
  store.dispatch(balanceActions.setBalancesLoaded());
  await control('POST answers', { match: 'relayer/quotes', status: 500, times: 10 });
  let publicKey = 'ed25519:first';
  const { result, rerender, act, waitFor } = mountHook(store, () => useAddSecretPhraseQuote(publicKey));
  await waitFor(() => expect(result.current.isError).toBe(true), { timeout: 20_000 });

  // Both are plain variables, so the hook sees the change at the rerender below.
  mockIsInFront = false;
  publicKey = 'ed25519:second';
  await act(async () => rerender());
  const requests = await control<{ line: string }[]>('GET requests?match=relayer/quotes');
  sandbox.close();
  expect([result.current.isError, store.getState().meta.requestTimes]).toEqual([false, {}]);
  // A list of exactly one request also proves that the second key was not asked about.
  expect(requests).toEqual([
    expect.objectContaining({ line: expect.not.stringContaining(store.getState().meta.ids.add_seed_phrase) }),
  ]);
});
