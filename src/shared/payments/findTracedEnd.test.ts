import { startWallet } from 'src/testing/startWallet';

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
