/*
 * Writes an invented past into an account's feed, either mints alone or a full history. Rows are
 * pairs of an age in days and an event, which addPast dates by the world's clock. The full history
 * is worked out backwards: the claim contract fixes the newest mint, the jars fix their deposits,
 * and the Roziv balance fixes one last top-up. For that top-up, movedBy gives the signed effect of
 * each row.
 */
import type { FeedEvent } from '../../../src/Portfolio/store/feed/types';
import { balancesOf } from '../../chain/balances';
import { storedBy } from '../../chain/contract';
import { claim } from '../../chain/contracts/claim';
import { roziv, rozivAmount, wholeRoziv } from '../../chain/holdings';
import { sum } from '../../chain/sum';
import { DAY, HOUR, inSeconds, MINUTE } from '../../world/time';
import type { World } from '../../world/World';
import { jarsState } from '../grow/jars';
import { jarsContract, jarsOf } from '../grow/jarsContract';
import { toParty } from './chainItems';
import { addToFeed } from './feed';

const DAYS_OF_WALKING = 42;
const DAYS_AWAY = 64;
/**
 * Must run from the oldest to the newest, because each claim takes its start from the entry before
 * it.
 */
const CLAIMED_DAYS_AGO = [31.2, 16.3, 2.4];
const FEE = '0.8';

const MAYA = 'maya.roziv.near';
/**
 * Doesn't end in .roziv.near, so toParty finds no username for it unless an account record has
 * one.
 */
const NO_USER = '7f3a9c1e5b2d8046f1a7c3e9b5d20864a1f7e3c9b5d2086417f3a9c1e5b2d804';

/**
 * The age may be a fraction. Rows can stand in any order, since the feed sorts them by time.
 */
type Past = [daysAgo: number, event: FeedEvent];

/** An evening's Roziv for each of the last days, more on some than on others. Newest first. */
const listMints = (days: number, timesADay = 1) =>
  Array.from({ length: days * timesADay }, (_, turn) => ({
    units: roziv.toUnits((6.2 + 2.9 * Math.sin(turn * 2.4)).toFixed(2)),
    daysAgo: (2 * HOUR + ((turn * 37) % 50) * MINUTE) / DAY + turn / timesADay,
  }));

const toMint = (units: bigint): FeedEvent => ({ type: 'mint', resource: { amount: rozivAmount(units) } });

function addPast(world: World, accountId: string, events: Past[]): void {
  // Read once, so that all rows are dated from the same moment.
  const now = world.clock.now();
  for (const [daysAgo, event] of events) addToFeed(world, accountId, event, now - daysAgo * DAY);
}

/**
 * Adds rows to the feed and moves no tokens. With days 42 and timesADay 2 it writes 84 mints, half
 * a day apart but for some minutes.
 */
export function addWalking(world: World, accountId: string, days: number, timesADay = 1): void {
  addPast(
    world,
    accountId,
    listMints(days, timesADay).map(({ units, daysAgo }) => [daysAgo, toMint(units)]),
  );
}

/** What an event did to the account's own tokens. Those minted for steps arrive only with their claim. */
function movedBy(me: string, { type, resource }: FeedEvent): bigint {
  const units = (amount: string | number) => roziv.toUnits(String(amount));
  switch (type) {
    case 'transfer':
      // The sender also bears the fee: 12.5 sent with a fee of 0.8 counts as -13.3, while 25
      // received counts as 25.
      return resource.sender.account_id === me
        ? -units(resource.amount.human) - units(resource.fee_amount?.human ?? 0)
        : units(resource.amount.human);
    case 'top_up':
    case 'deposit':
    case 'roziv_reward':
      return units(resource.amount.human);
    case 'token_reward':
    case 'lesson_token_reward':
    case 'quest_token_reward':
      // A reward still in validation hasn't been paid, so the quest reward of 3 in the history
      // below counts as nothing.
      return resource.state === 'completed' ? units(resource.amount_human) : 0n;
    case 'wheel':
      return units(resource.reward.amount_human);
    case 'hero_exchange':
      // One side of an exchange is in Roziv: 14 received for 140 counts as 14, and 100 BC bought
      // for 10 counts as -10.
      return resource.received_currency === 'ROZIV'
        ? units(resource.received_amount)
        : -units(resource.paid_amount);
    case 'purchase':
    case 'poll_answer_fee':
      return -units(resource.amount.human);
    case 'redeemable_reward_purchase':
      return -units(resource.paid_roziv.human);
    // Mints end up here. Counting them as well as the transfer that claims them would add the same
    // tokens twice.
    default:
      return 0n;
  }
}

