/*
 * Tests the wallet server from outside: each test starts a sandbox and talks to it over HTTP.
 * `proof` signs a public key, `authenticate` trades that for a session token, and `ask` sends
 * requests with the token and unwraps the answers. Where no request brings about the state that a
 * test needs, it changes `sandbox.world` directly. Steps within a test build on one another, so
 * their order matters.
 */
import { get, type IncomingMessage } from 'node:http';
import {
  Account,
  actions,
  base64Encode,
  baseEncode,
  encodeSignedDelegate,
  KeyPair,
  KeyPairSigner,
  stringToBytes,
  type Action,
  type KeyPairEd25519,
} from 'near-api-js';
import type { AuthenticationAnswer } from '../../src/shared/api/authenticationApi';
import { balancesOf } from '../chain/balances';
import { keyFromPhrase } from '../chain/keyPairs';
import { demoWallet } from '../createWorld';
import { findIdentity } from '../identity/identities';
import { unlinkIdentity } from '../identity/linkedAccounts';
import { recoveryKeyOf } from '../mpc';
import { startSandbox, type Sandbox } from '../startSandbox';
import { addWallet } from './wallets';

const demoKey = keyFromPhrase(demoWallet.phrase);
const me = demoWallet.accountId;

let sandbox: Sandbox;
// A new sandbox for each test, so that sessions, balances and keys from one do not reach the next.
beforeEach(async () => {
  sandbox = await startSandbox();
});
afterEach(() => sandbox.close());

type Json = Record<string, unknown>;

/**
 * Takes the method and the path in one string. A path with a leading slash, such as
 * `/control/reset`, goes to the root of the sandbox, any other to the wallet API. Without a token
 * no header is sent, which the server tells apart from a wrong token.
 */
async function ask<Data = Json>(route: string, { body, token }: { body?: unknown; token?: string } = {}) {
  const [method, path] = route.split(' ');
  const headers = token ? { 'Authentication-Token': token } : undefined;
  const base = path!.startsWith('/') ? sandbox.url : `${sandbox.url}/wallet/api/v1/`;
  const answer = await fetch(base + path, { method, headers, body: JSON.stringify(body) });
  // A body of `null` is read as an empty envelope; `code` is that of the first error, and
  // undefined on success.
  const { data, meta, errors } = (await answer.json()) ?? {};
  return { status: answer.status, data: data as Data, meta: meta as Json, code: errors?.[0]?.code as string };
}

/**
 * Shows that the sender holds the private key: the signed message is the text of the public key
 * itself, including its `ed25519:` prefix, and the signature is sent in base58.
 */
const proof = (key: Pick<KeyPairEd25519, 'getPublicKey' | 'sign'>) => {
  const public_key = key.getPublicKey().toString();
  return {
    public_key,
    signature: baseEncode(key.sign(stringToBytes(public_key)).signature),
    network: 'testnet',
  };
};

const authenticate = (key: Parameters<typeof proof>[0]) =>
  ask<AuthenticationAnswer['data']>('POST authentications.json', { body: proof(key) });
const signIn = async () => (await authenticate(demoKey)).data.authentication_token;

it('signs in the holder of a key and knows the token afterwards', async () => {
  // Set before the sign-in, because the config under test comes along with its answer.
  await ask('PATCH /control/flags', { body: { feature_lottery: true } });
  const { data, meta } = await authenticate(demoKey);
  expect(data).toMatchObject({ account_id: me, network: 'testnet', onboarding_passed: false });
  // A phone finds no picture that is named without its host.
  const growthOptions = ['flex', 'fixed'].map((name) => ({
    img: `${sandbox.url}/files/growth/${name}.webp`,
  }));
  expect(meta.config).toMatchObject({ feature_lottery: true, feature_growth_options: growthOptions });

  const token = data.authentication_token;
  expect((await ask('GET accounts/me.json', { token })).data).toMatchObject({
    account_id: me,
    username: 'sandy',
  });
  // `main_flow` is the feature that decides `onboarding_passed`; the next sign-in has to report
  // it.
  await ask('POST onboardings.json', { token, body: { feature: 'main_flow', reason: 'completed' } });
  expect((await authenticate(demoKey)).data.onboarding_passed).toBe(true);
});

