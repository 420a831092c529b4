/*
 * Puts the trivia pool on the server: players' requests go to the functions of the round, control
 * requests change the same state directly, and flags switch the feature on. Reading the pool is
 * handled here in part, since the list of other users is added to its answer.
 */
import type { Membership, Pool, Quiz } from '../../../src/Trivia/store/records';
import { fields, Refusal } from '../../server/endpoint';
import { steer } from '../../server/steer';
import { forUser } from '../../wallet/endpoints';
import { getOtherUsers } from '../../wallet/people';
import type { Feature } from '../../world/Feature';
import {
  askToJoin,
  judge,
  leavePool,
  payPrize,
  places,
  POOL_ID,
  pools,
  readPool,
  startRound,
} from './rounds';

function ensurePool(id: string): void {
  if (id !== String(POOL_ID)) throw new Refusal(404, 'pool_not_found');
}

export const trivia: Feature = {
  endpoints: [
    forUser('GET trivia/pools/:id.json', (request) => {
      ensurePool(request.parts.id);
      const { pool, ...place } = readPool(request);
      return { pool: { ...pool, last_joined_users: getOtherUsers(request.origin) }, ...place };
    }),
    forUser('POST trivia/pools/:id/ask_to_join.json', askToJoin),
    forUser('POST trivia/pools/:id/ask_to_disconnect.json', leavePool),
    forUser('POST trivia/pools/:id/quiz/start.json', startRound),
    forUser('POST trivia/pools/:id/quiz/answer.json', (request) => judge(request, request.body)),
    forUser('POST trivia/pools/:id/prize/claim.json', payPrize),
  ],
  control: [
    steer('PATCH trivia/pool', 'members of the promoted pool and its `quiz`', ({ world, body }) => {
      const { quiz, ...changes } = fields<Partial<Omit<Pool, 'quiz'>> & { quiz?: Partial<Quiz> }>(body);
      // quiz is split off so that a partial one is merged into the stored quiz and doesn't replace
      // it: {size: 400, quiz: {sec_for_answer: 30}} changes two values and keeps the rest. Without
      // quiz the outer assign adds nothing.
      Object.assign(Object.assign(pools(world), changes).quiz, quiz);
    }),
    steer('PUT trivia/memberships/:account', "a user's place in the pool", ({ world, parts, body }) => {
      // Only membership is replaced. A win made up here brings no prize by itself, because
      // readPool goes by wonAt, which judge sets.
      places(world, parts.account).membership = body as Membership | null;
    }),
  ],
  flags: {
    feature_trivia_api_access: true,
    feature_trivia_promo_pool_id: POOL_ID,
    // Whoever tries the demo needn't wait for the next pool.
    feature_wallet_trivia_join_after_start_enabled: true,
  },
};
