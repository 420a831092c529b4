/*
 * Keeps one list per account of the ways to sign in to it or recover it, and serves that list to
 * the wallet. The relayer operations only build the transactions that add or delete a key and note
 * the key in quoted. Reading the list then compares those notes with the chain: a requested phrase
 * appears once its key is on the account, and a method goes once its requested removal has
 * happened. Adding a method through the endpoint needs its key to be on the account already.
 */
import { actions, PublicKey } from 'near-api-js';
import type { AuthenticationMethod, NewMethod } from '../../../src/Dashboard/store/security/securityApi';
import { sendNewcomer } from '../../identity/dialogs';
import { identities, identityOf, type Identity } from '../../identity/identities';
import { linkIdentity, opensAnotherWallet, unlinkIdentity } from '../../identity/linkedAccounts';
import { recoveryKeyOf } from '../../mpc';
import { transaction, type Operations, type Order } from '../../relayer/operations';
import { fields, Refusal } from '../../server/endpoint';
import { forUser } from '../../wallet/endpoints';
import { firstKeys } from '../../wallet/wallets';
import { daysFromNow } from '../../world/time';
import { accountState, type World } from '../../world/World';

/**
 * An account that the chain head doesn't know gives false, not an error.
 */
const isOnAccount = (world: World, accountId: string, key = '') =>
  world.chain.head.state.get(accountId)?.keys.has(key) ?? false;

/**
 * Phrases and sign-ins carry their key in different fields. Reading both through here lets the
 * list compare methods of either kind.
 */
const keyOf = (method: AuthenticationMethod) => method.public_key ?? method.recovery_public_key ?? '';
const recoveryKeyText = ({ uid }: Identity) => recoveryKeyOf(uid).getPublicKey().toString();

const phrase = (public_key: string, original = false) =>
  ({ type: 'seed_phrase', name: 'Seed phrase', original, public_key }) as const;

/**
 * Whatever isn't Apple is listed as Google.
 */
const magicKey = (identity: Identity) =>
  ({
    type: identity.provider === 'apple' ? 'apple' : 'google',
    name: identity.provider === 'apple' ? 'Apple' : 'Google',
    recovery_public_key: recoveryKeyText(identity),
  }) as const;

type Description = Omit<AuthenticationMethod, 'id' | 'created_at'>;

/** One account's list. It begins with what the account was made with: a phrase, or a Google or Apple sign-in. */
class Methods {
  private list: AuthenticationMethod[] = [];
  /**
   * Ids count up from 1 and aren't used again after a removal, so an old id can't come to mean
   * another method.
   */
  private lastId = 0;
  /** The keys that the relayer was asked to add or delete: the chain tells whether it has. */
  readonly quoted = { additions: new Set<string>(), removals: new Set<string>() };

  constructor(
    private readonly world: World,
    private readonly accountId: string,
  ) {
    const firstKey = firstKeys(world).get(accountId);
    if (firstKey) this.add(phrase(firstKey, true));
    for (const identity of identities(world).values()) {
      // A sign-in is listed from the start only if its recovery key is on the account at that
      // moment.
      if (isOnAccount(world, accountId, recoveryKeyText(identity))) this.add(magicKey(identity));
    }
  }

  read(): AuthenticationMethod[] {
    const has = (key: string) => isOnAccount(this.world, this.accountId, key);
    // Quoted keys stay in the set, so this repeats at each read; add finds the key listed and
    // changes nothing.
    for (const key of this.quoted.additions) if (has(key)) this.add(phrase(key));
    // remove puts a new array in place of the list, so this loop goes on over the old one and
    // skips nothing.
    for (const method of this.list) {
      // Both conditions count: a key whose deletion hasn't run yet keeps its method listed, and so
      // does a key that left the account without a request.
      if (this.quoted.removals.has(keyOf(method)) && !has(keyOf(method))) this.remove(method);
    }
    return this.list;
  }

