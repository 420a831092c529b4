/*
 * Puts the screens for battles between friends into their states: accepting a battle, the log,
 * setting the stake and sending the challenge. Each group has a base scene with its route and
 * preparation, and the variants spread it and replace single fields. Data is made through
 * `wallet.control` before a screen needs it, either in `prepare` or in `params`, whose result the
 * screen is opened with. A variant that replaces `prepare` loses the whole preparation of its
 * base, not just a part.
 */
import type { Scene } from '../../../e2e/Scene';
import type { Wallet } from '../../../e2e/wallet';
import type { Challenge, Player } from '../store/records';

const ACCOUNT = 'sandy.roziv.near';
const flags = { feature_play_hub: false, feature_nft_battle: true, feature_hero_access: true };
const base = { flags, through: ['Nft'] } satisfies Partial<Scene>;
const HOUR = 3_600_000;

/**
 * The defaults describe a player who has finished the onboarding. `changes` are spread last, so a
 * scene can lower the coins or go back to an earlier step.
 */
const player =
  (changes: Partial<Player> = {}) =>
  (wallet: Wallet) =>
    wallet.control(`PATCH players/${ACCOUNT}`, {
      onboarding_step: 'completed',
      onboarding_challenges_played: 5,
      battle_coins: 9300,
      ...changes,
    });
const prepare = player();

interface Battle {
  stake?: number;
  expiresInMs?: number;
}
/**
 * The answer has only the id and the token. Whoever needs the whole battle goes through
 * `findBattle`.
 */
const create = (wallet: Wallet, battle: Battle) =>
  wallet.control<{ id: string; token: string }>(`POST challenges/${ACCOUNT}`, battle);
const accept = (wallet: Wallet, id: string, points?: number) =>
  wallet.control(`POST challenges/${id}/friends/maya`, { points });

/** One battle of each kind. */
async function fillLog(wallet: Wallet) {
  await prepare(wallet);
  const won = await create(wallet, { stake: 700 });
  await accept(wallet, won.id, 90);
  // One open battle has 25 hours left, just over a day, and the next 40 minutes, so the log gets
  // times of different scale.
  await create(wallet, { stake: 250, expiresInMs: 25 * HOUR });
  await create(wallet, { stake: 1200, expiresInMs: 40 * 60_000 });
  for (const [name, stake] of [
    ['noah', 300],
    ['maya', 90],
  ] as const) {
    await wallet.control(`POST invitations/${ACCOUNT}/${name}`, { stake, isListed: true });
  }
}

/** The log has no lists before they are read. */
const pull = (wallet: Wallet) => wallet.fling({ y: 260 });
/**
 * Pulling is not part of this base: each variant that wants the lists filled has to call `pull` in
 * its own `act`.
 */
const log = { ...base, route: 'BattleChallenges', prepare: fillLog, waitMs: 1500 } satisfies Scene;

/**
 * Reads the battles back after creating one, because `SendChallenge` takes a whole challenge as
 * its parameter. The new battle is expected in that list; if it were not there, the screen would
 * get undefined.
 */
const findBattle = async (wallet: Wallet, battle: Battle): Promise<Challenge> => {
  const { id } = await create(wallet, battle);
  const battles = await wallet.control<Challenge[]>(`GET challenges/${ACCOUNT}`);
  return battles.find((found) => found.id === id)!;
};

const stake = {
  ...base,
  route: 'ChallengeStake',
  prepare,
  // Creates a new battle for each call, so the scenes that share this base do not work on the same
  // one.
  params: async (wallet: Wallet) => ({ challengeId: (await create(wallet, {})).id }),
} satisfies Scene;
const type = (text: string) => (wallet: Wallet) => wallet.getByTestId('input').fill(text);

/**
 * Within this function `stake` is the wager and hides the scene of the same name.
 */
const invite = async (wallet: Wallet, stake: number) =>
  wallet.control<{ token: string }>(`POST invitations/${ACCOUNT}/noah`, { stake });
