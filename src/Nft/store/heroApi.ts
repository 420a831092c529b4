/*
 * Serves the league tables and the battle coins gift as cached queries, and claims the gift by a
 * mutation. An unused answer stays for a minute, and a log-out empties the cache. The claim's
 * answer is a player, which nftGameSlice picks up through matchFulfilled.
 */
import { createApi } from '@reduxjs/toolkit/query/react';
import { axiosBaseQuery } from 'src/shared/api/axiosBaseQuery';
import { path } from 'src/shared/api/path';
import { registerResetHandler } from 'src/shared/store/resetHandlers';
import type { LeagueEntry, Player } from './records';

/**
 * Ends with a slash because askHero appends paths that have none: '/hero/api/v1/' + 'player'.
 */
export const HERO_PATH = '/hero/api/v1/';
/** In milliseconds. */
export const HERO_TIMEOUT = 60_000;

/** What screens of the game keep of its server for a while. All else is asked for in heroRequests.ts. */
export const heroApi = createApi({
  reducerPath: 'heroApi',
  baseQuery: axiosBaseQuery({ basePath: HERO_PATH, timeout: HERO_TIMEOUT }),
  refetchOnReconnect: true,
  keepUnusedDataFor: 60,
  endpoints: (build) => ({
    getDailyLeague: build.query<LeagueEntry[], void>({ query: () => path`leagues/daily_rankings` }),
    getWeeklyLeague: build.query<LeagueEntry[], void>({ query: () => path`leagues/weekly_rankings` }),
    getMonthlyLeague: build.query<LeagueEntry[], void>({ query: () => path`leagues/monthly_rankings` }),
    /** The gift, in battle coins. */
    getBattleCoinsGift: build.query<number, void>({
      query: () => path`onboarding/battle_coins_gift`,
      // { amount: 50 } is cached as 50.
      transformResponse: ({ amount }: { amount: number }) => amount,
    }),
    claimBattleCoinsGift: build.mutation<Player, void>({
      query: () => ({ url: path`onboarding/battle_coins_gift`, method: 'POST' }),
    }),
  }),
});

registerResetHandler('heroApi', (dispatch) => dispatch(heroApi.util.resetApiState()));
