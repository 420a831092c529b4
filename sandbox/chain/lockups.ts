import { FungibleToken } from 'near-api-js/tokens';
import type { World } from '../world/World';
import { lockup, type LockupState } from './contracts/lockup';
import { rozivToken } from './contracts/rozivToken';
import type { TokenState } from './contracts/fungibleToken';

const roziv = new FungibleToken(rozivToken.accountId, rozivToken.metadata);

/** Locks up tokens for an account, of which the given share is released by now and the rest over a year. */
export function addLockup({ chain, clock }: World, owner: string, amount: string, released: number): void {
  const total = roziv.toUnits(amount);
  const year = 365 * 24 * 3600 * 1000;
  const from = clock.now() - (released * year) / (1 - released);
  chain.change((state) => {
    (state.get(lockup.accountId)!.contractState as LockupState).lockups.push({
      owner,
      total,
      claimed: 0n,
      from,
      until: clock.now() + year,
    });
    const { balances } = state.get(rozivToken.accountId)!.contractState as TokenState;
    balances.set(lockup.accountId, (balances.get(lockup.accountId) ?? 0n) + total);
  });
}
