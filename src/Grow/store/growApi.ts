import { original } from '@reduxjs/toolkit';
import { copyWithStructuralSharing } from '@reduxjs/toolkit/query';
import { keepChange } from 'src/shared/api/fresh';
import { path } from 'src/shared/api/path';
import { rozivApi } from 'src/shared/api/rozivApi';
import { mayServerLag } from 'src/shared/api/serverLag';
import { ZeroAmount, type RozivAmount } from 'src/utils/amounts';
import { BN, type Tokens, type Units } from 'src/utils/decimal';
import type { Jar, JarProduct, LegacyDeposit, ProductsById, StepsItem, StepsPeriod } from '../model/records';

export interface CachedProducts {
  /** In the server's order. */
  ids: string[];
  entities: ProductsById;
}

export interface CachedJars {
  /** In the server's order, behind those that only the contract knew so far. */
  indexes: number[];
  entities: Record<string, Jar>;
  /** When the app has listed, closed or booked a claim on jars of which the server may not know yet, by index. */
  changedAt?: Record<string, number>;
}

/** The server may leave out the claimed amount where nothing was claimed yet, and what lies in a jar that was emptied. */
type ListedJar = Omit<Jar, 'principal_amount' | 'claimed_balance_amount'> &
  Partial<Record<'principal_amount' | 'claimed_balance_amount', RozivAmount | null>>;

const isNumber = (amount: unknown) => new BN(amount as Tokens).isFinite();

const isAmount = (amount?: RozivAmount): amount is RozivAmount =>
  isNumber(amount?.roziv) && isNumber(amount?.human);

const hasAmounts = ({ principal_amount, daily_yield_amount, total_yield_amount }: LegacyDeposit) =>
  [principal_amount, daily_yield_amount ?? 0, total_yield_amount ?? 0].every(isNumber);

/** One amount that is no number would spoil the whole balance, and without its jar money would seem lost. */
function ensureNumbers(areNumbers: boolean): asserts areNumbers {
  if (!areNumbers) throw new Error('An amount in the answer is not a number');
}

function readJar(jar: ListedJar): Jar {
  const principal_amount = jar.principal_amount ?? (jar.state === 'closed' ? ZeroAmount : undefined);
  const claimed_balance_amount = jar.claimed_balance_amount ?? ZeroAmount;
  ensureNumbers(isAmount(principal_amount) && isAmount(claimed_balance_amount));
  return { ...jar, principal_amount, claimed_balance_amount };
}

/** The call on the token contract that makes a jar. */
export interface JarApproval {
  method: string;
  args: Record<string, unknown>;
}

const HIDING_TIME = 1500;

const isOpen = ({ entities }: CachedJars, index: string) => entities[index]?.state === 'active';

const isOwedAgain = (cached?: Jar, listed?: Jar) =>
  listed !== undefined &&
  new BN(listed.claimed_balance_amount.roziv).lt(cached?.claimed_balance_amount.roziv ?? 0);

/**
 * A list is older than the cached one if it lacks a jar just made, shows one as open that was just emptied, or holds
 * interest as unpaid that was just claimed.
 */
const lagsBehind = (cached: CachedJars, listed: CachedJars, now: number) =>
  Object.entries(cached.changedAt ?? {}).some(
    ([index, time]) =>
      mayServerLag(time, now) &&
      (isOpen(listed, index) !== isOpen(cached, index) ||
        isOwedAgain(cached.entities[index], listed.entities[index])),
  );

