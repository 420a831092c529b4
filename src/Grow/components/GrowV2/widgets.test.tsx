/*
 * Checks the Grow hooks and widgets against a real wallet store whose query cache is filled by
 * hand. The product and jar builders make the records, holding puts them into a store and wraps it
 * in providers, and read or render then runs the code under test. Navigation is the one module
 * mocked, so that the tests can see where a tap leads.
 */
import { fireEvent, render, renderHook, screen } from '@testing-library/react';
import { format, subDays } from 'date-fns';
import type { ReactNode } from 'react';
import { IntlProvider } from 'react-intl';
import { Provider } from 'react-redux';
import { useDurationOfProduct } from '../../hooks/useDurationOfProduct';
import { useInterestOfJarsReading } from '../../hooks/useJarReads';
import { useMaintenanceMode } from '../../hooks/useMaintenanceMode';
import { useDeFiProductProfit } from '../../hooks/useProfit';
import { useTotalRestakable } from '../../hooks/useTotalRestakable';
import { deFiProductsOfLegacyCeFiJars } from '../../model/legacy';
import type { Jar, JarProduct, LegacyDeposit } from '../../model/records';
import { growApi } from '../../store/growApi';
import { richTextElements } from 'src/localisation/richTextElements';
import type { FeatureMap } from 'src/shared/api/appApi';
import { createWalletStore } from 'src/testing/createWalletStore';
import { getRozivAmount, toRozivAmount, ZeroAmount } from 'src/utils/amounts';
import { BN } from 'src/utils/decimal';
import { StepsRate } from '../Category/StepsRate';
import { Footer } from '../Product/Jar/Footer';
import { Restakable } from '../shared/Restakable';

/**
 * Jest lifts the mock below above the imports and lets its factory refer to outside variables only
 * if their names start with "mock". It is read when the hook is called, by which time it has been
 * set.
 */
const mockNavigate = jest.fn();
jest.mock('src/shared/navigation/appNavigation', () => ({
  useAppNavigation: () => ({ navigate: mockNavigate }),
}));

const DAY = 24 * 3600 * 1000;
const tokens = (amount: string) => toRozivAmount(getRozivAmount(amount));
/**
 * Gives the other products a complete record to start from, so each one states only what matters
 * to its test.
 */
const [template] = deFiProductsOfLegacyCeFiJars(['first_jar']) as [JarProduct];

/** Offered, refillable, and for a year. */
const product = (
  product_id: string,
  annual_rate_percents: number,
  changes?: Partial<JarProduct>,
): JarProduct => ({
  ...template,
  id: product_id,
  name: product_id,
  product_id,
  annual_rate_percents,
  allows_restaking: true,
  extra_visibility: 'published',
  ...changes,
});
const ten = product('ten', 10);
/**
 * The fee has two parts, 1% of the amount and a fixed 1, so 100 pays out 98.
 */
const charged = product('charged', 10, { withdrawal_fee: { percent: 0.01, fix: tokens('1') } });
const once = product('once', 15, { allows_restaking: false });
/**
 * Its 73 days are a fifth of a year, which keeps the expected profits round: 100 at 20% earns 4.
 */
const best = product('best', 20, {
  lockup_seconds: 73 * 86_400,
  requirements: { min_amount: tokens('1'), max_amount: tokens('200') },
});
/**
 * Has no rate of its own, as that follows from the steps walked. The cap of 20,000 steps holds it
 * at 20%.
 */
const steps = product('steps', 0, { category: 'steps', score_cap: 20_000 });

/**
 * Never reset, so no two jars in these tests share an id.
 */
let lastIndex = 0;
/**
 * The default age of 400 days is past the one-year term, which makes the jar idle. Pass less than
 * 365 for a jar that still runs.
 */
function jar(of: JarProduct, amount: string, ageDays = 400): Jar {
  const start = Date.now() - ageDays * DAY;
  const id = ++lastIndex;
  return {
    id,
    jar_index: id,
    product: of,
    product_id: of.product_id,
    contract_product_id: of.product_id,
    state: 'active',
    principal_amount: tokens(amount),
    claimed_balance_amount: ZeroAmount,
    created_at: start / 1000,
    created_at_ms: start,
  };
}

interface Holdings {
  features?: FeatureMap;
  products?: JarProduct[];
  jars?: Jar[];
  deposits?: Partial<LegacyDeposit>[];
  /** The steps of today, yesterday and so on. */
  walked?: number[];
}

/**
 * Makes a fresh store on each call, so nothing carries over from one test to the next.
 */
