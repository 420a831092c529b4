/*
 * Grants token rewards and shows the app what has become of them. They live in the payouts
 * contract's state on the chain, not in a list of the server's: addTokenReward writes them there,
 * waitingRewards picks what the next claim may pay, and writeTokenReward puts one into the
 * server's form. A reward counts as waiting until the contract marks it as paid.
 */
import type { RewardCause, TokenReward } from '../../../src/ClaimAll/store/tokenRewardsApi';
import type { AccountRecord } from '../../../src/shared/api/appApi';
import type { Units } from '../../../src/utils/decimal';
import { storedBy } from '../../chain/contract';
import { roziv, supply } from '../../chain/holdings';
import { fields } from '../../server/endpoint';
import { steer } from '../../server/steer';
import { forUser } from '../../wallet/endpoints';
import type { World } from '../../world/World';
import { payoutsContract, type HeldReward } from './payoutsContract';

const allRewards = ({ chain }: World) => storedBy(payoutsContract, chain.head.state).rewards;

/** Grants whole tokens, which wait for the owner's next claim. Gives the reward's id. */
export function addTokenReward(world: World, owner: string, cause: RewardCause, tokens: string): number {
  // An id is the place in the list plus one, and writeTokenReward finds a reward by it. Rewards
  // must therefore stay in the list, in their order, even once paid.
  const id = allRewards(world).length + 1;
  const amount = roziv.toUnits(tokens);
  // The reward and the tokens to pay it with go into the same change, so the contract is not left
  // owing what it was never supplied with.
  world.chain.change((state) => {
    storedBy(payoutsContract, state).rewards.push({ id, owner, cause, amount, isPaid: false });
    supply(state, payoutsContract.accountId, amount);
  });
  return id;
}

/** Until a user has passed the fraud check, only what the game pays is released. */
export const waitingRewards = (world: World, user: AccountRecord): HeldReward[] =>
  allRewards(world).filter(
    ({ owner, cause, isPaid }) =>
      owner === user.account_id && !isPaid && (user.fraud_check_passed || cause === 'telegram_points_redeem'),
  );

/** A reward as the server writes it, here and in the records of what it was earned by. */
export function writeTokenReward(world: World, id: number): TokenReward {
  // Expects an id that addTokenReward has given; an unknown one throws here.
  const { cause, amount, isPaid } = allRewards(world)[id - 1]!;
  return {
    id,
    cause_type: cause,
    state: isPaid ? 'completed' : 'hold_off_chain',
    token_name: 'roziv',
    amount_crypto: String(amount) as Units,
    amount_human: roziv.toDecimal(amount),
  };
}

export const tokenRewardEndpoints = [
  forUser('GET token_rewards.json', ({ world, user, query }) => {
    const state = query.get('state');
    // With a state asked for, the search covers all rewards of the user, those held back by the
    // fraud check included. Without one, only what can be claimed now is listed.
    const listed = state
      ? allRewards(world).filter(({ owner }) => owner === user.account_id)
      : waitingRewards(world, user);
    // The token's name must match as well, so a request that leaves out `token_name` gets an empty
    // list.
    const token_rewards = listed
      .map(({ id }) => writeTokenReward(world, id))
      .filter(
        (reward) => reward.token_name === query.get('token_name') && (!state || reward.state === state),
      );
    return { token_rewards };
  }),
];

export const tokenRewardsControl = [
  steer(
    'POST token_rewards/:account',
    'a reward that waits for the next claim: {cause, amount}',
    ({ world, parts, body }) => {
      const { cause, amount } = fields<{ cause: RewardCause; amount: string }>(body, 'cause', 'amount');
      return { id: addTokenReward(world, parts.account, cause, amount) };
    },
  ),
];
