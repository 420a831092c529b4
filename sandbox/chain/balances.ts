import { FungibleToken, NEAR } from 'near-api-js/tokens';
import type { World } from '../world/World';
import { tokens } from './contracts';
import type { TokenState } from './contracts/fungibleToken';
import type { ChainState } from './state';

/** Amounts as people write them, by token symbol: {"ROZIV": "12.5", "NEAR": "3"}. */
export type Balances = Record<string, string>;

const units = new Map(
  tokens.map(({ accountId, metadata }) => [metadata.symbol, new FungibleToken(accountId, { ...metadata })]),
);

const holdersOf = (state: ChainState, { accountId }: FungibleToken) =>
  (state.get(accountId)?.contractState as TokenState).balances;

/** Gives an account exactly these amounts and registers it with their tokens. Others stay as they are. */
export function setBalances({ chain }: World, accountId: string, balances: Balances): void {
  chain.change((state) => {
    for (const [symbol, amount] of Object.entries(balances)) {
      const token = units.get(symbol);
      if (token) holdersOf(state, token).set(accountId, token.toUnits(amount));
      else if (symbol === 'NEAR') state.get(accountId)!.amount = NEAR.toUnits(amount);
      else throw new Error(`There is no token ${symbol}`);
    }
  });
}

/** What an account has, 0 of a token that it is registered with included. */
export function balancesOf({ chain }: World, accountId: string): Balances {
  const { state } = chain.head;
  const balances: Balances = { NEAR: NEAR.toDecimal(state.get(accountId)?.amount ?? 0n) };
  for (const [symbol, token] of units) {
    const amount = holdersOf(state, token).get(accountId);
    if (amount !== undefined) balances[symbol] = token.toDecimal(amount);
  }
  return balances;
}
