/*
 * Puts battles through lost answers, refusals and restarts, and checks that each run is paid for
 * once and each score gets in. `start` sets up a sandbox wallet with a finished run and hands out
 * the tools: `plan` and `planSilence` spoil the answers to come, `create` makes a battle over the
 * same store, and `getStatuses` and `getMeans` tell what was sent and what it has cost. A second
 * battle made by `create` stands for a player who has left and come back. Each test closes with
 * `end`, which shuts the sandbox.
 */
import { waitFor } from '@testing-library/react';
import { crashReporter } from 'platform/crashReporter';
import { systemActions } from 'src/shared/store/system/systemSlice';
import { mountHook } from 'src/testing/mountHook';
import { startWallet } from 'src/testing/startWallet';
import type { BattleMode } from '../store/enums';
import type { Legs, Player } from '../store/records';
import { GameStatus, type GameResult } from '../store/run';

// The app's pauses between two looks take a twentieth of their time.
jest.mock('src/utils/sleep', () => ({
  sleep: (ms: number) => new Promise((resolve) => setTimeout(resolve, ms / 20)),
}));

const ACCOUNT = 'sandy.roziv.near';

/** A player with 900 battle coins and 3 points of energy, who has a run behind them. */
async function start() {
  const { sandbox, store, control } = await startWallet();
  const { Battle } = await import('./Battle');
  const { nftGameActions } = await import('../store/nftGameSlice');
  await control(`PATCH players/${ACCOUNT}`, { onboarding_step: 'completed', battle_coins: 900 });
  const player = await control<Player>(`GET players/${ACCOUNT}`);
  const [nft] = await control<[Legs]>(`GET legs/${ACCOUNT}`);
  const result = { scoreGood: 6, scorePerfect: 40, tapsGood: 1, tapsPerfect: 2, tapsMiss: 0 } as GameResult;
  // Leaves this result in the store as a finished run. The scores that are sent later are compared
  // with it.
  const play = () => {
    store.dispatch(nftGameActions.setGameResult(result));
    store.dispatch(nftGameActions.setGameStatus(GameStatus.FINISHED));
  };
  // Done once for every test, so that there is a score to submit without playing.
  play();
  return {
    store,
    play,
    control,
    player,
    nft,
    create: (
      mode: BattleMode,
      setup: { battleId?: string; submissionToken?: string; invitationId?: string },
    ) => new Battle(store, { battlePlayer: { player, nft, mode }, ...setup }),
    /** Maya invites the player to a battle for 100 coins. */
    async invite() {
      // The answer holds the id of the challenge, while a battle is accepted by the id of its
      // invitation, so that one is looked up in the list.
      const { id } = await control<{ id: string }>(`POST invitations/${ACCOUNT}/maya`, { isListed: true });
      const { getChallengeInvitations } = await import('../store/heroRequests');
      const invitations = await store.dispatch(getChallengeInvitations()).unwrap();
      return { id, invitationId: invitations.find(({ challenge_id }) => challenge_id === id)!.id };
    },
    /** What the next request that holds such a text comes to. */
    plan: (match: string, answer: object) => control('POST answers', { match, ...answer }),
    /** Nothing that begins so can be read from the second time on. */
    async planSilence(route: string) {
      // The order matters: the plan without a status lets one read through, and the failing one
      // then takes those that follow.
      await control('POST answers', { match: `GET ${route}` });
      await control('POST answers', { match: `GET ${route}`, status: 500, times: 99 });
    },
    // Names no route, so it also ends plans that were made with `plan` alone.
    endSilence: () => control('DELETE answers'),
    /** The requests' statuses; none for an answer that was lost. */
    async getStatuses(match: string) {
      const requests = await control<{ status?: number }[]>(`GET requests?match=${match}`);
      return requests.map(({ status }) => status);
    },
    // Asks the sandbox and not the store, so it shows what was really charged even when the app
    // has missed the answer.
    async getMeans() {
      const { battle_coins } = await control<{ battle_coins: number }>(`GET players/${ACCOUNT}`);
      const [{ current_energy }] = await control<[Legs]>(`GET legs/${ACCOUNT}`);
      return { battle_coins, current_energy };
    },
    async end() {
      // Later than this one, no read is on its way any more: one without an answer would keep the process alive.
      const { getLegsList } = await import('../store/heroRequests');
      await store.dispatch(getLegsList());
      sandbox.close();
    },
  };
}

/**
 * The server does what it was asked, but the app sees a 502 and can't tell this from a request
 * that has failed.
 */
const LOST = { status: 502, carriedOut: true };
/** What the second copy of a request gets whose first one was carried out. */
const refuseCopy = (code: string) => ({
  status: 422,
  body: { errors: [{ code, status: 422 }] },
  carriedOut: true,
});

