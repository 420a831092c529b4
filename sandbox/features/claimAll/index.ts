/*
 * Ties together the claiming of all that a user is owed: the payouts contract, the reward
 * endpoints, the `claim_all` operation and the switches to set up tokens and rewards. The
 * furnishing gives the demo account something to claim from the start.
 */
import { mintForSteps } from '../../chain/holdings';
import { fields } from '../../server/endpoint';
import { steer } from '../../server/steer';
import { accountRecords } from '../../wallet/accountRecords';
import type { Feature } from '../../world/Feature';
import { claimEverything } from './claimEverything';
import { payoutsContract } from './payoutsContract';
import { addTokenReward, tokenRewardEndpoints, tokenRewardsControl } from './tokenRewards';

const mintControl = steer(
  'POST mints/:account',
  'tokens minted for steps, which burn at 30 days: {amount, ageDays?}',
  ({ world, parts, body }) => {
    const { amount, ageDays } = fields<{ amount: string; ageDays?: number }>(body, 'amount');
    mintForSteps(world, parts.account, amount, ageDays);
  },
);

export const claimAll: Feature = {
  endpoints: tokenRewardEndpoints,
  control: [...tokenRewardsControl, mintControl],
  contracts: [payoutsContract],
  operations: { claim_all: claimEverything },
  flags: {
    feature_claim_all: true,
    feature_claim_minted_burning: true,
  },
  furnish(world, demoAccountId) {
    // Relies on createWorld having added the demo wallet first. For the user `sandy` the id
    // becomes `walker-sandy`; a link that is there already is kept.
    const user = accountRecords(world).get(demoAccountId)!;
    user.ravovozod_user ??= {
      id: `walker-${user.username}`,
      username: user.username,
      minting_delay_notice: false,
    };
    // Leaves 18.4 tokens minted for steps, and a reward of 0.8 whose cause lets it be claimed even
    // before the fraud check is passed.
    mintForSteps(world, demoAccountId, '18.4');
    addTokenReward(world, demoAccountId, 'telegram_points_redeem', '0.8');
  },
};
