import { heroApi } from '../store/heroApi';

export const PERIODS = ['daily', 'weekly', 'monthly'] as const;
export type Period = (typeof PERIODS)[number];

const queries = {
  daily: heroApi.useGetDailyLeagueQuery,
  weekly: heroApi.useGetWeeklyLeagueQuery,
  monthly: heroApi.useGetMonthlyLeagueQuery,
};

/** The ranking of a period, which stays the same for a view. */
export const useGetLeague = (period: Period) => queries[period]();
