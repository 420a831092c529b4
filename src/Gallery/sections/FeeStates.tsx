/*
 * Shows the fee widget in many fixed situations, one shelf for each entry of `states`. An entry
 * describes the wallet and, if needed, the widget's `configs`; `State` builds a separate store
 * from the first and passes the second as a prop. The quotes at the top are shared between
 * entries, so editing one changes several shelves.
 */
import { useState, type ComponentProps } from 'react';
import { Provider } from 'react-redux';
import { IntlProvider } from 'src/localisation/IntlProvider';
import { SupportedLocale } from 'src/localisation/SupportedLocale';
import { AdState } from 'src/shared/relayer/AdState';
import { FeeableAction } from 'src/shared/ui/FeeableAction/FeeableAction';
import { FeeableActionSkeleton } from 'src/shared/ui/FeeableAction/Quote/FeeableActionSkeleton';
import { createQuote as quote } from 'src/testing/createQuote';
import { createWalletStore } from 'src/testing/createWalletStore';
import { toRozivAmount, ZeroAmount } from 'src/utils/amounts';
import { Routes } from '../Routes';
import { Page, Shelf } from '../Shelf';

/**
 * Taken from the store helper's own parameter, so an entry that no longer fits the helper fails
 * the type check.
 */
type Wallet = Parameters<typeof createWalletStore>[0];
type Configs = ComponentProps<typeof FeeableAction>['configs'];

/**
 * These quotes follow one payment of 9.7 as ads are watched: the fee is 0.6 after the next ad,
 * then it is 0.6 with 0.4 to come, and at last 0.2 with no further step.
 */
const offered = quote({ sent: '9.7', feeAfterNextAd: '0.6' });
const watched = quote({ sent: '9.7', fullFee: '0.8', fee: '0.6', feeAfterNextAd: '0.4', ad_views: 1 });
const usedUp = quote({ sent: '9.7', fullFee: '0.8', fee: '0.2', ad_views: 3 });
const plain = quote({ sent: '9.7' });
const large = { sent: '1234567.891234', fullFee: '1234.5678', fee: '987.6543' };
/**
 * The numbers have to agree with each other: 50 percent off the full fee of 0.8 leaves 0.4.
 */
const promoted = quote({
  sent: '9.7',
  fullFee: '0.8',
  fee: '0.4',
  left_promo_discounts: 2,
  maximum_promo_discounts: 3,
  promo_discount_percentage: 50,
});
const pending = {
  id: '7f3e',
  fee_total: ZeroAmount,
  transactions: [],
};
const compact = { feature_meta_txns_compact: true };

/**
 * Keys are the shelf titles. What an entry leaves out comes from the defaults in `State`, so a
 * balance is named only where it matters: '5' is less than the 9.7 to be sent. `price: undefined`
 * is not the same as leaving the price out, since the present key overrides the default.
 */
const states: Record<string, Wallet & { configs?: Configs }> = {
  'ready, with a discount on offer': { quote: offered },
  'ad on its way': { quote: offered, adState: AdState.LOADING },
  'ad watched': { quote: watched },
  'all ads watched': { quote: usedUp },
  'no discounts': { quote: plain },
  'the fee alone': { quote: quote({ feeAfterNextAd: '0.6' }) },
  'no price known': { quote: plain, price: undefined },
  'large amounts': { quote: quote({ ...large, ad_views: 1 }) },
  'balance short': { quote: offered, balance: '5' },
  running: { quote: offered, isProcessing: true },
  'pending sequence': { quote: offered, pending },
  'paid in part': {
    quote: plain,
    aftermath: { paid: 'part', amount: toRozivAmount(97n * 10n ** 17n).roziv },
  },
  'paid after all': {
    quote: plain,
    aftermath: { paid: 'all', amount: toRozivAmount(105n * 10n ** 17n).roziv },
  },
  'outcome unknown': { quote: plain, aftermath: { paid: 'unknown', isAsking: true } },
  inactive: { quote: offered, configs: { isInactive: () => true } },
  'inactive, with a reason': {
    quote: offered,
    configs: {
      isInactive: () => true,
      renderInactive: () => 'This offer has ended',
    },
  },
  'action alone': { quote: offered, balance: '5', configs: { shouldHideGasAndTotalForTopUp: () => true } },
  promotion: { quote: promoted, features: { feature_meta_txns_discounts: true } },
  'promotion, balance short': {
    quote: promoted,
    balance: '5',
    features: { feature_meta_txns_discounts: true },
  },
  'promotion, large amounts': {
    quote: quote({ ...large, left_promo_discounts: 2, maximum_promo_discounts: 3 }),
    features: { feature_meta_txns_discounts: true },
  },
  compact: { quote: offered, features: compact },
  'compact, large amounts': { quote: quote({ ...large, ad_views: 1 }), features: compact },
  'compact, ad on its way': { quote: offered, adState: AdState.LOADING, features: compact },
  'compact, ad watched': { quote: watched, features: compact },
  'compact, all ads watched': { quote: usedUp, features: compact },
  'compact, no discounts': { quote: plain, features: compact },
  'for testers': { quote: offered, pending, features: { feature_meta_txns_debug_mode: true } },
};

/**
 * Given to every sample, so that each supported language is enabled in its store.
 */
const allLanguages = { feature_supported_locales: Object.values(SupportedLocale) };

/**
 * `features` is taken out of the wallet so that it can be merged with the languages. Left in, the
 * final spread would replace the merged set, and the languages would be lost.
 */
function State({ configs, features, ...wallet }: Wallet & { configs?: Configs }) {
  // Each sample has its own store, so using one widget leaves the others alone. It is built once,
  // and later changes to the props don't reach it.
  const [store] = useState(() =>
    createWalletStore({
      balance: '1250.75',
      price: 0.0482,
      features: { ...allLanguages, ...features },
      ...wallet,
    }),
  );
  // The id is that of `offered` in every sample, including those that hold another quote.
  return (
    <Provider store={store}>
      <IntlProvider>
        <FeeableAction id={offered.id} entity={entity} configs={configs} />
      </IntlProvider>
    </Provider>
  );
}

/**
 * Kept outside `State` so that the widget receives the same object on each render.
 */
const entity = { type: 'jars_claim_total' } as const;

const States = () => (
  <Page>
    <Shelf title="loading">
      <FeeableActionSkeleton isLoading>{null}</FeeableActionSkeleton>
    </Shelf>
    {Object.entries(states).map(([name, state]) => (
      <Shelf key={name} title={name}>
        <State {...state} />
      </Shelf>
    ))}
  </Page>
);

/** The fee widget in each of its states, with fixed data. */
export default function FeeStates() {
  // `States` is passed as a component defined at module level; one written inline would be a new
  // type on each render, and its screen would be mounted again with new stores.
  return <Routes page={States} others={['TopUp', 'AboutPromoDiscounts']} />;
}
