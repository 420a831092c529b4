/*
 * Answers two requests of the swap page: one lists the tokens that can be swapped, with their
 * prices and an account's balances, the other reads back from a transaction's logs what it
 * swapped. Both work from the world's chain and keep no state here.
 */
import { storedBy } from '../../chain/contract';
import { endpoint, Refusal } from '../../server/endpoint';
import { bare, type Service } from '../../server/service';
import { priceOf } from '../portfolio/rates';
import { exchange, swappable, updatePrices } from './exchange';

const near = { symbol: 'NEAR', contract: 'near', decimals: 24 };

/** What the partner's page for swaps asks its own server. The page lies in files/pages. */
export const swapPage: Service = {
  base: '/swap/',
  format: bare,
  endpoints: [
    endpoint('GET tokens', ({ world, query }) => {
      updatePrices(world);
      const { state } = world.chain.head;
      const accountId = query.get('account') ?? '';
      const listed = swappable.map((contract) => {
        const { symbol, decimals } = contract.metadata;
        // No entry and a balance of zero differ: undefined gives balance '0' with isRegistered
        // false, 0n gives '0' with isRegistered true.
        const balance = storedBy(contract, state).balances.get(accountId);
        return {
          symbol,
          contract: contract.accountId,
          decimals,
          usd: priceOf(world, symbol === 'wNEAR' ? 'NEAR' : symbol)!.usd,
          balance: String(balance ?? 0n),
          isRegistered: balance !== undefined,
        };
      });
      const own = { usd: priceOf(world, 'NEAR')!.usd, balance: String(state.get(accountId)?.amount ?? 0n) };
      return { exchange: exchange.accountId, tokens: [{ ...near, ...own, isRegistered: true }, ...listed] };
    }),

    endpoint('GET results/:hash', ({ world, parts }) => {
      const logs = world.chain.findTransaction(parts.hash)?.receipts.flatMap((receipt) => receipt.logs) ?? [];
      // exec gives null for other logs and find(Boolean) passes over them, so the first swap
      // counts. 'Swapped 5 a for 7 b' gives '5', 'a', '7' and 'b'; the amounts stay strings, which
      // keeps long numbers exact.
      const found = logs.map((log) => /^Swapped (\d+) (\S+) for (\d+) (\S+)$/.exec(log)).find(Boolean);
      if (!found) throw new Refusal(404, 'no_swap', 'This transaction has swapped nothing');
      const [, sold, tokenIn, bought, tokenOut] = found;
      return { sold, tokenIn, bought, tokenOut };
    }),
  ],
};
