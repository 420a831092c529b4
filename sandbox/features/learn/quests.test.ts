import { actions } from 'near-api-js';
import type { AccountRecord } from '../../../src/shared/api/appApi';
import { setBalances } from '../../chain/balances';
import { TERA } from '../../chain/contract';
import { sendAs, serviceKey } from '../../chain/serviceAccounts';
import { createWorld } from '../../createWorld';
import { DAY } from '../../world/time';
import { waitingRewards } from '../claimAll/tokenRewards';
import { addJar } from '../grow/jars';
import { jarsContract } from '../grow/jarsContract';
import { enter } from '../rewards/draws';
import { readQuest, startQuest } from './quests';

it('counts interest of jars as earned, not what comes back from them, and pays for it though the time ran out', () => {
  const me = 'me.roziv.near';
  const world = createWorld();
  world.chain.openAccount(me, serviceKey.getPublicKey().toString());
  setBalances(world, me, { NEAR: '1', ROZIV: '1' });
  addJar(world, me, { productId: '365d_12apy', amount: '100', ageDays: 400 });
  const reader = { world, user: { account_id: me, fraud_check_passed: true } as AccountRecord, origin: '' };
  startQuest(reader, '7');
  const isClaimed = () => Boolean(readQuest(reader, '7').task_containers[0]?.progress?.completed_at);
  const call = (method: string) =>
    sendAs(world.chain, me, jarsContract.accountId, [actions.functionCall(method, {}, 100n * TERA, 0n)]);

  call('withdraw_all');
  expect(isClaimed()).toBe(false);
  call('claim_total');
  expect(isClaimed()).toBe(true);

  world.clock.advance(8 * DAY);
  expect(readQuest(reader, '7').progress).toMatchObject({ state: 'failed', earned: '0.1' });
  expect(waitingRewards(world, reader.user)).toHaveLength(1);
});

it('counts the entry into a prize draw that costs nothing', () => {
  const me = 'me.roziv.near';
  const world = createWorld();
  const reader = { world, user: { account_id: me } as AccountRecord, origin: '' };
  const isEntered = () => Boolean(readQuest(reader, '8').task_containers[1]?.progress?.completed_at);

  enter(world, me, 101, 'me@mail.example');
  world.clock.advance(1000);
  startQuest(reader, '8');
  expect(isEntered()).toBe(false);
  enter(world, me, 104, 'me@mail.example');
  expect(isEntered()).toBe(true);
});
