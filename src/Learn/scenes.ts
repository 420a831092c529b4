/*
 * Lists the states in which the Learn screens are brought up for end-to-end runs. A scene names a
 * route and may add params, flags, failing requests and an `act` that leads the wallet to the
 * wanted state. `lesson` is the base of `quiz` and `summary`, which first walk to their own
 * starting point and then run the scene's `act`.
 */
import type { Scene, Setting } from '../../e2e/Scene';
import type { Wallet } from '../../e2e/wallet';

const newDesign = { feature_lessons_new_design: true };
const quick = { feature_learn_time_to_unlock_page: 0 };

const press =
  (...names: string[]) =>
  async (wallet: Wallet) => {
    for (const name of names) {
      // `exact` keeps a name from matching longer texts that contain it. `last` picks one match
      // where the text occurs more than once, as Playwright refuses to click an ambiguous locator.
      await wallet.getByText(name, { exact: true }).last().click();
      // Gives the screen time to change before the next name is looked for. Three names thus take
      // at least 3.6 seconds.
      await wallet.page.waitForTimeout(1200);
    }
  };

/**
 * `setting` is spread last, so a scene's own `waitMs` replaces the 1500.
 */
const lesson = (id: number, name: string, setting: Setting = {}): Scene => ({
  route: 'Lesson',
  params: { id },
  name,
  waitMs: 1500,
  ...setting,
});

const toQuiz = press('Next page', 'Next page', 'Take the quiz');
/**
 * `act` and `flags` are taken out of the setting because they add to the defaults instead of
 * replacing them: the second design's flags are joined with `quick`, and its presses follow
 * `toQuiz`.
 */
const quiz = (name: string, { act, flags, ...setting }: Setting = {}) =>
  lesson(41, `quiz, ${name}`, {
    ...setting,
    flags: { ...quick, ...flags },
    async act(wallet) {
      await toQuiz(wallet);
      await act?.(wallet);
    },
  });

/** Ends a lesson of one page and one question. */
const summary = (id: number, answer: string, name: string, { act, flags, ...setting }: Setting = {}) =>
  lesson(id, `summary, ${name}`, {
    waitMs: 5500,
    ...setting,
    flags: { ...quick, ...flags },
    // The lesson has a single page, so the quiz is opened without turning any. The wait of 5500
    // comes after these presses unless the scene sets its own, as 'results' does with 1000.
    async act(wallet) {
      await press('Take the quiz', answer, 'Check and continue')(wallet);
      await act?.(wallet);
    },
  });

/**
 * Serves as a whole `act` and as the first step of a longer one.
 */
const started = press('Start quest');

export const scenes: Scene[] = [
  { route: 'Learn', waitMs: 1000 },
  { route: 'Learn', name: 'narrow', narrow: true, waitMs: 1000 },
  { route: 'Learn', name: 'info', act: (wallet) => wallet.getByTestId('infoIcon').click(), waitMs: 1000 },
  { route: 'Learn', name: 'server down', failing: ['lessons', 'quests'], waitMs: 1000 },
  { route: 'Learn', name: 'announced', flags: { feature_learn_is_fake_mode: true }, waitMs: 1000 },
  { route: 'Quests', waitMs: 1000 },
  lesson(41, 'first page'),
  lesson(41, 'typing', { flags: { feature_learn_improve_animated_text: true } }),
  lesson(41, 'in a hurry', {
    flags: { feature_learn_improve_animated_text: true },
    act: (wallet) => wallet.getByTestId('lessonBody').click(),
  }),
  lesson(41, 'last page', { flags: quick, act: press('Next page', 'Next page'), narrow: true }),
  quiz('open'),
  quiz('chosen', { act: press('A daily lottery'), narrow: true }),
  quiz('right', { act: press('Minting', 'Check and continue') }),
  quiz('wrong', { act: press('A daily lottery', 'Check and continue'), waitMs: 2000 }),
  quiz('wrong, second design', {
    act: press('A daily lottery', 'Check and continue'),
    flags: { ...newDesign, feature_wallet_learn_quiz_cooldown: true },
    waitMs: 2000,
  }),
  summary(45, 'The market', 'results', { waitMs: 1000 }),
  summary(45, 'The market', 'first design'),
  summary(45, 'The market', 'claim', { flags: newDesign }),
  summary(44, 'About one dollar', 'next step', {
    flags: newDesign,
    async act(wallet) {
      // The swipe control appears only after the summary has loaded, so it is waited for rather
      // than swiped at once.
      await wallet.getByText('Swipe to claim').waitFor();
      await wallet.page.waitForTimeout(1500);
      await wallet.swipeToConfirm();
    },
    waitMs: 7000,
  }),
  { route: 'Summary', params: { id: 43 }, waitMs: 1500 },
  { route: 'Quest', params: { id: 7 }, waitMs: 1500 },
  { route: 'Quest', name: 'started', params: { id: 7 }, act: started, waitMs: 1500 },
  {
    route: 'Quest',
    name: 'tasks',
    params: { id: 7 },
    async act(wallet) {
      await started(wallet);
      // The wheel scrolls whatever lies under the pointer, so the pointer must be over the quest
      // first.
      await wallet.page.mouse.move(190, 500);
      await wallet.page.mouse.wheel(0, 700);
    },
    waitMs: 4500,
  },
  {
    route: 'Quest',
    name: 'checked',
    params: { id: 7 },
    act: press('Start quest', 'Check progress'),
    waitMs: 800,
  },
  { route: 'Quest', name: 'warning', params: { id: 7 }, act: press('Start quest', 'View hint') },
  {
    route: 'Quest',
    name: 'hints',
    params: { id: 7 },
    act: press('Start quest', 'View hint', 'I want to see the hints'),
  },
];