function holding({ features, products = [], jars = [], deposits = [], walked = [] }: Holdings) {
  const store = createWalletStore({ features });
  // The undefined argument has to match that of queries called without one, or the hooks wouldn't
  // find the entry.
  const cached = (endpointName: string, value: unknown) => ({ endpointName, arg: undefined, value }) as never;
  store.dispatch(
    growApi.util.upsertQueryEntries([
      cached('getJarProducts', {
        ids: products.map(({ product_id }) => product_id),
        entities: Object.fromEntries(products.map((one) => [one.product_id, one])),
      }),
      cached('getJars', {
        indexes: jars.map(({ id }) => id),
        entities: Object.fromEntries(jars.map((one) => [one.id, one])),
      }),
      cached('getDeposits', deposits),
    ]),
  );
  // Has the shape of RTK Query's own fulfilled action, for reducers that listen for this endpoint
  // by the name in meta. The position in the list is the number of days ago, so the first count
  // belongs to today.
  store.dispatch({
    type: `${growApi.reducerPath}/executeQuery/fulfilled`,
    payload: walked.map((count, ago) => ({
      date: format(subDays(Date.now(), ago), 'yyyy-MM-dd'),
      steps: count,
    })),
    meta: {
      requestId: 'steps',
      requestStatus: 'fulfilled',
      arg: { endpointName: 'getStepsHistory', originalArgs: { period: 'weekly' } },
    },
  });
  // No translations are given, so the default messages are shown, and tests can compare them in
  // English.
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>
      <IntlProvider locale="en" defaultRichTextElements={richTextElements as never} onWarn={() => undefined}>
        {children}
      </IntlProvider>
    </Provider>
  );
  return { wrapper };
}

/**
 * Returns the result as it stands after the first render and its effects. The comma after the type
 * parameter stops TSX from taking it for a tag.
 */
const read = <Result,>(useHook: () => Result, holdings: Holdings = {}) =>
  renderHook(useHook, holding(holdings)).result.current;

// The mock is shared by all tests here, and one of them compares its complete list of calls.
beforeEach(() => mockNavigate.mockClear());

// The unit is chosen before rounding: a second short of a day is still hours and rounds to 24, and
// a second short of 30 days reads 30 days, not a month. Halves go up, so 90 seconds make 2
// minutes.
it.each([
  [0, '0 seconds', '0sec'],
  [89, '1 minute', '1min'],
  [90, '2 minutes', '2min'],
  [86_399, '24 hours', '24h'],
  [30 * 86_400 - 1, '30 days', '30d'],
  [30 * 86_400, '1 month', '1mo'],
  [455 * 86_400, '15 months', '15mo'],
])('a term of %d seconds is "%s", or "%s"', (lockup_seconds, long, short) => {
  expect(
    read(() => [useDurationOfProduct({ lockup_seconds }), useDurationOfProduct({ lockup_seconds }, true)]),
  ).toEqual([long, short]);
});

// The jar runs for a year at 10%, so without a typed amount its 1000 earn 100, even though the
// balance is only 100. A typed amount is held to the balance: 100 passes and 100.01 gives a dash,
// as do zero and text that isn't a number.
it.each([
  [undefined, '100'],
  ['100', '10'],
  ['0.1', '0.01'],
  ['0.073973', '0.007397'],
  ['0', '-'],
  ['100.01', '-'],
  ['no number', '-'],
])('of a balance of 100, the amount %s in place of a jar of 1000 earns "%s"', (amount, text) => {
  const held = jar(ten, '1000');
  const typed = amount === undefined ? undefined : new BN(amount);
  expect(read(() => useDeFiProductProfit(new BN(100), typed, String(held.jar_index)), { jars: [held] })).toBe(
    text,
  );
});

// The forced flag holds whatever the deposits are. The ordinary one needs a deposit that isn't
// closed, and a rejected one counts as such.
it.each([
  [{ feature_jars_maintenance_mode_forced: true }, 'closed', true],
  [{ feature_jars_maintenance_mode: true }, 'rejected', true],
  [{ feature_jars_maintenance_mode: true }, 'closed', false],
  [{}, 'open', false],
] as const)('with %j and a deposit that is %s, maintenance is %s', (features, state, holds) => {
  expect(read(useMaintenanceMode, { features, jars: [jar(ten, '5')], deposits: [{ state }] })).toBe(holds);
});

it('doesn’t know the interest of all jars before the contract has told that of step jars', () => {
  // No interest is put in the store, so a jar is known here only if its interest can be worked out
  // without the contract.
  const isKnown = (...products: JarProduct[]) =>
    read(useInterestOfJarsReading, { jars: products.map((one) => jar(one, '5')) }).isKnown;
  expect([isKnown(ten), isKnown(ten, steps)]).toEqual([true, false]);
});

