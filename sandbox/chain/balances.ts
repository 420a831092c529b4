import { FungibleToken, NEAR } from 'near-api-js/tokens';
import type { World } from '../world/World';
import { storedBy } from './contract';
import { tokens } from './contracts';

/** Amounts as people write them, by token symbol: {"ROZIV": "12.5", "NEAR": "3"}. */
export type Balances = Record<string, string>;

const listed = new Map(
  tokens.map((contract) => {
    const { accountId, metadata } = contract;
    return [metadata.symbol, { contract, amounts: new FungibleToken(accountId, { ...metadata }) }];
  }),
);

/** Gives an account exactly these amounts and registers it with their tokens. Others stay as they are. */
export function setBalances({ chain }: World, accountId: string, balances: Balances): void {
  chain.change((state) => {
    for (const [symbol, amount] of Object.entries(balances)) {
      const token = listed.get(symbol);
      if (token) storedBy(token.contract, state).balances.set(accountId, token.amounts.toUnits(amount));
      else if (symbol === 'NEAR') state.get(accountId)!.amount = NEAR.toUnits(amount);
      else throw new Error(`There is no token ${symbol}`);
    }
  });
}

/** What an account has, 0 of a token that it is registered with included. */
export function balancesOf({ chain }: World, accountId: string): Balances {
  const { state } = chain.head;
  const balances: Balances = { NEAR: NEAR.toDecimal(state.get(accountId)?.amount ?? 0n) };
  for (const [symbol, { contract, amounts }] of listed) {
    const amount = storedBy(contract, state).balances.get(accountId);
    if (amount !== undefined) balances[symbol] = amounts.toDecimal(amount);
  }
  return balances;
}