/**
 * Somebody who came back six weeks ago after a long pause, and has tried everything since. It adds up to what the
 * account holds, has in its jars and can claim, so those come first.
 */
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
  const topUp = (amount: string): FeedEvent => ({ type: 'top_up', resource: { amount: wholeRoziv(amount) } });
  const offer = (price: string): FeedEvent => ({
    type: 'redeemable_reward_purchase',
    resource: { state: 'completed', paid_roziv: wholeRoziv(price) },
  });
  const now = world.clock.now();
  const secondsAt = (daysAgo: number) => inSeconds(now - daysAgo * DAY);
  // The oldest mint is about 41.1 days old, so a pause that ends 43 days ago is over before the
  // walking starts.
  const backSince = DAYS_OF_WALKING + 1;

  const mints = listMints(DAYS_OF_WALKING);
  // The first bound is the older one and so the larger number. Both bounds are exclusive, so no
  // mint may fall exactly on a claim's age.
  const mintedBetween = (from: number, until: number) =>
    sum(mints.filter(({ daysAgo }) => daysAgo < from && daysAgo > until).map(({ units }) => units));
  // The newest mint is shifted until those since the last claim equal this total. The three since
  // then start as 6.2, 8.16 and 3.31, together 17.67; if 30 is waiting, the newest grows by 12.33
  // to 18.53. This has to happen before the events below copy the units.
  const unclaimed = storedBy(claim, world.chain.head.state).mints.filter(({ owner }) => owner === me);
  // Today's steps make up what waits to be claimed.
  mints[0]!.units +=
    sum(unclaimed.map(({ amount }) => amount)) - mintedBetween(Math.min(...CLAIMED_DAYS_AGO), 0);
  const claims = CLAIMED_DAYS_AGO.map((daysAgo, index): Past => {
    // The first claim has none before it and reaches back without limit. The three claims cover
    // 10, 15 and 14 mints, which leaves the 3 newest of the 42 unclaimed.
    const minted = mintedBetween(CLAIMED_DAYS_AGO[index - 1] ?? Infinity, daysAgo);
    return [daysAgo, transfer(claim.accountId, me, roziv.toDecimal(minted))];
  });
  const jars = jarsOf(jarsState(world), me);
  // What all the jars have paid out so far appears as a single transfer, nine days ago.
  const interest = sum(jars.map(({ claimed }) => claimed));

  // A row added here needs no counterpart, because the closing top-up absorbs its effect. Its type
  // must be handled in movedBy if it moves Roziv, or the sum goes wrong.
  const events: Past[] = [
    ...mints.map(({ units, daysAgo }): Past => [daysAgo, toMint(units)]),
    ...claims,
    ...jars.map(({ createdAt, principal }): Past => [
      (now - createdAt) / DAY,
      transfer(me, jarsContract.accountId, roziv.toDecimal(principal), FEE),
    ]),
    [0.83, transfer(MAYA, me, '25')],
    [1.3, transfer(me, MAYA, '12.5', FEE)],
    [1.9, { type: 'quest_token_reward', resource: { state: 'validation', amount_human: '3' } }],
    [3.2, { type: 'wheel', resource: { reward: { amount_human: '1.5', steps: 2500 } } }],
    [4.3, offer('45')],
    [5.2, { type: 'lesson_token_reward', resource: { state: 'completed', amount_human: '2.5' } }],
    [7.4, offer('320')],
    [9, transfer(jarsContract.accountId, me, roziv.toDecimal(interest))],
    [9.2, { type: 'poll_answer_fee', resource: { amount: wholeRoziv('1') } }],
    [11.3, exchange('ROZIV', 14, 140)],
    [
      14.4,
      {
        type: 'token_reward',
        resource: { state: 'completed', amount_human: '0.8', cause_type: 'telegram_points_redeem' },
      },
    ],
    [18.2, exchange('BC', 100, 10)],
    [19.3, { type: 'purchase', resource: { amount: wholeRoziv('75') } }],
    [22.4, transfer(NO_USER, me, '150')],
    [25.2, { type: 'roziv_reward', resource: { state: 'completed', amount: wholeRoziv('5') } }],
    [28.3, { type: 'quest_token_reward', resource: { state: 'completed', amount_human: '4' } }],
    [33.4, { type: 'deposit', resource: { amount: wholeRoziv('206.4') } }],
    [37.3, transfer(me, MAYA, '40', FEE)],
    [41.2, topUp('1000')],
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
    [120.1, topUp('2800')],
    [186.1, topUp('500')],
    // Two deposits of the earlier scheme; one has been paid out.
    [216.4, transfer(me, jarsContract.accountId, '200')],
    [400, transfer(me, jarsContract.accountId, '120')],
    [400.1, topUp('350')],
  ];
  // What the rows leave unexplained. The fixed ones come to 4234.1; claims and interest add to
  // that, and jar deposits with their fees take away.
  const rest =
    roziv.toUnits(balancesOf(world, me).ROZIV!) - sum(events.map(([, event]) => movedBy(me, event)));
  // The difference becomes a top-up 8.3 days ago, so that all rows together give exactly the
  // current balance.
  addPast(world, me, [...events, [8.3, topUp(roziv.toDecimal(rest))]]);
}
