import { amountFrom, ensure, storedBy, TERA, type CallContext, type Contract } from '../../chain/contract';
import { tokens } from '../../chain/contracts';
import { fungibleToken, type TokenState } from '../../chain/contracts/fungibleToken';
import type { World } from '../../world/World';
import { priceOf } from '../portfolio/rates';

const token = fungibleToken('wrap.near', { symbol: 'wNEAR', name: 'Wrapped NEAR', decimals: 24 });

/** NEAR in the form of a token: one for one, both ways. */
export const wrappedNear = {
  ...token,
  changes: {
    ...token.changes,
    near_deposit({ balances }: TokenState, _args: object, { predecessorId, deposit, log }: CallContext) {
      ensure(deposit > 0n, 'Requires an attached deposit');
      balances.set(predecessorId, (balances.get(predecessorId) ?? 0n) + deposit);
      log(`Swapped ${deposit} near for ${deposit} ${token.accountId}`);
    },
    near_withdraw(
      { balances }: TokenState,
      args: { amount: string },
      { predecessorId, deposit, log, pay }: CallContext,
    ) {
      const amount = amountFrom(args.amount);
      const balance = balances.get(predecessorId) ?? 0n;
      ensure(deposit === 1n, 'Requires attached deposit of exactly 1 yoctoNEAR');
      ensure(balance >= amount, "The account doesn't have enough balance");
      balances.set(predecessorId, balance - amount);
      pay(predecessorId, amount);
      log(`Swapped ${amount} ${token.accountId} for ${amount} near`);
    },
  },
} satisfies Contract<TokenState>;

export const swappable = [...tokens, wrappedNear];

/** What is paid for each swap, in thousandths. */
const SHARE = 3n;

interface Prices {
  /** What a whole token costs, in billionths of a dollar, by contract. */
  prices: Map<string, { price: bigint; decimals: number }>;
}

interface SwapOrder {
  actions: [{ token_out: string; min_amount_out: string }];
}

/** Pays out the token that a transfer's message asks for, or gives the transfer back. */
export const exchange = {
  accountId: 'v2.ref-finance.near',
  initialState: (): Prices => ({ prices: new Map() }),
  views: {},
  changes: {
    ft_on_transfer(
      { prices }: Prices,
      { sender_id, amount, msg }: { sender_id: string; amount: string; msg: string },
      { predecessorId, call, log }: CallContext,
    ) {
      const [{ token_out, min_amount_out }] = (JSON.parse(msg) as SwapOrder).actions;
      const [given, wanted] = [prices.get(predecessorId), prices.get(token_out)];
      ensure(given && wanted, 'E10: unsupported token');
      const worth = amountFrom(amount) * given.price * 10n ** BigInt(wanted.decimals);
      const bought = (worth * (1000n - SHARE)) / (wanted.price * 10n ** BigInt(given.decimals) * 1000n);
      ensure(bought >= amountFrom(min_amount_out), 'E68: slippage error');
      log(`Swapped ${amount} ${predecessorId} for ${bought} ${token_out}`);
      const gas = 3n * TERA;
      return call(
        token_out,
        'ft_transfer',
        { receiver_id: sender_id, amount: String(bought) },
        { deposit: 1n, gas },
      ).callback('on_paid_out', { amount }, gas);
    },

    /** Tells the token's contract how much it has to give back. */
    on_paid_out(
      _: Prices,
      { amount }: { amount: string },
      { accountId, predecessorId, result }: CallContext,
    ) {
      ensure(predecessorId === accountId, 'Method on_paid_out is private');
      return result?.ok ? '0' : amount;
    },
  },
} satisfies Contract<Prices>;

/** Has the exchange trade at the prices that the wallet shows. */
export function updatePrices(world: World): void {
  const prices: Prices['prices'] = new Map(
    swappable.map(({ accountId, metadata: { symbol, decimals } }) => {
      const { usd } = priceOf(world, symbol === 'wNEAR' ? 'NEAR' : symbol)!;
      return [accountId, { price: BigInt(Math.round(usd * 1e9)), decimals }];
    }),
  );
  world.chain.change((state) => void (storedBy(exchange, state).prices = prices));
}

/** Enough of each token for any swap. */
export function fillExchange(world: World): void {
  world.chain.change((state) => {
    for (const contract of swappable) {
      const stock = 10n ** BigInt(contract.metadata.decimals + 7);
      storedBy(contract, state).balances.set(exchange.accountId, stock);
    }
  });
}
