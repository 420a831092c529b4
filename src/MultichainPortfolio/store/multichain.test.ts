/*
 * Tests the multichain state against a started wallet whose server the tests can steer. Each test
 * gets a wallet of its own, sets what the server holds or answers through control, dispatches
 * reads with FRESH and then looks at the store through the selectors. The cases run from the sums
 * of balances and missing prices to the wait for an address and the return of the token.
 */
import { loadCore } from 'src/testing/loadCore';
import { startWallet } from 'src/testing/startWallet';
import { clearState } from 'src/shared/store/clearState';
import { saveNow } from 'src/shared/store/persistence';
import { FRESH } from 'src/shared/api/fresh';
import {
  getBalancesOnEvm,
  getCanActivateNetworks,
  getEvmAddress,
  getFiatBalanceOfOtherTokensSelector,
  getFiatBalancesOfOtherTokens,
  getIsFetchingChainKeyToken,
  getMultichainTokenBalanceSelector,
  getPortfolio,
  getTokenBalanceOfTokenSelector,
} from './multichainSelectors';
import { deactivateNetworks, multichainActions } from './multichainSlice';
import { portfolioApi } from './portfolioApi';

const { getChainKeyTokens, getPortfolio: readPortfolio, getNetworks } = portfolioApi.endpoints;
const owner = 'sandy.roziv.near';

let wallet: Awaited<ReturnType<typeof startWallet>>;
beforeEach(async () => void (wallet = await startWallet()));
afterEach(() => {
  jest.useRealTimers();
  wallet.sandbox.close();
});

/**
 * A fulfilled read also runs the slice's matcher, which chooses evmChainKeyToken. So the tests
 * call this for its effect on the state as much as for the list, and unwrap lets a failed read
 * fail the test.
 */
const readKeys = (store = wallet.store) =>
  store.dispatch(getChainKeyTokens.initiate(undefined, FRESH)).unwrap();
/**
 * Changes the server's side alone: the store learns of the address with the next readKeys.
 */
const activate = () => wallet.control<{ evm_address: string }>(`POST chain_keys/${owner}`);

it('knows nothing before it is read, and then sums up what lies on all networks', async () => {
  const { store, control } = wallet;
  // Before an answer the selectors fall back to an empty portfolio, so an unknown symbol gives
  // zero with six places.
  expect([
    getPortfolio(store.getState()).symbols,
    getTokenBalanceOfTokenSelector('ROZIV')(store.getState()),
  ]).toEqual([[], '0.000000']);
  const { evm_address } = await activate();
  await control(`POST evm/${evm_address}`, { network: 'Aurora TESTNET', symbol: 'ETH', amount: '0.25' });
  // getBalancesOnEvm joins the networks with the portfolio, so both have to be read: without the
  // networks its list would be empty.
  await store.dispatch(getNetworks.initiate(undefined, FRESH));
  await store.dispatch(readPortfolio.initiate(undefined, FRESH));

  const state = store.getState();
  // The 0.25 put on Aurora and 0.042 that lies on no EVM network, as the list below holds the 0.25
  // alone.
  expect(getTokenBalanceOfTokenSelector('ETH')(state)).toBe('0.292000');
  // Every plain object inherits a toString. Without the check by Object.hasOwn the lookup would
  // return that function as an entry.
  expect(getMultichainTokenBalanceSelector('toString')(state)).toBeUndefined();
  // 25 and sixteen zeros is 0.25 in the smallest units of a coin with 18 decimals.
  expect(getBalancesOnEvm(state).map(({ network, balance }) => [network.name, balance])).toEqual([
    ['Aurora TESTNET', `25${'0'.repeat(16)}`],
  ]);
  // The others are summed from amounts already rounded to six places, so their sum with ROZIV may
  // miss the server's total by a trace. Three places allow a difference below 0.0005.
  const { total_fiat_balance, entities } = getPortfolio(state);
  const roziv = 1250.75 * Number(entities.ROZIV!.fiat_price.price);
  expect(Number(getFiatBalanceOfOtherTokensSelector(state)) + roziv).toBeCloseTo(
    Number(total_fiat_balance),
    3,
  );
});

