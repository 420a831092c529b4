import type { AuthenticationProvider } from '../../src/shared/api/authenticationApi';
import { worldState, type World } from '../world/World';
import type { Identity } from './identities';

/** Which Google or Apple account opens which wallet, by the person's id at the identity provider. */
const links = worldState(() => new Map<string, { identity: Identity; accountId: string }>());

/** The wallet server's side only: the person's recovery key must be a key of the account too. */
export const linkIdentity = (world: World, identity: Identity, accountId: string) =>
  void links(world).set(identity.uid, { identity, accountId });

export const unlinkIdentity = (world: World, { uid }: Identity) => void links(world).delete(uid);

export const accountLinkedTo = (world: World, { uid }: Identity) => links(world).get(uid)?.accountId;

/** Such a sign-in can't become a Magic Key of the given account. */
export const opensAnotherWallet = (world: World, identity: Identity, accountId: string) =>
  (accountLinkedTo(world, identity) ?? accountId) !== accountId;

export const providersOf = (world: World, accountId: string | undefined): AuthenticationProvider[] =>
  [...links(world).values()]
    .filter((link) => link.accountId === accountId)
    .map(({ identity }) => ({ kind: identity.provider, meta: { firebase_user_id: identity.uid } }));