  /** A key is listed once. */
  add(description: Description): AuthenticationMethod {
    const now = daysFromNow(this.world, 0);
    const method = { id: this.lastId + 1, created_at: now, last_used_at: now, ...description };
    const listed = this.list.find((other) => keyOf(other) === keyOf(method));
    if (listed) return listed;
    // The id is used up only here, so a duplicate costs none.
    this.lastId++;
    this.list = [...this.list, method];
    return method;
  }

  remove(method: AuthenticationMethod): void {
    this.list = this.list.filter((other) => other !== method);
    // A phrase has no recovery_public_key, so no identity matches it and only sign-ins get
    // unlinked.
    for (const identity of identities(this.world).values()) {
      if (recoveryKeyText(identity) === method.recovery_public_key) unlinkIdentity(this.world, identity);
    }
  }
}

export const methodsOf = accountState((world, accountId) => new Methods(world, accountId));

function addMethod(world: World, accountId: string, added: NewMethod): AuthenticationMethod {
  const methods = methodsOf(world, accountId);
  const key = added.kind === 'seed_phrase' ? added.meta.public_key : added.meta.recovery_public_key;
  if (!isOnAccount(world, accountId, key))
    throw new Refusal(422, 'unknown_key', 'The account has no such key');

  if (added.kind === 'seed_phrase') {
    // A new phrase clears out phrases whose keys have left the account, even where no removal was
    // quoted for them.
    for (const old of methods.read()) {
      if (old.type === 'seed_phrase' && !isOnAccount(world, accountId, old.public_key)) methods.remove(old);
    }
    return methods.add(phrase(key));
  }

  const identity = identityOf(world, added.meta.firebase_token);
  // The token must come from the named provider and lead to the very key that was found on the
  // account, or the list would pair one person's sign-in with another key.
  if (identity.provider !== added.kind || recoveryKeyText(identity) !== key)
    throw new Refusal(422, 'wrong_identity');
  if (opensAnotherWallet(world, identity, accountId)) {
    sendNewcomer(world);
    throw new Refusal(409, 'identity_taken', 'This sign-in already opens another wallet');
  }
  // Linking waits until the checks have passed, so a refusal leaves the links as they were.
  linkIdentity(world, identity, accountId);
  return methods.add(magicKey(identity));
}

export const authenticationMethods = [
  forUser('GET security/authentication_methods', ({ world, user }) =>
    methodsOf(world, user.account_id).read(),
  ),

  forUser('POST security/authentication_methods', ({ world, user, body }) => {
    const { authentication_method } = fields<{ authentication_method: unknown }>(
      body,
      'authentication_method',
    );
    return addMethod(world, user.account_id, fields<NewMethod>(authentication_method, 'kind', 'meta'));
  }),

  forUser('DELETE security/authentication_methods/:id', ({ world, user, parts }) => {
    const methods = methodsOf(world, user.account_id);
    const method = methods.read().find(({ id }) => String(id) === parts.id);
    if (!method) throw new Refusal(404, 'not_found');
    // read has just dropped the methods whose removal reached the chain, so the one that counts as
    // last is the last that still works on the list.
    if (methods.read().length === 1)
      throw new Refusal(422, 'last_method', 'The last method can’t be removed');
    methods.remove(method);
  }),
];

type KeyChange = 'add_seed_phrase' | 'remove_seed_phrase' | 'remove_magic_key';

const changeKey =
  (kind: 'additions' | 'removals') =>
  ({ world, user: { account_id }, entity }: Order<KeyChange>) => {
    const { public_key } = fields<typeof entity>(entity, 'public_key');
    // Parsed before the key is noted: a malformed key throws here and never gets into quoted.
    const key = PublicKey.fromString(public_key);
    // Noted when the transaction is made, not when it runs. If it is never sent, the chain doesn't
    // change and read leaves the list alone.
    methodsOf(world, account_id).quoted[kind].add(public_key);
    return [
      transaction(account_id, kind === 'additions' ? actions.addFullAccessKey(key) : actions.deleteKey(key)),
    ];
  };

export const keyOperations: Operations = {
  add_seed_phrase: changeKey('additions'),
  remove_seed_phrase: changeKey('removals'),
  remove_magic_key: changeKey('removals'),
};
