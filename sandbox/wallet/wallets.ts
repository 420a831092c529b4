import { generateMnemonic } from '@scure/bip39';
import { wordlist } from '@scure/bip39/wordlists/english.js';
import type { AccountRecord } from '../../src/shared/api/appApi';
import type { Units } from '../../src/utils/decimal';
import { setBalances, type Balances } from '../chain/balances';
import { claim } from '../chain/contracts/claim';
import { lockup } from '../chain/contracts/lockup';
import { keyFromPhrase } from '../chain/keyPairs';
import { serviceAccounts } from '../chain/serviceAccounts';
import { Refusal } from '../server/endpoint';
import { worldState, type World } from '../world/World';
import { accountRecords } from './accountRecords';

export interface Wallet {
  phrase: string;
  accountId: string;
  username: string;
}

export const newRecord = (account_id: string, username: string): AccountRecord => ({
  account_id,
  username,
  system_accounts: {
    jars_contract_address: 'jars.roziv.near',
    claim_contract_address: claim.accountId,
    learn_account_address: serviceAccounts.learn,
  },
  tge_lockup_contract_address: lockup.accountId,
  fees_account_address: serviceAccounts.fees,
  roziv_hero_account_address: serviceAccounts.hero,
  spin_account_address: serviceAccounts.spin,
  rewards_account_address: serviceAccounts.rewards,
  fraud_check_passed: true,
  // One Roziv: more than the relayer takes for a transfer.
  relayer_nep141_transfer_reservation_amount: String(10n ** 18n) as Units,
  trade_intro_viewed: false,
});

/** By account id, the public key of the phrase that the account began with. */
export const firstKeys = worldState(() => new Map<string, string>());

/** Whether the phrase that the account began with still opens it. */
export const holdsFirstPhrase = (world: World, accountId: string): boolean =>
  world.chain.head.state.get(accountId)?.keys.has(firstKeys(world).get(accountId) ?? '') ?? false;

export const isFirstKey = (world: World, publicKey: string): boolean =>
  [...firstKeys(world).values()].includes(publicKey);

/** Makes a user with an account on the chain that the phrase opens. */
export function addWallet(
  world: World,
  username: string,
  balances: Balances = {},
  phrase = generateMnemonic(wordlist),
): Wallet {
  const accountId = `${username}.roziv.near`;
  if (accountRecords(world).has(accountId)) throw new Refusal(409, 'username_taken');
  const publicKey = keyFromPhrase(phrase).getPublicKey().toString();
  world.chain.openAccount(accountId, publicKey);
  setBalances(world, accountId, balances);
  firstKeys(world).set(accountId, publicKey);
  accountRecords(world).set(accountId, newRecord(accountId, username));
  return { phrase, accountId, username };
}
