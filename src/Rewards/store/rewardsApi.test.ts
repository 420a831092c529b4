import { startWallet } from 'src/testing/startWallet';

let wallet: Awaited<ReturnType<typeof startWallet>>;
let endpoints: typeof import('./rewardsApi').rewardsApi.endpoints;
let selectors: typeof import('./rewardsSelectors');

beforeEach(async () => {
  wallet = await startWallet();
  ({ endpoints } = (await import('./rewardsApi')).rewardsApi);
  selectors = await import('./rewardsSelectors');
  await wallet.store.dispatch(endpoints.getRewardOffers.initiate());
});
afterEach(() => wallet.sandbox.close());

const cached = (id: number) => selectors.getRewardOfferById(id)(wallet.store.getState());

it('puts a single offer into the list, and keeps an id from a link within its path', async () => {
  await wallet.control('PATCH draws/101', { title: 'Renamed' });
  await Promise.all(
    ['101', '../accounts/me'].map((id) => wallet.store.dispatch(endpoints.getRewardOffer.initiate(id))),
  );

  expect(cached(101)?.title).toBe('Renamed');
  expect(await wallet.control('GET requests?match=reward_offers/..%252Faccounts%252Fme.json')).toHaveLength(
    1,
  );
});

it('keeps an entry that reads from before it know nothing of', async () => {
  const { dispatch, getState } = wallet.store;
  const unentered = { items: [cached(101)], types: {} };
  await wallet.control('POST answers', {
    match: 'reward_offers.json',
    delayMs: 1000,
    status: 200,
    body: { data: unentered },
  });
  const reads = [
    dispatch(endpoints.getRewardOffer.initiate(101)),
    dispatch(endpoints.getRewardOffers.initiate(undefined, { forceRefetch: true })),
  ];
  while ((await wallet.control<unknown[]>('GET requests?match=101.json')).length === 0);
  await dispatch(endpoints.optInReward.initiate({ id: 101, email: 'sandy@mail.example' })).unwrap();
  await Promise.all(reads);

  expect(cached(101)?.reward?.email).toBe('sandy@mail.example');
  expect(selectors.getGroupedOptInFilteredRewardOffers(getState()).prizedraw).not.toContainEqual(cached(101));
});
