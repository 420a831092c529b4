/*
 * Checks how a session is kept, renewed and ended. Most tests build providers over the same two
 * stores with a mocked `post`, whose queued answers are used up in order. The last two go through
 * the ready-made `identityProvider` and mock `fetch` instead, to cover the journal and the time
 * limit.
 */
import { readJournal } from '../journal';
import { keyValueStore } from '../keyValueStore';
import { secureStore } from '../secureStore';
import { createIdentityProvider } from './createIdentityProvider';
import { identityProvider } from './index';

const options = { accessible: 'whenUnlockedThisDeviceOnly' } as const;
const post = jest.fn();
/**
 * A new provider shares no memory with the last one, so what it knows must come from the stores.
 */
const restart = () => createIdentityProvider({ post, keyValueStore, secureStore });

/**
 * The lifetime is in seconds. The number tells in an assertion which renewal a token came from.
 */
const tokens = (number: number, lifetime = 3600) => ({
  id_token: `id-${number}`,
  refresh_token: `refresh-${number}`,
  expires_in: lifetime,
});
const signedIn = { uid: 'u1', email: 'ada@example.com', ...tokens(1) };

// The stores outlive each test, and a session left in them would sign the next one in.
afterEach(() => restart().signOut());

test('the user and the token outlive a restart and end with the sign-out', async () => {
  post.mockResolvedValueOnce(signedIn);
  await restart().signIn('google', 'credential');

  const provider = restart();
  expect(provider.getCurrentUser()).toMatchObject({ uid: 'u1', email: 'ada@example.com' });
  expect(await provider.getCurrentUser()!.getIdToken()).toBe('id-1');
  // The plain store may hold the user, but neither of the tokens.
  expect(keyValueStore.getAllKeys().map(keyValueStore.getString).join()).not.toMatch(/id-1|refresh-1/);

  await provider.signOut();
  expect(restart().getCurrentUser()).toBeNull();
  expect(await secureStore.getItem('identity_session', options)).toBeNull();
});

test('a token is renewed on demand and when it has run out', async () => {
  // With 30 seconds left a token already counts as run out, so the first request for it renews.
  // The second finds `id-2` good for an hour and sends nothing; `true` forces the renewal to
  // `id-3`.
  post.mockResolvedValueOnce({ ...signedIn, ...tokens(1, 30) });
  const user = await restart().signIn('apple', 'credential');
  post.mockResolvedValueOnce(tokens(2)).mockResolvedValueOnce(tokens(3));
  expect(await user.getIdToken()).toBe('id-2');
  expect(await user.getIdToken()).toBe('id-2');
  expect(await user.getIdToken(true)).toBe('id-3');
  // The renewal has to use the refresh token that came with the last one, not that of the sign-in.
  expect(post).toHaveBeenLastCalledWith('token', { refresh_token: 'refresh-2' });
});

test('a token is renewed when the clock was set back: it may have run out long ago', async () => {
  const now = Date.now();
  // The sign-in happens a day ahead, so by the clock set back its token would seem good for 25
  // hours.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(now + 86_400_000);
  post.mockResolvedValueOnce(signedIn);
  const user = await restart().signIn('google', 'credential');
  clock.mockReturnValue(now);
  post.mockResolvedValueOnce(tokens(2));
  // Only one renewal is queued: the second call has to find the new token valid by the corrected
  // clock.
  expect([await user.getIdToken(), await user.getIdToken()]).toEqual(['id-2', 'id-2']);
  clock.mockRestore();
});

test('a renewal that ends after the sign-out brings no token back', async () => {
  post.mockResolvedValueOnce(signedIn);
  const provider = restart();
  const user = await provider.signIn('google', 'credential');
  let answer = (_tokens: unknown) => {};
  // Keeps the answer open, so that the sign-out can come between the request and its end.
  post.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  const renewal = user.getIdToken(true);
  // Lets the renewal get under way before the sign-out begins.
  await new Promise(process.nextTick);
  await provider.signOut();
  answer(tokens(2));
  await expect(renewal).rejects.toThrow();
  // The late tokens must not be stored either, or a restart would bring the session back.
  expect(await secureStore.getItem('identity_session', options)).toBeNull();
});

test('neither credential nor token reaches the journal', async () => {
  jest.spyOn(globalThis, 'fetch').mockResolvedValueOnce(new Response(JSON.stringify(signedIn)));
  await identityProvider.signIn('google', 'credential-text');
  // Compares the whole journal, so an added field or entry fails the test as well.
  expect(readJournal()).toEqual([
    { service: 'identityProvider', call: 'sign_in', details: { provider: 'google', status: 200 } },
  ]);
});

test('a sign-in fails when the connection breaks within the answer', async () => {
  jest.useFakeTimers();
  // The response itself arrives, but its body never does: the time limit has to cover the reading
  // too.
  const begun = Object.assign(new Response(), { json: () => new Promise(() => undefined) });
  jest.spyOn(globalThis, 'fetch').mockResolvedValueOnce(begun);
  // The expectation is attached before the clock moves, since the rejection comes while it
  // advances and would otherwise be unhandled.
  const signIn = expect(identityProvider.signIn('google', 'credential')).rejects.toThrow('connect');
  await jest.advanceTimersByTimeAsync(30_000);
  await signIn;
  jest.useRealTimers();
});
