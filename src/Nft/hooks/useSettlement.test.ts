/*
 * Settles a won friends battle in a sandbox wallet and checks, after each try, the coins, the
 * archive and what the hook says of them. Planned answers make single steps fail, so that the
 * later tries show where `useSettlement` takes up its work again. The second test needs no server:
 * it turns a bare challenge into a battle.
 */
import { mountHook } from 'src/testing/mountHook';
import { startWallet } from 'src/testing/startWallet';
import type { Challenge, Player } from '../store/records';

const ACCOUNT = 'sandy.roziv.near';

it('waits for the payout of a friends battle, and puts nothing away before that is claimed', async () => {
  const { sandbox, store, control } = await startWallet();
  const { getChallenges, getPlayer } = await import('../store/heroRequests');
  const { loadBattleSummary } = await import('../store/battleSummary');
  const { useSettlement } = await import('./useSettlement');
  await control(`PATCH players/${ACCOUNT}`, { onboarding_step: 'completed', battle_coins: 100 });
  await store.dispatch(getPlayer());
  const { id } = await control<{ id: string }>(`POST challenges/${ACCOUNT}`, { points: 400, stake: 70 });
  await control(`POST challenges/${id}/friends/maya`, { points: 300 });

  // Not awaited yet: the clock has to move on while the summary is still being loaded.
  const loading = loadBattleSummary({ store, battleId: id, mode: 'friends_create', isWanted: () => true });
  // The first answer has no payout yet.
  await new Promise((resolve) => setTimeout(resolve, 300));
  await control('POST clock', { advanceMs: 10_000 });
  const summary = await loading;
  // Both stakes make 2 * 70 = 140; the fee of 10 percent is 14, which leaves 126.
  expect(summary).toMatchObject({ totalPrize: 140, personalPrize: 126, fee: 14, feePercent: 10 });
  expect(summary.battle).toMatchObject({ outcome: 'victory', player: { score: { total: 400 } } });

  const { result, act } = mountHook(store, () => useSettlement({ battleId: id, mode: 'friends_create' }));
  const settle = () => act(() => result.current.settle(summary));
  const getCoins = async () => (await control<Player>(`GET players/${ACCOUNT}`)).battle_coins;
  const isArchived = async () =>
    (await store.dispatch(getChallenges()).unwrap()).every((challenge) => challenge.id !== id);
  await control('POST answers', { match: 'payouts/claims', status: 500, times: 2 });
  // Both tries end at the refused claim, so the coins stay at 100 - 70 = 30 and nothing is
  // archived.
  for (const expected of [false, false]) {
    expect(await settle()).toBe(expected);
    expect([await getCoins(), await isArchived(), result.current.isPaid()]).toEqual([30, false, false]);
  }
  // Now it is paid, but can't be put away. The next try doesn't claim it again.
  await control('POST answers', { match: 'challenges/archivations', status: 500 });
  expect(await settle()).toBe(false);
  expect(result.current.isPaid()).toBe(true);
  const isInLog = () => store.getState().nftGame.battles.some((battle) => battle.id === id);
  // Whoever leaves now no longer finds it in the log.
  expect([await isArchived(), isInLog()]).toEqual([false, false]);
  // Begins with the archiving, as the claim already counts as done.
  expect(await settle()).toBe(true);
  expect([await getCoins(), await isArchived()]).toEqual([156, true]);
  const claims = await control<unknown[]>('GET requests?match=payouts/claims');
  // Two refused claims and the one that was paid; the last try has added none.
  expect(claims).toHaveLength(3);
  sandbox.close();
});

it('takes whoever never ran for late, with no points', async () => {
  const { convertChallengeToBattle } = await import('../store/battleSummary');
  const profile = { player_id: 'me', score: null };
  // Somebody else has won and the score is null, which has to come out as a defeat with 0 points.
  const challenge = { id: 'c', racer_profiles: [profile], winner_id: 'other' } as unknown as Challenge;
  expect(convertChallengeToBattle(challenge, 'me')).toMatchObject({
    outcome: 'defeat',
    player: { score: { total: 0, submitted_in_time: false } },
    opponent: undefined,
  });
});
