import type { RozivAmount } from 'src/utils/amounts';
import type { Units } from 'src/utils/decimal';
import { path } from './path';
import { rozivApi } from './rozivApi';

export interface MintingPause {
  id: string;
  /** Seconds since the epoch. */
  started_at: number;
  /** Absent while the pause lasts. */
  ended_at?: number;
}

export interface RavovozodUser {
  id: string;
  username: string;
  minting_delay_notice: boolean;
  country_code?: string;
  email?: string;
  phone_number?: string;
  minting_pause?: MintingPause;
}

export interface AccountRecord {
  account_id: string;
  username: string;
  first_name?: string;
  email?: string;
  phone_number?: string;
  moengage_customer_id?: string;
  ravovozod_user?: RavovozodUser;
  system_accounts: {
    jars_contract_address: string;
    claim_contract_address: string;
    learn_account_address: string;
  };
  fees_account_address: string;
  roziv_hero_account_address: string;
  spin_account_address: string;
  rewards_account_address: string;
  fraud_check_passed: boolean;
  current_user_telegram_account?: Record<string, unknown>;
  relayer_nep141_transfer_reservation_amount: Units;
  trade_intro_viewed: boolean;
  tge_tokens?: RozivAmount;
  tge_lockup_contract_address: string;
  gdpr_consent?: boolean;
  ccpa_consent?: boolean;
}

/** What anybody may know of an account. */
export interface Recipient {
  account_id: string;
  /** Only users of the wallet have one. */
  id?: string | number | null;
  username?: string | null;
  avatar?: { preview?: string | null } | null;
}

/** Flags, link tables, configuration records and server strings by key. */
export type FeatureMap = Record<string, unknown>;

export interface ConfigMeta {
  experiments?: unknown[];
  experiment_set_id?: string;
}

export interface ConfigRequest {
  'wallet.user_has_telegram_app': boolean;
  /** Seconds since the epoch; sent while signed out. */
  'wallet.first_open_at'?: number;
}

export interface ConfigAnswer {
  data: FeatureMap;
  meta: ConfigMeta;
}

export const AccountPreviewType = {
  LESSONS: 'lessons',
  QUESTS: 'quests',
  REWARDS: 'rewards',
  POLLS: 'polls',
  JAR_PRODUCTS: 'jar_products',
  DAO_TOPICS: 'dao_topics',
  REDEEMABLE_REWARDS: 'redeemable_rewards',
} as const;
export type AccountPreviewType = (typeof AccountPreviewType)[keyof typeof AccountPreviewType];

export interface AccountPreview {
  type: AccountPreviewType;
  no_record: boolean;
  is_different: boolean;
}

export interface DemographicData {
  age_group: string;
  gender_group: string;
  education_group: string;
}

export const appApi = rozivApi.injectEndpoints({
  endpoints: (build) => ({
    /** Null when the server answers without a record. */
    getAccount: build.query<AccountRecord | null, void>({
      query: () => path`accounts/me.json`,
      providesTags: ['Account'],
    }),
    getConfig: build.query<ConfigAnswer, ConfigRequest>({
      query: (data) => ({ url: path`config.json`, method: 'POST', data }),
      transformResponse: (data: FeatureMap, meta) => ({ data, meta: meta as ConfigMeta }),
    }),
    getAccountPreviews: build.query<AccountPreview[], AccountPreviewType[]>({
      query: (types) => path`account_previews.json?types=${types}`,
      transformResponse: (answer: { items?: AccountPreview[] } | null) => answer?.items ?? [],
    }),
    // A mutation, so that a network gap never sends it again by itself.
    setAccountPreviews: build.mutation<unknown, AccountPreviewType[]>({
      query: (types) => ({ url: path`account_previews/record.json`, method: 'POST', data: { types } }),
    }),
    getDemographicData: build.query<Partial<DemographicData> | null, void>({
      query: () => path`demographics/me.json`,
      providesTags: ['Demographics'],
    }),
    submitDemographicData: build.mutation<unknown, DemographicData>({
      query: (data) => ({
        url: path`demographics/me.json`,
        method: 'PUT',
        data,
        minRequestExecutionTime: 1000,
      }),
      invalidatesTags: ['Demographics'],
    }),
    getAccountByUsername: build.query<Recipient | null, { username: string }>({
      query: (params) => ({ url: path`accounts/by_username.json`, params }),
    }),
  }),
});
