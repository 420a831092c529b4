/*
 * Checks that getChainItems turns raw token transfers into the right feed rows for one account,
 * sending seven payments in a fixed order and comparing the whole list.
 */
import { rozivToken } from '../../chain/contracts/rozivToken';
import { roziv } from '../../chain/holdings';
import { sendAs, serviceAccounts, serviceKey } from '../../chain/serviceAccounts';
import { setBalances } from '../../chain/balances';
import { createWorld } from '../../createWorld';
import { ftTransfer } from '../../relayer/operations';
import { getChainItems } from './chainItems';

const ME = 'me.roziv.near';
const MAYA = 'maya.roziv.near';
const { fees, relayer, learn, rewards } = serviceAccounts;

it('puts each fee under the transfer that it paid for, and knows what the maker’s accounts are for', () => {
  const world = createWorld();
  world.chain.openAccount(ME, serviceKey.getPublicKey().toString());
  setBalances(world, ME, { NEAR: '1', ROZIV: '100' });
  const pay = (from: string, amounts: Record<string, string>) => {
    const transfers = Object.entries(amounts).map(([receiver_id, amount]) =>
      ftTransfer({ receiver_id, amount: String(roziv.toUnits(amount)) }),
    );
    sendAs(world.chain, from, rozivToken.accountId, transfers);
  };

  // The fee goes second within one transaction: the transfer must already be noted under its hash
  // when the fee looks for it.
  pay(ME, { [MAYA]: '10', [fees]: '0.6' });
  pay(ME, { [MAYA]: '20' });
  pay(learn, { [ME]: '2' });
  // Joins the 20 to Maya, the sender's transaction before this one; the reward in between was sent
  // by another account.
  pay(ME, { [relayer]: '0.05' });
  pay(ME, { [rewards]: '5' });
  // The payment before became a purchase row, not a transfer, so this fee has nothing to join.
  pay(ME, { [relayer]: '0.07' });
  // Doesn't involve ME, so it may add no row; toMatchObject compares an array's length too.
  pay(learn, { [MAYA]: '1' });

  expect(getChainItems(world, ME)).toMatchObject([
    { type: 'transfer', resource: { receiver: { username: 'maya' }, fee_amount: { human: '0.6' } } },
    { type: 'transfer', resource: { amount: { human: '20' }, fee_amount: { human: '0.05' } } },
    { type: 'roziv_reward', resource: { amount: { human: '2' } } },
    { type: 'redeemable_reward_purchase', resource: { paid_roziv: { human: '5' } } },
    { type: 'transfer', resource: { receiver: { username: 'transaction_fee' }, amount: { human: '0.07' } } },
  ]);
});
