import type { Membership, Pool, Quiz } from '../../../src/Trivia/store/records';
import type { PoolData } from '../../../src/Trivia/store/triviaApi';
import { wholeRoziv } from '../../chain/holdings';
import { fields, Refusal } from '../../server/endpoint';
import { steer } from '../../server/steer';
import { forUser } from '../../wallet/endpoints';
import { otherUsers } from '../../wallet/people';
import { daysFromNow } from '../../world/time';
import type { Feature } from '../../world/Feature';
import { accountState, worldState } from '../../world/World';

const POOL_ID = 12;

const pools = worldState((world): Pool => ({
  id: POOL_ID,
  size: 348,
  max_pool_size: 500,
  winners_size: 0,
  last_joined_users: otherUsers,
  join_fee: wholeRoziv('10'),
  service_fee: wholeRoziv('1'),
  prize_bank: wholeRoziv('3132'),
  quiz: {
    state: 'scheduled',
    opens_at: daysFromNow(world, 0.23),
    closes_at: daysFromNow(world, 1.23),
    topic: 'Great walks of the world',
    questions_size: 7,
    sec_for_answer: 15,
    sec_for_info: 5,
    prize: wholeRoziv('0'),
  },
}));

const memberships = accountState<{ membership?: Membership | null }>(() => ({}));

export const trivia: Feature = {
  endpoints: [
    forUser('GET trivia/pools/:id.json', ({ world, user, parts }): PoolData => {
      if (parts.id !== String(POOL_ID)) throw new Refusal(404, 'pool_not_found');
      return { pool: pools(world), membership: memberships(world, user.account_id).membership ?? null };
    }),
  ],
  control: [
    steer('PATCH trivia/pool', 'members of the promoted pool and its quiz', ({ world, body }) => {
      const { quiz, ...changes } = fields<Partial<Omit<Pool, 'quiz'>> & { quiz?: Partial<Quiz> }>(body);
      Object.assign(Object.assign(pools(world), changes).quiz, quiz);
    }),
    steer(
      'PUT trivia/memberships/:account',
      "a user's place in the promoted pool, or null",
      ({ world, parts, body }) => {
        memberships(world, parts.account).membership = body as Membership | null;
      },
    ),
  ],
  // feature_trivia_api_access turns it on.
  flags: { feature_trivia_promo_pool_id: POOL_ID },
};
