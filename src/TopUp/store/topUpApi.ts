import { path } from 'src/shared/api/path';
import { rozivApi } from 'src/shared/api/rozivApi';

/** Where a token can be bought. */
export interface ProviderLink {
  symbol: string;
  provider: string;
  url: string;
  logo?: string;
}

export const topUpApi = rozivApi.injectEndpoints({
  endpoints: (build) => ({
    getProviderLinks: build.query<ProviderLink[], void>({ query: () => path`top_up/provider_links` }),
  }),
});