const accepting = {
  ...base,
  route: 'ChallengeAccept',
  prepare,
  // The answer is handed on as the parameters, token included. The scene of the player's own
  // battle can put `create` in its place, since that answers with a token too.
  params: (wallet: Wallet) => invite(wallet, 700),
  waitMs: 4000,
} satisfies Scene;

export const scenes: Scene[] = [
  accepting,
  { ...accepting, name: 'narrow', narrow: true },
  {
    ...accepting,
    name: 'no energy',
    // The `prepare` called inside is the constant above, not this method: a method's name is not
    // in scope in its own body. The energy is set to 0 after the player is ready.
    async prepare(wallet) {
      await wallet.control('PATCH settings', { isE2E: false });
      await prepare(wallet);
      await wallet.control(`PATCH legs/${ACCOUNT}/legs-1`, { current_energy: 0 });
    },
  },
  {
    ...accepting,
    name: 'too few coins',
    prepare: player({ battle_coins: 5 }),
    // The wager is 700 and the player has 5 coins, so the swipe confirms more than there is to pay
    // with.
    act: (wallet) => wallet.swipeToConfirm(),
  },
  { ...accepting, name: 'own', params: (wallet) => create(wallet, { stake: 50 }) },
  { ...accepting, name: 'locked', prepare: player({ onboarding_step: 'arena_training' }) },
  { ...log, act: pull },
  {
    ...log,
    name: 'refund',
    // The battle has no time to run, and the clock moves on 10 seconds before the log is read, as
    // a refund comes a little later than the end.
    async act(wallet) {
      await create(wallet, { stake: 700, expiresInMs: 0 });
      await wallet.control('POST clock', { advanceMs: 10_000 });
      await pull(wallet);
    },
  },
  {
    ...log,
    name: 'received, narrow',
    narrow: true,
    async act(wallet) {
      await wallet.getByText('Received').tap();
      await pull(wallet);
    },
  },
  {
    ...log,
    name: 'empty',
    user: 'empty',
    // This scene has another user, so the paths are built from the given account instead of
    // `ACCOUNT`. `fillLog` does not run, which leaves the log without battles.
    async prepare(wallet, account) {
      await wallet.control(`PATCH players/${account?.accountId}`, { onboarding_step: 'completed' });
      await wallet.control(`PUT legs/${account?.accountId}`, [{}]);
    },
  },
  {
    ...log,
    name: 'swiped',
    async act(wallet) {
      await pull(wallet);
      await wallet.page.waitForTimeout(4500);
      await wallet.fling({ x: -250 }, { x: 320, y: 370 });
    },
  },
  { ...log, name: 'not yet', prepare: player({ onboarding_step: 'limited_game_modes' }) },
  stake,
  { ...stake, name: 'too little', act: type('5') },
  { ...stake, name: 'too much, narrow', narrow: true, act: type('7000') },
  { ...stake, name: 'quit', act: (wallet) => wallet.getByRole('button', { name: 'Close' }).tap() },
  {
    ...base,
    route: 'SendChallenge',
    prepare,
    // `created` is passed here alone; the two scenes below open the same route without it.
    params: async (wallet) => ({ challenge: await findBattle(wallet, { stake: 700 }), created: true }),
    waitMs: 3500,
  },
  {
    ...base,
    route: 'SendChallenge',
    name: 'narrow',
    narrow: true,
    prepare,
    params: async (wallet) => ({ challenge: await findBattle(wallet, { stake: 700 }) }),
    waitMs: 3500,
  },
  {
    ...base,
    route: 'SendChallenge',
    name: 'expired',
    prepare,
    // The battle is read before the clock moves on, so the screen is opened with the record as it
    // was then, not with how the battle has ended.
    async params(wallet) {
      const challenge = await findBattle(wallet, { stake: 700, expiresInMs: 0 });
      await wallet.control('POST clock', { advanceMs: 10_000 });
      return { challenge };
    },
    waitMs: 5000,
  },
];