it('accepts a friends battle once, and takes its score once, whichever answers get lost', async () => {
  const run = await start();
  // A number to recognise: finding it in the store later shows that `prepare` has read the
  // configuration.
  await run.control('PATCH race_config', { steps: 7 });
  const { id, invitationId } = await run.invite();
  const battle = run.create('friends_accept', { invitationId });

  // The battle is accepted, but the answer is lost and the invitations soon can't be read either,
  // so `prepare` has no way to find out and must fail.
  await run.plan('/accepted', LOST);
  await run.planSilence('/hero/api/v1/challenge_invitations');
  await expect(battle.prepare()).rejects.toBeDefined();
  await run.endSilence();
  // As long as nobody knows what has become of it, it is not asked for again.
  await run.plan('GET /hero/api/v1/challenge_invitations', { status: 500 });
  await expect(battle.prepare()).rejects.toBeDefined();
  // Legs that can't be read don't hold up a battle that is known to be accepted.
  await run.plan('/hero/api/v1/legs/', { status: 500 });
  await battle.prepare();
  expect(battle.id).toBe(id);
  expect(run.store.getState().nftGame.config.steps).toBe(7);
  expect(await run.getStatuses('/accepted')).toHaveLength(1);
  // Three calls of `prepare` have cost one stake and one run: 900 - 100 = 800 coins and 3 - 1 = 2
  // points of energy.
  expect(await run.getMeans()).toEqual({ battle_coins: 800, current_energy: 2 });

  // The same for the score: it gets in, but neither the answer nor a look at the challenges tells
  // so. Once they can be read again, `submit` ends well without sending a second one.
  await run.plan('/scores', LOST);
  await run.plan('GET /hero/api/v1/challenges', { status: 500, times: 99 });
  await expect(battle.submit()).rejects.toBeDefined();
  await run.endSilence();
  await battle.submit();
  expect(await run.getStatuses('/scores')).toHaveLength(1);
  await run.end();
});

it('leads on from a friends battle that has ended during the run', async () => {
  const run = await start();
  const { invitationId } = await run.invite();
  const battle = run.create('friends_accept', { invitationId });
  await battle.prepare();
  // Ten minutes on, the battle is over and the score is refused. The first `submit` fails with
  // that; the second one resolves without another request, so the player isn't held there.
  await run.control('POST clock', { advanceMs: 600_000 });
  await expect(battle.submit()).rejects.toBeDefined();
  await battle.submit();
  expect(await run.getStatuses('/scores')).toEqual([422]);
  await run.end();
});

it('pays once for each run of a friends battle, whichever answers get lost', async () => {
  const run = await start();
  const { getLegsList } = await import('../store/heroRequests');
  await run.store.dispatch(getLegsList());
  const battle = run.create('friends_create', {});
  // The challenge is created, but its answer is lost and the list can't be read afterwards.
  await run.plan('POST /hero/api/v1/challenges', LOST);
  await run.planSilence('/hero/api/v1/challenges');
  await expect(battle.prepare()).rejects.toBeDefined();
  await run.endSilence();
  // Whoever has left comes back to the same battle.
  const resumed = run.create('friends_create', {});
  await resumed.prepare();
  // Creating has taken one point of energy, 3 - 1 = 2, and no coins. Taking the battle up again
  // was free.
  expect(await run.getMeans()).toEqual({ battle_coins: 900, current_energy: 2 });

  const { id } = resumed;
  await run.plan('/retries', LOST);
  // Preparing a battle again that is already prepared asks for another run of it: the id stays and
  // one more point goes, though the answer is lost.
  await resumed.prepare();
  expect(resumed.id).toBe(id);
  expect(await run.getMeans()).toEqual({ battle_coins: 900, current_energy: 1 });

  // It is known to be paid, but can't begin yet. Then an ad gives back what it has cost.
  await run.plan('/retries', LOST);
  await run.plan(`GET /hero/api/v1/challenges/${id}`, { status: 500 });
  await expect(resumed.prepare()).rejects.toBeDefined();
  // The lost retry has brought the energy from 1 to 0; this puts it back to 1. The next `prepare`
  // must leave it there, as its run is paid for, whatever the energy looks like.
  await run.control(`PATCH legs/${ACCOUNT}/${run.nft.id}`, { current_energy: 1, energy_cooldowns: [] });
  await resumed.prepare();
  expect(await run.getMeans()).toEqual({ battle_coins: 900, current_energy: 1 });

  // This 502 isn't carried out, so nothing has been paid. The next `prepare` has to send the retry
  // anew, which takes the last point.
  await run.plan('/retries', { status: 502 });
  await expect(resumed.prepare()).rejects.toBeDefined();
  await resumed.prepare();
  expect(resumed.id).toBe(id);
  expect(await run.getMeans()).toEqual({ battle_coins: 900, current_energy: 0 });
  await run.end();
});

