/*
 * Keeps, for each world, who has signed in at the provider and which tokens they were given.
 * findIdentity finds or makes the person, issueTokens hands out a pair of tokens, and identityOf
 * and findByRefreshToken lead from a token back to the same person.
 */
import { randomUUID } from 'node:crypto';
import { Refusal } from '../server/endpoint';
import { worldState, type World } from '../world/World';

/** Somebody with a Google or Apple account. */
export interface Identity {
  /**
   * Drawn at random once per entry. Recovery keys and wallet links depend on it, so it must stay
   * the same while the entry lives.
   */
  uid: string;
  provider: string;
  email: string;
}

/** How long an identity token holds, in seconds. */
const LIFETIME = 3600;

export const identities = worldState(() => new Map<string, Identity>());
const idTokens = worldState(() => new Map<string, { identity: Identity; expiresAt: number }>());
const refreshTokens = worldState(() => new Map<string, Identity>());

/**
 * Lower case makes one account of an address in different spellings; the Identity keeps the first
 * spelling.
 */
const idOf = (provider: string, email: string) => `${provider}:${email.toLowerCase()}`;

export const isKnownIdentity = (world: World, provider: string, email: string) =>
  identities(world).has(idOf(provider, email));

/**
 * A later sign-in with the same address makes a new identity with another uid, and so another
 * recovery key.
 */
export const forgetIdentity = (world: World, { provider, email }: Identity) =>
  identities(world).delete(idOf(provider, email));

/** Any e-mail address opens an account with the provider, the same one each time. */
export function findIdentity(world: World, provider: string, email: string): Identity {
  const id = idOf(provider, email);
  const identity = identities(world).get(id) ?? { uid: randomUUID(), provider, email };
  identities(world).set(id, identity);
  return identity;
}

export function issueTokens(world: World, identity: Identity) {
  const id_token = `id-${randomUUID()}`;
  const refresh_token = `refresh-${randomUUID()}`;
  idTokens(world).set(id_token, { identity, expiresAt: world.clock.now() + LIFETIME * 1000 });
  refreshTokens(world).set(refresh_token, identity);
  return { id_token, refresh_token, expires_in: LIFETIME };
}

export const findByRefreshToken = (world: World, token: string) => refreshTokens(world).get(token);

/** Whom an identity token names. */
export function identityOf(world: World, idToken: string): Identity {
  const token = idTokens(world).get(idToken);
  if (!token || world.clock.now() >= token.expiresAt) {
    throw new Refusal(401, 'firebase_token_incorrect', 'The identity token is not valid');
  }
  return token.identity;
}
