/*
 * Describes the states of the assistant's screens for the end-to-end tooling: each scene names a
 * route, and some add params or an act that works the screen by touch. The submit scenes share
 * `swipe`, which sets the relayer and the AI before it confirms.
 */
import type { Scene } from '../../e2e/Scene';
import type { Wallet } from '../../e2e/wallet';

const text = 'How many steps a day keep me healthy?';

/**
 * The overrides come after `delayMs`, so `{ failAt: 1 }` adds to it and could replace it. Both
 * controls are set before the swipe, as the payment starts from there.
 */
const swipe = (relayer: object) => async (wallet: Wallet) => {
  await wallet.control('PATCH relayer', { delayMs: 0, ...relayer });
  await wallet.control('PATCH ai', { isHeld: true });
  await wallet.getByText('Swipe to Ask').waitFor();
  await wallet.page.waitForTimeout(800);
  await wallet.swipeToConfirm();
  await wallet.getByText('Loading for you...').waitFor();
};

export const scenes: Scene[] = [
  { route: 'QuestionInput' },
  {
    route: 'QuestionInput',
    name: 'typing',
    act: async (wallet) => {
      await wallet.getByRole('button', { name: 'Ask anything here' }).tap();
      await wallet.page.waitForTimeout(800);
      await wallet.page.keyboard.type('How far do I have to walk for one Roziv?');
    },
    waitMs: 600,
  },
  { route: 'QuestionSubmit', params: { text }, act: (wallet) => wallet.getByText('Swipe to Ask').waitFor() },
  { route: 'QuestionSubmit', name: 'waiting', params: { text }, act: swipe({}), waitMs: 2500 },
  { route: 'QuestionSubmit', name: 'fee failed', params: { text }, act: swipe({ failAt: 1 }), waitMs: 2500 },
  { route: 'Answers', params: { questionId: 'q101' } },
  {
    route: 'PastAnswers',
    name: 'in full',
    params: { questionId: 'q101' },
    act: (wallet) => wallet.getByText('Full answer').first().tap(),
    waitMs: 800,
  },
  {
    route: 'PastAnswers',
    name: 'code in full',
    params: { questionId: 'q101' },
    // `nth` counts from zero: this picks the third tab, then the third "Full answer".
    act: async (wallet) => {
      await wallet.getByRole('tab').nth(2).tap();
      await wallet.page.waitForTimeout(600);
      await wallet.getByText('Full answer').nth(2).tap();
    },
    waitMs: 800,
  },
  { route: 'PastAnswers', params: { questionId: 'q101' } },
  { route: 'PastQuestion', params: { text } },
];
