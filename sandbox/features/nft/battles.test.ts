/*
 * Plays the arena game through the wallet's store against a sandbox, and checks coins, energy,
 * outcomes and onboarding steps on the way. startGame sets up player, legs and rival by control
 * requests; search and battle then wrap the requests from ticket to score that the arena case
 * repeats. Time is moved on by `pass`, so that searches and battles run out without real waiting.
 */
import { startWallet } from 'src/testing/startWallet';
import type { ArenaTicket, Challenge, GameplayScores, Legs, Player } from '../../../src/Nft/store/records';

const ACCOUNT = 'sandy.roziv.near';
/**
 * The taps are the same each time; only the `perfect` points tell one run from another.
 */
const run = (perfect: number): GameplayScores => ({
  good: 0,
  perfect,
  good_taps: 0,
  perfect_taps: 30,
  missed_taps: 15,
});

async function startGame(player: Partial<Player>) {
  const { sandbox, store, control } = await startWallet();
  const requests = await import('src/Nft/store/heroRequests');
  const { heroApi } = await import('src/Nft/store/heroApi');
  await control(`PATCH players/${ACCOUNT}`, player);
  await control(`PUT legs/${ACCOUNT}`, [{ step_boost: 20 }]);
  await control('PATCH rivals', { skill: 0.5 });
  return {
    ...requests,
    heroApi,
    sandbox,
    store,
    control,
    pass: (advanceMs: number) => control('POST clock', { advanceMs }),
    getCoins: async () => (await store.dispatch(requests.getPlayer()).unwrap()).battle_coins,
    getStep: async () => (await store.dispatch(requests.getPlayer()).unwrap()).onboarding_step,
    getEnergy: async () => (await control<Legs[]>(`GET legs/${ACCOUNT}`))[0]!.current_energy,
  };
}

type Game = Awaited<ReturnType<typeof startGame>>;

/**
 * This arena's stake is 250, the amount by which the coins go down below.
 */
async function search({ store, ...game }: Game): Promise<ArenaTicket> {
  return store.dispatch(game.createArenaTicket({ arenaId: 'arena-challenger', legsId: 'legs-1' })).unwrap();
}

/** Finds a rival, and runs for so many points unless there are none. */
async function battle(game: Game, points?: number): Promise<string> {
  const { store, pass } = game;
  const { id } = await search(game);
  // Has to cover both the rival's arrival and the start of the battle, because battle_id is null
  // until then.
  await pass(5000);
  const { battle_id } = await store.dispatch(game.getArenaTicket({ id })).unwrap();
  const submissionToken = await store.dispatch(game.exchangeMatchedArenaTicket({ id })).unwrap();
  // A client may ask again: an exchanged ticket must still yield the same token while the race is
  // on.
  expect(await store.dispatch(game.exchangeMatchedArenaTicket({ id })).unwrap()).toBe(submissionToken);
  const battleId = battle_id!;
  if (points !== undefined)
    await store
      .dispatch(game.submitArenaBattleScore({ battleId, gameplayScores: run(points), submissionToken }))
      .unwrap();
  return battleId;
}