it('refuses a sign-in without proof, without an account or with a key of few rights', async () => {
  const stranger = KeyPair.fromRandom('ed25519');
  const limited = KeyPair.fromRandom('ed25519');
  // Puts a key on the account that may only call one contract. It belongs to an account, unlike
  // the stranger's, yet must not sign in.
  sandbox.world.chain.change((state) => {
    const permission = { allowance: null, receiverId: 'token.roziv.near', methodNames: [] };
    state.get(me)!.keys.set(limited.getPublicKey().toString(), { nonce: 1n, permission });
  });
  const code = async (body: object) => (await ask('POST authentications.json', { body })).code;

  // The public key is the demo wallet's, the signature somebody else's: each is well-formed, but
  // they do not belong together.
  expect(await code({ ...proof(demoKey), signature: proof(stranger).signature })).toBe('invalid_signature');
  // The digit 0 is not in the base58 alphabet, so this cannot even be decoded. It has to end in
  // the same refusal.
  expect(await code({ ...proof(demoKey), signature: '0' })).toBe('invalid_signature');
  expect(await code(proof(stranger))).toBe('account_not_found');
  expect(await code(proof(limited))).toBe('key_has_no_access');
  expect(await code({ public_key: 'ed25519:1' })).toBe('missing_parameter');
});

it('tells a session that never was from one that has ended', async () => {
  const token = await signIn();
  // In turn: no token, a token without the sandbox's mark, and a live one.
  const status = async (sent?: string) => (await ask('GET accounts/me.json', { token: sent })).status;
  expect([await status(), await status('made-up'), await status(token)]).toEqual([401, 401, 200]);

  await ask('DELETE /control/sessions');
  expect(await status(token)).toBe(452);
  // The app learns of it from whatever it asks first.
  expect(
    (await ask('POST config.json', { token, body: { 'wallet.user_has_telegram_app': false } })).status,
  ).toBe(452);

  const later = await signIn();
  // A reset forgets the sessions, but the token still carries the mark, so it counts as ended
  // (452) and not as unknown (401).
  await ask('POST /control/reset');
  expect(await status(later)).toBe(452);
  const latest = await signIn();
  // The token is still alive here: the version is checked before the session, so 450 wins.
  await ask('PUT /control/update_required', { body: true });
  expect(await status(latest)).toBe(450);
});

it('marks sections with something new until they are seen', async () => {
  const token = await signIn();
  const rewards = async () => (await ask('GET account_previews.json?types=rewards', { token })).data.items;
  // With no types named, all seven sections come back.
  expect((await ask('GET account_previews.json?types=', { token })).data.items).toHaveLength(7);
  expect(await rewards()).toEqual([{ type: 'rewards', no_record: true, is_different: false }]);

  // The record has to precede the news: a section without a record is not reported as different.
  await ask('POST account_previews/record.json', { token, body: { types: ['rewards'] } });
  await ask('POST /control/news/rewards');
  expect(await rewards()).toEqual([{ type: 'rewards', no_record: false, is_different: true }]);
});

it('ends a minting pause once it is acknowledged', async () => {
  const token = await signIn();
  const ravovozod_user = {
    id: '7',
    username: 'sandy',
    minting_delay_notice: false,
    minting_pause: { id: 'p1', started_at: 1 },
  };
  await ask(`PATCH /control/users/${me}`, { body: { ravovozod_user } });
  // An id other than that of the current pause is not found, and must leave the pause in place for
  // the next request.
  expect((await ask('POST minting_pauses/p2/acknowledge.json', { token })).status).toBe(404);
  expect((await ask('POST minting_pauses/p1/acknowledge.json', { token })).status).toBe(200);
  expect((await ask('GET accounts/me.json', { token })).data.ravovozod_user).not.toHaveProperty(
    'minting_pause',
  );
});

