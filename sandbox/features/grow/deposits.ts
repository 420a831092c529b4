/*
 * Plays the server's side of the earlier deposit scheme, which lives in the world's account state
 * and not in a contract. Deposits come in only through addDeposit, from a switch or a furnished
 * world, as the app's own request for one is refused. What a deposit has earned is not stored:
 * standingOf works it out from the start and the world's time whenever one is shown or withdrawn.
 * A deposit goes from open to due to withdrawn, and only then can it be hidden.
 */
import { addMonths } from 'date-fns/addMonths';
import type { LegacyDeposit } from '../../../src/Grow/model/records';
import { rozivToken } from '../../chain/contracts/rozivToken';
import { roziv } from '../../chain/holdings';
import { sendAs, serviceAccounts } from '../../chain/serviceAccounts';
import { sum } from '../../chain/sum';
import { ftTransfer } from '../../relayer/operations';
import { fields, Refusal } from '../../server/endpoint';
import { steer } from '../../server/steer';
import { forUser } from '../../wallet/endpoints';
import { DAY, inSeconds } from '../../world/time';
import { accountState, type World } from '../../world/World';

const PROMOTIONS = 'website/assets/cefi_promo_jars';

/**
 * Rates are whole percents a year, which the yield below relies on when it turns them into a
 * BigInt.
 */
const options = [
  { name: 'The Starter', months: 3, rate: 3, picture: 'jars/90d_3apy_full' },
  { name: 'The Popular', months: 6, rate: 6, picture: 'jars/180d_6apy_full' },
  { name: 'The Rockstar', months: 12, rate: 12, picture: 'jars/365d_12apy_full' },
  { name: 'The Limited', months: 1, rate: 15, picture: `${PROMOTIONS}/the_limited_jar_filled_image@3x` },
  { name: 'Your First Jar', months: 12, rate: 15, picture: `${PROMOTIONS}/your_1st_jar_full_image@3x` },
  { name: 'Triple 15 Jar', months: 15, rate: 15, picture: `${PROMOTIONS}/triple_15_jar_full_image@3x` },
];
type Option = (typeof options)[number];

/** A jar of the earlier scheme. Times are milliseconds since the epoch. */
interface HeldDeposit {
  id: number;
  option: Option;
  principal: bigint;
  startAt: number;
  /**
   * Absent until the principal and interest are paid out. It marks the deposit as closed, and
   * stops depositedBy from counting it.
   */
  withdrawnAt?: number;
  isHidden?: boolean;
}

const deposits = accountState<HeldDeposit[]>(() => []);

/** Base units in an account's deposits that have not been withdrawn. */
export const depositedBy = (world: World, owner: string) =>
  sum(deposits(world, owner).map(({ principal, withdrawnAt }) => (withdrawnAt ? 0n : principal)));

export interface DepositScene {
  /** The name of its option. */
  name: string;
  /** Whole tokens. */
  amount: string;
  /**
   * How long ago it was started; 0 if absent.
   */
  ageDays?: number;
}

/** Ids count from 1, as those of the contract's jars do: the two meet. */
export function addDeposit(world: World, owner: string, { name, amount, ageDays = 0 }: DepositScene) {
  const option = options.find((known) => known.name === name);
  if (!option) throw new Refusal(404, 'deposit_option_not_found');
  const held = deposits(world, owner);
  // Counts withdrawn and hidden deposits too. They stay in the list, so an id is never given
  // twice.
  const id = held.length + 1;
  const startAt = inSeconds(world.clock.now() - ageDays * DAY) * 1000;
  // The latest addition goes to the front, and the app gets the list in this order.
  held.unshift({ id, option, principal: roziv.toUnits(amount), startAt });
  return { id };
}

/**
 * Simple interest by full days, which stops at the end of the term. 120 tokens at 15 % for twelve
 * months of 365 days earn 120 × 15 × 365 / 36500 = 18; after 400 days `day` is still 365, and the
 * 18 stay as they are.
 */
