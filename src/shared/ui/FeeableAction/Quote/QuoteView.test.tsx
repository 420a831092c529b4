/*
 * Checks `QuoteView` from the outside, by the text it shows and what its presses set off. `show`
 * renders it against a wallet store and returns a way to pass in later quotes, while `text` reads
 * the whole document as one string for the tables to compare. Navigation, animation and the ad
 * platform are mocks shared by all tests, so their recorded calls are cleared before each one.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { rewardedAds } from 'platform/rewardedAds';
import type { RewardedAdEvents } from 'platform/rewardedAds/types';
import { IntlProvider } from 'src/localisation/IntlProvider';
import { AdState } from 'src/shared/relayer/AdState';
import { metaApi, type Quote } from 'src/shared/relayer/metaApi';
import { createQuote } from 'src/testing/createQuote';
import { createWalletStore } from 'src/testing/createWalletStore';
import { ZeroAmount } from 'src/utils/amounts';
import { ToastType } from '../Toast/types';
import type { FeeableActionConfigs, QuoteViewProps } from '../types';
import { QuoteView } from './QuoteView';

/**
 * The `mock` prefix matters: Jest moves `jest.mock` calls to the top and lets their factories
 * refer only to outer variables named like this.
 */
const mockNavigate = jest.fn();
jest.mock('@react-navigation/native', () => ({
  NavigationContext: jest.requireActual('react').createContext(undefined),
  // `navigate` and `dispatch` share one mock, and `push` below returns the bare name. Either way
  // of opening a screen is therefore seen as a call with that name.
  useNavigation: () => ({ navigate: mockNavigate, dispatch: mockNavigate }),
  StackActions: { push: (name: string) => name },
}));
// Draws nothing, so animations add nothing to what `text` reads.
jest.mock('platform/animation', () => ({ Animation: () => null }));
jest.mock('platform/rewardedAds', () => ({
  rewardedAds: { setServerParams: jest.fn(), isAvailable: jest.fn(), show: jest.fn(), on: jest.fn() },
}));

/**
 * Takes any prop of `QuoteView`, while `wallet` goes to the store instead.
 */
interface Options extends Partial<QuoteViewProps> {
  wallet?: Parameters<typeof createWalletStore>[0];
}

const onAdClose = jest.fn();
const onShowToast = jest.fn();
const unused = () => undefined;

/**
 * By default the quote sends 9.7 and costs a fee of 0.8, 10.5 in all, against a balance of 1000.
 */
function show({ wallet, ...props }: Options) {
  const store = createWalletStore({ balance: '1000', price: 2, ...wallet });
  const quote = props.quote ?? createQuote({ sent: '9.7' });
  // `quote` is set after the spread props. Otherwise a quote among the options would win over the
  // one given to `update`.
  const draw = (shown: Quote) => (
    <Provider store={store}>
      <IntlProvider>
        <QuoteView
          entity={{ type: 'jars_claim_total' }}
          onShowToast={onShowToast}
          onSwipe={unused}
          onCancel={unused}
          onAdClose={onAdClose}
          {...props}
          quote={shown}
        />
      </IntlProvider>
    </Provider>
  );
  const { rerender } = render(draw(quote));
  // Renders into the same tree with the same store, so component state survives and only the quote
  // changes.
  return { store, update: (next: Quote) => rerender(draw(next)) };
}

// The token's sign is a glyph of a private area.
const text = () => document.body.textContent?.replaceAll('\uE803', 'R') ?? '';
const SWIPE = 'Swipe to proceed';
const TOP_UP = 'Top up to pay gas fee';
const CANCEL = 'Cancel pending transaction';

// Clears the recorded calls but keeps implementations, so a result set for `isAvailable` lasts
// until another test sets its own.
beforeEach(() => jest.clearAllMocks());

const pending = { id: 's1', fee_total: ZeroAmount, transactions: [] };
/**
 * An inactive action replaces the swipe only if it renders a reason. With `null` the swipe stays,
 * as the table below shows.
 */
const ended = { isInactive: () => true, renderInactive: () => 'It has ended' };

