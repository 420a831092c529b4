import { appApi, type AccountRecord, type ConfigMeta, type FeatureMap } from './appApi';
import type { NetworkId } from 'src/shared/chain/keyStores';
import { DEADLINE } from 'src/shared/chain/patience';
import { path } from './path';
import { rozivApi } from './rozivApi';

export interface AuthenticationRequest {
  /** Text form of the device key's public key: "ed25519:" and base58. */
  public_key: string;
  /** Made with the device key over the bytes of that text; base58. */
  signature: string;
  network: NetworkId;
  /** Social sign-in: what adds the device key to the account, in Borsh and base64. */
  signed_delegate_action?: string;
}

export interface AuthenticationAnswer {
  data: AccountRecord & {
    authentication_token: string;
    public_key: string;
    network: NetworkId;
    onboarding_passed: boolean;
    ft_contract_address: string;
  };
  meta: ConfigMeta & { config?: FeatureMap };
}

export interface FastAuthAccount {
  user_exists: boolean;
  account_exists: boolean;
  account_fast_auth: boolean;
  account_original_seed_phrase_active: boolean;
}

export interface AuthenticationProvider {
  kind: string;
  meta: { firebase_user_id: string };
}

export interface ExistingAccount {
  account_exists: boolean;
  fast_auth: boolean;
  account_id?: string;
  authentication_providers: AuthenticationProvider[];
  account_original_seed_phrase_active: boolean;
}

export interface CreateAccountRequest {
  public_key: string;
  signature: string;
  account_id: string;
  firebase_token: string;
  external_id?: string;
  network: NetworkId;
}

export interface AddKeyRequest {
  signed_delegate_action: string;
  account_id: string;
  network: NetworkId;
}

export type AddKeyState = 'pending' | 'completed' | 'failed';

/** The account record alone: the token belongs to the session. */
export function withoutToken({
  authentication_token,
  ...account
}: AuthenticationAnswer['data']): AccountRecord {
  return account;
}

/** Look-ups of the sign-in screens are asked again when the user goes back and forth: they stay for ten minutes. */
const LOOKUP_LIFETIME = 600;

export const authenticationApi = rozivApi.injectEndpoints({
  endpoints: (build) => ({
    authenticate: build.mutation<AuthenticationAnswer, AuthenticationRequest>({
      query: (data) => ({
        url: path`authentications.json`,
        method: 'POST',
        data,
        minRequestExecutionTime: 1000,
        timeout: DEADLINE,
      }),
      transformResponse: (data: AuthenticationAnswer['data'], meta) => ({
        data,
        meta: meta as AuthenticationAnswer['meta'],
      }),
      // The answer holds what the account request would bring: its readers need no request of their own.
      async onQueryStarted(_, { dispatch, queryFulfilled }) {
        const outcome = await queryFulfilled.catch(() => null);
        if (!outcome) return;
        const value = withoutToken(outcome.data.data);
        dispatch(appApi.util.upsertQueryEntries([{ endpointName: 'getAccount', arg: undefined, value }]));
      },
    }),
    getFastauthAccountByUsername: build.query<FastAuthAccount, { username: string; network: NetworkId }>({
      query: ({ username, network }) => ({
        url: path`fast_auth/accounts/${username}.json`,
        params: { network },
        timeout: DEADLINE,
      }),
      keepUnusedDataFor: LOOKUP_LIFETIME,
    }),
    getAccountByToken: build.query<ExistingAccount, { firebase_token: string; network: NetworkId }>({
      query: (query) => ({
        url: path`fast_auth/existing_accounts.json`,
        params: { query },
        timeout: DEADLINE,
      }),
      keepUnusedDataFor: LOOKUP_LIFETIME,
    }),
    createAccount: build.mutation<unknown, CreateAccountRequest>({
      query: (data) => ({ url: path`fast_auth/accounts.json`, method: 'POST', data, timeout: DEADLINE }),
    }),
    addKey: build.mutation<{ id: string }, AddKeyRequest>({
      query: (data) => ({ url: path`fast_auth/keys.json`, method: 'POST', data }),
    }),
    getAddKey: build.query<{ state: AddKeyState }, { id: string }>({
      query: ({ id }) => path`fast_auth/keys/${id}.json`,
    }),
  }),
});