it('pays for the first answers of the questionnaire, also whoever has never held a Roziv', async () => {
  const { accountId, phrase } = addWallet(sandbox.world, 'newcomer');
  const { data } = await authenticate(keyFromPhrase(phrase));
  const body = { age_group: '26to45', gender_group: 'other', education_group: 'midl_school' };
  // Answers twice with different age groups. A reward for each would make 1 Roziv instead of 0.5.
  for (const age_group of ['26to45', '46to65'])
    await ask('PUT demographics/me.json', { body: { ...body, age_group }, token: data.authentication_token });
  expect(balancesOf(sandbox.world, accountId)).toMatchObject({ ROZIV: '0.5' });
});

it('finds people by name, whatever the name holds', async () => {
  const token = await signIn();
  const { data } = await ask('GET accounts/by_username.json?username=Maya', { token });
  expect(data).toMatchObject({ account_id: 'maya.roziv.near' });
  // The name decodes to `/../`, which must be looked up as a name and not followed as a path.
  expect((await ask('GET accounts/by_username.json?username=%2F..%2F', { token })).status).toBe(404);
  // Here the name is part of the path. Encoding turns `../me` into `..%2Fme`, a single segment
  // that the server has to decode after matching the route.
  const lookUp = async (name: string) =>
    (await ask(`GET fast_auth/accounts/${encodeURIComponent(name)}.json?network=testnet`)).data;
  expect(await lookUp('maya')).toMatchObject({
    user_exists: true,
    account_original_seed_phrase_active: true,
  });
  expect(await lookUp('../me')).toMatchObject({ user_exists: false, account_exists: false });
});

it('adds a key that the account itself has asked for', async () => {
  const added = KeyPair.fromRandom('ed25519');
  const provider = `${sandbox.url}/near/testnet`;
  const { signedDelegate } = await new Account(
    me,
    provider,
    new KeyPairSigner(demoKey),
  ).createSignedMetaTransaction({
    receiverId: me,
    actions: [actions.addFullAccessKey(added.getPublicKey())],
  });
  const signed_delegate_action = base64Encode(encodeSignedDelegate(signedDelegate));
  const add = (account_id: string) =>
    ask('POST fast_auth/keys.json', { body: { signed_delegate_action, account_id, network: 'testnet' } });

  // The action is signed by the demo account, so naming another one is refused before anything is
  // relayed, and the signed action can still be used below.
  expect((await add('maya.roziv.near')).status).toBe(422);
  const { data } = await add(me);
  expect((await ask(`GET fast_auth/keys/${data.id}.json`)).data).toEqual({ state: 'completed' });
  expect((await authenticate(added)).data.account_id).toBe(me);
  // The same signed action cannot be carried out twice. The request is accepted all the same and
  // gets an id; the failure shows in its state.
  const again = await add(me);
  expect((await ask(`GET fast_auth/keys/${again.data.id}.json`)).data).toEqual({ state: 'failed' });
});

it('takes no other action than the addition of a key to its own account, on no other network', async () => {
  const device = KeyPair.fromRandom('ed25519');
  const addDevice = actions.addFullAccessKey(device.getPublicKey());
  const account = new Account(me, `${sandbox.url}/near/testnet`, new KeyPairSigner(demoKey));
  // Sends one signed action to both endpoints that accept it and returns their statuses: sign-in
  // first, then the addition of a key. A 200 from the second means that the request was taken, not
  // that the key was added.
  const statuses = async (
    signed: Action[],
    { receiverId = me, blockHeightTtl = 100, network = 'testnet' } = {},
  ) => {
    const { signedDelegate } = await account.createSignedMetaTransaction({
      receiverId,
      actions: signed,
      blockHeightTtl,
    });
    const signed_delegate_action = base64Encode(encodeSignedDelegate(signedDelegate));
    const body = { ...proof(device), signed_delegate_action, account_id: me, network };
    return [
      (await ask('POST authentications.json', { body })).status,
      (await ask('POST fast_auth/keys.json', { body })).status,
    ];
  };

  expect(await statuses([actions.transfer(1n)])).toEqual([422, 422]);
  // A valid addition does not carry a second action along with it: exactly one is allowed.
  expect(await statuses([addDevice, actions.transfer(1n)])).toEqual([422, 422]);
  expect(await statuses([addDevice], { receiverId: 'maya.roziv.near' })).toEqual([422, 422]);
  expect(await statuses([addDevice], { network: 'devnet' })).toEqual([422, 422]);
  // A negative lifetime makes the action expire five blocks before it is signed. Only the sign-in
  // status is compared, since the other endpoint reports a failed relay through the state of the
  // request.
  expect((await statuses([addDevice], { blockHeightTtl: -5 }))[0]).toBe(422);
  // A recovery key may be added, but signs nobody in.
  expect(await statuses([actions.addFullAccessKey(KeyPair.fromRandom('ed25519').getPublicKey())])).toEqual([
    422, 200,
  ]);
  // The plain request passes, so the refusals above come from what each of them varied.
  expect(await statuses([addDevice])).toEqual([200, 200]);
});

