/*
 * Describes the game's screens, each in a certain state, as data for the end-to-end runner. Most
 * scenes set the player and the legs through `wallet.control` in `prepare`, read them back in
 * `params` to build what the route takes, and may then tap or scroll in `act` or `film`. The
 * helpers above the list return functions that take the wallet later, so building the list sends
 * no request. What the server holds is shared by these steps: `params` shows the legs as `prepare`
 * left them only if it runs afterwards.
 */
import type { Motion, Scene } from '../../e2e/Scene';
import type { Wallet } from '../../e2e/wallet';
import type { Arena, Legs, Player } from './store/records';

// The game has a tab of its own while there is no play hub.
export const flags = { feature_play_hub: false, feature_nft_battle: true, feature_hero_access: true };
/**
 * Requests for players, legs and battles carry this account, so what one helper changes is what
 * another reads.
 */
const ACCOUNT = 'sandy.roziv.near';

/**
 * Builds a `prepare` step. `changes` are spread last and win over the settled state, so a scene
 * names only what differs from a player who is through with onboarding. The legs are left alone
 * unless some changes to them are given.
 */
const player =
  (changes: Partial<Player> = {}, legs?: Partial<Legs>) =>
  async (wallet: Wallet) => {
    const settled = { onboarding_step: 'completed', onboarding_challenges_played: 5 };
    await wallet.control(`PATCH players/${ACCOUNT}`, { ...settled, ...changes });
    if (legs) await wallet.control(`PATCH legs/${ACCOUNT}/legs-1`, legs);
  };

export const prepare = player();
const level = { id: 'level-4', number: 4, price: 800, progress: 8, threshold: 8, status: 'unlocked' };
/**
 * Progress equals the threshold, 8 of 8, which is what the scenes of a level-up start from.
 */
const ready = player({}, { next_level: level });

/** What the app has of the first pair, once its home has been there. */
const firstLegs = async (wallet: Wallet) => {
  // The list must hold at least one pair; with an empty one, reading `url` below would throw.
  const [legs] = await wallet.control<Legs[]>(`GET legs/${ACCOUNT}`);
  return { legs: { ...legs!, url: `/files/${legs!.url}` } };
};

/**
 * Replaces the settled `completed` step, for the scenes in which the box is opened. Those that
 * show it closed use plain `prepare`.
 */
const newcomer = player({ onboarding_step: 'legs_acquisition' });
const openBox = (wallet: Wallet) => wallet.getByText('Open box').tap();

const turnPages = async (wallet: Wallet) => {
  // Three taps lead from the first page to the fourth.
  for (let page = 1; page < 4; page++) await wallet.getByTestId('onboardingActionButton').tap();
};

/** The player and the legs with which the game's home leads to a battle. */
export const fighter = async (wallet: Wallet) => {
  const [player, { legs: nft }] = [
    await wallet.control<Player>(`GET players/${ACCOUNT}`),
    await firstLegs(wallet),
  ];
  return { player, nft };
};
/**
 * The same player and legs as `fighter` gives, under the names that the mode selection and the
 * practice take.
 */
const modes = async (wallet: Wallet) => {
  const { player: userPlayer, nft: userNft } = await fighter(wallet);
  return { userPlayer, userNft };
};
/**
 * Joins a freshly read fighter with a novice arena. `changes` come last, so `{ stake: 0 }` makes
 * it free. The cast means that the compiler won't tell when `Arena` gains a field that is absent
 * here.
 */
const arena =
  (changes: Partial<Arena> = {}) =>
  async (wallet: Wallet) => ({
    battlePlayer: { ...(await fighter(wallet)), mode: 'arena' as const },
    arena: { id: 'arena-novice', label: 'Novice', stake: 50, position: 2, access: {}, ...changes } as Arena,
  });

/** A battle that is over, with both sides' points. */
const finished =
  (points: { own?: number; rival?: number; stake?: number }, mode: 'arena' | 'arena_training' = 'arena') =>
  async (wallet: Wallet) => {
    // The mode picks the kind of battle to create and is also handed on to the summary, so the two
    // can't disagree.
    const kind = mode === 'arena' ? 'arena_battles' : 'training_battles';
    const { id: battleId } = await wallet.control<{ id: string }>(`POST ${kind}/${ACCOUNT}`, points);
    // Without points of the player's own, as in the lost battle, the clock is moved on by 150
    // seconds. In the waiting scene it is the rival's points that are absent, and the clock stays.
    if (points.own === undefined) await wallet.control('POST clock', { advanceMs: 150_000 });
    return { battleId, mode };
  };
