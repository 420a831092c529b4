import type { JarProduct } from '../../../src/Grow/model/records';
import type { FeatureMap } from '../../../src/shared/api/appApi';
import { roziv, wholeRoziv } from '../../chain/holdings';
import { DAY } from '../../world/time';

/** What the contract and the server agree on. Amounts are whole tokens. */
export interface Terms {
  /** The server's. */
  id: number;
  productId: string;
  name: string;
  category: JarProduct['category'];
  days: number;
  /** Percent a year; of a step product the most that steps can make of it. */
  rate: number;
  followsSteps?: true;
  allowsRestaking: boolean;
  min: string;
  max: string;
  withdrawalFee?: { percent: number; fix: string };
  jarsPerAccount?: number;
  /** An offer that ends, always in so many days. */
  daysLeft?: number;
  caption?: string;
  /** The product whose pictures it has. */
  looksLike?: string;
}

const original = { category: 'originals', allowsRestaking: true, min: '1', max: '500000' } as const;

const catalogue: Terms[] = [
  { ...original, id: 1, productId: '90d_3apy', name: 'The Starter', days: 90, rate: 3 },
  { ...original, id: 2, productId: '180d_6apy', name: 'The Popular', days: 180, rate: 6 },
  {
    ...original,
    id: 3,
    productId: '365d_12apy',
    name: 'The Rockstar',
    days: 365,
    rate: 12,
    caption: 'Most chosen',
  },
  {
    id: 4,
    productId: 'steps_365d_20apy',
    name: 'The Step Jar',
    category: 'steps',
    days: 365,
    rate: 20,
    followsSteps: true,
    allowsRestaking: true,
    min: '10',
    max: '50000',
    caption: 'Walk more, earn more',
  },
  {
    id: 5,
    productId: 'sprint_30d_18apy',
    name: 'The Sprint',
    category: 'promos',
    days: 30,
    rate: 18,
    allowsRestaking: false,
    min: '50',
    max: '5000',
    withdrawalFee: { percent: 0.001, fix: '0.1' },
    jarsPerAccount: 1,
    daysLeft: 6,
    caption: 'Limited offer',
  },
  {
    id: 6,
    productId: 'birthday_240d_14apy',
    name: 'The Birthday Jar',
    category: 'anniversaries',
    days: 240,
    rate: 14,
    allowsRestaking: false,
    min: '25',
    max: '25000',
    jarsPerAccount: 3,
  },
];

/** Listed only while a sheet offers one of them: their rates would head every list. */
const onOffer: Terms[] = [
  {
    id: 8,
    productId: '365d_16apy_loyal',
    name: 'The Loyal Jar',
    category: 'anniversaries',
    days: 365,
    rate: 16,
    allowsRestaking: false,
    min: '25',
    max: '25000',
    jarsPerAccount: 1,
    looksLike: '365d_12apy',
  },
  {
    id: 9,
    productId: '365d_24apy_premium',
    name: 'The Premium Jar',
    category: 'anniversaries',
    days: 365,
    rate: 24,
    allowsRestaking: false,
    min: '100',
    max: '10000',
    jarsPerAccount: 1,
    looksLike: 'birthday_240d_14apy',
  },
];

/** What the server lists for a new jar. */
export const listTerms = (features: FeatureMap): Terms[] =>
  features.feature_restake_popup || features.feature_jars_promo_popup
    ? [...catalogue, ...onOffer]
    : catalogue;

/** No longer offered; people may still hold their jars. */
const retired: Terms[] = [
  {
    ...original,
    id: 7,
    productId: 'pioneer_60d_10apy',
    name: 'The Pioneer',
    days: 60,
    rate: 10,
    withdrawalFee: { percent: 0.01, fix: '1' },
    looksLike: '90d_3apy',
  },
];

export const findTerms = (productId: unknown) =>
  [...catalogue, ...onOffer, ...retired].find((terms) => terms.productId === productId);

/** Why no jar of this size can be added to those that an account has of the product, in the server's words. */
export function findObstacle({ min, max, jarsPerAccount }: Terms, principal: bigint, held: number) {
  if (principal < roziv.toUnits(min)) return 'principal_amount_too_small';
  if (principal > roziv.toUnits(max)) return 'principal_amount_too_large';
  return jarsPerAccount && held >= jarsPerAccount ? 'account_amount_exceeded' : undefined;
}

const jarPicture = (origin: string, productId: string, kind: string) =>
  `${origin}/files/jars/${productId}_${kind}.webp`;

export function writeProduct(terms: Terms, origin: string, now: number): JarProduct {
  const { productId, withdrawalFee = { percent: 0, fix: '0' } } = terms;
  const picture = (kind: string) => jarPicture(origin, terms.looksLike ?? productId, kind);
  return {
    id: terms.id,
    product_id: productId,
    name: terms.name,
    annual_rate_percents: terms.followsSteps ? 0 : terms.rate,
    score_cap: terms.followsSteps ? terms.rate * 1000 : 0,
    allows_restaking: terms.allowsRestaking,
    lockup_seconds: (terms.days * DAY) / 1000,
    withdrawal_fee: { percent: withdrawalFee.percent, fix: wholeRoziv(withdrawalFee.fix) },
    requirements: { min_amount: wholeRoziv(terms.min), max_amount: wholeRoziv(terms.max) },
    image: picture('full'),
    second_image: picture('full'),
    jar_empty_image: picture('empty'),
    jar_full_image: picture('full'),
    jar_promo_image: picture('promo'),
    highlight_caption: terms.caption,
    category: terms.category,
    extra_visibility: 'published',
    account_jar_limit: terms.jarsPerAccount,
    available_till: terms.daysLeft && ((Math.ceil(now / DAY) + terms.daysLeft) * DAY) / 1000,
  };
}
