import { path } from 'src/shared/api/path';
import { rozivApi } from 'src/shared/api/rozivApi';

/** A card of the home screen; what else it carries depends on its kind. */
export interface HomeCard {
  kind: string;
  [member: string]: unknown;
}

export const cardsApi = rozivApi.injectEndpoints({
  endpoints: (build) => ({
    getCards: build.query<HomeCard[], void>({
      query: () => path`screen_blocks`,
      // The answer is kept: what isn't a list would break the home screen at each start.
      transformResponse: (answer: { items?: unknown } | null): HomeCard[] =>
        Array.isArray(answer?.items) ? answer.items : [],
    }),
  }),
});