// The balances lie around the total of 10.5, and 5 with an additional 5.5 reaches it exactly. A
// pending sequence comes before a lack of balance.
test.each<[string, Options, string]>([
  ['a balance of exactly the total', { wallet: { balance: '10.5' } }, SWIPE],
  ['a balance just below the total', { wallet: { balance: '10.499999999' } }, TOP_UP],
  ['a balance short of the total', { wallet: { balance: '5' } }, TOP_UP],
  ['what else is available', { wallet: { balance: '5' }, configs: { additionalBalance: '5.5' } }, SWIPE],
  ['a pending sequence', { wallet: { pending } }, CANCEL],
  ['a pending sequence and no balance', { wallet: { pending, balance: '0' } }, CANCEL],
  ['an inactive action', { configs: { isInactive: () => true, renderInactive: () => null } }, SWIPE],
  ['an inactive action with a reason', { configs: ended }, 'It has ended'],
  ['a running payment', { loading: true }, ''],
])('offers one thing to do for %s', (_, options, expected) => {
  show(options);
  // Gathers every offer on show, so two at once fail the test as well, and an empty string stands
  // for none.
  const offers = [SWIPE, TOP_UP, CANCEL, 'It has ended'].filter((offer) => text().includes(offer));
  expect(offers.join()).toBe(expected);
});

test('says what is available when that is too little, and leads to the top-up', () => {
  show({ wallet: { balance: '5.00009' } });
  // The title and the amount are separate elements, and `textContent` joins them without a space.
  expect(text()).toContain('Insufficient balanceAvailable: R5');
  expect(text()).not.toContain('Gas fees are lower');
  fireEvent.click(screen.getByText(TOP_UP));
  expect(mockNavigate).toHaveBeenCalledWith('TopUp');
});

// The total of 10.5 at a price of 2 is 21 dollars, which gives "R10.521 USD" once the texts are
// joined. The leading `(?!.*USD)` rules out a dollar value anywhere in the text.
test.each<[string, Options, string | RegExp]>([
  ['Roziv and dollars', {}, 'Total: R10.521 USD'],
  [
    'Roziv alone without a price, as for the fee',
    { wallet: { price: undefined } },
    /^(?!.*USD).*Gas Fee.*R0.8.*Total: R10.5Swipe/,
  ],
  ['nothing when only the fee is paid', { quote: createQuote() }, /^(?!.*Total).*Gas Fee.*R0.8/],
  [
    'nothing when the feature says so',
    { configs: { shouldHideGasAndTotalForTopUp: ({ gas, total }) => total.gt(gas) } },
    /^Swipe to proceed$/,
  ],
])('shows as the total: %s', (_, options, expected) => {
  show(options);
  // A string only has to occur in the text, whereas a pattern with `^` and `$` has to match all of
  // it.
  expect(text()).toMatch(expected);
});

/**
 * The next ad saves 0.125 of the fee, 12.5 percent, which is cut to 12. Both amounts would show as
 * 0 with four decimals, so the percentage has to come from the uncut ones.
 */
const offered = { fullFee: '0.000000000000001', feeAfterNextAd: '0.000000000000000875' };
const compact = { features: { feature_meta_txns_compact: true } };
/**
 * A full fee of zero can't be divided by. `getAdFees` gives a discount of 0 for it, and no offer
 * appears.
 */
const free = createQuote({ fullFee: 0, feeAfterNextAd: 0 });

test.each<[string, Options, string | undefined]>([
  ['in whole percent, cut', { quote: createQuote(offered) }, '3/3 Fee DiscountGet 12% off'],
  [
    'on top of watched ads',
    { quote: createQuote({ ...offered, ad_views: 1 }) },
    '2/3 Fee DiscountGet 12% off',
  ],
  ['until all ads are watched', { quote: createQuote({ ...offered, ad_views: 3 }) }, 'All discounts applied'],
  ['unless there are no ads', { quote: createQuote({ ...offered, maximum_ad_views: 0 }) }, undefined],
  ['unless an ad changes nothing', { quote: createQuote() }, undefined],
  ['unless there is no fee', { quote: free }, undefined],
  ['unless the action is inactive', { quote: createQuote(offered), configs: ended }, undefined],
  ['in one row', { quote: createQuote(offered), wallet: compact }, 'Get 12% off'],
  ['in one row, unless there is no fee', { quote: free, wallet: compact }, undefined],
])('offers a discount for an ad: %s', (_, options, expected) => {
  show(options);
  // The count is optional in the pattern because the one-row layout has none. Without a match, `??
  // []` leaves `offer` undefined, as the "unless" rows expect.
  const [offer] = /(\d\/\d Fee Discount)?(Get \d+% off|All discounts applied)/.exec(text()) ?? [];
  expect(offer).toBe(expected);
});