export const growApi = rozivApi.injectEndpoints({
  endpoints: (build) => ({
    // Products, jars and deposits count in the balance, whether or not a screen has asked for them.
    getJarProducts: build.query<CachedProducts, void>({
      query: () => path`jar_products.json`,
      transformResponse: ({ products }: { products: JarProduct[] }) => ({
        ids: products.map(({ product_id }) => product_id),
        entities: Object.fromEntries(products.map((product) => [product.product_id, product])),
      }),
      keepUnusedDataFor: Infinity,
    }),
    getJars: build.query<CachedJars, void>({
      query: () => path`jars.json`,
      transformResponse(answer: { jars: ListedJar[] }) {
        const jars = answer.jars.map(readJar);
        return {
          indexes: jars.map(({ jar_index }) => jar_index),
          entities: Object.fromEntries(jars.map((jar) => [jar.jar_index, jar])),
        };
      },
      merge: (cached, listed, { fulfilledTimeStamp }) =>
        lagsBehind(cached, listed, fulfilledTimeStamp)
          ? cached
          : copyWithStructuralSharing(original(cached), listed),
      keepUnusedDataFor: Infinity,
    }),
    getDeposits: build.query<LegacyDeposit[], void>({
      query: () => path`deposits.json`,
      transformResponse(answer: LegacyDeposit[] | null) {
        const deposits = answer ?? [];
        ensureNumbers(deposits.every(hasAmounts));
        return deposits;
      },
      keepUnusedDataFor: Infinity,
    }),
    getStepsHistory: build.query<StepsItem[], { period: StepsPeriod }>({
      query: ({ period }) => ({ url: path`steps_history.json`, params: { period } }),
      transformResponse: (days: StepsItem[] | null) => days ?? [],
    }),
    jarApproval: build.mutation<JarApproval, { productId: JarProduct['id']; principalAmount: Units }>({
      query: ({ productId, principalAmount }) => ({
        url: path`jar_products/${productId}/approvals.json`,
        method: 'POST',
        data: { amount: principalAmount },
      }),
    }),

    getDepositOptions: build.query<LegacyDeposit['deposit_option'][], void>({
      query: () => path`deposit_options.json`,
    }),
    /** Some answers are empty. */
    withdrawDeposit: build.mutation<LegacyDeposit | null, { depositId: number }>({
      query: ({ depositId }) => ({ url: path`deposits/${depositId}/withdraw.json`, method: 'POST' }),
      // It is paid out: the list tells what this answer doesn't.
      transformResponse: (deposit: LegacyDeposit | null) => (deposit && hasAmounts(deposit) ? deposit : null),
      onQueryStarted: patchDeposits((deposits, changed) =>
        deposits.map((deposit) => (deposit.id === changed?.id ? changed : deposit)),
      ),
    }),
    createDeposit: build.mutation<LegacyDeposit, { depositOptionId: number; principalAmount: Tokens }>({
      query: ({ depositOptionId, principalAmount }) => ({
        url: path`deposits.json`,
        method: 'POST',
        data: { deposit_option_id: depositOptionId, principal_amount_roziv: principalAmount },
      }),
      onQueryStarted: patchDeposits((deposits, created) => [
        created,
        ...deposits.filter(({ id }) => id !== created.id),
      ]),
    }),
    hideDeposit: build.mutation<unknown, { depositId: number }>({
      query: ({ depositId }) => ({
        url: path`deposits/${depositId}/hide.json`,
        method: 'PATCH',
        minRequestExecutionTime: HIDING_TIME,
      }),
      onQueryStarted: patchDeposits((deposits, _, { depositId }) =>
        deposits.filter(({ id }) => id !== depositId),
      ),
    }),
  }),
});

/** Changes the cached deposits once the server has granted a request. A refusal is the caller's to handle. */
function patchDeposits<Answer, Argument>(
  change: (deposits: LegacyDeposit[], answer: Answer, argument: Argument) => LegacyDeposit[],
) {
  return async (
    argument: Argument,
    request: { dispatch: (action: never) => unknown; queryFulfilled: Promise<{ data: Answer }> },
  ): Promise<void> => {
    const answer = await request.queryFulfilled.catch(() => undefined);
    if (!answer) return;
    const patch = growApi.util.updateQueryData('getDeposits', undefined, (deposits) =>
      change(deposits, answer.data, argument),
    );
    const apply = () => request.dispatch(patch as never);
    request.dispatch(keepChange(growApi.endpoints.getDeposits, undefined, apply) as never);
  };
}
