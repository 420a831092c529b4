import type { RozivAmount } from 'src/utils/amounts';
import type { Tokens, Units } from 'src/utils/decimal';

export const JarProductCategory = {
  STEPPER: 'steps',
  ORIGINALS: 'originals',
  PROMOS: 'promos',
  ANNIVERSARIES: 'anniversaries',
} as const;
export type JarProductCategory = (typeof JarProductCategory)[keyof typeof JarProductCategory];

/** The terms from which jars are made. */
export interface JarProduct {
  /** The server's id, which its endpoints take. */
  id: number | string;
  /** The contract's id, and the key of every map of products. */
  product_id: string;
  name: string;
  annual_rate_percents: number;
  /** On step products only, whose rate follows the user's steps: the highest score. 1000 are 1 % a year. */
  score_cap?: number | null;
  allows_restaking: boolean;
  /** 0: no fixed term. */
  lockup_seconds: number;
  /** What emptying a jar costs: its principal times `percent`, plus `fix`. */
  withdrawal_fee: { percent: number; fix: RozivAmount };
  requirements: { min_amount: RozivAmount; max_amount: RozivAmount };
  /** Addresses of pictures; each may be empty. */
  image: string;
  second_image: string;
  jar_empty_image: string;
  jar_full_image: string;
  jar_promo_image?: string;
  highlight_caption?: string | null;
  category: JarProductCategory;
  /** Only "published" products are offered. */
  extra_visibility: string;
  /** How many of its jars one account may hold; absent or 0: any number. */
  account_jar_limit?: number | null;
  /** When a limited offer ends, in Unix seconds. */
  available_till?: number | null;
}

export type ProductsById = Record<string, JarProduct>;

/** Tokens of the user's that are locked for a term and earn interest. */
export interface Jar {
  id: number;
  /** A legacy jar may have the same index as a jar of the contract: `getJarKey` tells them apart. */
  jar_index: number;
  product_id: string;
  contract_product_id: string;
  /** The server leaves it out for products that it no longer knows. */
  product?: JarProduct;
  /** The jars contract that holds it. */
  contract?: string;
  state: 'active' | 'closed';
  principal_amount: RozivAmount;
  /** Interest that was paid out already. */
  claimed_balance_amount: RozivAmount;
  /** Unix seconds. */
  created_at: number;
  created_at_ms: number | string;
  /** Made from a legacy deposit. */
  isCeFi?: true;
}

/** A jar as the contract tells it. */
export interface JarView {
  id: number;
  product_id: string;
  principal: Units;
  /** Unix milliseconds. */
  created_at: number | string;
}

/** Interest: what the contract owes for an account's jars, or has just paid out. */
export interface JarsInterest {
  total: Units;
  /** By jar index. */
  detailed: Record<string, Units>;
}

export const DepositState = {
  REQUESTED: 'requested',
  AWAITING_FUNDS: 'awaiting_funds',
  OPEN: 'open',
  CLOSING_INITIATED: 'closing_initiated',
  CLOSED: 'closed',
  REJECTED: 'rejected',
  WITHDRAWAL_ALLOWED: 'withdrawal_allowed',
} as const;
export type DepositState = (typeof DepositState)[keyof typeof DepositState];

/** A jar of the earlier scheme, which the server holds. Times are Unix seconds. */
export interface LegacyDeposit {
  id: number;
  state: DepositState;
  deposit_option: { name: string; second_image: string; available_till?: number | null };
  principal_amount: Tokens;
  annual_rate_percents: number;
  start_at: number;
  planned_end_at: number;
  end_at?: number | null;
  duration_months: number;
  duration_days: number;
  daily_yield_amount?: Tokens | null;
  total_yield_amount?: Tokens;
  current_day_number: number;
}

export const STEPS_PERIODS = ['weekly', 'monthly', 'yearly'] as const;
export type StepsPeriod = (typeof STEPS_PERIODS)[number];

/** Verified steps of a day or, in the yearly history, of a month. The count stands in either field. */
export interface StepsItem {
  /** "YYYY-MM-DD" */
  date?: string;
  /** "YYYY-MM" */
  month?: string;
  steps?: number | null;
  total_steps?: number | null;
}
