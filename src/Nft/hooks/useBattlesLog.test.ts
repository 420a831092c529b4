/*
 * Runs the battles log against a sandbox server whose players, challenges, clock and answers the
 * tests steer through `control`. `openLog` clears the account's battles, lets the test create its
 * own, loads them into the store and mounts the hook. The tests then call the cards' handlers as a
 * screen would, and check the cards, the server's list or the balance. What `control` changes on
 * the server reaches the cards with a later load, and several tests rest on that gap.
 */
import { mountHook } from 'src/testing/mountHook';
import { startWallet } from 'src/testing/startWallet';
import { CardType } from '../friends/cards';
import { archiveChallenges, getChallenges, getPlayer, retryChallenge } from '../store/heroRequests';
import type { Challenge } from '../store/records';
import { useBattlesLog } from './useBattlesLog';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual<object>('@react-navigation/native'),
  // The hook is mounted without a navigator, where the real `useIsFocused` would throw.
  useIsFocused: () => true,
}));

const ACCOUNT = 'sandy.roziv.near';
const ignore = () => undefined;

/** The log of a player with 1000 battle coins. */
async function openLog(prepare: (create: (battle: object) => Promise<string>) => Promise<unknown>) {
  const { sandbox, store, control } = await startWallet();
  await control(`PATCH players/${ACCOUNT}`, { onboarding_step: 'completed', battle_coins: 1000 });
  // Battles that the account already has are archived, so that the cards, which the tests address
  // by index, are those of the test alone.
  const furnished = await store.dispatch(getChallenges()).unwrap();
  await store.dispatch(archiveChallenges({ challengeIds: furnished.map(({ id }) => id) }));
  await prepare(async (battle) => (await control<{ id: string }>(`POST challenges/${ACCOUNT}`, battle)).id);
  await store.dispatch(getPlayer());
  await store.dispatch(getChallenges());
  const onSetStake = jest.fn();
  const { result, act, waitFor } = mountHook(store, () =>
    useBattlesLog({
      onShowBattleResults: ignore,
      onShowInvitationResults: ignore,
      onShowPendingBattle: ignore,
      onSetStake,
      onShowInvitation: ignore,
    }),
  );
  return {
    sandbox,
    store,
    control,
    act,
    waitFor,
    onSetStake,
    // Reads the latest render at each call. Cards kept from an earlier render would hold handlers
    // that close over old lists and phases.
    getCards: () => result.current.challenges.items,
    getLog: () => result.current,
    // Asks the server for the balance, so it also shows stakes and refunds that the store has not
    // heard of yet.
    getCoins: async () => (await store.dispatch(getPlayer()).unwrap()).battle_coins,
  };
}

it('claims the refunds of all expired battles at once, and keeps those that could not be claimed', async () => {
  const log = await openLog(async (create) => {
    await create({ stake: 300, expiresInMs: 0 });
    await create({ stake: 200, expiresInMs: 0 });
  });
  const { sandbox, control, act, waitFor, getCards, getLog, getCoins } = log;
  try {
    await control('POST clock', { advanceMs: 10_000 });
    await act(() => getLog().challenges.onRefresh());
    expect(getCards().map(({ type, profit }) => [type, profit])).toEqual([
      [CardType.EXPIRED, 300],
      [CardType.EXPIRED, 200],
    ]);

    // The claim is made to fail, which takes the log through its way back: hidden at first, then
    // free to be listed and claimed again.
    await control('POST answers', { match: 'payouts/claims', status: 500 });
    // The first call already marks both expired battles as seen. The second finds them out of the
    // starting phase and changes nothing.
    await act(async () => getCards().forEach(({ onProfitSeen }) => onProfitSeen()));
    await waitFor(() => expect(getCards()).toEqual([]));
    // They come back with the first load after the refusal.
    await waitFor(async () => {
      // The refresh is repeated, because one that lands before the refusal is handled still leaves
      // both battles hidden.
      await act(() => getLog().challenges.onRefresh());
      expect(getCards()).toHaveLength(2);
    });
    // Creating the battles took 300 + 200 from the 1000 coins, and the refused claim has given
    // nothing back.
    expect(await getCoins()).toBe(500);

    await act(async () => getCards().forEach(({ onProfitSeen }) => onProfitSeen()));
    await waitFor(async () => expect(await getCoins()).toBe(1000));
    await act(() => getLog().challenges.onRefresh());
    expect(getCards()).toEqual([]);
  } finally {
    sandbox.close();
  }
});