it('has the run that was paid for, once, whoever refuses its copy and whenever the app ends', async () => {
  const run = await start();
  const { createChallenge } = await import('../store/heroRequests');
  const legs = `legs/${ACCOUNT}/${run.nft.id}`;
  const spend = () => run.store.dispatch(createChallenge({ legsId: run.nft.id })).unwrap();
  await spend();
  // One point is left for the request below, so that nothing remains to pay for a further run.
  await run.control(`PATCH ${legs}`, { current_energy: 1 });

  const battle = run.create('friends_create', {});
  // Carried out and yet answered with a refusal: `prepare` has to find the run that was paid for
  // instead of passing the error on.
  await run.plan('POST /hero/api/v1/challenges', refuseCopy('not_enough_energy'));
  await battle.prepare();
  const resumed = run.create('friends_create', {});
  await resumed.prepare();
  expect(resumed.id).toBe(battle.id);
  // Uses up the paid run. Until here a new battle gets the same id; from here on a new one and
  // this one are both refused for lack of energy.
  resumed.begin();
  const refusal = { errors: [{ code: 'not_enough_energy' }] };
  await expect(run.create('friends_create', {}).prepare()).rejects.toMatchObject(refusal);
  await expect(resumed.prepare()).rejects.toMatchObject(refusal);

  // A copy that was carried out as well has paid for the next run.
  await run.control(`PATCH ${legs}`, { current_energy: 3, energy_cooldowns: [] });
  // Holds back the answer, to leave time for a copy to be sent in between.
  await run.plan('POST /hero/api/v1/challenges', { delayMs: 600 });
  const first = run.create('friends_create', {});
  const preparing = first.prepare();
  // Waits until the first request has taken its point, so that the copy surely comes second. Each
  // turn awaits a request and lets the rest go on.
  while ((await run.getMeans()).current_energy === 3);
  const copy = await spend();
  await preparing;
  first.begin();
  const second = run.create('friends_create', {});
  await second.prepare();
  // Which of the two gets the copy's challenge is left open; they just may not share one. Two
  // points for two runs leave 3 - 2 = 1, so the second `prepare` was free.
  expect([first.id, second.id]).toContain(copy.id);
  expect(first.id).not.toBe(second.id);
  expect(await run.getMeans()).toMatchObject({ current_energy: 1 });
  await run.end();
});

it('offers an accepted battle until its run begins or its time is up', async () => {
  const run = await start();
  const { InterruptedError } = await import('./Battle');
  const { invitationId } = await run.invite();
  const open = () => run.create('friends_accept', { invitationId });
  // The acceptance goes through although the answer calls the challenge taken, so `prepare` must
  // not give up on it.
  await run.plan('/accepted', refuseCopy('challenge_taken'));
  await open().prepare();
  // With no coins and no energy left, the battle can only be resumed if that asks for no second
  // payment.
  await run.control(`PATCH players/${ACCOUNT}`, { battle_coins: 0 });
  await run.control(`PATCH legs/${ACCOUNT}/${run.nft.id}`, { current_energy: 0 });
  const resumed = open();
  await resumed.prepare();
  expect(resumed.isOver).toBe(false);
  resumed.begin();
  // A run that has begun can't be had again by coming back while its time lasts.
  await expect(open().prepare()).rejects.toBeInstanceOf(InterruptedError);

  await run.control('POST clock', { advanceMs: 600_000 });
  // Once the time is up, the same invitation opens without an error, and `isOver` tells that there
  // is nothing left to run.
  const late = open();
  await late.prepare();
  expect(late.isOver).toBe(true);
  // Four battles were made from this invitation, and only the first has sent an acceptance.
  expect(await run.getStatuses('/accepted')).toHaveLength(1);
  await run.end();
});

it('leads back to the score that was played when another run is refused', async () => {
  const run = await start();
  const { useBattle } = await import('../hooks/useBattle');
  const battlePlayer = { player: run.player, nft: run.nft, mode: 'friends_create' as const };
  const { result, act } = mountHook(run.store, () => useBattle({ battlePlayer }));
  await act(() => result.current.prepare({ onDone() {}, onFail() {} }));
  // Takes away what the next run would cost, so the second `prepare` is refused.
  await run.control(`PATCH legs/${ACCOUNT}/${run.nft.id}`, { current_energy: 0 });
  // The popup's button was made before the answer came.
  const pressed = result.current;
  const onFail = jest.fn(() => expect(pressed.giveUpRetry()).toBe(true));
  await act(() => pressed.prepare({ onDone() {}, onFail }));
  // The check of `giveUpRetry` sits inside `onFail` and would go unnoticed if that were not
  // called.
  expect(onFail).toHaveBeenCalled();
  expect(result.current.waitingFor).toBeUndefined();
  await run.end();
});

