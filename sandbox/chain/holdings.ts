import { FungibleToken } from 'near-api-js/tokens';
import type { RozivAmount } from '../../src/utils/amounts';
import { DAY, YEAR } from '../world/time';
import type { World } from '../world/World';
import { storedBy } from './contract';
import { claim } from './contracts/claim';
import { lockup } from './contracts/lockup';
import { rozivToken } from './contracts/rozivToken';
import type { ChainState } from './state';

/** Turns whole tokens into base units and back. */
export const roziv = new FungibleToken(rozivToken.accountId, rozivToken.metadata);

/** Base units in both forms, as servers write an amount. */
export const rozivAmount = (units: bigint) =>
  ({ roziv: String(units), human: roziv.toDecimal(units) }) as RozivAmount;

/** Whole tokens in both forms. */
export const wholeRoziv = (tokens: string) => rozivAmount(roziv.toUnits(tokens));

/** Locks up tokens for an account, of which the given share is released by now and the rest in `yearsLeft`. */
export function addLockup(
  { chain, clock }: World,
  owner: string,
  amount: string,
  released: number,
  yearsLeft = 1,
): void {
  const total = roziv.toUnits(amount);
  const timeLeft = yearsLeft * YEAR;
  const from = clock.now() - (released * timeLeft) / (1 - released);
  chain.change((state) => {
    storedBy(lockup, state).lockups.push({ owner, total, claimed: 0n, from, until: clock.now() + timeLeft });
    supply(state, lockup.accountId, total);
  });
}

/** Mints tokens for an account's steps, which it can claim. */
export function mintForSteps({ chain, clock }: World, owner: string, amount: string, ageDays = 0): void {
  const at = clock.now() - ageDays * DAY;
  const minted = roziv.toUnits(amount);
  chain.change((state) => {
    storedBy(claim, state).mints.push({ owner, amount: minted, at });
    supply(state, claim.accountId, minted);
  });
}

/** Gives a contract the tokens that a scene says it holds. */
export function supply(state: ChainState, contractId: string, amount: bigint): void {
  const { balances } = storedBy(rozivToken, state);
  balances.set(contractId, (balances.get(contractId) ?? 0n) + amount);
}
