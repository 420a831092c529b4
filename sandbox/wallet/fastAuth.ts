import { randomUUID } from 'node:crypto';
import type {
  AddKeyRequest,
  AddKeyState,
  CreateAccountRequest,
  ExistingAccount,
  FastAuthAccount,
} from '../../src/shared/api/authenticationApi';
import { readSignedDelegate, relay } from '../chain/relay';
import { sendNewcomer } from '../identity/dialogs';
import { identityOf, type Identity } from '../identity/identities';
import { accountLinkedTo, linkIdentity, opensAnotherWallet, providersOf } from '../identity/linkedAccounts';
import { recoveryKeyOf } from '../mpc';
import { checkNetwork } from '../near/networks';
import { fields, Refusal } from '../server/endpoint';
import { worldState, type World } from '../world/World';
import { accountRecords, findUser } from './accountRecords';
import { isProven } from './authentications';
import { forEveryone } from './endpoints';
import { keyAddedBy } from './keyAdditions';
import { identify } from './sessions';
import { holdsFirstPhrase, newRecord } from './wallets';

/** Names of people who use the companion app and have not opted into crypto. */
export const usersWithoutWallet = worldState(() => new Set<string>());

/** The accounts made with Google or Apple. */
const fastAuthAccounts = worldState(() => new Set<string>());

/** The wallet that the person's sign-in opens, or else one that was made with the same e-mail address. */
const findAccountId = (world: World, identity: Identity) =>
  accountLinkedTo(world, identity) ??
  [...accountRecords(world).values()].find(({ email }) => email === identity.email)?.account_id;

/** The name before the "@", with a number if somebody has it. */
function freeUsername(world: World, email: string): string {
  const name = email.split('@')[0]!;
  let number = 1;
  const numbered = () => (number > 1 ? `${name}${number}` : name);
  while (findUser(world, numbered())) number++;
  return numbered();
}

/** A request that is pending holds what carries it out. */
const keyAdditions = worldState(() => new Map<string, AddKeyState | (() => AddKeyState)>());

/** While they are held, requests to add a key stay pending. */
export const keyAdditionSettings = worldState(() => ({ isHeld: false }));

function advance(world: World, id: string): AddKeyState | undefined {
  const request = keyAdditions(world).get(id);
  if (typeof request !== 'function') return request;
  if (keyAdditionSettings(world).isHeld) return 'pending';
  const state = request();
  keyAdditions(world).set(id, state);
  return state;
}

export const fastAuth = [
  forEveryone('GET fast_auth/accounts/:username.json', ({ world, parts, query }): FastAuthAccount => {
    checkNetwork(query.get('network'));
    const user = findUser(world, parts.username);
    return {
      user_exists: Boolean(user) || usersWithoutWallet(world).has(parts.username.toLowerCase()),
      account_exists: Boolean(user && world.chain.head.state.has(user.account_id)),
      account_fast_auth: Boolean(user && fastAuthAccounts(world).has(user.account_id)),
      account_original_seed_phrase_active: Boolean(user && holdsFirstPhrase(world, user.account_id)),
    };
  }),

  forEveryone('GET fast_auth/existing_accounts.json', (request): ExistingAccount => {
    const { world, query } = request;
    checkNetwork(query.get('query[network]'));
    const identity = identityOf(world, query.get('query[firebase_token]') ?? '');
    const account_id = findAccountId(world, identity);
    // Whoever is signed in asks because of a Magic Key.
    const userId = identify(request);
    if (userId && opensAnotherWallet(world, identity, userId)) sendNewcomer(world);
    return {
      account_exists: account_id !== undefined,
      fast_auth: fastAuthAccounts(world).has(account_id ?? ''),
      account_id,
      authentication_providers: providersOf(world, account_id),
      account_original_seed_phrase_active: holdsFirstPhrase(world, account_id ?? ''),
    };
  }),

  forEveryone('POST fast_auth/accounts.json', ({ world, body }) => {
    const request = fields<CreateAccountRequest>(
      body,
      'public_key',
      'signature',
      'account_id',
      'firebase_token',
    );
    checkNetwork(request.network);
    if (!isProven(request)) throw new Refusal(422, 'invalid_signature', 'Invalid signature');
    const identity = identityOf(world, request.firebase_token);
    const recoveryKey = recoveryKeyOf(identity.uid).getPublicKey();
    const accountId = Buffer.from(recoveryKey.data).toString('hex');
    if (request.account_id !== accountId) throw new Refusal(422, 'invalid_account_id');
    // Another sign-in may have taken this person's place in the wallet that they have made.
    const isTaken = accountLinkedTo(world, identity) || accountRecords(world).has(accountId);
    if (isTaken) throw new Refusal(409, 'account_exists', 'Account already exists');

    world.chain.openAccount(accountId, recoveryKey.toString());
    fastAuthAccounts(world).add(accountId);
    linkIdentity(world, identity, accountId);
    const username = freeUsername(world, identity.email);
    accountRecords(world).set(accountId, { ...newRecord(accountId, username), email: identity.email });
  }),

  forEveryone('POST fast_auth/keys.json', ({ world, body }) => {
    const request = fields<AddKeyRequest>(body, 'signed_delegate_action', 'account_id', 'network');
    checkNetwork(request.network);
    const signed = readSignedDelegate(request.signed_delegate_action);
    if (signed?.delegateAction.senderId !== request.account_id)
      throw new Refusal(422, 'invalid_delegate_action');
    // A device key or a recovery key: whichever it is, nothing else is relayed.
    keyAddedBy(signed);
    const id = randomUUID();
    keyAdditions(world).set(id, () => (relay(world.chain, signed).failed ? 'failed' : 'completed'));
    advance(world, id);
    return { id };
  }),

  forEveryone('GET fast_auth/keys/:id.json', ({ world, parts }) => {
    const state = advance(world, parts.id);
    if (!state) throw new Refusal(404, 'not_found');
    return { state };
  }),
];
