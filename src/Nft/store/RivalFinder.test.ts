/*
 * Tests how RivalFinder copes with requests that are lost, doubled, late or refused, against a
 * sandbox server that keeps the coins, energy and tickets. startSearch prepares a player and an
 * arena, opens finders that write their callbacks into one list of events, and returns helpers to
 * steer and read the sandbox. A test plans the faulty answers first, as a plan must stand before
 * the request it is meant for. Then it searches or quits, and compares the events with what was
 * paid.
 */
import { startWallet } from 'src/testing/startWallet';
import type { ArenaBattle, ArenaTicket, BattlePlayer, Legs, Player } from './records';

// The app's pauses take a fifth of their time.
jest.mock('src/utils/sleep', () => ({
  // A pause of 1000 ms lasts 200 ms. Only pauses taken through this module shrink: waitFor below
  // uses setTimeout itself and keeps real time.
  sleep: (ms: number) => new Promise((resolve) => setTimeout(resolve, ms / 5)),
}));

const ACCOUNT = 'sandy.roziv.near';

interface Setup {
  /**
   * Time until a rival comes: 0 for at once, null for never. The default of 59,000 keeps a search
   * open long enough to quit it, yet lies within the 60,000 by which one test moves the clock.
   */
  matchMs: number | null;
  mode: BattlePlayer['mode'];
  /**
   * The stake the finder is told of. The sandbox's arena costs 50, so any other value makes the
   * two disagree.
   */
  shownStake: number;
}

async function startSearch({ matchMs = 59_000, mode = 'arena', shownStake = 50 }: Partial<Setup>) {
  const { sandbox, store, control } = await startWallet();
  const { getArenas, getArenaTickets, getLegsList, getPlayer } = await import('./heroRequests');
  const { RivalFinder, isBeingQuit } = await import('./RivalFinder');
  const { getPlayer: getKnownPlayer } = await import('./nftGameSelectors');
  // With 100 coins and a stake of 50 the player can pay twice, so a stake taken by mistake shows
  // up in the balance instead of being refused. This has to come before getPlayer below, which
  // reads the player for the finder.
  await control(`PATCH players/${ACCOUNT}`, { onboarding_step: 'completed', battle_coins: 100 });
  await control('PATCH rivals', { matchMs, battleMs: 0 });
  const arenas = await store.dispatch(getArenas()).unwrap();
  const [nft] = await store.dispatch(getLegsList()).unwrap();
  const battlePlayer: BattlePlayer = {
    player: await store.dispatch(getPlayer()).unwrap(),
    nft: nft!,
    mode,
  };

  // Shared by all finders of a test, so the events of a second search follow those of the first.
  const events: string[] = [];
  const note = (event: string) => () => void events.push(event);
  let battle: ArenaBattle | undefined;
  // Each call makes a new finder on the same store, as if the player came back to the search.
  const open = (ticket?: ArenaTicket) =>
    new RivalFinder({
      store,
      battlePlayer,
      arena: { ...arenas.find(({ stake }) => stake === 50)!, stake: shownStake },
      ticket,
      onTicket: () => undefined,
      onFound: note('found'),
      // The cast holds for arena battles; training battles arrive here too, but getBattle is read
      // only in an arena test.
      onBattle: (found) => {
        events.push('battle');
        battle = found as ArenaBattle;
      },
      onNoRival: note('no rival'),
      onRefused: (lack) => events.push(`no ${lack}`),
      onFailed: note('failed'),
      onLost: note('lost'),
      onFoundLate: note('found late'),
    });
  return {
    finder: open(),
    open,
    events,
    control,
    getBattle: () => battle,
    getEnergy: async () => (await control<Legs[]>(`GET legs/${ACCOUNT}`))[0]!.current_energy,
    readCoins: async () => (await store.dispatch(getPlayer()).unwrap()).battle_coins,
    // Reads the store without a request, unlike readCoins, so it shows whether the app itself has
    // refreshed the balance.
    getShownCoins: () => getKnownPlayer(store.getState())?.battle_coins,
    /** Whether the game's home leaves the player's open search alone. */
    isBeingQuit: async () => (await store.dispatch(getArenaTickets()).unwrap()).some(isBeingQuit),
    // Gives the coins and the number of open tickets: [50, 1] is one stake paid and one search
    // open. The coins come straight from the sandbox and leave the store's balance as it was.
    async getState() {
      const { battle_coins } = await control<Player>(`GET players/${ACCOUNT}`);
      return [battle_coins, (await store.dispatch(getArenaTickets()).unwrap()).length];
    },
    // Plans for the same match are used up in order, one request each unless times says otherwise.
    // An empty plan lets one request through as usual, so that the next plan meets the second.
    failOnce: (match: string, plan: object) => control('POST answers', { match, ...plan }),
    // Checks about every 50 ms and gives up after 8 seconds, naming the events so far to show how
    // far the search came.
    async waitFor(isTrue: () => boolean | Promise<boolean>) {
      const end = Date.now() + 8000;
      while (!(await isTrue())) {
        if (Date.now() > end) throw new Error(`Waited in vain. Events: ${events.join(', ')}`);
        await new Promise((resolve) => setTimeout(resolve, 50));
      }
    },
    close: () => sandbox.close(),
  };
}

