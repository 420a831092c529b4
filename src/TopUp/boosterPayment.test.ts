/*
 * Follows a booster payment from the widget's messages through the store to the server's card,
 * including restarts of the app. A sandbox wallet plays the server, while navigation and the
 * payment widget are mocks that the tests can inspect and drive. A restart is played by loading a
 * second store, which can know of the payment only through what was saved. What is checked most is
 * the flag that says a payment is under way.
 */
import { saveNow } from 'src/shared/store/persistence';
import { loadCore } from 'src/testing/loadCore';
import { mountView } from 'src/testing/mountHook';
import { startWallet } from 'src/testing/startWallet';
import type { WidgetMessage } from './components/Boosters/Wert/widget';
import { BoostersPaymentWidget } from './screens/Boosters/BoostersPaymentWidget';
import type { BalanceBoostersOfferState } from './store/boostersApi';
import { boostersApi } from './store/boostersApi';
import { topupActions } from './store/topUpSlice';

/**
 * The `mock` prefix is needed: Jest moves `jest.mock` calls above the imports and rejects
 * factories that use other outer names. Both objects are read only when a component renders, after
 * they have been set.
 */
const mockNavigation = { replace: jest.fn(), goBack: jest.fn() };
const mockWidget = { setOptions: jest.fn(), onMessage: (_: WidgetMessage) => {} };
jest.mock('src/shared/navigation/appNavigation', () => ({ useAppNavigation: () => mockNavigation }));
jest.mock('src/shared/ui/NavigationBar/NavigationBar', () => ({ NavigationBar: () => null }));
jest.mock('./components/Boosters/Wert/WertView', () => ({
  // Each render hands the page's latest `onMessage` to the mock, so a test can speak as the widget
  // by calling `mockWidget.onMessage`.
  WertView({ ref, onMessage }: { ref: { current: unknown }; onMessage: typeof mockWidget.onMessage }) {
    ref.current = Object.assign(mockWidget, { onMessage });
    return null;
  },
}));
jest.mock('./flags', () => ({ getIsBoostersOfferEnabled: () => true }));

let wallet: Awaited<ReturnType<typeof startWallet>>;

beforeEach(async () => {
  jest.clearAllMocks();
  // Storage must be emptied before the wallet starts, or it would load what an earlier test saved.
  localStorage.clear();
  wallet = await startWallet();
});
afterEach(() => wallet.sandbox.close());

/**
 * Sets the card on the server, then reads it into the store. `forceRefetch` is needed because a
 * cached card would otherwise be returned. The default store is looked up at call time, so it is
 * the one of the current test.
 */
async function readCard(state: BalanceBoostersOfferState, { dispatch } = wallet.store) {
  await wallet.control('PUT boosters/sandy.roziv.near', { state });
  await dispatch(boostersApi.endpoints.getBalanceBoostersCard.initiate(undefined, { forceRefetch: true }));
}

async function openPage() {
  return mountView(wallet.store, BoostersPaymentWidget);
}

/**
 * Importing at call time takes the selector from the module registry in use at that moment, which
 * matters after a restart.
 */
const isUnderWay = async ({ getState } = wallet.store) =>
  (await import('./store/topUpSlice')).getBoosterPaymentInitiated(getState());
const status = (text: string): WidgetMessage => ({ type: 'payment-status', data: { status: text } });

// The failed card neither leaves the page nor sets the widget up again; only "bought" navigates.
// Comparing the whole list of calls also proves that it happens once.
it('leaves the page when the card that it was opened with turns out to be paid', async () => {
  await readCard('pending');
  const { act, waitFor } = await openPage();
  await act(() => readCard('failed'));
  await act(() => readCard('bought'));

  await waitFor(() => expect(mockNavigation.replace.mock.calls).toEqual([['BoostersStatus']]));
  expect(mockWidget.setOptions).toHaveBeenCalledTimes(1);
});

it('does not offer a confirmed payment again while the server lags, not after a restart either', async () => {
  await readCard('pending');
  const { act, unmount } = await openPage();
  // The cancel and the close arrive after the success and must not undo it, so the one navigation
  // goes to the opening screen.
  const messages = [status('success'), status('canceled'), { type: 'close' } as const];
  await act(async () => messages.forEach((message) => mockWidget.onMessage(message)));
  await act(() => readCard('pending'));
  unmount();
  expect([await isUnderWay(), mockNavigation.replace.mock.calls]).toEqual([true, [['BoostersOpening']]]);

  // Nothing sets the flag in this store, so a true value has come from storage. A pending card
  // leaves it alone, and only the failed mint clears it.
  const { store } = await loadCore();
  await readCard('pending', store);
  expect(await isUnderWay(store)).toBe(true);
  await readCard('mint_failed', store);
  expect(await isUnderWay(store)).toBe(false);
});

it('does not take a failure from before a restart for that of a new try', async () => {
  await readCard('failed');
  // Saves the failed card, so that the restarted store already knows of the old failure when the
  // new try begins.
  wallet.store.dispatch(saveNow());

  const { store } = await loadCore();
  store.dispatch(topupActions.setBoosterPaymentInitiated(true));
  // The same state as before the try says nothing about the new payment, so the flag must stay.
  await readCard('failed', store);
  expect(await isUnderWay(store)).toBe(true);
});

// Each row gives the card's state, the minutes by which the clock is moved, and whether the
// payment still counts. A pending order survives 1 minute but not 11, and a start 11 minutes in
// the future is dropped too, so a clock set back cannot keep it alive.
it.each([
  ['is still open', 'pending', 1, true],
  ['has failed', 'failed', 1, false],
  ['was given up', 'pending', 11, false],
  ['lies ahead of the clock', 'pending', -11, false],
] as const)('after a restart, an order that %s', async (_, state, minutes, expected) => {
  await readCard('pending');
  const { act, unmount } = await openPage();
  // Reaching the order step is enough to mark the payment as under way, without any success
  // message.
  await act(async () => mockWidget.onMessage({ type: 'position', data: { step: 'order-status' } }));
  unmount();

  const { store } = await loadCore();
  expect(await isUnderWay(store)).toBe(true);
  // The spy still calls the real clock while its argument is worked out, so 11 minutes freezes
  // time 660,000 ms ahead.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + minutes * 60_000);
  await readCard(state, store);
  // The real clock is back before the check, so the result rests on what the read left in the
  // store.
  clock.mockRestore();
  expect(await isUnderWay(store)).toBe(expected);
});
