/*
 * Checks the reckoning of jars against worked numbers: interest, progress, profit, terms, the best
 * product and the split of a fee. The tests start from one sample jar and product and change just
 * the fields that matter. Where time counts, `at` sets the clock relative to the start of the
 * sample jar.
 */
import { ZeroAmount, getRozivAmount, toRozivAmount } from 'src/utils/amounts';
import { getAmountAndFee } from 'src/utils/transferAmount';
import { deFiProductsOfLegacyCeFiJars } from './legacy';
import { computeInterests } from './liveInterest';
import { getJarInterest, getJarProfit, getJarProgress, getMaxAPYProduct, jarLockupDuration } from './maths';
import type { Jar, JarProduct, JarsInterest } from './records';

const DAY = 24 * 3600 * 1000;
/**
 * The last day of January, because February has no such day: a term of one calendar month has to
 * end earlier.
 */
const START = new Date(2025, 0, 31, 10).getTime();

/**
 * Only the first id is a built-in product, so the list has the single entry that the cast
 * promises.
 */
const [limited] = deFiProductsOfLegacyCeFiJars(['the_limited', '90d_3apy']) as [JarProduct];
const product = (changes?: Partial<JarProduct>) => ({
  ...limited,
  name: 'Month',
  annual_rate_percents: 12,
  ...changes,
});

/** 1000 tokens at 12 % for 30 days. */
const jar = (changes?: Partial<Jar>): Jar => ({
  id: 1,
  jar_index: 1,
  product_id: 'month',
  contract_product_id: 'month',
  product: product(),
  state: 'active',
  principal_amount: toRozivAmount(getRozivAmount(1000)),
  claimed_balance_amount: ZeroAmount,
  created_at: START / 1000,
  created_at_ms: String(START),
  ...changes,
});

const at = (elapsed: number) => jest.spyOn(Date, 'now').mockReturnValue(START + elapsed);
// Gives the real clock back, so that a time set in one test doesn't reach the next.
afterEach(() => jest.restoreAllMocks());

// Half the term gives 1000 × 0.12 × 15 / 365, about 4.93 tokens. Before the start the interest is
// negative while the progress stays at 0, and after the term both stand still. At 999 ms interest
// has begun to run, but the progress is still 0.
it.each([
  [-3600_000, '-13698630136986301', 0],
  [0, '0', 0],
  [999, '3801369863013', 0],
  [15 * DAY, '4931506849315068493', 0.5],
  [30 * DAY, '9863013698630136986', 1],
  [400 * DAY, '9863013698630136986', 1],
])('after %d ms a jar has earned %s base units at a progress of %d', (elapsed, interest, progress) => {
  at(elapsed);
  expect([getJarInterest(jar()).toString(), getJarProgress(jar())]).toEqual([interest, progress]);
});

it('reckons a whole term at the highest rate of a step product', () => {
  // The cap of 20,000 stands for 20 % and replaces the product's own 12 %: 1000 × 0.2 × 30 / 365
  // is about 16.44. Base units drop the remainder, while `human` is rounded at its twentieth
  // decimal.
  const { roziv, human } = getJarProfit(jar(), product({ score_cap: 20_000 }));
  expect([roziv.toString(), human.toString()]).toEqual(['16438356164383561643', '16.43835616438356164384']);
});

it('ends a jar without a term, or without a product, as soon as any time has passed', () => {
  at(0);
  expect(getJarProgress(jar({ product: undefined }))).toBe(0);
  at(1000);
  expect(getJarProgress(jar({ product: undefined }))).toBe(1);
});

it('runs legacy jars by the calendar where their option is known', () => {
  // The product's name is a known option of one month, so the jar ends on 28 February, after 28
  // days and not 30.
  expect(START + jarLockupDuration(jar({ isCeFi: true, product: limited }))).toBe(
    new Date(2025, 1, 28, 10).getTime(),
  );
  // "Month" is not the name of an option, so the product's own lockup of 30 days holds.
  expect(jarLockupDuration(jar({ isCeFi: true }))).toBe(30 * DAY);
});

it("keeps a legacy jar apart from the contract's of the same index, and takes a step jar's interest from the contract", () => {
  at(30 * DAY);
  const steps = product({ score_cap: 20_000 });
  // The first jar has 10 units left, just enough to count, and the third has 9 and drops out. The
  // contract's 99 for jar 1 is ignored, as that is no step jar. Step jar 4 is unknown to the
  // contract and is listed with 0, so the claimable sum is 10 + 5 + 0.
  const jars = [
    jar({ claimed_balance_amount: toRozivAmount(9863013698630136976n) }),
    jar({ isCeFi: true }),
    jar({ jar_index: 2, claimed_balance_amount: toRozivAmount(9863013698630136977n) }),
    jar({ jar_index: 3, product: steps }),
    jar({ jar_index: 4, product: steps }),
  ];
  expect(
    computeInterests(jars, { total: '104', detailed: { 1: '99', 3: '5' } } as unknown as JarsInterest),
  ).toEqual({
    interests: { 1: '10', 'legacy:1': '9863013698630136986', 3: '5', 4: '0' },
    claimable: '15',
    nonClaimable: '9863013698630136986',
  });
});

it('takes the first of the best products', () => {
  // Ids are the positions 0 to 3, so the rate of 15 belongs to 1 and 3, and the earlier one has to
  // win.
  const products = [9, 15, 12, 15].map((rate, id) => product({ id, annual_rate_percents: rate }));
  expect(getMaxAPYProduct(products)?.id).toBe(1);
});

it.each([
  ['100', 0.01, 0.5, { total: '101.5', clear: '100', fee: '1.5' }],
  ['33.333', 0.015, 0, { total: '33.823', clear: '33.333', fee: '0.49' }],
  ['', 0.01, 0.5, { total: '', clear: '', fee: '' }],
])('puts the fee on top of "%s"', (amount, rate, fixed, split) => {
  // For 100 the fee is 1 + 0.5. For 33.333 it would be 0.499995 and is cut to 0.49, not rounded
  // up. An empty amount leaves all parts empty.
  expect(getAmountAndFee(amount, { rate, fixed })).toEqual(split);
});
