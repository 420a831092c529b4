import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from 'src/App/store/rootReducer';
import type { Units } from 'src/utils/decimal';
import { isSameId } from 'src/utils/ids';
import { isLegacyDeposit } from '../model/legacy';
import { DepositState, type Jar, type LegacyDeposit } from '../model/records';
import { growApi, type CachedJars, type CachedProducts } from './growApi';

const NO_PRODUCTS: CachedProducts = { ids: [], entities: {} };
const NO_JARS: CachedJars = { indexes: [], entities: {} };
const NO_DEPOSITS: LegacyDeposit[] = [];

const productsEntry = growApi.endpoints.getJarProducts.select();
const jarsEntry = growApi.endpoints.getJars.select();
const depositsEntry = growApi.endpoints.getDeposits.select();

export const getJarProductsData = (state: RootState) => productsEntry(state).data ?? NO_PRODUCTS;
export const getJarProducts = (state: RootState) => getJarProductsData(state).entities;
export const getJarsData = (state: RootState) => jarsEntry(state).data ?? NO_JARS;
/** Until the jars are read, nobody can say which ones the user has. */
export const getAreJarsKnown = (state: RootState): boolean => jarsEntry(state).data !== undefined;
export const getAllDeposits = (state: RootState) => depositsEntry(state).data ?? NO_DEPOSITS;

/** The jars of the contract, closed ones included. */
export const getJars = createSelector([getJarsData], ({ indexes, entities }) =>
  indexes.flatMap((index) => entities[index] ?? []),
);

/** The interest that each jar has paid so far. A claim takes note of it as it begins. */
export const getClaimedByJar = (state: RootState): Record<string, Units> =>
  Object.fromEntries(getJars(state).map((jar) => [jar.jar_index, jar.claimed_balance_amount.roziv]));

export const getJarByIndex = (index?: number | string) => (state: RootState) =>
  getJars(state).find(({ jar_index }) => isSameId(jar_index, index));
export const getDepositById = (id?: number | string) => (state: RootState) =>
  getAllDeposits(state).find((deposit) => isSameId(deposit.id, id));

export const hasActiveJar = createSelector([getJars], (jars) => jars.some(({ state }) => state === 'active'));

export const hasActiveDeposit = createSelector([getAllDeposits], (deposits) =>
  deposits.some(({ state }) => state !== DepositState.CLOSED),
);

const getStart = (item: Jar | LegacyDeposit) => (isLegacyDeposit(item) ? item.start_at : item.created_at);

/** Open jars and the deposits as the server lists them, newest first. */
export const getAllJars = createSelector([getJars, getAllDeposits], (jars, deposits) =>
  [...jars.filter(({ state }) => state !== 'closed'), ...deposits].sort((a, b) => getStart(b) - getStart(a)),
);
