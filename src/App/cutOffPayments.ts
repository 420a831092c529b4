import * as claimAll from 'src/ClaimAll/startUp';
import * as polls from 'src/Dashboard/startUp/polls';
import * as requests from 'src/Dashboard/startUp/requests';
import * as security from 'src/Dashboard/startUp/security';
import * as grow from 'src/Grow/startUp';
import * as learn from 'src/Learn/startUp';
import * as multichain from 'src/MultichainPortfolio/startUp';
import * as hero from 'src/Nft/startUp';
import * as portfolio from 'src/Portfolio/startUp';
import * as rewards from 'src/Rewards/startUp';
import * as rewardsV2 from 'src/RewardsV2/startUp';
import * as rozivAi from 'src/RozivAi/startUp';
import type { CutOffPayments } from 'src/shared/payments/cutOffPayments';
import * as boosters from 'src/TopUp/startUp/boosters';

/**
 * A kind that is missing here is missing in its feature's `startUp.ts`, or that file is missing in this list. A new one is
 * added by hand, here and in `Configurators.tsx`.
 */
export const cutOffPayments: Required<CutOffPayments> = {
  ...claimAll.payments,
  ...polls.payments,
  ...requests.payments,
  ...security.payments,
  ...grow.payments,
  ...learn.payments,
  ...multichain.payments,
  ...hero.payments,
  ...portfolio.payments,
  ...rewards.payments,
  ...rewardsV2.payments,
  ...rozivAi.payments,
  ...boosters.payments,
};