/**
 * The identity routes lie outside the wallet API and answer without its envelope, hence no `ask`.
 */
async function signInWithGoogle(credential: string): Promise<{ uid: string; id_token: string }> {
  const body = JSON.stringify({ provider: 'google', credential });
  return (await fetch(`${sandbox.url}/identity/sign_in`, { method: 'POST', body })).json();
}

it('leaves an account as it is when the person whose Magic Key was removed asks for a new one', async () => {
  const { uid, id_token: firebase_token } = await signInWithGoogle('ann@example.com');
  // The account id is the recovery key's public key in hex: 32 bytes give 64 characters. The
  // server derives the same id and refuses any other.
  const account_id = Buffer.from(recoveryKeyOf(uid).getPublicKey().data).toString('hex');
  const create = () =>
    ask('POST fast_auth/accounts.json', { body: { ...proof(demoKey), account_id, firebase_token } });
  expect((await create()).status).toBe(200);

  const { world } = sandbox;
  const keys = () => [...world.chain.head.state.get(account_id)!.keys.keys()];
  const ownKey = { nonce: 0n, permission: 'FullAccess' } as const;
  // Replaces all keys of the account, the recovery key included, so that a second creation that
  // touched the account would show in `keys()`.
  world.chain.change((state) => void (state.get(account_id)!.keys = new Map([['own', ownKey]])));
  // Without the link the sign-in no longer leads to the account. Its record alone must now stop
  // the second creation.
  unlinkIdentity(world, findIdentity(world, 'google', 'ann@example.com'));
  expect((await create()).code).toBe('account_exists');
  expect(keys()).toEqual(['own']);
});

it('takes an identity token for an hour', async () => {
  const { id_token } = await signInWithGoogle('ann@example.com');
  const lookUp = () =>
    ask(`GET fast_auth/existing_accounts.json?query[firebase_token]=${id_token}&query[network]=testnet`);
  expect((await lookUp()).status).toBe(200);
  // Moves the sandbox's clock by 3,600,000 ms, one hour, instead of waiting. A token that has
  // reached that age is already refused.
  await ask('POST /control/clock', { body: { advanceMs: 3_600_000 } });
  expect((await lookUp()).code).toBe('firebase_token_incorrect');
});

// A request without an `Origin` passes, as does a page on localhost. A host that merely begins
// with `localhost` does not, nor does the `null` that browsers send for pages without an origin of
// their own. The last case arrives at this machine under a foreign host name.
it.each([
  [{}, 200],
  [{ origin: 'http://localhost:8081' }, 200],
  [{ origin: 'https://localhost.example.com' }, 403],
  [{ origin: 'null' }, 403],
  [{ 'sec-fetch-site': 'cross-site' }, 403],
  [{ host: 'rebound.example.com' }, 403],
])('is steered from this machine only: %j', async (headers, status) => {
  // Node's own `get` sends the headers as they are given, `Host` included.
  const answer = await new Promise<IncomingMessage>((resolve) =>
    get(`${sandbox.url}/control/requests`, { headers }, resolve),
  );
  // Only the status matters; `resume` discards the body so that the connection is not left waiting
  // for a reader.
  expect(answer.resume().statusCode).toBe(status);
});
