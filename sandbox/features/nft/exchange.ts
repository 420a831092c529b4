import type { ExchangeOrder } from '../../../src/Nft/store/records';
import { rozivToken } from '../../chain/contracts/rozivToken';
import { roziv, rozivAmount } from '../../chain/holdings';
import { sendAs, serviceAccounts } from '../../chain/serviceAccounts';
import { transfersTo } from '../../chain/transfers';
import { ftTransfer } from '../../relayer/operations';
import { fields, Refusal } from '../../server/endpoint';
import { forUser } from '../../wallet/endpoints';
import { MINUTE, SECOND } from '../../world/time';
import type { World } from '../../world/World';
import { configs } from './onboarding';
import { charge, playerOf } from './players';
import { createId } from './races';
import { plan } from './schedule';

/** What one battle coin costs, in base units of Roziv. */
const COIN = 10n ** 15n;
const LEAST_DEPOSIT = '1';
/** An order that isn't paid for by then is forgotten. */
const TIME_TO_PAY = 10 * MINUTE;

/** In whole coins, as a text. */
function readAmount(body: unknown): string {
  const { exchange_order } = fields<{ exchange_order: unknown }>(body, 'exchange_order');
  const { amount } = fields<{ amount: unknown }>(exchange_order, 'amount');
  if (typeof amount !== 'string' || !/^\d+(\.\d+)?$/.test(amount)) throw new Refusal(422, 'invalid_amount');
  return amount;
}

/** Looks every second whether the order's payment has come, and credits what was paid. */
function awaitPayment(world: World, accountId: string, memo: string): void {
  const begunAt = world.clock.now();
  const look = (time: number) => {
    const payment = transfersTo(world, serviceAccounts.hero).find(
      (transfer) => transfer.memo === memo && transfer.senderId === accountId && transfer.symbol === 'ROZIV',
    );
    if (!payment) {
      if (time < begunAt + TIME_TO_PAY) plan(world, time + SECOND, look);
      return;
    }
    const player = playerOf(world, accountId);
    player.battle_coins += Number(payment.amount / COIN);
    if (!player.deposit_limit) return;
    const left = BigInt(player.deposit_limit.roziv) - payment.amount;
    player.deposit_limit = rozivAmount(left > 0n ? left : 0n);
  };
  plan(world, begunAt + SECOND, look);
}

export const exchangeEndpoints = [
  forUser('POST battle_wallet/exchange_orders/roziv_to_bc', ({ world, user, body }): ExchangeOrder => {
    const amount = roziv.toUnits(readAmount(body));
    const { deposit_limit } = playerOf(world, user.account_id);
    if (amount < roziv.toUnits(LEAST_DEPOSIT)) throw new Refusal(422, 'amount_too_small');
    if (deposit_limit && amount > BigInt(deposit_limit.roziv))
      throw new Refusal(422, 'deposit_limit_reached');
    const memo = createId(world, 'battle_coins');
    awaitPayment(world, user.account_id, memo);
    return { memo };
  }),

  // The coins go at once, and the Roziv come.
  forUser('POST battle_wallet/exchange_orders/bc_to_roziv', ({ world, user, body }) => {
    const amount = Number(readAmount(body));
    const player = playerOf(world, user.account_id);
    if (!Number.isInteger(amount)) throw new Refusal(422, 'invalid_amount');
    if (amount < configs.bc_to_roziv_min_amount!) throw new Refusal(422, 'amount_too_small');
    if (player.onboarding_challenges_played < configs.onboarding!.challenges_to_complete)
      throw new Refusal(422, 'exchange_locked');
    charge(player, amount);
    const payout = {
      receiver_id: user.account_id,
      amount: String(BigInt(amount) * COIN),
      memo: 'battle_coins',
    };
    sendAs(world.chain, serviceAccounts.hero, rozivToken.accountId, [ftTransfer(payout)]);
  }),
];
