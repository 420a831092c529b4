// A step jar's rate on one day follows the verified steps of the day before. Days are those of the local calendar.
import { addDays } from 'date-fns/addDays';
import { lightFormat } from 'date-fns/lightFormat';
import type { RootState } from 'src/App/store/rootReducer';
import { SCORE_PER_PERCENT } from '../model/maths';
import { JarProductCategory, type StepsItem } from '../model/records';
import { getTotalJarsPerCategorySelector } from './jarListSelectors';
import { getStepsHistory } from './jarsSelectors';

export const getStepsOf = (item?: StepsItem): number => item?.steps ?? item?.total_steps ?? 0;

/** The date is written "YYYY-MM-DD". */
export const getVerifiedStepsByDate = (date: string) => (state: RootState) =>
  getStepsOf(getStepsHistory(state).weekly.find((item) => item.date === date));

const stepsDaysAgo = (days: number) => (state: RootState) =>
  getVerifiedStepsByDate(lightFormat(addDays(Date.now(), -days), 'yyyy-MM-dd'))(state);

export const getVerifiedStepsForToday = stepsDaysAgo(0);

export const isNoStepsForTwoDays = (state: RootState) =>
  [0, 1, 2].every((days) => stepsDaysAgo(days)(state) === 0);

export const hasAnyStepsTrends = (state: RootState) =>
  Object.values(getStepsHistory(state)).some((items) => items.length > 0);

/** In percent a year, before any product's cap. */
const rateFromDaysAgo = (days: number) => (state: RootState) => stepsDaysAgo(days)(state) / SCORE_PER_PERCENT;

export const getYesterdayRewardRateSelector = rateFromDaysAgo(2);
export const getTodayRewardRateSelector = rateFromDaysAgo(1);
export const getTomorrowRewardRateSelector = rateFromDaysAgo(0);

const getStepJars = getTotalJarsPerCategorySelector(JarProductCategory.STEPPER);

export const isPassedMoreThan1DayAfterStepJarCreation = (state: RootState) =>
  getStepJars(state).some(({ created_at }) => Date.now() > addDays(created_at * 1000, 1).getTime());
