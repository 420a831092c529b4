/*
 * Gives components the live figures of jars: progress, unclaimed interest, interest per hour and
 * total earnings. The calculations sit in store selectors, and these hooks subscribe to them.
 */
import { useMemo } from 'react';
import { useRunningFigure } from 'src/shared/hooks/useRunningFigure';
import { useAppSelector } from 'src/shared/store/hooks';
import { getHumanAmount, ROZIV_DECIMALS } from 'src/utils/amounts';
import { BN, type Tokens } from 'src/utils/decimal';
import { sum } from 'src/utils/lists';
import type { Jar } from '../model/records';
import {
  getInterestPerHourSelector,
  getJarInterestSelector,
  getJarProgressSelector,
} from '../store/jarListSelectors';
import { createSelectorHook } from './createSelectorHook';

export const useJarProgress = createSelectorHook(getJarProgressSelector);

/** Unclaimed. */
export const useJarInterest = (jar: Jar) =>
  useRunningFigure(useMemo(() => getJarInterestSelector(jar), [jar]));

export const useInterestsPerHour = (): BN => useAppSelector(getInterestPerHourSelector);

/** All that the jars have earned so far, claimed or not. */
export const useEarnedInterest = (jars: readonly Jar[]): Tokens =>
  useAppSelector((state) => {
    // The claimed part is a stored amount and the unclaimed part comes from the state, both in the
    // token's smallest units. They are added before the conversion to tokens.
    const earned = (jar: Jar) =>
      new BN(jar.claimed_balance_amount.roziv).plus(getJarInterestSelector(jar)(state));
    // A string compares by value, so an unchanged total causes no render. A new `BN` would differ
    // each time.
    return getHumanAmount(sum(jars, earned), ROZIV_DECIMALS).toString();
  });