it('counts a token without a price as worth nothing', async () => {
  const { store, control } = wallet;
  const list = (symbol: string, fiat_price?: object | null) => ({
    total_balance: '5000000',
    fiat_price,
    multichain_token: { symbol, decimals: 6, tokens: [] },
    token_balances: [],
  });
  // 5000000 with 6 decimals is 5, and at 1.5 that makes 7.5. The other three have no fiat_price, a
  // null one, and one whose price is null: each is normalized to a price of 0.
  const multichain_token_balances = [
    list('USDC', { price: '1.5', currency: 'USD' }),
    list('ETH'),
    list('NEAR', null),
    list('WBTC', { price: null, currency: 'USD' }),
  ];
  const body = { data: { portfolio: { total_fiat_balance: '7.5', multichain_token_balances } } };
  await control('POST answers', { match: 'multichain/portfolio', status: 200, body });
  await store.dispatch(readPortfolio.initiate(undefined, FRESH));
  const worths = ['7.500000', '0.000000', '0.000000', '0.000000'];
  expect(getFiatBalancesOfOtherTokens(store.getState())).toEqual(worths);
});

it('offers the activation again only when no address can come any more', async () => {
  const { store } = wallet;
  // May the user activate, and is an address awaited? The default is evaluated at each call, so
  // look() sees the current state.
  const look = (state = store.getState()) => [
    getCanActivateNetworks(state),
    getIsFetchingChainKeyToken(state),
  ];
  const { setChainKeyTokenState, activationLost } = multichainActions;
  expect(look()).toEqual([true, false]);

  store.dispatch(setChainKeyTokenState('adding'));
  store.dispatch(setChainKeyTokenState('default'));
  expect(look()).toEqual([true, false]);

  // activationLost removes the state but leaves activatedAt, so from here on the clock decides.
  store.dispatch(setChainKeyTokenState('adding'));
  store.dispatch(activationLost());
  expect(look()).toEqual([false, true]);
  store.dispatch(saveNow());
  // Of this slice only evmChainKeyToken and activatedAt are saved, so a restart also leaves the
  // decision to the clock.
  const restarted = (await loadCore()).store;
  expect(look(restarted.getState())).toEqual([false, true]);
  // The wait is over at ten minutes exactly, since the selector asks for less than 600000 ms.
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 10 * 60_000);
  expect(look(restarted.getState())).toEqual([true, false]);
  jest.restoreAllMocks();

  // A token without an address is no end of the wait.
  await wallet.control('PATCH multichain', { addressDelayMs: 1e15 });
  store.dispatch(setChainKeyTokenState('added'));
  await activate();
  await readKeys();
  expect(look()).toEqual([false, true]);
  await wallet.control('PATCH multichain', { addressDelayMs: 0 });
  await readKeys();
  // With an address neither holds: there is nothing to wait for and nothing to activate.
  expect([...look(), getEvmAddress(store.getState())]).toEqual([false, false, expect.stringMatching(/^0x/)]);

  await clearState(store.dispatch);
  expect(store.getState().multichain).not.toHaveProperty('evmChainKeyToken');
});

it('gives the token back only on the chain', async () => {
  const { store } = wallet;
  // With no token known the thunk returns before it calls the chain, and so it fulfils.
  await store.dispatch(deactivateNetworks()).unwrap();
  await activate();
  await readKeys();
  expect(getEvmAddress(store.getState())).toBeDefined();
  const listed = await readKeys();
  await store.dispatch(deactivateNetworks()).unwrap();
  expect(getEvmAddress(store.getState())).toBeUndefined();

  // A server that lags behind the chain must not bring the lost address back.
  await wallet.control('POST answers', {
    match: 'chain_key_tokens',
    status: 200,
    body: { data: { chain_key_tokens: listed } },
  });
  // The cache takes the old list as it is. It is the slice that passes over the token named by
  // givenUpTokenId.
  expect(await readKeys()).toEqual(listed);
  expect(getEvmAddress(store.getState())).toBeUndefined();
  await wallet.control('DELETE answers');
  // A list without the given-up token also clears givenUpTokenId, so from now on no token is held
  // back.
  expect(await readKeys()).toEqual([]);
  await activate();
  await readKeys();
  expect(getEvmAddress(store.getState())).toBeDefined();
});