describe('refilling', () => {
  const on = { feature_jars_restake_all: true };
  const improved = { ...on, feature_grow_improved_restaking: true };
  // The first two are past their term. The third has run for 10 days and must not be counted, so
  // the principals come to 100 and not 107.
  const jars = [jar(ten, '100'), jar(once, '40'), jar(ten, '7', 10)];

  // Forcing the product "once" adds its 40 at 15%, so 10 + 6 = 16. In the improved mode the 100 go
  // to the best product at 20% for 73 days: 100 * 0.2 * 73 / 365 = 4. With the feature off the
  // sums are still told, but canRestake is false.
  it.each([
    ['switched off', {}, [best], [false, '100.0000', '10.0000']],
    ['each in its product', on, [best], [true, '100.0000', '10.0000']],
    [
      'with a forced product',
      { ...on, feature_grow_force_restakable_jar_ids: ['once'] },
      [best],
      [true, '140.0000', '16.0000'],
    ],
    ['into the best product, for its term', improved, [ten, best], [true, '100.0000', '4.0000']],
    ['with no product to go to', improved, [], [true, '100.0000', '0.0000']],
  ])('%s', (_, features, products, expected) => {
    const { canRestake, principals, potentialProfit } = read(useTotalRestakable, {
      features,
      products,
      jars,
    });
    expect([canRestake, principals, potentialProfit]).toEqual(expected);
  });

  // The payout is cut to whole tokens and held to the product's maximum, so 10.5 gives 10 and 250
  // gives 200. Fees come off first, with the fixed part taken for each jar: 98 + 48.5 = 146.5,
  // hence 146.
  it.each([
    [['10.5'], ten, '10'],
    [['5', '5.99999'], ten, '10'],
    [['250'], ten, '200'],
    [['100', '50'], charged, '146'],
  ])('moves no more than idle jars of %j pay out, or than the product takes', (amounts, held, preAmount) => {
    render(
      <Restakable />,
      holding({ features: improved, products: [best], jars: amounts.map((amount) => jar(held, amount)) }),
    );
    fireEvent.click(screen.getByText('Refill your jars'));
    // Comparing the whole list also catches a second navigation from the same tap.
    expect(mockNavigate.mock.calls).toEqual([
      ['JarSelectAmount', { productId: 'best', withdrawAll: true, preAmount }],
    ]);
  });
});

describe('the card of the steps rate', () => {
  // The jar is 5 days old by default, old enough for both yesterday and the day before to count.
  const card = (walked: number[], ageDays = 5) =>
    render(
      <StepsRate calculating={false} onRefreshRate={jest.fn()} />,
      holding({
        features: { feature_jars_stepper_product_id: 'steps' },
        jars: [jar(steps, '50', ageDays)],
        walked,
      }),
    ).container.textContent;

  // A thousand steps make 1%. The trend compares the two days after the cap, so 35,000 after
  // 21,000 shows none, and neither does a day that follows zero steps. Counts above 1,000 are cut
  // and not rounded: 5,499 reads 5.4k.
  it.each([
    [6000, 5000, '6 %20%', '6k', 'statsUp'],
    [5000, 6000, '5 %16.67%', '5k', 'statsDown'],
    [1000, 0, '1 %', '1,000', undefined],
    [1001, 1001, '1.001 %', '1k', undefined],
    [5499, 5499, '5.499 %', '5.4k', undefined],
    [35_000, 21_000, '20 %', '20k', undefined],
  ])('after %d and before that %d steps reads "%s" from %s', (yesterday, before, rate, counted, trend) => {
    expect(card([0, yesterday, before])).toBe(
      `Today’s reward rate${rate}*based on yesterday’s ${counted} verified steps from Ravovozod`,
    );
    // Without a trend there is no such element, and the missing test id compares equal to the
    // undefined of the row.
    expect(screen.queryByTestId(/^stats/)?.dataset.testid).toBe(trend);
    // An arrow alone would leave screen readers with half of it.
    const spoken = screen.queryByTestId(/^stats/)?.getAttribute('aria-label')?.[0];
    // The spoken label has to begin with the sign. The falling one is a true minus sign and not a
    // hyphen.
    expect(spoken).toBe(trend && (trend === 'statsUp' ? '+' : '−'));
  });

  // At 0.9 days the jar has no full day behind it, so yesterday's 6,000 steps don't give it a rate
  // yet. At 400 days it has ended, and the same steps are shown as a potential 6%.
  it('only collects on the first day, and has no footer once no jar runs', () => {
    expect(card([0, 6000], 0.9)).toMatch(/^Today’s reward rateWe’re collecting steps Ensure you/);
    expect(card([0, 6000], 400)).toBe('Potential reward rate6 %');
  });
});

// Days are not simply rounded up, since 1.2 reads 1 day while 2.6 reads 3, and less than one day
// is today. The end date depends on when the test runs, so only its form is checked.
it.each([
  [2.6, /Ending in 3 days$/],
  [1.2, /Ending in 1 day$/],
  [0.9, /Ending today$/],
  [-0.1, /Ended \w+ \d+, \d{4}$/],
])('a jar with %d days left says %s', (left, text) => {
  // The product runs for 365 days, so an age of 365 - left leaves just that many. A negative value
  // makes a jar that is already over.
  expect(
    render(<Footer jar={jar(ten, '1', 365 - left)} progress={0.99} />, holding({})).container.textContent,
  ).toMatch(text);
});
