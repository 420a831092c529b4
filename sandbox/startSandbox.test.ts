/*
 * Starts a sandbox on a free port before each test, with a tiny built app in a temporary
 * directory, and exercises it over HTTP as the app would. Tests arrange the world through
 * `control`, then call wallet, chain and file addresses with fetch or near-api-js. What they plan,
 * log or change lives in that sandbox's own world, so nothing carries over to the next test. Some
 * tests also look straight into `sandbox.world` to compare it with what the answers tell.
 */
import { mkdtempSync, mkdirSync, writeFileSync } from 'node:fs';
import { request } from 'node:http';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { Account, JsonRpcProvider, KeyPairSigner } from 'near-api-js';
import { keyFromPhrase } from './chain/keyPairs';
import { demoWallet } from './createWorld';
import { startSandbox, type Sandbox } from './startSandbox';
import type { Wallet } from './wallet/wallets';

/**
 * The 32 hex digits between "-" and "." make the static file server take this for a hashed name;
 * with fewer than 16 it would answer "no-cache" instead of "immutable".
 */
const HASHED = '_expo/static/js/web/index-0123456789abcdef0123456789abcdef.js';
const SCRIPT = 'console.log("Roziv");'.repeat(100);

function buildApp(): string {
  const directory = mkdtempSync(join(tmpdir(), 'app-'));
  mkdirSync(join(directory, '_expo/static/js/web'), { recursive: true });
  // In a replacement string of String.replace, "$&" stands for the matched text. The page test
  // expects this title back unchanged, so it notices when the page's own text is taken for such a
  // pattern.
  writeFileSync(join(directory, 'index.html'), '<html><head><title>$&</title></head><body></body></html>');
  writeFileSync(join(directory, HASHED), SCRIPT);
  return directory;
}

let sandbox: Sandbox;
beforeEach(async () => {
  sandbox = await startSandbox({ appDirectory: buildApp(), settings: { isE2E: true } });
});
// Closing also ends connections that fetch keeps open, which would otherwise hold the server up.
afterEach(() => sandbox.close());

/**
 * Splits the route at its space: "POST answers" becomes a POST to /control/answers, and "GET "
 * asks for /control/ itself. Without a body, JSON.stringify gives undefined and fetch sends none.
 * The status isn't checked, so a refusal comes back as its JSON.
 */
async function control<Answer = Record<string, unknown>>(route: string, body?: unknown): Promise<Answer> {
  const [method, path] = route.split(' ');
  const answer = await fetch(`${sandbox.url}/control/${path}`, { method, body: JSON.stringify(body) });
  return (await answer.json()) as Answer;
}

describe('planned answers', () => {
  const config = () =>
    fetch(`${sandbox.url}/wallet/api/v1/config.json`, {
      method: 'POST',
      body: '{"wallet.user_has_telegram_app":false}',
    });

  it('come late, wrong or never, as often as planned', async () => {
    // All three plans match the line of `config()`, and the oldest one that matches is used first.
    // Requests 1 and 2 therefore get the 503, request 3 is late, request 4 is dropped and request
    // 5 gets the real answer.
    await control('POST answers', {
      match: 'config.json',
      status: 503,
      body: { errors: [{ code: 'busy' }] },
      times: 2,
    });
    await control('POST answers', { match: 'POST /wallet', delayMs: 150 });
    await control('POST answers', { match: 'config', drop: true });
    // Two requests, one read for its status and one for its body, use up both times of the first
    // plan.
    expect([(await config()).status, await (await config()).json()]).toEqual([
      503,
      { errors: [{ code: 'busy' }] },
    ]);
    const start = Date.now();
    expect((await config()).status).toBe(200);
    // Ten milliseconds less than planned, as timers and Date.now round differently.
    expect(Date.now() - start).toBeGreaterThanOrEqual(140);
    await expect(config()).rejects.toThrow();
    expect((await config()).status).toBe(200);
  });

  it('can be lost for a payment that was made', async () => {
    // A plan without `times` is used up by one request, so a repeated attempt would get through
    // and the transfer would not fail.
    const provider = new JsonRpcProvider({ url: `${sandbox.url}/near/testnet` }, { retries: 1 });
    const account = new Account(
      demoWallet.accountId,
      provider,
      new KeyPairSigner(keyFromPhrase(demoWallet.phrase)),
    );
    // NEAR counts in units of 10^-24, so this sends exactly 1 NEAR.
    const send = () => account.transfer({ receiverId: 'maya.roziv.near', amount: 10n ** 24n });

    // Without `carriedOut` the real reply is never asked for, so the transfer doesn't happen and
    // the balance stays at 0.4.
    await control('POST answers', { match: 'send_tx', drop: true });
    await expect(send()).rejects.toThrow();
    expect((await control('GET balances/maya.roziv.near')).NEAR).toBe('0.4');

    // Now the transfer is carried out before its answer is thrown away: the sender sees a failure
    // as before, yet the balance rises from 0.4 to 1.4.
    await control('POST answers', { match: 'send_tx', drop: true, carriedOut: true });
    await expect(send()).rejects.toThrow();
    expect((await control('GET balances/maya.roziv.near')).NEAR).toBe('1.4');
  });
});