/**
 * The base of the summary scenes. It is spread first, so a scene can set its own `waitMs`:
 * counting stops at 1800 ms and waiting at 500, where the others take 7500.
 */
const summary = {
  route: 'BattleSummary' as const,
  through: ['Nft'],
  flags,
  prepare,
  waitMs: 7500,
} satisfies Scene;

/**
 * Takes the first match, so the test id may occur more than once on the screen.
 */
const tip = (testId: string) => (wallet: Wallet) => wallet.getByTestId(testId).first().tap();

/**
 * Within a route no two scenes share a name, and at most one goes without. A new scene should keep
 * to this.
 */
export const scenes: Scene[] = [
  { route: 'Nft', flags, prepare },
  { route: 'Nft', name: 'narrow', flags, prepare, narrow: true },
  { route: 'Nft', name: 'level ready', flags, prepare: ready },
  {
    route: 'Nft',
    name: 'no energy',
    flags,
    prepare: async (wallet) => {
      // There cooldowns are over at once.
      await wallet.control('PATCH settings', { isE2E: false });
      // Read from the server, not from `Date.now()`, because the server's clock can be moved by
      // `POST clock`.
      const { now } = await wallet.control<{ now: number }>('GET clock');
      // The clock is in milliseconds and the cooldown in whole seconds: a `now` of 1,000,000 gives
      // 1000 + 5000 = 6000. The cooldown thus ends 5000 seconds ahead, well after the scene.
      const legs = { current_energy: 0, energy_cooldowns: [Math.floor(now / 1000) + 5000] };
      // `player` only returns the step, so it has to be called with the wallet here.
      await player({ free_recharge_available: false }, legs)(wallet);
    },
  },
  { route: 'Nft', name: 'power', flags, prepare, act: tip('stepBoostIcon') },
  { route: 'Nft', name: 'steps, narrow', flags, prepare, narrow: true, act: tip('stepsText') },
  {
    route: 'Nft',
    name: 'first battle',
    flags,
    prepare: player({ onboarding_challenges_played: 0 }),
    waitMs: 1500,
  },
  { route: 'Nft', name: 'loading', flags, prepare, waiting: 'hero/api/v1/legs' },
  { route: 'Nft', name: 'server down', flags, prepare, failing: 'hero/api/v1/legs' },
  { route: 'Nft', name: 'closed', flags: { ...flags, feature_hero_access: false } },
  { route: 'Nft', name: 'too old', flags: { ...flags, feature_nft_battle_min_version: 1e9 } },
  {
    route: 'Nft',
    name: 'maintenance',
    flags: {
      ...flags,
      feature_nft_maintenance_screen: {
        title: 'The arena is being swept',
        message: 'Battles start again at noon. Your legs and battle coins are safe.',
      },
    },
  },
  {
    route: 'RozivNftViewer',
    flags,
    prepare,
    // The viewer takes the pair as `nft`, while `firstLegs` gives it as `legs`; the routes that
    // take `legs` use the helper as it is.
    params: async (wallet) => ({ nft: (await firstLegs(wallet)).legs }),
  },
  { route: 'BattleModeSelection', through: ['Nft'], flags, prepare, params: modes, waitMs: 1500 },
  {
    route: 'BattleModeSelection',
    name: 'gift',
    through: ['Nft'],
    flags,
    prepare: player({ onboarding_step: 'battle_coins_acquisition', onboarding_challenges_played: 1 }),
    params: modes,
    waitMs: 2500,
  },
  {
    route: 'BattleModeSelection',
    name: 'training',
    through: ['Nft'],
    flags,
    prepare: player({ onboarding_step: 'arena_training', onboarding_challenges_played: 1 }),
    params: modes,
    waitMs: 2500,
  },
  {
    route: 'BattleModeSelection',
    name: 'friends',
    through: ['Nft'],
    flags,
    prepare,
    params: modes,
    act: (wallet) => wallet.getByText('Versus').scrollIntoViewIfNeeded(),
  },
  { route: 'RivalSearch', flags, prepare, params: arena() },
  {
    route: 'RivalSearch',
    name: 'found',
    flags,
    // A method's short form doesn't bring its own name into scope, so the `prepare` called inside
    // is the shared one above and not this method again.
    async prepare(wallet: Wallet) {
      await prepare(wallet);
      await wallet.control('PATCH rivals', { matchMs: 500, battleMs: 0 });
    },
    params: arena(),
    // Ends only when the rival is announced, so the picture doesn't depend on how long the search
    // takes.
    act: async (wallet) => {
      await wallet.swipeToConfirm();
      await wallet.getByText('Rival found').waitFor();
    },
    waitMs: 3000,
  },
  { route: 'RivalSearch', name: 'free', flags, prepare, params: arena({ stake: 0 }) },
  { ...summary, name: 'won', params: finished({ own: 1240, rival: 980, stake: 250 }) },
  { ...summary, name: 'lost', params: finished({ rival: 980, stake: 250 }) },
  { ...summary, name: 'draw', params: finished({ own: 900, rival: 900 }) },
  { ...summary, name: 'training', params: finished({ own: 700, rival: 910 }, 'arena_training') },
  { ...summary, name: 'counting', params: finished({ own: 1240, rival: 980 }), waitMs: 1800 },
  { ...summary, name: 'waiting', params: finished({ own: 1240 }), waitMs: 500 },
  { route: 'Leagues', through: ['Nft'], flags, prepare },
  {
    route: 'Leagues',
    name: 'tournaments',
    flags,
    prepare,
    act: (wallet) => wallet.getByText('Tournaments').tap(),
  },
  { route: 'AdOffer', flags, prepare, params: { legsId: 'legs-1' } },
  { route: 'AdLoading', through: ['Nft'], flags, prepare, params: { legsId: 'legs-1' }, waitMs: 500 },
  { route: 'LegsInfo', flags, prepare, params: firstLegs },
  { route: 'LegsInfo', name: 'level ready', flags, prepare: ready, params: firstLegs },
  {
    route: 'LegsInfo',
    name: 'highest level',
    flags,
    prepare: player({}, { next_level: null, level: 10 }),
    params: firstLegs,
  },
  { route: 'LevelUp', flags, prepare: ready, params: firstLegs, waitMs: 2500 },
  {
    route: 'LevelUp',
    name: 'revealed',
    flags,
    prepare: ready,
    params: firstLegs,
    act: (wallet) => wallet.getByText('Reveal').tap(),
    waitMs: 6000,
  },
  {
    route: 'LevelUp',
    name: 'revealing',
    flags,
    prepare: ready,
    params: firstLegs,
    // The same tap as in the scene before, but given as `film` and without a `waitMs`: here the
    // change itself is shown, there its outcome.
    film: (wallet) => wallet.getByText('Reveal').tap(),
  },
  {
    route: 'OnboardingPractice',
    name: 'starting',
    flags,
    prepare,
    params: modes,
    film: (wallet) => wallet.getByText('Start Battle').tap(),
  },
  { route: 'OnboardingStart', flags, prepare },
  { route: 'OnboardingStart', name: 'narrow', flags, prepare, narrow: true },
  { route: 'OnboardingOpenBox', flags, prepare, waitMs: 2500 },
  { route: 'OnboardingOpenBox', name: 'narrow', flags, prepare, narrow: true, waitMs: 2500 },
  { route: 'OnboardingOpenBox', name: 'revealed', flags, prepare: newcomer, act: openBox, waitMs: 8000 },
  {
    route: 'OnboardingOpenBox',
    name: 'revealed, narrow',
    flags,
    prepare: newcomer,
    act: openBox,
    waitMs: 8000,
    narrow: true,
  },
  { route: 'OnboardingOpenBox', name: 'opening', flags, prepare: newcomer, film: openBox },
  { route: 'OnboardingArena', flags, prepare },
  { route: 'OnboardingLeagues', flags, prepare },
  { route: 'FriendsBattleOnboarding', flags, prepare, waitMs: 1500 },
  { route: 'FriendsBattleOnboarding', name: 'last step', flags, prepare, act: turnPages, waitMs: 1500 },
  {
    route: 'FriendsBattleOnboarding',
    name: 'last step, narrow',
    flags,
    prepare,
    act: turnPages,
    waitMs: 1500,
    narrow: true,
  },
  {
    route: 'NftItemDetails',
    name: 'own legs',
    flags,
    prepare,
    // Builds the item by hand from the legs. `media_url` gets the path that `firstLegs` has put
    // under `/files/`, and the description is undefined for legs without a collection.
    params: async (wallet) => {
      const { legs } = await firstLegs(wallet);
      return {
        item: {
          meta: legs,
          title: legs.title,
          media_url: legs.url,
          description: legs.collection?.description,
        },
      };
    },
  },
];

/**
 * Kept apart from the scenes, as each entry has a `move` besides the `act` that leads up to it.
 */
export const motions: Motion[] = [
  {
    route: 'Nft',
    name: 'swipe through the legs',
    flags,
    prepare,
    // Waits for the details to be there, so that the fling doesn't start on a screen that is still
    // loading.
    act: (wallet) => wallet.getByTestId('detailsContainer').waitFor(),
    move: (wallet) => wallet.fling({ x: -300 }),
  },
];
