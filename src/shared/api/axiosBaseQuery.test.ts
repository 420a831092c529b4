import { loadCore } from 'src/testing/loadCore';
import { startServer, type Answer, type ReceivedRequest } from 'src/testing/startServer';

const signInAnswer = (token: string) => ({
  data: { authentication_token: token, account_id: 'ann.near', public_key: 'ed25519:a', network: 'testnet' },
  meta: { config: { feature_x: 1 } },
});

describe('requests to the wallet server', () => {
  let respond: (request: ReceivedRequest) => Answer;
  let server: Awaited<ReturnType<typeof startServer>>;
  let core: Awaited<ReturnType<typeof loadCore>>;
  let apis: typeof import('./appApi') & typeof import('./authenticationApi');

  beforeAll(async () => {
    server = await startServer((request) => respond(request));
    core = await loadCore({ apiHost: server.address });
    apis = { ...(await import('./appApi')), ...(await import('./authenticationApi')) };
  });
  afterAll(() => server.close());

  const signIn = async (token: string) => {
    respond = () => ({ body: signInAnswer(token) });
    const request = { public_key: 'ed25519:a', signature: 's', network: 'testnet' as const };
    await core.store.dispatch(apis.authenticationApi.endpoints.authenticate.initiate(request)).unwrap();
  };
  const getAccount = () =>
    core.store.dispatch(apis.appApi.endpoints.getAccount.initiate(undefined, { forceRefetch: true }));
  const lastRequest = () => server.requests.at(-1)!;
  const token = () => core.store.getState().session.session?.authentication_token;

  it('carry the token of the session, and none without one', async () => {
    respond = () => ({ body: { data: {}, meta: {} } });
    await getAccount();
    expect(lastRequest().url).toBe('/wallet/api/v1/accounts/me.json');
    expect(lastRequest().headers).not.toHaveProperty('authentication-token');
    const deviceId = lastRequest().headers['device-id'];

    const start = Date.now();
    await signIn('first');
    expect(Date.now() - start).toBeGreaterThanOrEqual(990);

    await getAccount();
    expect(lastRequest().headers).toMatchObject({ 'authentication-token': 'first', 'device-id': deviceId });
    expect(lastRequest().headers.timezone).toMatch(/^\d+-\d\d-\d\dT\d\d:\d\d:\d\d[+-]\d\d:\d\d;;.+/);
  });

  it('give what the server says: data, nothing, or its error', async () => {
    respond = () => ({ body: undefined });
    expect(await getAccount()).toMatchObject({ isSuccess: true, data: null });
    respond = () => ({ status: 422, body: { errors: [{ code: 'x' }] } });
    expect(await getAccount()).toMatchObject({ error: { errors: [{ code: 'x' }] } });
  });

  it('are not answered by whatever stands between the app and the server', async () => {
    respond = () => ({ status: 502, body: '<html>Bad gateway</html>' });
    expect(await getAccount()).toMatchObject({ error: expect.stringMatching(/status code 502/) });
    respond = () => ({ body: '<html>Welcome to our hotel</html>' });
    expect(await getAccount()).toMatchObject({ error: 'Error: Network request failed' });
  });

  it('keep what a user typed one part of the path', async () => {
    respond = () => ({ body: { data: {} } });
    const query = apis.authenticationApi.endpoints.getFastauthAccountByUsername;
    await core.store.dispatch(query.initiate({ username: '../me?x=1#', network: 'testnet' }));
    expect(lastRequest().url).toBe(
      '/wallet/api/v1/fast_auth/accounts/..%2Fme%3Fx%3D1%23.json?network=testnet',
    );
    await core.store.dispatch(apis.appApi.endpoints.getAccountPreviews.initiate([]));
    expect(lastRequest().url).toBe('/wallet/api/v1/account_previews.json?types=');
  });

  it('log out when the server refuses the session that is in force, not a former one', async () => {
    await signIn('old');
    respond = () => ({ status: 452, body: { errors: [] }, delay: 1500 });
    const late = getAccount();
    await new Promise((resolve) => setTimeout(resolve, 100));
    await signIn('new');
    await late;
    expect(token()).toBe('new');

    respond = () => ({ status: 452, body: { errors: [] } });
    await getAccount();
    expect(token()).toBeUndefined();
    expect(core.store.getState().config.features).toEqual({});
  });

  it('mark an update as required when the server no longer serves this build', async () => {
    respond = () => ({ status: 450, body: { errors: [] } });
    await getAccount();
    expect(core.store.getState().system.appUpdateRequireHard).toBe(true);
  });
});
