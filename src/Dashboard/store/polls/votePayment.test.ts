/*
 * Plays a change of user in the middle of a vote: payForVote starts under one wallet, which logs
 * out while the poll is being read again, and another signs in. The vote must then fail and no
 * transfer may reach the poll's account.
 */
import { clearState } from 'src/shared/store/clearState';
import { startWallet } from 'src/testing/startWallet';
import { transfersTo } from '../../../../sandbox/chain/transfers';
import { addWallet } from '../../../../sandbox/wallet/wallets';
import { getPoll, getPolls } from './pollRequests';
import { payForVote } from './votePayment';

it('takes no vote’s price from whoever signs in before it is paid', async () => {
  const { sandbox, store, control, signIn } = await startWallet();
  try {
    const { data: list } = await store.dispatch(getPolls()).unwrap();
    const { data } = await store.dispatch(getPoll({ id: list!.polls![0]!.id })).unwrap();
    const poll = data!.poll!;
    // The two-second delay holds isVoteDue open for the log-out and the sign-in.
    await control('POST answers', { match: `polls/${poll.id}`, delayMs: 2000, status: 200, body: { data } });
    const vote = payForVote(store, poll, poll.options[0]!).catch((error: Error) => error.message);

    await clearState(store.dispatch);
    await signIn(addWallet(sandbox.world, 'next', { ROZIV: '50', NEAR: '1' }).phrase);
    expect(await vote).toBe('The user has logged out');
    expect(transfersTo(sandbox.world, poll.near_account_address)).toEqual([]);
  } finally {
    sandbox.close();
  }
});
