import { randomUUID } from 'node:crypto';
import type {
  AddKeyRequest,
  AddKeyState,
  CreateAccountRequest,
  ExistingAccount,
  FastAuthAccount,
} from '../../src/shared/api/authenticationApi';
import { readSignedDelegate, relay } from '../chain/relay';
import { identityOf } from '../identity/identities';
import { recoveryKeyOf } from '../mpc';
import { checkNetwork } from '../near/networks';
import { fields, Refusal } from '../server/endpoint';
import { worldState } from '../world/World';
import { accountRecords, findUser } from './accountRecords';
import { isProven } from './authentications';
import { forEveryone } from './endpoints';
import { keyAddedBy } from './keyAdditions';
import { holdsFirstPhrase, newRecord } from './wallets';

/** The accounts made with Google or Apple, by the person's id at the identity provider. */
const accountIds = worldState(() => new Map<string, string>());

const keyAdditions = worldState(() => new Map<string, AddKeyState>());

export const fastAuth = [
  forEveryone('GET fast_auth/accounts/:username.json', ({ world, parts, query }): FastAuthAccount => {
    checkNetwork(query.get('network'));
    const user = findUser(world, parts.username);
    return {
      user_exists: Boolean(user),
      account_exists: Boolean(user && world.chain.head.state.has(user.account_id)),
      account_fast_auth: false,
      account_original_seed_phrase_active: Boolean(user && holdsFirstPhrase(world, user.account_id)),
    };
  }),

  forEveryone('GET fast_auth/existing_accounts.json', ({ world, query }): ExistingAccount => {
    checkNetwork(query.get('query[network]'));
    const identity = identityOf(world, query.get('query[firebase_token]') ?? '');
    const account_id = accountIds(world).get(identity.uid);
    const isKnown = account_id !== undefined;
    return {
      account_exists: isKnown,
      fast_auth: isKnown,
      account_id,
      authentication_providers: isKnown
        ? [{ kind: identity.provider, meta: { firebase_user_id: identity.uid } }]
        : [],
      account_original_seed_phrase_active: false,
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
    if (accountIds(world).has(identity.uid))
      throw new Refusal(409, 'account_exists', 'Account already exists');

    world.chain.openAccount(accountId, recoveryKey.toString());
    accountIds(world).set(identity.uid, accountId);
    const username = identity.email.split('@')[0]!;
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
    keyAdditions(world).set(id, relay(world.chain, signed).failed ? 'failed' : 'completed');
    return { id };
  }),

  forEveryone('GET fast_auth/keys/:id.json', ({ world, parts }) => {
    const state = keyAdditions(world).get(parts.id);
    if (!state) throw new Refusal(404, 'not_found');
    return { state };
  }),
];
