/*
 * Connects the identity provider to the sign-in service over HTTP. `post` sets a deadline and
 * hands the request to `send`, which notes path, provider and status in the journal and gives the
 * answer's JSON or an error. Whichever settles first, request or deadline, decides what the caller
 * gets.
 */
import { buildSettings } from '../buildSettings';
import { record } from '../journal';
import { keyValueStore } from '../keyValueStore';
import { secureStore } from '../secureStore';
import { createIdentityProvider } from './createIdentityProvider';

/** By itself a phone may wait for an answer for ever. */
const DEADLINE = 30_000;
const NO_CONNECTION = 'Could not connect to the sign-in service';

async function send<Answer>(
  path: string,
  body: Record<string, string>,
  signal: AbortSignal,
): Promise<Answer> {
  const response = await fetch(`${buildSettings.identityUrl}/${path}`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify(body),
    signal,
  }).catch(() => {
    // A request without an answer ends here, before the journal.
    throw new Error(NO_CONNECTION);
  });
  // Neither credential nor token.
  record({
    service: 'identityProvider',
    call: path,
    details: { provider: body.provider, status: response.status },
  });
  // `fetch` rejects no 4xx or 5xx answer; without this line an error body would pass for tokens.
  if (!response.ok) throw new Error(`The sign-in service refused the request (${response.status})`);
  return response.json();
}

async function post<Answer>(path: string, body: Record<string, string>): Promise<Answer> {
  const patience = new AbortController();
  let timer: ReturnType<typeof setTimeout> | undefined;
  // On phones an abort doesn't end the reading of an answer that has begun.
  const silence = new Promise<never>((_, reject) => {
    timer = setTimeout(() => {
      reject(new Error(NO_CONNECTION));
      patience.abort();
    }, DEADLINE);
  });
  try {
    return await Promise.race([send<Answer>(path, body, patience.signal), silence]);
  } finally {
    // Otherwise the timer of a finished call would run on to the deadline.
    clearTimeout(timer);
  }
}

export const identityProvider = createIdentityProvider({ post, keyValueStore, secureStore });