/**
 * The server does what was asked, but the app sees only a 500 and can't tell whether it was done.
 */
const LOST = { status: 500, carriedOut: true };
const TRAINING = '/hero/api/v1/onboarding/arena_training_battles';
/** What the second copy of a request gets whose first one was carried out. */
const REFUSED = {
  status: 422,
  body: { errors: [{ code: 'not_enough_energy', status: 422 }] },
  carriedOut: true,
};

// Two stakes of 50 make the prize of 100, and the player is left with 100 − 50 = 50. A second
// ticket would have cost another 50.
it('goes on with the one ticket whose creation had no answer', async () => {
  const search = await startSearch({ matchMs: 0 });
  await search.failOnce('/tickets', LOST);
  await search.finder.search();
  expect(search.events).toEqual(['found', 'battle']);
  expect(search.getBattle()).toMatchObject({ gross_prize: 100, racer_profiles: [{}, {}] });
  expect(await search.getState()).toEqual([50, 0]);
  search.close();
});

it('takes one stake for a request that arrives twice', async () => {
  const search = await startSearch({ matchMs: null });
  await search.failOnce('/tickets', REFUSED);
  // The answer speaks of lacking energy although the ticket exists. The search has to go on with
  // that ticket; the events compared at the end would show a 'no energy'.
  void search.finder.search();
  await search.waitFor(async () => String(await search.getState()) === '50,1');
  expect(await search.finder.quit()).toBe(true);

  // Both copies are carried out.
  await search.failOnce('/tickets', { delayMs: 500 });
  const finder = search.open();
  void finder.search();
  await search.waitFor(async () => String(await search.getState()) === '50,1');
  // Stands for the second copy of the request. It brings the state to 0 coins and 2 tickets, so
  // the '50,1' awaited next means that the app has given the extra one back.
  await search.control(`POST arena_tickets/${ACCOUNT}`, { arena_id: 'arena-novice' });
  await search.waitFor(async () => String(await search.getState()) === '50,1');
  expect(await finder.quit()).toBe(true);

  // Both copies have found a rival by the time of the answer.
  await search.control('PATCH rivals', { matchMs: 0 });
  await search.failOnce('/tickets', { delayMs: 500 });
  const running = search.open().search();
  await search.waitFor(async () => String(await search.getState()) === '50,1');
  await search.control(`POST arena_tickets/${ACCOUNT}`, { arena_id: 'arena-novice' });
  await running;
  // With a rival found, neither ticket can be given back: 100 − 2 × 50 = 0. One battle is played
  // and one ticket is left, which the next search takes up without paying, as no coins remain.
  expect(await search.getState()).toEqual([0, 1]);
  await search.open().search();
  expect(search.events).toEqual(['found', 'battle', 'found', 'battle']);
  expect(await search.getState()).toEqual([0, 0]);
  search.close();
});