it('takes an arena battle that has ended, or has its score, for done, and no other refusal', async () => {
  const run = await start();
  const { id } = await run.control<{ id: string }>(`POST arena_battles/${ACCOUNT}`, {});
  const battle = run.create('arena', { battleId: id, submissionToken: `run-of-${id}` });
  await run.plan('/scores', { status: 500, body: { errors: [{ status: 500 }] } });
  await expect(battle.submit()).rejects.toBeDefined();
  await battle.submit();
  await battle.submit();
  // The 500 makes `submit` fail, the 200 takes the score, and the 422 for a score that is already
  // in counts as done.
  expect(await run.getStatuses('/scores')).toEqual([500, 200, 422]);

  const notify = jest.spyOn(crashReporter, 'notify');
  // Without a submission token nothing is sent: `submit` resolves, the crash reporter hears of it,
  // and the count of requests stays at three.
  await run.create('arena', { battleId: id }).submit();
  expect(notify).toHaveBeenCalled();
  expect(await run.getStatuses('/scores')).toHaveLength(3);
  await run.end();
});

it('goes on sending the score of a player who has left, until the server answers', async () => {
  const run = await start();
  const { nftGameActions } = await import('../store/nftGameSlice');
  const createArena = async () => {
    const { id } = await run.control<{ id: string }>(`POST arena_battles/${ACCOUNT}`, {});
    const scores = `arena_battles/${id}/scores`;
    // Each battle keeps its own route, so that its requests can be counted apart from the others.
    return { scores, battle: run.create('arena', { battleId: id, submissionToken: `run-of-${id}` }) };
  };
  const arena = await createArena();
  const { invitationId, id } = await run.invite();
  const friends = {
    scores: `challenges/${id}/scores`,
    battle: run.create('friends_accept', { invitationId }),
  };
  await friends.battle.prepare();
  // The text fits the routes of both battles, so they share these four failures.
  await run.plan('/scores', { status: 502, times: 4 });
  arena.battle.submitLater();
  friends.battle.submitLater();
  // The game's home makes itself ready for the next run.
  run.store.dispatch(nftGameActions.resetGame());
  const findInLog = () =>
    run.store.getState().nftGame.invitations.find((invitation) => invitation.id === invitationId);
  // The log and the player in the store catch up as well, though nobody has awaited the sending.
  // The stake leaves 900 - 100 = 800 coins.
  await waitFor(() => expect(findInLog()).toMatchObject({ status: 'completed' }));
  await waitFor(() => expect(run.store.getState().nftGame.player).toMatchObject({ battle_coins: 800 }));
  for (const { scores } of [arena, friends]) {
    await waitFor(async () => expect((await run.getStatuses(scores)).at(-1)).toBe(200));
    const sent = await run.control<object[]>(`GET requests?match=${scores}`);
    // Still the figures of the run that `start` has put there, although the game was reset before
    // the sending succeeded.
    const score = { perfect: 40, good: 6, perfect_taps: 2, good_taps: 1, missed_taps: 0 };
    expect(sent.at(-1)).toMatchObject({ body: { score } });
  }

  // Puts a finished run back into the store after the reset, for the two battles below.
  run.play();
  const refused = await createArena();
  // A refusal is an answer too: it ends the sending, which the single 403 at the end confirms.
  await run.plan(refused.scores, { status: 403, body: { errors: [{ status: 403 }] } });
  refused.battle.submitLater();
  const cutOff = await createArena();
  // Fails far more often than the test lasts, so only the reset of the state can end these tries.
  await run.plan(cutOff.scores, { status: 502, times: 99 });
  cutOff.battle.submitLater();
  // A second request proves that the sending is being repeated before it is cut off.
  await waitFor(async () => expect((await run.getStatuses(cutOff.scores)).length).toBeGreaterThan(1));
  run.store.dispatch(systemActions.resetState());
  // With pauses cut to a twentieth, 500 ms stand for 10 seconds of the app's waiting.
  const passPauses = () => new Promise((resolve) => setTimeout(resolve, 500));
  // A request may still have been on its way.
  await passPauses();
  const before = await run.getStatuses(cutOff.scores);
  await passPauses();
  expect(await run.getStatuses(cutOff.scores)).toEqual(before);
  expect(await run.getStatuses(refused.scores)).toEqual([403]);
  await run.end();
});
