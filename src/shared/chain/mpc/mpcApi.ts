import { createApi, type BaseQueryFn } from '@reduxjs/toolkit/query/react';
import axios from 'axios';
import type { RootState } from 'src/App/store/rootReducer';
import { getErrorBody } from 'src/shared/api/answers';
import { axiosParamsSerializer } from 'src/shared/api/axiosParamsSerializer';
import { registerResetHandler } from 'src/shared/store/resetHandlers';
import { getMpcRecoveryUrl } from '../network';
import { DEADLINE } from '../patience';

interface ServiceRequest {
  url: string;
  data: unknown;
}

/** The signing service belongs to somebody else: it gets none of the headers that name the device and the session. */
function mpcBaseQuery(): BaseQueryFn<ServiceRequest> {
  const client = axios.create({
    headers: { 'Content-Type': 'application/json' },
    paramsSerializer: { serialize: axiosParamsSerializer },
    timeoutErrorMessage: 'Network request failed',
  });
  return async ({ url, data }, { getState }) => {
    try {
      const baseURL = getMpcRecoveryUrl(getState() as RootState);
      return { data: (await client.post(url, data, { baseURL, timeout: DEADLINE })).data };
    } catch (error) {
      return { error: getErrorBody(error) ?? String(error) };
    }
  };
}

interface Proven {
  /** Made with the device key. */
  frp_signature: string;
  frp_public_key: string;
}

export interface ClaimOidcRequest extends Proven {
  oidc_token_hash: string;
}

export interface UserCredentialsRequest extends Proven {
  oidc_token: string;
}

export interface SignRequest extends UserCredentialsRequest {
  /** In Borsh and base64. */
  delegate_action: string;
  user_credentials_frp_signature: string;
}

const post =
  <Body>(url: string) =>
  (data: Body): ServiceRequest => ({ url, data });

/** The service that holds the recovery keys of accounts made with Google or Apple. */
export const mpcApi = createApi({
  reducerPath: 'mpcApi',
  baseQuery: mpcBaseQuery(),
  endpoints: (build) => ({
    claimOidc: build.mutation<{ mpc_signature: string }, ClaimOidcRequest>({ query: post('claim_oidc') }),
    userCredentials: build.mutation<{ recovery_pk: string }, UserCredentialsRequest>({
      query: post('user_credentials'),
    }),
    sign: build.mutation<{ signature: string }, SignRequest>({ query: post('sign') }),
  }),
});

registerResetHandler('mpcApi', (dispatch) => dispatch(mpcApi.util.resetApiState()));
