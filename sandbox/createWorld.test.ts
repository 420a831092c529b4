/*
 * Checks that a world left running for days still has something to offer: a challenge invitation,
 * offers and draws announced for later, and trivia rounds that begin anew. The steps share one
 * world and build on each other, as the clock moves on by one day and then by twelve more.
 */
import { startWallet } from 'src/testing/startWallet';
import type { AccountRecord } from '../src/shared/api/appApi';
import { demoWallet } from './createWorld';
import { draws } from './features/rewards/draws';
import { offers } from './features/rewards/offerCatalogue';
import { askToJoin, places, readPool, startRound } from './features/trivia/rounds';
import { DAY } from './world/time';

it('has something to do for whoever keeps it for days', async () => {
  const { sandbox, store } = await startWallet();
  const { getChallengeInvitations } = await import('src/Nft/store/heroRequests');
  const { world } = sandbox;
  const player = (account_id: string) => ({ world, user: { account_id } as AccountRecord });
  const [me, winner] = [player(demoWallet.accountId), player('maya.roziv.near')];
  const countInvitations = async () => (await store.dispatch(getChallengeInvitations()).unwrap()).length;
  // Counts only what has a start and has not reached it yet.
  const getAnnounced = () =>
    [...offers(world), ...draws(world)].filter(({ from, isComingSoon }) => from && isComingSoon);

  // Kept from before the round, to compare with the memo asked for a day later.
  const memo = askToJoin(me).membership.join_action?.memo;
  places(world, demoWallet.accountId).membership = { state: 'joined' };
  startRound(me);
  // Maya is written down as a winner directly, without playing the quiz.
  const passed = { state: 'joined', quiz_progress: { state: 'passed', question_index: 3 } } as const;
  Object.assign(places(world, 'maya.roziv.near'), { membership: passed, wonAt: world.clock.now() });
  expect([await countInvitations(), getAnnounced().length]).toEqual([1, 2]);

  world.clock.advance(DAY);
  expect(readPool(me).membership).toBeNull();
  // The fee of an earlier round doesn't pay for this one.
  expect(askToJoin(me).membership.join_action?.memo).not.toBe(memo);
  // A winner keeps the membership after the day has passed, and with it the way to the prize,
  // while the player who had only joined has lost his.
  expect(readPool(winner)).toMatchObject({
    membership: passed,
    pool: { quiz: { state: 'prize_available' } },
  });
  expect(await countInvitations()).toBe(0);

  // Thirteen days after the start, whatever was announced must have begun.
  world.clock.advance(12 * DAY);
  expect(getAnnounced()).toEqual([]);
  sandbox.close();
});
