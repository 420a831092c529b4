/*
 * Checks how many transactions `prepare` returns for an operation while the wallet holds 100, and
 * so whether a claim of the lock-up was put first. Each case builds its transactions with
 * `transactionsFor`, without the fee that a quote adds. The expected counts follow from what the
 * balance, the idle jar and the lock-up cover together.
 */
import type { Entity } from '../../src/shared/relayer/entityTypes';
import { balancesOf, setBalances } from '../chain/balances';
import { roziv } from '../chain/holdings';
import { createWorld, demoWallet } from '../createWorld';
import { findUser } from '../wallet/accountRecords';
import { ftTransfer, prepare, transaction, transactionsFor } from './operations';

const units = (amount: string) => String(roziv.toUnits(amount)) as never;
const send = (amount: string): Entity => ({
  type: 'nep141_transfer',
  receiver_id: 'token.roziv.near',
  nep141_receiver_id: 'maya.roziv.near',
  nep141_amount: units(amount),
});
const pageRequest: Entity = {
  type: 'custom_transaction_sequence',
  transactions: [
    transaction('token.roziv.near', ftTransfer({ receiver_id: 'maya.roziv.near', amount: units('110') })),
  ],
};

// The demo wallet's lock-up has released 150, and its one idle jar holds 500.
it.each<[string, Entity, number]>([
  ['the balance covers it', send('100'), 1],
  ['it takes the lock-up as well', send('240'), 2],
  ['even that is too little', send('260'), 1],
  ['idle jars pay for a new one', newJar('550'), 2],
  ['idle jars and the lock-up pay for a new one', newJar('700'), 3],
  [
    'the lock-up is claimed anyway',
    { type: 'tge_lockup_claim', tge_lockup_claimable_amount: units('150') },
    1,
  ],
  ['a page has asked for it', pageRequest, 1],
])('claims released lock-ups first where only they cover the rest: %s', (_, entity, count) => {
  // A claim goes first only if it is both needed and enough: 240 exceeds the 100 held but not 100
  // + 150, while 260 exceeds even these 250.
  const world = createWorld();
  setBalances(world, demoWallet.accountId, { ROZIV: '100' });
  const order = { world, user: findUser(world, demoWallet.username)!, entity };
  expect(prepare(order, transactionsFor(order))).toHaveLength(count);
  // `prepare` only tries the transactions out, so the balance must not move.
  expect(balancesOf(world, demoWallet.accountId).ROZIV).toBe('100');
});

function newJar(amount: string): Entity {
  return { type: 'jars_withdraw_all_and_stake', product_id: 3, amount: units(amount) };
}
