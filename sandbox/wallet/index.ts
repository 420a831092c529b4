import { relayer } from '../relayer';
import { envelope, type Service } from '../server/service';
import { accountPreviews } from './accountPreviews';
import { accounts } from './accounts';
import { authentications } from './authentications';
import { config } from './config';
import { demographics } from './demographics';
import { fastAuth } from './fastAuth';
import { mintingPauses } from './mintingPauses';
import { onboardings } from './onboardings';
import { rates } from './rates';
import { screenBlocks } from './screenBlocks';
import { tokensMetadata } from './tokensMetadata';

/** The wallet server. A feature's endpoints are a module of their own and a line here. */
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
    mintingPauses,
    onboardings,
    rates,
    relayer,
    screenBlocks,
    tokensMetadata,
  ].flat(),
};