function standingOf({ option, principal, startAt }: HeldDeposit, now: number) {
  const endAt = addMonths(startAt, option.months).getTime();
  // Calendar months differ in length, so the days are counted from the two dates. Rounding absorbs
  // the hour that a change to or from summer time can add or take.
  const days = Math.round((endAt - startAt) / DAY);
  const isOver = now >= endAt;
  const day = isOver ? days : Math.floor((now - startAt) / DAY);
  // 36500 is 100 percent times 365 days. The division comes last and drops less than one base
  // unit; dividing earlier would lose more.
  const yieldOf = (count: number) => (principal * BigInt(option.rate * count)) / 36_500n;
  return { endAt, days, day, isOver, daily: yieldOf(1), earned: yieldOf(day) };
}

const writeOption = ({ name, picture }: Option, origin: string) => ({
  name,
  second_image: `${origin}/files/${picture}.webp`,
  available_till: null,
});

function write(deposit: HeldDeposit, origin: string, now: number): LegacyDeposit {
  const { id, option, principal, startAt, withdrawnAt } = deposit;
  const { endAt, days, day, isOver, daily, earned } = standingOf(deposit, now);
  // A withdrawal outweighs the term in `state`. Times are kept in milliseconds and written in
  // seconds. `end_at` is the end of the term once it is reached, not the moment of the withdrawal.
  return {
    id,
    state: withdrawnAt ? 'closed' : isOver ? 'withdrawal_allowed' : 'open',
    deposit_option: writeOption(option, origin),
    principal_amount: roziv.toDecimal(principal),
    annual_rate_percents: option.rate,
    start_at: startAt / 1000,
    planned_end_at: endAt / 1000,
    end_at: isOver ? endAt / 1000 : null,
    duration_months: option.months,
    duration_days: days,
    daily_yield_amount: roziv.toDecimal(daily),
    total_yield_amount: roziv.toDecimal(earned),
    current_day_number: day,
  };
}

/**
 * Looks only among the account's own deposits, so the id of another user's is answered with a 404.
 * The id comes from the path, hence the comparison as texts.
 */
function find(world: World, accountId: string, id: string): HeldDeposit {
  const deposit = deposits(world, accountId).find((held) => String(held.id) === id);
  if (!deposit) throw new Refusal(404, 'deposit_not_found');
  return deposit;
}

export const depositEndpoints = [
  forUser('GET deposits.json', ({ world, user, origin }) =>
    deposits(world, user.account_id)
      .filter(({ isHidden }) => !isHidden)
      .map((deposit) => write(deposit, origin, world.clock.now())),
  ),

  // The scheme takes no new deposits.
  forUser('GET deposit_options.json', () => []),
  forUser('POST deposits.json', () => {
    throw new Refusal(422, 'system_amount_exceeded');
  }),

  forUser('POST deposits/:id/withdraw.json', ({ world, user, parts, origin }) => {
    const deposit = find(world, user.account_id, parts.id);
    const now = world.clock.now();
    const { isOver, earned } = standingOf(deposit, now);
    // Refuses a deposit before its end, and a second payout of the same one.
    if (!isOver || deposit.withdrawnAt) throw new Refusal(422, 'withdrawal_not_allowed');
    const payout = { receiver_id: user.account_id, amount: String(deposit.principal + earned) };
    sendAs(world.chain, serviceAccounts.rewards, rozivToken.accountId, [ftTransfer(payout)]);
    // Set after the transfer, so if sending throws, the deposit is still open and can be withdrawn
    // later.
    deposit.withdrawnAt = now;
    return write(deposit, origin, now);
  }),

  forUser('PATCH deposits/:id/hide.json', ({ world, user, parts }) => {
    const deposit = find(world, user.account_id, parts.id);
    // Hiding takes a closed deposit off the user's list, but not out of the state.
    if (!deposit.withdrawnAt) throw new Refusal(422, 'deposit_not_closed');
    deposit.isHidden = true;
  }),
];

export const depositsControl = [
  steer(
    'POST deposits/:account',
    'a legacy deposit, by the name of its option: {name, amount, ageDays?}',
    ({ world, parts, body }) =>
      addDeposit(world, parts.account, fields<DepositScene>(body, 'name', 'amount')),
  ),
];