describe('the ad', () => {
  const quote = createQuote({ id: 'q:1', feeAfterNextAd: '0.6' });
  // The async `act` waits for the work that the press starts, so the expectations that follow see
  // its result.
  const press = () => act(async () => void fireEvent.click(screen.getByTestId('playAdButton')));
  // Plays the part of the ad platform by calling the handler last registered for an event. It has
  // to be the last, since `play` listens anew before it shows an ad.
  const happen = (event: keyof RewardedAdEvents) => {
    const call = jest.mocked(rewardedAds.on).mock.calls.findLast(([name]) => name === event);
    act(() => (call![1] as () => void)());
  };

  it('is played for this quote; its end and what the server made of it are told', async () => {
    jest.mocked(rewardedAds.isAvailable).mockResolvedValue(true);
    const { update } = show({ quote });
    await press();
    // `encodeURI` escapes the braces and quotes but leaves the colons, including the one in the
    // quote's id.
    expect(rewardedAds.setServerParams).toHaveBeenCalledWith({ payload: '%7B%22quote_id%22:%22q:1%22%7D' });
    expect(rewardedAds.show).toHaveBeenCalledTimes(1);
    happen('opened');
    expect(onAdClose).not.toHaveBeenCalled();
    happen('closed');
    expect(onAdClose).toHaveBeenCalledTimes(1);

    // A newer quote with the same number of views must not count as a watched ad. Only the rise
    // from 0 to 1 below brings the toast.
    update({ ...quote, timestamp: quote.timestamp + 1 });
    expect(onShowToast).not.toHaveBeenCalled();
    update({ ...quote, ad_views: 1 });
    expect(onShowToast.mock.calls).toEqual([[ToastType.DISCOUNT_APPLIED]]);
  });

  it('is given up by a second press while it loads', async () => {
    // With no ad available the first press stays in the loading state, which the second press
    // needs in order to give up.
    jest.mocked(rewardedAds.isAvailable).mockResolvedValue(false);
    const { store } = show({ quote });
    await press();
    expect(store.getState().meta.adStates[quote.id]).toBe(AdState.LOADING);
    // Takes the other branch of `play`: the error is reported, the ad is cancelled, and the close
    // is told once.
    await press();
    expect(onShowToast.mock.calls).toEqual([[ToastType.ERROR]]);
    expect(onAdClose).toHaveBeenCalledTimes(1);
    expect(rewardedAds.show).not.toHaveBeenCalled();
  });

  it('counts as watched without being played where testers want that, even when the report fails', async () => {
    const report = jest.spyOn(metaApi.endpoints.watchAd, 'initiate');
    // Replaces the thunk that `dispatch` would run. It resolves with an error instead of throwing,
    // so `play` gets past its `await` and still tells the close.
    report.mockReturnValue((() => Promise.resolve({ error: 'offline' })) as never);
    show({ quote, wallet: { features: { feature_gas_fee_skip_ads: true } } });
    await press();
    expect(report.mock.calls[0]![0]).toMatchObject({ quoteId: quote.id });
    expect(rewardedAds.show).not.toHaveBeenCalled();
    expect(onAdClose).toHaveBeenCalledTimes(1);
  });
});

test('a promotion takes the place of ads as long as some of it is left', () => {
  // Set before rendering, so that the notice timer of `PromoGasFees` is a fake one too.
  jest.useFakeTimers();
  const features = { feature_meta_txns_discounts: true };
  const promotion = { left_promo_discounts: 2, maximum_promo_discounts: 3, promo_discount_percentage: 50 };
  const quote = createQuote({ fullFee: '0.8', fee: '0.4', ...promotion });
  const { update } = show({ quote, wallet: { features } });
  // Just as long as `NOTICE_DELAY`.
  act(() => jest.advanceTimersByTime(500));
  expect(onShowToast.mock.calls).toEqual([[ToastType.DISCOUNT_APPLIED, { discount: 50 }]]);
  expect(text()).toContain('Active promos: 2/3');
  fireEvent.click(screen.getByText('What are promos?'));
  expect(mockNavigate).toHaveBeenCalledWith('AboutPromoDiscounts');

  // With no promos left, the next quote makes the promo card go away.
  update({ ...quote, left_promo_discounts: 0 });
  expect(text()).not.toContain('Active promos');
  // Fake timers would otherwise stay on for the test that follows.
  jest.useRealTimers();
});

test('testers see what a quote is made of', () => {
  const configs: FeeableActionConfigs = { isInactive: () => true };
  show({ configs, wallet: { features: { feature_meta_txns_debug_mode: true } } });
  // The anchor demands that the debug text comes first. Its two transfers, 9.70 sent and 0.80 as
  // the fee, add up to the total of 10.5.
  expect(text()).toMatch(/^quote id: .*tID=undefined.*0 token ft_transfer: 9.70.*1 token ft_transfer: 0.80/);
  expect(text()).toContain('state=READY');
});