it('finds a rival although the list of searches comes late', async () => {
  const search = await startSearch({ matchMs: 0 });
  await search.failOnce('GET /hero/api/v1/arena_tickets', {});
  await search.failOnce('GET /hero/api/v1/arena_tickets', { delayMs: 4000 });
  const end = Date.now() + 4000;
  await search.finder.search();
  expect(search.events).toEqual(['found', 'battle']);
  expect(Date.now()).toBeLessThan(end);
  // Waits until the delayed list has come, so that its answer still finds the sandbox open.
  await search.waitFor(() => Date.now() > end + 200);
  search.close();
});

// Three missing answers are borne and the fourth request finds the ticket; when the ticket stays
// missing, the search ends as if nobody had come.
it('goes on with a search that a copy of the server’s data doesn’t know yet, and ends with one that is gone', async () => {
  const search = await startSearch({ matchMs: 300 });
  const missing = { status: 404, body: { errors: [{ code: 'ticket_not_found', status: 404 }] } };
  await search.failOnce('GET /hero/api/v1/arena_tickets/', { ...missing, times: 3 });
  await search.finder.search();
  expect(search.events).toEqual(['found', 'battle']);

  await search.control('PATCH rivals', { matchMs: null });
  await search.failOnce('GET /hero/api/v1/arena_tickets/', { ...missing, times: 99 });
  await search.open().search();
  expect(search.events.slice(2)).toEqual(['no rival']);
  search.close();
});

it('gives the stake back to whoever quits, whenever that is', async () => {
  const search = await startSearch({});
  const isClear = async () => String(await search.getState()) === '100,0';

  // The player quits while the ticket is being created; the second time its answer is lost as well.
  for (const plan of [{ delayMs: 800 }, { delayMs: 800, ...LOST }]) {
    const finder = search.open();
    await search.failOnce('/tickets', plan);
    const running = finder.search();
    // The balance is read while the stake is gone, and once more when it is back.
    await search.waitFor(async () => (await search.readCoins()) === 50);
    expect(await finder.quit()).toBe(true);
    await running;
    await search.waitFor(isClear);
    // The store last held 50, from readCoins, and isClear doesn't touch it, so 100 can only come
    // from the app's own reading after the refund.
    await search.waitFor(() => search.getShownCoins() === 100);
  }

  // The player quits while a rival is awaited, and the cancellation fails at first.
  const finder = search.open();
  void finder.search();
  await search.waitFor(async () => (await search.getState())[1] === 1);
  expect(await search.isBeingQuit()).toBe(false);
  await search.failOnce('DELETE /hero', { status: 500, times: 1000 });
  // Quitting succeeds for the player although each cancellation still fails. The ticket stays
  // open, marked as being quit, until the planned answers are removed and a later attempt gets
  // through.
  expect(await finder.quit()).toBe(true);
  expect(await search.isBeingQuit()).toBe(true);
  await search.control('DELETE answers');
  await search.waitFor(isClear);
  expect(search.events).toEqual([]);
  search.close();
});

// The screen says 20 but the arena costs 50: the search ends as lost, and the player still has all
// 100 coins.
it('takes no other stake than the one on the screen', async () => {
  const search = await startSearch({ shownStake: 20 });
  await search.finder.search();
  expect(search.events).toEqual(['lost']);
  expect(await search.getState()).toEqual([100, 0]);
  search.close();
});

it('lets nobody quit a battle that has a rival', async () => {
  const search = await startSearch({});
  const running = search.finder.search();
  await search.waitFor(async () => (await search.getState())[1] === 1);
  // The match comes before the cancellation, and the app has not heard of it.
  await search.control('POST clock', { advanceMs: 60_000 });
  // The app still believes it is waiting, so the refusal has to come from the server's state, and
  // the running search then goes on into the battle.
  expect(await search.finder.quit()).toBe(false);
  await running;
  expect(search.events).toEqual(['found', 'battle']);
  search.close();
});

