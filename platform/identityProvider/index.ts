import { buildSettings } from '../buildSettings';
import { record } from '../journal';
import { keyValueStore } from '../keyValueStore';
import { secureStore } from '../secureStore';
import { createIdentityProvider, type IdentityProviderParts } from './createIdentityProvider';

/** By itself a phone may wait for an answer for ever. */
const DEADLINE = 30_000;

const post: IdentityProviderParts['post'] = async (path, body) => {
  const patience = new AbortController();
  const timer = setTimeout(() => patience.abort(), DEADLINE);
  const response = await fetch(`${buildSettings.identityUrl}/${path}`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify(body),
    signal: patience.signal,
  })
    .catch(() => {
      throw new Error('Could not connect to the sign-in service');
    })
    .finally(() => clearTimeout(timer));
  // Neither credential nor token.
  record({
    service: 'identityProvider',
    call: path,
    details: { provider: body.provider, status: response.status },
  });
  if (!response.ok) throw new Error(`The sign-in service refused the request (${response.status})`);
  return response.json();
};

export const identityProvider = createIdentityProvider({ post, keyValueStore, secureStore });
