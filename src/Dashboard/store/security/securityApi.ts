import { path } from 'src/shared/api/path';
import { rozivApi } from 'src/shared/api/rozivApi';
import type { Id } from 'src/utils/ids';

/** One way back into the wallet. Times are seconds since the epoch. */
export interface AuthenticationMethod {
  /** Null in a record that the app made itself. */
  id: Id | null;
  type: 'seed_phrase' | 'apple' | 'google';
  name: string;
  /** The phrase that the account was created with. */
  original?: boolean;
  /** Of a phrase. */
  public_key?: string;
  /** Of a Magic Key. */
  recovery_public_key?: string;
  created_at: number;
  last_used_at?: number;
}

export const securityApi = rozivApi.injectEndpoints({
  endpoints: (build) => ({
    getAuthMethods: build.query<AuthenticationMethod[], void>({
      query: () => path`security/authentication_methods`,
      // Selectors read the list without a subscription.
      keepUnusedDataFor: Infinity,
    }),
  }),
});
