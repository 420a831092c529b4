/*
 * Makes legacy deposits look like contract jars, so that lists and sums can treat both alike. A
 * deposit names only its option; the table of options leads from that name to a product id, and
 * the caller's products lead from the id to the product. Promotions that the contract lacks are
 * built here, for the caller to add to those products. Jar keys then keep the two kinds apart,
 * since their numbers may coincide.
 */
import { buildSettings } from 'platform/buildSettings';
import { ZeroAmount, getRozivAmount, toRozivAmount } from 'src/utils/amounts';
import {
  DepositState,
  JarProductCategory,
  type Jar,
  type JarProduct,
  type LegacyDeposit,
  type ProductsById,
} from './records';

/** The options under which legacy deposits were opened, and the product that now describes each. */
const OPTIONS = [
  { name: 'The Starter', months: 3, productId: '90d_3apy' },
  { name: 'The Popular', months: 6, productId: '180d_6apy' },
  { name: 'The Rockstar', months: 12, productId: '365d_12apy' },
  { name: 'The Limited', months: 1, productId: 'the_limited' },
  { name: 'Your First Jar', months: 12, productId: 'first_jar' },
  { name: 'Triple 15 Jar', months: 15, productId: 'triple_15' },
];

/**
 * The key type admits undefined so that an optional name can be looked up without a check; the
 * answer is then undefined too.
 */
export const legacyTermInMonths: ReadonlyMap<string | undefined, number> = new Map(
  OPTIONS.map(({ name, months }) => [name, months]),
);

/** Product ids by the name of a deposit's option. */
export const defiJarsByCeFi: ReadonlyMap<string, string> = new Map(
  OPTIONS.map(({ name, productId }) => [name, productId]),
);

const picture = (name: string) => `${buildSettings.websiteUrl}/assets/cefi_promo_jars/${name}@3x.webp`;

/**
 * The term is given in days and kept in seconds: 30 days become 2,592,000. The id fills both `id`
 * and `product_id`, so either finds the product.
 */
const promoProduct = (id: string, name: string, days: number, empty: string, full: string): JarProduct => ({
  id,
  product_id: id,
  name,
  annual_rate_percents: 15,
  allows_restaking: false,
  lockup_seconds: days * 24 * 3600,
  withdrawal_fee: { percent: 0, fix: ZeroAmount },
  requirements: {
    min_amount: toRozivAmount(getRozivAmount(1)),
    max_amount: toRozivAmount(getRozivAmount(500_000)),
  },
  image: '',
  second_image: '',
  jar_empty_image: picture(empty),
  jar_full_image: picture(full),
  category: JarProductCategory.PROMOS,
  extra_visibility: 'draft',
});

/** Promotions that never came to the contract. */
const BUILT_IN_PRODUCTS = [
  promoProduct('triple_15', 'Triple 15 Jar', 455, 'triple_15_jar_empty_image', 'triple_15_jar_full_image'),
  promoProduct('first_jar', 'Your First Jar', 365, 'your_1st_jar_empty_image', 'your_1st_jar_full_image'),
  promoProduct(
    'the_limited',
    'The Limited',
    30,
    'the_limited_jar_empty_image',
    'the_limited_jar_filled_image',
  ),
];

/**
 * Ids that aren't built in are passed over, and a repeated id still gives one product. The result
 * follows the order of the built-in list, not that of the ids.
 */
export const deFiProductsOfLegacyCeFiJars = (productIds: readonly (string | undefined)[]): JarProduct[] =>
  BUILT_IN_PRODUCTS.filter(({ product_id }) => productIds.includes(product_id));

/**
 * A deposit in any other state becomes a closed jar.
 */
const ACTIVE_STATES: DepositState[] = [DepositState.OPEN, DepositState.WITHDRAWAL_ALLOWED];

/** Nothing when no product describes the deposit. */
export function getJarFromDeposit(deposit: LegacyDeposit, products: ProductsById): Jar | undefined {
  // For instance, "The Popular" leads to `180d_6apy`, and that to an entry in `products`. An
  // unknown name and an id that `products` lacks both end in undefined, so a built-in promotion is
  // found only if the caller has put it there.
  const productId = defiJarsByCeFi.get(deposit.deposit_option.name);
  const product = productId && products[productId];
  if (!product) return undefined;
  return {
    id: deposit.id,
    jar_index: deposit.id,
    product_id: productId,
    contract_product_id: productId,
    product,
    state: ACTIVE_STATES.includes(deposit.state) ? 'active' : 'closed',
    principal_amount: {
      roziv: getRozivAmount(deposit.principal_amount).toString(),
      human: deposit.principal_amount,
    },
    claimed_balance_amount: ZeroAmount,
    created_at: deposit.start_at,
    created_at_ms: deposit.start_at * 1000,
    isCeFi: true,
  };
}

/**
 * `getJarFromDeposit` doesn't copy `deposit_option`, so a converted deposit counts as a jar here
 * and is known by `isCeFi` instead.
 */
export const isLegacyDeposit = (item: Jar | LegacyDeposit): item is LegacyDeposit => 'deposit_option' in item;

const LEGACY_PREFIX = 'legacy:';

/** Names a jar in lists and in the maps of interests and progresses. Server and contract count apart. */
export function getJarKey(item: Jar | LegacyDeposit): string {
  // Deposit 1 and the jar made from it share the key `legacy:1`, because the jar takes the
  // deposit's id as its index. The contract's jar 1 has the key `1`.
  if (isLegacyDeposit(item)) return `${LEGACY_PREFIX}${item.id}`;
  return item.isCeFi ? `${LEGACY_PREFIX}${item.jar_index}` : String(item.jar_index);
}

export const isLegacyJarKey = (key: string) => key.startsWith(LEGACY_PREFIX);
