/*
 * Describes the trivia screens to be staged end to end, each as a route, a name and a setting. A
 * setting can first put the server into a state, then click through the page, then wait. Small
 * helpers build the membership, the round and the scene, so the list holds only what differs.
 */
import type { Scene, Setting } from '../../e2e/Scene';

/** Long enough for the pictures to gather and the card to come. */
const opened = { waitMs: 4500 };

/**
 * Unix seconds, the unit of opens_at and closes_at; a negative argument gives a past moment. The
 * list calls it as the module loads, not when a scene runs, so the 5000 seconds also have to cover
 * the scenes that run before.
 */
const inSeconds = (fromNow: number) => Math.floor(Date.now() / 1000) + fromNow;

/**
 * Returns the step to run later with the wallet. Without a second argument the quiz patch is empty
 * and only the membership is set.
 */
const member =
  (membership: object, quiz = {}): Setting['prepare'] =>
  async (wallet) => {
    await wallet.control('PATCH trivia/pool', { quiz });
    await wallet.control('PUT trivia/memberships/sandy.roziv.near', membership);
  };

/**
 * The user has joined, and the round stands at the given question, counted from 0.
 */
const round = (state: string, question_index: number) => ({
  state: 'joined',
  quiz_progress: { state, question_index },
});

/**
 * The setting is spread last, so its own waitMs wins: the prize scene waits 5500 rather than 4500.
 */
const pool = (name: string, setting: Setting = {}): Scene => ({
  route: 'TriviaRoot',
  name,
  ...opened,
  ...setting,
});

export const scenes: Scene[] = [
  pool('to join'),
  pool('to join, narrow', { narrow: true }),
  pool('server down', { failing: 'trivia/pools' }),
  pool('too poor', { user: 'empty', balances: { ROZIV: '2', NEAR: '1' } }),
  pool('joined', { prepare: member({ state: 'joined' }, { opens_at: inSeconds(5000) }) }),
  pool('queue', { prepare: member({ state: 'pending' }, { opens_at: inSeconds(5000) }) }),
  pool('place being confirmed', { prepare: member({ state: 'pending' }) }),
  pool('missed', { prepare: member({ state: 'joined' }, { closes_at: inSeconds(-50) }) }),
  pool('to start', { prepare: member({ state: 'joined' }) }),
  pool('prize', { prepare: member(round('passed', 3), { state: 'prize_available' }), waitMs: 5500 }),
  pool('won', { prepare: member(round('passed', 3)) }),
  pool('lost', { prepare: member(round('failed', 2)) }),
  pool('round', {
    prepare: member({ state: 'joined' }),
    async act(wallet) {
      await wallet.getByText('Start your round').click();
    },
    // By then the round's banner stands.
    waitMs: 2200,
  }),
  pool('question', {
    prepare: member({ state: 'joined' }),
    // The answer is picked but not submitted, so the scene stays on the open question.
    async act(wallet) {
      await wallet.getByText('Start your round').click();
      await wallet.getByText('About 800 km').click();
    },
    waitMs: 900,
  }),
  pool('explanation', {
    prepare: member({ state: 'joined' }),
    // Goes one step further and submits, then waits for the text about the next round, so the
    // short wait starts only once the explanation stands.
    async act(wallet) {
      await wallet.getByText('Start your round').click();
      await wallet.getByText('About 800 km').click();
      await wallet.getByText('Submit my answer').click();
      await wallet.getByText('Moving you to the next round').waitFor();
    },
    waitMs: 900,
  }),
];
