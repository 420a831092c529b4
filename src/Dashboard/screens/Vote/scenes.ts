/*
 * Lists the scenes for the voting screens, each with its route, parameters and, where needed,
 * steps to reach a state. The vote helper supplies the common steps: it closes the proposal, then
 * picks an option if one is named.
 */
import type { Scene, Setting } from '../../../../e2e/Scene';

/**
 * The curly apostrophe is part of the button's name; a straight one would not match.
 */
const READ = 'I’ve read everything';
const direct = { feature_meta_txns: { pollsVote: false } };

/**
 * The setting is spread last, so its fields win over the ones above, including act.
 */
const vote = (pollId: number, name: string, option?: string, setting: Setting = {}): Scene => ({
  route: 'Vote',
  params: { pollId },
  name,
  waitMs: 1500,
  async act(wallet) {
    await wallet.getByRole('button', { name: READ }).click();
    await wallet.page.waitForTimeout(900);
    // The text may occur more than once on the screen, so the last match is pressed.
    if (option) await wallet.getByText(option, { exact: true }).last().click();
  },
  ...setting,
});

export const scenes: Scene[] = [
  { route: 'Vote', name: 'proposal', params: { pollId: 9 }, waitMs: 800 },
  vote(9, 'list'),
  vote(9, 'list, chosen', 'Night lights'),
  vote(8, 'pair, chosen', 'Burn them'),
  vote(8, 'pair, direct', undefined, { flags: direct, narrow: true }),
  vote(9, 'failed', undefined, {
    flags: direct,
    // Replaces the helper's steps, so it has to close the proposal itself.
    async act(wallet) {
      await wallet.getByRole('button', { name: READ }).click();
      await wallet.page.waitForTimeout(900);
      await wallet.getByText('Night lights', { exact: true }).click();
      // Set up before the swipe, so that the vote's request already meets the 500.
      await wallet.control('POST answers', { match: 'polls/9', status: 500, times: 99 });
      await wallet.swipeToConfirm();
    },
  }),
  { route: 'VoteResults', name: 'list', params: { pollId: 7 }, waitMs: 1500 },
  { route: 'VoteResults', name: 'pair', params: { pollId: 8 }, waitMs: 1500 },
  { route: 'Votes' },
  { route: 'Votes', name: 'server down', failing: ['polls.json', 'dao/topics'], waitMs: 800 },
];
