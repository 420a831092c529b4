import { features } from '../features';
import { relayer } from '../relayer';
import { envelope, type Service } from '../server/service';
import { accountPreviews } from './accountPreviews';
import { accounts } from './accounts';
import { authentications } from './authentications';
import { config } from './config';
import { demographics } from './demographics';
import { fastAuth } from './fastAuth';
import { onboardings } from './onboardings';
import { tokensMetadata } from './tokensMetadata';

/** The wallet server: what all features share, and the endpoints of each. */
export const walletApi: Service = {
  base: '/wallet/api/v1/',
  format: envelope,
  endpoints: [
    accountPreviews,
    accounts,
    authentications,
    config,
    demographics,
    fastAuth,
    onboardings,
    relayer,
    tokensMetadata,
    ...features.map(({ endpoints = [] }) => endpoints),
  ].flat(),
};