it('makes room as soon as a battle without a wager has expired', async () => {
  const log = await openLog(async (create) => {
    await create({ expiresInMs: 10_000 });
    await create({ stake: 200, expiresInMs: 10_000 });
  });
  const { sandbox, store, control, act, waitFor, getCards, getLog } = log;
  try {
    expect(getCards().map(({ type }) => type)).toEqual([CardType.PENDING, CardType.PENDING]);
    await control('POST clock', { advanceMs: 20_000 });
    await act(() => getLog().challenges.onRefresh());
    // Both battles are past their 10 seconds on a clock moved by 20. The one without a stake has
    // nothing to refund and gets no card, while the other stays to show its 200.
    expect(getCards()).toMatchObject([{ type: CardType.EXPIRED, profit: 200 }]);
    await waitFor(async () => expect(await store.dispatch(getChallenges()).unwrap()).toHaveLength(1));
  } finally {
    sandbox.close();
  }
});

it('sends a battle only once it has a score and a wager', async () => {
  const log = await openLog((create) => create({}));
  const { sandbox, store, act, getCards, getLog, onSetStake } = log;
  try {
    const [awaiting] = store.getState().nftGame.battles;
    act(() => getCards()[0]!.onShare!());
    // The battle has a score but no wager, so sharing asks for the stake first.
    expect(onSetStake).toHaveBeenCalledWith(awaiting);
    await store.dispatch(retryChallenge({ challengeId: awaiting!.id })).unwrap();
    // The retry puts the battle back to a state without a score, and both handlers disappear from
    // its card.
    await act(() => getLog().challenges.onRefresh());
    expect(getCards()).toMatchObject([
      { type: CardType.PENDING, onShare: undefined, onShowPendingBattle: undefined },
    ]);
  } finally {
    sandbox.close();
  }
});

it('shows the refund of a deleted battle once the server has deleted it', async () => {
  let id = '';
  const log = await openLog(async (create) => (id = await create({ stake: 300 })));
  const { sandbox, control, act, waitFor, getCards, getCoins } = log;
  try {
    // The friend joins behind the log's back. The card still offers deletion, shows DELETED
    // without a refund while the request runs, and returns to PENDING when the battle turns out
    // not to be deleted.
    await control(`POST challenges/${id}/friends/noah`, {});
    act(() => getCards()[0]!.onDelete());
    expect(getCards()).toMatchObject([{ type: CardType.DELETED, profit: undefined }]);
    await waitFor(() => expect(getCards()).toMatchObject([{ type: CardType.PENDING }]));

    await control(`POST challenges/${ACCOUNT}`, { stake: 100 });
    await act(() => log.getLog().challenges.onRefresh());
    act(() => getCards()[1]!.onDelete());
    await waitFor(() => expect(getCards()[1]).toMatchObject({ type: CardType.DELETED, profit: 100 }));
    // The first battle still holds its 300, and the 100 of the second has come back: 1000 - 300 =
    // 700.
    expect(await getCoins()).toBe(700);
  } finally {
    sandbox.close();
  }
});

it('tells what a won battle has paid, though the list is older than the payout', async () => {
  let id = '';
  const log = await openLog(async (create) => (id = await create({ stake: 700, points: 400 })));
  const { sandbox, store, control, act, waitFor, getCards, getLog } = log;
  try {
    await control(`POST challenges/${id}/friends/maya`, { points: 100 });
    await act(() => getLog().challenges.onRefresh());
    expect(getCards()).toMatchObject([{ type: CardType.SEE_RESULTS, profit: undefined }]);
    // The clock moves after the last refresh, so the list in the store has no payout yet.
    await control('POST clock', { advanceMs: 10_000 });
    const [challenge] = store.getState().nftGame.battles;
    act(() => getLog().challenges.onBattleCompleted(challenge as Challenge));
    expect(getCards()).toMatchObject([{ type: CardType.COMPLETED, profit: undefined }]);
    // No refresh happens here: the profit comes from the single battle that the hook reads again
    // once its results are seen. The pot is 2 × 700 = 1400, of which 1260 is paid.
    await waitFor(() => expect(getCards()).toMatchObject([{ profit: 1260 }]));
  } finally {
    sandbox.close();
  }
});