it('tells what is lacking, and that nobody came', async () => {
  const search = await startSearch({ matchMs: null });
  const refuse = async (changes: object, route: string) => {
    await search.control(`PATCH ${route}`, changes);
    await search.open().search();
  };
  // Each lack is mended before the next step, so that every search meets one obstacle only: 10
  // coins against a stake of 50, then no energy, then a plain 500.
  await refuse({ battle_coins: 10 }, `players/${ACCOUNT}`);
  await search.control(`PATCH players/${ACCOUNT}`, { battle_coins: 100 });
  await refuse({ current_energy: 0, energy_cooldowns: [] }, `legs/${ACCOUNT}/legs-1`);
  await search.control(`PATCH legs/${ACCOUNT}/legs-1`, { current_energy: 1 });
  await search.failOnce('/tickets', { status: 500 });
  await search.finder.search();

  // The finder that has just failed is used again, so a failure must leave it able to search. The
  // 50 coins it pays come back when no rival appears.
  const running = search.finder.search();
  await search.waitFor(async () => (await search.getState())[1] === 1);
  await search.control('POST clock', { advanceMs: 61_000 });
  await running;
  expect(search.events).toEqual(['no coins', 'no energy', 'failed', 'no rival']);
  expect(await search.getState()).toEqual([100, 0]);
  search.close();
});

it('pays for one training battle, and lets nobody quit it', async () => {
  const search = await startSearch({ mode: 'arena_training' });
  const before = await search.getEnergy();
  await search.failOnce(`POST ${TRAINING}`, { delayMs: 400 });
  void search.finder.search();
  await search.waitFor(async () => (await search.getEnergy()) < before);
  // The energy is already spent while the answer is on its way. Quitting waits for that answer,
  // which is why both events are there once it returns false.
  expect(await search.finder.quit()).toBe(false);
  expect(search.events).toEqual(['found', 'battle']);
  expect(await search.getEnergy()).toBe(before - 1);
  search.close();
});

it('takes up the training battle that began after its player had quit', async () => {
  const search = await startSearch({ mode: 'arena_training' });
  const before = await search.getEnergy();
  await search.failOnce(`POST ${TRAINING}`, { delayMs: 5500 });
  const running = search.finder.search();
  await search.waitFor(async () => (await search.getEnergy()) < before);
  // Here the answer takes 5500 ms instead of 400, and quitting doesn't wait that long. The battle
  // goes on without events until the next finder takes it up, with no second energy paid.
  expect(await search.finder.quit()).toBe(true);
  await running;
  expect(search.events).toEqual([]);
  await search.open().search();
  expect(search.events).toEqual(['found', 'battle']);
  expect(await search.getEnergy()).toBe(before - 1);
  search.close();
});

it.each([false, true])(
  'goes on with the one training battle whose creation had no answer, given up meanwhile: %s',
  async (isGivenUp) => {
    const search = await startSearch({ mode: 'arena_training' });
    const before = await search.getEnergy();
    await search.failOnce(`POST ${TRAINING}`, LOST);
    await search.failOnce(`GET ${TRAINING}`, {});
    // The first look at the training battles is answered as usual and later ones fail, so the
    // search can't learn that its battle was made and ends as 'failed'.
    await search.failOnce(`GET ${TRAINING}`, { status: 500, times: 99 });
    await search.finder.search();
    await search.control('DELETE answers');
    if (isGivenUp) expect(await search.finder.quit()).toBe(true);
    // Either the same finder tries again, or it is quit and a new one starts; both must find the
    // battle already paid for.
    await (isGivenUp ? search.open() : search.finder).search();
    expect(search.events).toEqual(['failed', 'found', 'battle']);
    expect(await search.getEnergy()).toBe(before - 1);
    search.close();
  },
);