it('lets servers be far away, but not what steers them or lies on the phone', async () => {
  // With a single value every journey takes half of it: 150 ms there and 150 ms back.
  await control('PATCH network', { latency: [300] });
  const time = async (path: string) => {
    const start = Date.now();
    await fetch(`${sandbox.url}/${path}`);
    return Date.now() - start;
  };
  expect(await time('wallet/api/v1/accounts/me.json')).toBeGreaterThanOrEqual(290);
  // The quicker of two tries counts, so that one slow start doesn't fail the test; with latency
  // both would take about 300 ms.
  expect(Math.min(await time('control/clock'), await time('control/clock'))).toBeLessThan(250);
  expect(Math.min(await time(HASHED), await time(HASHED))).toBeLessThan(250);
});

it('makes a wallet with balances and a phrase that opens it', async () => {
  const balances = { ROZIV: '0.000000000000000001', USDT: '12.5', NEAR: '0' };
  const { accountId, phrase } = await control<Wallet>('POST wallets', { username: 'ida', balances });
  expect(await control(`GET balances/${accountId}`)).toEqual(balances);
  const key = keyFromPhrase(phrase).getPublicKey().toString();
  // Looks into the chain's state, because the phrase opens the account only if its key is
  // registered there.
  expect(sandbox.world.chain.head.state.get(accountId)!.keys.has(key)).toBe(true);
});

it('tells how it is steered', async () => {
  expect(await control('GET ')).toMatchObject({
    'POST clock': expect.stringContaining('advanceMs'),
    'POST jars/:account': expect.stringContaining('productId'),
  });
});

it('moves time and the chain with it, and begins anew when told', async () => {
  const { height } = sandbox.world.chain.head;
  // An hour has 3600 seconds and must bring more than 3500 blocks, so the chain makes about one
  // block a second.
  await control('POST clock', { advanceMs: 3600_000 });
  expect(sandbox.world.chain.head.height).toBeGreaterThan(height + 3500);
  await control('PATCH flags', { feature_lottery: true });
  await control('POST journal', [
    { service: 'analytics', call: 'event' },
    { service: 'ads', call: 'show' },
  ]);
  expect(await control('GET journal?service=ads')).toEqual([{ service: 'ads', call: 'show' }]);

  expect((await control('POST reset')).phrase).toBe(demoWallet.phrase);
  expect(await control('GET flags')).not.toHaveProperty('feature_lottery');
  expect(await control('GET journal')).toEqual([]);
  // The new world has a new clock, so the added hour is gone; the second allows for time passing
  // between both readings.
  expect((await control('GET clock')).now).toBeLessThan(Date.now() + 1000);
});

it('notes what the app asks for', async () => {
  const headers = { 'Device-Id': 'd1' };
  await fetch(`${sandbox.url}/wallet/api/v1/accounts/me.json?a=1`, { headers });
  await new JsonRpcProvider({ url: `${sandbox.url}/near/mainnet` }).viewAccount({
    accountId: demoWallet.accountId,
  });
  // The list must match as a whole, so the control requests must not be in it. Node writes header
  // names in lower case, and the 401 comes from asking without a token.
  expect(await control('GET requests')).toEqual([
    expect.objectContaining({
      line: 'GET /wallet/api/v1/accounts/me.json',
      query: { a: '1' },
      headers: expect.objectContaining({ 'device-id': 'd1' }),
      status: 401,
    }),
    expect.objectContaining({ line: 'POST /near/mainnet query view_account', status: 200 }),
  ]);
});

describe('the app', () => {
  const get = (path: string, headers?: Record<string, string>) =>
    fetch(`${sandbox.url}/${path}`, { headers });

  it('gets its page at every address of its own, told where the servers are', async () => {
    // Written into the page as it stands, this value would end the inline script early.
    await control('PATCH settings', { supportEmail: '</script><b>' });
    for (const path of ['', 'login/abc', '?gallery=Button']) {
      const page = await (await get(path)).text();
      const [, script] = /<head><script>(.*?)<\/script><title>\$&<\/title>/.exec(page) ?? [];
      const window: { rozivSettings?: object } = {};
      // Runs the script with a `window` of its own, so that the settings are compared as the app
      // would read them, not in their escaped form.
      new Function('window', script!)(window);
      expect(window.rozivSettings).toMatchObject({
        apiHost: sandbox.url,
        isE2E: true,
        journalUrl: `${sandbox.url}/control/journal`,
        supportEmail: '</script><b>',
      });
    }
  });

  // For "identity" the file goes out unpacked and without the header; fetch unpacks the other two,
  // so the text is the same for all.
  it.each(['br', 'gzip', 'identity'])('gets hashed files for good, packed as %s', async (encoding) => {
    const answer = await get(HASHED, { 'Accept-Encoding': encoding });
    expect(answer.headers.get('content-encoding')).toBe(encoding === 'identity' ? null : encoding);
    expect(answer.headers.get('cache-control')).toContain('immutable');
    expect(await answer.text()).toBe(SCRIPT);
  });

  it('gets nothing from outside its directory', async () => {
    // fetch would tidy up the path by itself.
    const status = (path: string) =>
      new Promise((resolve) =>
        request(`${sandbox.url}`, { path }, (answer) => resolve(answer.resume().statusCode)).end(),
      );
    expect(await status('/missing.js')).toBe(404);
    expect(await status('/../../../../../../../etc/host.conf')).toBe(404);
    // Here the slashes are encoded, so the ".." parts show only once the server has decoded the
    // path.
    expect(await status('/..%2f..%2f..%2f..%2f..%2f..%2fetc%2fhost.conf')).toBe(404);
  });
});
