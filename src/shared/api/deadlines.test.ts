import { startWallet } from 'src/testing/startWallet';

const DEADLINE = 500;
jest.mock('src/shared/chain/patience', () => {
  const actual = jest.requireActual<typeof import('src/shared/chain/patience')>('src/shared/chain/patience');
  return {
    ...actual,
    DEADLINE: 500,
    inTime: (answer: Promise<unknown>, time = 500) => actual.inTime(answer, time),
  };
});

it('a read without an answer fails, and a change is waited for', async () => {
  const { sandbox, store, control } = await startWallet();
  const { FRESH } = await import('./fresh');
  const { appApi } = await import('./appApi');
  const { getAccount } = await import('src/shared/chain/account');
  const { getLessons, acceptQuest } = await import('src/Learn/store/learnRequests');
  const chain = await getAccount(store.getState());
  const readings: [string, () => Promise<unknown>][] = [
    ['accounts/me', () => store.dispatch(appApi.endpoints.getAccount.initiate(undefined, FRESH)).unwrap()],
    ['lessons.json', () => store.dispatch(getLessons({})).unwrap()],
    ['/near/', () => chain.state()],
  ];
  for (const [match, read] of readings) {
    await read();
    await control('POST answers', { match, delayMs: 10 * DEADLINE, times: 9 });
    await expect(read()).rejects.toBeDefined();
  }

  await control('POST answers', {
    match: 'accepted.json',
    delayMs: 2 * DEADLINE,
    status: 422,
    body: { errors: [{ code: 'late' }] },
  });
  expect(await store.dispatch(acceptQuest({ id: 1 }))).toMatchObject({
    payload: { errors: [{ code: 'late' }] },
  });
  sandbox.close();
});
