import { FRESH } from 'src/shared/api/fresh';
import { rozivApi } from 'src/shared/api/rozivApi';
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
afterEach(() => {
  jest.restoreAllMocks();
  return wallet.sandbox.close();
});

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
  const unentered = { items: [cached(101), cached(102)], types: {} };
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

it('keeps an entry that the first list knows nothing of', async () => {
  const { dispatch } = wallet.store;
  const body = { data: { items: [cached(101)], types: {} } };
  await wallet.control('POST answers', { match: 'reward_offers.json', delayMs: 1000, status: 200, body });
  dispatch(rozivApi.util.resetApiState());
  const list = dispatch(endpoints.getRewardOffers.initiate());
  await dispatch(endpoints.optInReward.initiate({ id: 101, email: 'sandy@mail.example' })).unwrap();
  await list;
  expect(cached(101)?.reward?.email).toBe('sandy@mail.example');
});

it('keeps an entry of which later reads know nothing yet, but not for ever', async () => {
  const { dispatch } = wallet.store;
  const offer = cached(101);
  await dispatch(endpoints.getRewardOffer.initiate(101));
  await dispatch(endpoints.optInReward.initiate({ id: 101, email: 'sandy@mail.example' })).unwrap();
  for (const [match, data] of Object.entries({
    'reward_offers/101.json': offer,
    'reward_offers.json': { items: [offer], types: {} },
  }))
    await wallet.control('POST answers', { match, status: 200, body: { data }, times: 99 });

  const readEmails = async () => {
    const { data: list } = await dispatch(endpoints.getRewardOffers.initiate(undefined, FRESH));
    const { data: single } = await dispatch(endpoints.getRewardOffer.initiate(101, FRESH));
    return [list?.entities[101], single, cached(101)].map((read) => read?.reward?.email);
  };
  const email = 'sandy@mail.example';
  expect(await readEmails()).toEqual([email, email, email]);
  const later = Date.now() + 5 * 60_000;
  jest.spyOn(Date, 'now').mockReturnValue(later);
  expect(await readEmails()).toEqual([undefined, undefined, undefined]);
});
