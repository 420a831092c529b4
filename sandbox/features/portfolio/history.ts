import type { FeedEvent } from '../../../src/Portfolio/store/feed/types';
import { claim } from '../../chain/contracts/claim';
import { wholeRoziv } from '../../chain/holdings';
import { DAY, HOUR, inSeconds } from '../../world/time';
import type { World } from '../../world/World';
import { jarsContract } from '../grow/jarsContract';
import { toParty } from './chainItems';
import { addToFeed } from './feed';

const DAYS_OF_WALKING = 42;
const DAYS_AWAY = 64;

const MAYA = 'maya.roziv.near';
const NO_USER = '7f3a9c1e5b2d8046f1a7c3e9b5d20864a1f7e3c9b5d2086417f3a9c1e5b2d804';

/** An evening's Roziv for each of the last days, more on some than on others. */
export function addWalking(world: World, accountId: string, days: number, timesADay = 1): void {
  const now = world.clock.now();
  for (let turn = 0; turn < days * timesADay; turn++) {
    const amount = wholeRoziv((6.2 + 2.9 * Math.sin(turn * 2.4)).toFixed(2));
    const ago = 2 * HOUR + (turn * DAY) / timesADay + ((turn * 37) % 50) * 60_000;
    addToFeed(world, accountId, { type: 'mint', resource: { amount } }, now - ago);
  }
}

/** Six weeks of somebody who came back after a long pause, and has tried everything since. */
export function addHistory(world: World, me: string): void {
  const transfer = (from: string, to: string, amount: string, fee?: string): FeedEvent => ({
    type: 'transfer',
    resource: {
      sender: toParty(world, from),
      receiver: toParty(world, to),
      amount: wholeRoziv(amount),
      fee_amount: fee ? wholeRoziv(fee) : undefined,
    },
  });
  const exchange = (received_currency: string, received_amount: number, paid_amount: number): FeedEvent => ({
    type: 'hero_exchange',
    resource: { received_currency, received_amount, paid_amount },
  });
  const now = world.clock.now();
  const secondsAt = (daysAgo: number) => inSeconds(now - daysAgo * DAY);
  const backSince = DAYS_OF_WALKING + 1;

  const events: [daysAgo: number, event: FeedEvent][] = [
    [0.83, transfer(MAYA, me, '25')],
    [1.3, transfer(me, MAYA, '12.5', '0.63')],
    [1.9, { type: 'quest_token_reward', resource: { state: 'validation', amount_human: '3' } }],
    [2.4, transfer(claim.accountId, me, '41.86')],
    [3.2, { type: 'wheel', resource: { reward: { amount_human: '1.5', steps: 2500 } } }],
    [
      4.3,
      { type: 'redeemable_reward_purchase', resource: { state: 'completed', paid_roziv: wholeRoziv('120') } },
    ],
    [5.2, { type: 'lesson_token_reward', resource: { state: 'completed', amount_human: '2.5' } }],
    [6.4, transfer(me, jarsContract.accountId, '500', '0.8')],
    [8.3, { type: 'top_up', resource: { amount: wholeRoziv('1000') } }],
    [9.2, { type: 'poll_answer_fee', resource: { amount: wholeRoziv('1') } }],
    [11.3, exchange('ROZIV', 14, 140)],
    [12.2, transfer(jarsContract.accountId, me, '18.27')],
    [
      14.4,
      {
        type: 'token_reward',
        resource: { state: 'completed', amount_human: '0.8', cause_type: 'telegram_points_redeem' },
      },
    ],
    [16.3, transfer(claim.accountId, me, '87.04')],
    [18.2, exchange('BC', 100, 10)],
    [19.3, { type: 'purchase', resource: { amount: wholeRoziv('75') } }],
    [22.4, transfer(NO_USER, me, '150')],
    [25.2, { type: 'roziv_reward', resource: { state: 'completed', amount: wholeRoziv('5') } }],
    [28.3, { type: 'quest_token_reward', resource: { state: 'completed', amount_human: '4' } }],
    [31.2, transfer(claim.accountId, me, '66.5')],
    [33.4, { type: 'deposit', resource: { amount: wholeRoziv('206.4') } }],
    [37.3, transfer(me, MAYA, '40', '0.9')],
    [
      backSince,
      {
        type: 'minting_pause',
        resource: {
          id: 'pause-1',
          started_at: secondsAt(backSince + DAYS_AWAY),
          ended_at: secondsAt(backSince),
        },
      },
    ],
  ];
  for (const [daysAgo, event] of events) addToFeed(world, me, event, now - daysAgo * DAY);
  addWalking(world, me, DAYS_OF_WALKING);
}