it('takes a stake for each search, and pays the prize once', async () => {
  const game = await startGame({ onboarding_step: 'completed', battle_coins: 2000 });
  const { store, pass, getCoins, getEnergy } = game;
  // Completed training opens arena-novice, but this arena asks for three battles there. The
  // refusal comes before any coins are taken.
  await expect(search(game)).rejects.toMatchObject({ errors: [{ code: 'arena_locked' }] });
  // Three defeats are enough, as this way in counts battles, not victories. A stake of 0 leaves
  // the coins as they are.
  for (let count = 0; count < 3; count += 1)
    await game.control(`POST arena_battles/${ACCOUNT}`, { stake: 0, own: 10, rival: 20 });

  const won = await battle(game, 2000);
  // 2000 - 250: the stake is gone, and the prize waits for the end of the race.
  expect(await getCoins()).toBe(1750);
  expect(await getEnergy()).toBe(2);
  // Less than the two minutes a battle may last: with both runs in, the race is over early.
  await pass(45_000);
  // Two stakes make 500; 10 percent of that is the fee, and 450 are left for the winner.
  expect(await store.dispatch(game.getArenaBattle({ id: won })).unwrap()).toMatchObject({
    status: 'completed',
    outcome: 'victory',
    gross_prize: 500,
    payout: 450,
    fee: 50,
  });
  await store.dispatch(game.acknowledgeArenaBattleResult({ id: won })).unwrap();
  await store.dispatch(game.acknowledgeArenaBattleResult({ id: won })).unwrap();
  // 1750 + 450, once: the end of the race pays the prize, not the acknowledgement.
  expect(await getCoins()).toBe(2200);

  // The rival runs, the player doesn't.
  const lost = await battle(game);
  await pass(60_000);
  expect(await store.dispatch(game.getArenaBattle({ id: lost })).unwrap()).toMatchObject({
    outcome: 'pending',
  });
  // The battle began within the five seconds that `battle` waits, so 5 + 60 + 60 seconds after the
  // search its two minutes are over for certain.
  await pass(60_000);
  const result = await store.dispatch(game.getArenaBattle({ id: lost })).unwrap();
  expect(result).toMatchObject({ outcome: 'defeat', payout: 0 });
  // The player comes first and has no score at all, rather than a late one.
  expect(result.racer_profiles.map(({ score }) => score?.submitted_in_time)).toEqual([undefined, true]);
  expect(await getCoins()).toBe(1950);

  // Nobody comes.
  await game.control('PATCH rivals', { matchMs: null });
  const { id } = await search(game);
  expect(await getCoins()).toBe(1700);
  await pass(60_000);
  expect(await store.dispatch(game.getArenaTickets()).unwrap()).toMatchObject([{ id, status: 'expired' }]);
  await store.dispatch(game.acknowledgeExpiredArenaTicket({ id })).unwrap();

  const cancelled = await search(game);
  await store.dispatch(game.cancelArenaTicket(cancelled)).unwrap();
  // Cancelling again must succeed without giving the stake back twice.
  await store.dispatch(game.cancelArenaTicket(cancelled)).unwrap();
  expect(await store.dispatch(game.getArenaTickets()).unwrap()).toEqual([]);
  // The expired search returned its 250, and the cancelled one took 250 and gave it back: 1700 +
  // 250 - 250 + 250 = 1950.
  expect(await getCoins()).toBe(1950);
  // One less than after the first battle: only the second battle has used energy since, as the
  // other two searches returned theirs.
  expect(await getEnergy()).toBe(1);
  game.sandbox.close();
});

it('shows the demo wallet a battle won, and no run that its legs could not have made', async () => {
  const { sandbox, control } = await startWallet();
  const battles = await control<Challenge[]>(`GET challenges/${ACCOUNT}`);
  const [won] = battles;
  expect(won!.winner_id).toBe(won!.racer_profiles[0]!.player_id);
  // A perfect tap is worth the legs' step boost, so 30 of them at a boost of 20 make 600 points.
  for (const { legs_step_boost, score } of battles.flatMap(({ racer_profiles }) => racer_profiles))
    expect(score!.perfect).toBe(score!.perfect_taps * legs_step_boost);
  sandbox.close();
});

it('leads a new player from the bot to the arenas', async () => {
  const game = await startGame({
    onboarding_step: 'demo_battles',
    battle_coins: 0,
    onboarding_challenges_played: 0,
  });
  const { store, getStep, getCoins } = game;
  const playDemo = async (points: number) => {
    const { id } = await store.dispatch(game.createDemoBattle({ legsId: 'legs-1' })).unwrap();
    const score = { battleId: id, gameplayScores: run(points) };
    await store.dispatch(game.submitDemoBattleScore(score)).unwrap();
    // The score is sent a second time, and its answer must still carry the outcome.
    return (await store.dispatch(game.submitDemoBattleScore(score)).unwrap()).outcome;
  };
  expect(await playDemo(0)).toBe('defeat');
  // A defeat leaves the step alone; the victory below moves it on.
  expect(await getStep()).toBe('demo_battles');
  expect(await playDemo(900)).toBe('victory');
  expect(await getStep()).toBe('battle_coins_acquisition');

  const { claimBattleCoinsGift } = game.heroApi.endpoints;
  await store.dispatch(claimBattleCoinsGift.initiate()).unwrap();
  await store.dispatch(claimBattleCoinsGift.initiate()).unwrap();
  // Claimed twice, credited once.
  expect(await getCoins()).toBe(1000);

  // It takes two training battles to leave arena_training.
  for (const expected of ['arena_training', 'limited_game_modes']) {
    const { id } = await store.dispatch(game.createArenaTrainingBattle({ legsId: 'legs-1' })).unwrap();
    await store
      .dispatch(game.submitArenaTrainingBattleScore({ battleId: id, gameplayScores: run(100) }))
      .unwrap();
    // The step moves on only when the race is over, which needs the rival's run as well.
    await game.pass(60_000);
    expect(await getStep()).toBe(expected);
  }
  // The first arena battle brings limited_exchanges, the second changes nothing, and the third
  // completes the onboarding. Losing 1 to 2 is good enough for that.
  for (const expected of ['limited_exchanges', 'limited_exchanges', 'completed']) {
    await game.control(`POST arena_battles/${ACCOUNT}`, { own: 1, rival: 2 });
    expect(await getStep()).toBe(expected);
  }
  game.sandbox.close();
});
