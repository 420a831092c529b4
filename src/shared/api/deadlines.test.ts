import { startWallet } from 'src/testing/startWallet';

const TIME = 500;
jest.mock('src/shared/chain/patience', () => ({
  ...jest.requireActual<object>('src/shared/chain/patience'),
  READING_TIME: 500,
}));

it('a read without an answer fails, and a change is waited for', async () => {
  const { sandbox, store, control } = await startWallet();
  const { FRESH } = await import('./fresh');
  const { appApi } = await import('./appApi');
  const { getAccount } = await import('src/shared/chain/account');
  const { getLessons, acceptQuest } = await import('src/Learn/store/learnRequests');
  const chain = await getAccount(store.getState());
  const phone = { 'wallet.user_has_telegram_app': false };
  const readings: [string, () => Promise<unknown>][] = [
    ['accounts/me', () => store.dispatch(appApi.endpoints.getAccount.initiate(undefined, FRESH)).unwrap()],
    // A post.
    ['config.json', () => store.dispatch(appApi.endpoints.getConfig.initiate(phone, FRESH)).unwrap()],
    ['lessons.json', () => store.dispatch(getLessons({})).unwrap()],
    ['/near/', () => chain.state()],
  ];
  for (const [match, read] of readings) {
    await read();
    await control('POST answers', { match, delayMs: 10 * TIME, times: 9 });
    await expect(read()).rejects.toBeDefined();
  }

  await control('POST answers', {
    match: 'accepted.json',
    delayMs: 2 * TIME,
    status: 422,
    body: { errors: [{ code: 'late' }] },
  });
  expect(await store.dispatch(acceptQuest({ id: 1 }))).toMatchObject({
    payload: { errors: [{ code: 'late' }] },
  });
  sandbox.close();
});
