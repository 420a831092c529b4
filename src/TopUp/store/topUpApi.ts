/*
 * Adds the top-up requests to the shared API. The list of providers is a query, so its answer is
 * cached and shared, while the links for an order come from a mutation, which asks the server each
 * time.
 */
import { path } from 'src/shared/api/path';
import { rozivApi } from 'src/shared/api/rozivApi';

/** A provider's page, on which a token can be bought. */
export interface WidgetLink {
  symbol: string;
  provider: string;
  url: string;
}

export interface ProviderLink extends WidgetLink {
  logo?: string;
}

/** What a provider's page opens with. */
export type WidgetOrder = Partial<
  Record<'fiat_symbol' | 'crypto_amount' | 'crypto_symbol' | 'provider_name', string>
>;

export const topUpApi = rozivApi.injectEndpoints({
  endpoints: (build) => ({
    getPaymentWidget: build.mutation<WidgetLink[], WidgetOrder | undefined>({
      // Without an order the spread adds nothing, and the request goes out with no method or data
      // of its own.
      query: (order) => ({
        url: path`top_up/widget_links`,
        ...(order && { method: 'POST', data: { order } }),
      }),
    }),
    getProviderLinks: build.query<ProviderLink[], void>({ query: () => path`top_up/provider_links` }),
  }),
});
