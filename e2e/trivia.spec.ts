/*
 * Plays trivia from joining a pool to collecting the prize, against a sandbox whose pool,
 * memberships and clock the tests set. They come in by a link or a home card, then lose answers,
 * reload and shift times to see that the app picks up where it was. Payments are judged by
 * countFees, which reads the ledger, because the screen alone can't tell whether a fee went out
 * twice. The pool's opening time decides whether a round can be started, so it is patched before
 * the step that depends on it.
 */
import { answerTrivia } from './featureSteps';
import { expect, test } from './fixtures';
import { listCards } from './homeCards';
import { button, expectRoute, SLOW, swipe } from './steps';
import type { Wallet } from './wallet';

const openTrivia = (wallet: Wallet) => wallet.around('openLink', 'roziv://trivia');
/**
 * Goes by the memo, so other transfers to the same account don't matter, and one without a memo
 * drops out.
 */
const countFees = async (wallet: Wallet) => {
  const { transfersTo } = await import('../sandbox/chain/transfers');
  return transfersTo(wallet.sandbox.world, 'trivia.roziv.near').filter(({ memo }) =>
    memo?.startsWith('trivia:'),
  ).length;
};
/**
 * The opening time is in whole seconds and Date.now() in milliseconds: at 1,700,000,000,900 ms,
 * opensIn(12) gives 1,700,000,012. A negative number puts the opening in the past.
 */
const opensIn = (seconds: number) => ({ quiz: { opens_at: Math.floor(Date.now() / 1000) + seconds } });

test('a pool is joined, a round won while a read fails, and the prize collected once', async ({ wallet }) => {
  test.slow();
  await wallet.signIn({ balances: { ROZIV: '30', NEAR: '1' } });
  await openTrivia(wallet);
  await swipe(wallet, 'Participate for');
  await expect(wallet.getByText('3,141').first()).toBeVisible(SLOW);
  await button(wallet, 'Start your round').click(SLOW);

  await expect(wallet.getByRole('img', { name: 'Round 1' })).toBeVisible(SLOW);
  await answerTrivia(wallet, 'About 800 km');
  await expect(wallet.getByText('Moving you to the next round')).toBeVisible(SLOW);
  await expect(wallet.getByText(/^Most people take four/)).toBeVisible();
  await expect(wallet.getByRole('img', { name: 'Round 2' })).toBeVisible(SLOW);
  await expect(wallet.getByText('Where does the Inca Trail end?')).toBeVisible(SLOW);
  // The read fails as the app comes back to the front. The round runs on meanwhile, so a failed
  // refresh must not end it, and the next answers must still be taken.
  await wallet.control('POST answers', { match: 'GET /wallet/api/v1/trivia', status: 500 });
  await wallet.leaveAndReturn();
  await answerTrivia(wallet, 'At Machu Picchu');
  await answerTrivia(wallet, 'About 1,300');
  await expect(wallet.getByRole('img', { name: 'Final round' })).toBeVisible(SLOW);
  await answerTrivia(wallet, 'The Appalachian Trail');
  await expect(wallet.getByText('Congratulations!')).toBeVisible(SLOW);
  await expect(wallet.getByText('4/4')).toBeVisible();
  await button(wallet, 'Close').click();

  await wallet.control('POST clock', { advanceMs: 30_000 });
  await openTrivia(wallet);
  // The answer is lost, the prize isn't.
  await wallet.control('POST answers', { match: 'prize/claim', status: 502, carriedOut: true });
  await swipe(wallet, 'Trivia results');
  await expect(wallet.getByText('Congrats! You claimed')).toBeVisible(SLOW);
  await expect(wallet.getByText('You collected your prize')).toBeVisible();
  await expect(wallet.getByTestId('animatedView')).toHaveCount(0);
  // From 30 ROZIV, the fee taken off and one prize added make 281, a gain of 251. A prize paid
  // again after the lost answer would end higher.
  expect(Number(await wallet.chain.balance())).toBe(281);
  await button(wallet, 'Close').click();
  await wallet.navigate('Home');
  await expect(wallet.getByRole('link', { name: /You collected.*Trivia finished$/ })).toBeVisible(SLOW);
});

test('whoever has not paid still can, and nobody pays twice', async ({ wallet }) => {
  test.slow();
  await wallet.signIn({
    balances: { ROZIV: '30', NEAR: '1' },
    prepare: () => wallet.control('PATCH trivia/pool', opensIn(3600)),
  });
  await openTrivia(wallet);
  await expect(wallet.getByText('Participate for').first()).toBeVisible(SLOW);

  // The app ends before anything is signed.
  await wallet.control('POST answers', { match: 'ask_to_join', delayMs: 1500 });
  await swipe(wallet, 'Participate for');
  await wallet.page.reload();
  await expect(wallet.getByTestId('learnButton')).toBeVisible(SLOW);
  expect(await countFees(wallet)).toBe(0);

  await openTrivia(wallet);
  // The payment goes through, but its answer gets lost. The app must find out that it has paid
  // instead of paying again.
  await wallet.control('POST answers', { match: 'send_tx', drop: true, carriedOut: true });
  await swipe(wallet, 'Participate for');
  await expect(wallet.getByText(/^You’re in/)).toBeVisible(SLOW);
  expect(await countFees(wallet)).toBe(1);

  // At the opening time the round can be started, without a touch.
  await wallet.control('PATCH trivia/pool', opensIn(12));
  // Twelve seconds leave time to close, open again and see the waiting state first. The button
  // then has to appear by itself.
  await button(wallet, 'Close').click();
  await openTrivia(wallet);
  await expect(wallet.getByText(/^You’re in/)).toBeVisible(SLOW);
  await expect(button(wallet, 'Start your round')).toBeVisible(SLOW);
});

test('trivia closes to the home card that has opened it, and its card can’t be pressed before it is seen', async ({
  wallet,
}) => {
  await wallet.signIn({
    flags: { feature_trivia_api_access: true, feature_play_hub: true },
    async prepare({ accountId }) {
      await listCards(wallet, ['trivia']);
      await wallet.control(`PUT trivia/memberships/${accountId}`, { state: 'joined' });
    },
  });
  await button(wallet, 'Enter to play').click(SLOW);
  // Waits until the button is there and lies in an inert part. While either is missing, the
  // expression is undefined or null, and the wait goes on.
  await wallet.page.waitForFunction(() => {
    const isLabel = (element: Element) => element.textContent === 'Start your round';
    return [...document.querySelectorAll('[role=button]')].find(isLabel)?.closest('[inert]');
  });
  // How much of it shows when it first takes a tap, for somebody who taps all the time.
  const shown = await wallet.getByText('Start your round').evaluate(async (element) => {
    // Asks what would take a tap at the label's centre; elementFromPoint passes over inert parts.
    // The pointerup stands for a finger lifted at each try, and the loop below tries once per
    // frame, so the opacity is measured as soon as the button can be hit.
    const isHit = () => {
      const { x, y, width, height } = element.getBoundingClientRect();
      dispatchEvent(new PointerEvent('pointerup'));
      return element.contains(document.elementFromPoint(x + width / 2, y + height / 2));
    };
    while (!isHit()) await new Promise(requestAnimationFrame);
    let opacity = 1;
    // Opacities multiply up the tree: a label at 1 in a part at 0.5 in another at 0.8 shows at
    // 0.4, so the label's own value would say too little.
    for (let part: Element | null = element; part; part = part.parentElement) {
      opacity *= Number(getComputedStyle(part).opacity);
    }
    return opacity;
  });
  expect(shown).toBeGreaterThan(0.9);
  await expect(button(wallet, 'Start your round')).toBeVisible(SLOW);
  await button(wallet, 'Close').filter({ visible: true }).click();
  await expectRoute(wallet, 'Home');
});

test('a fee that never left the phone is sent by a tap, and whoever has paid gets the round after the start', async ({
  wallet,
}) => {
  test.slow();
  await wallet.signIn({
    balances: { ROZIV: '30', NEAR: '1' },
    flags: { feature_wallet_trivia_join_after_start_enabled: false },
    prepare: () => wallet.control('PATCH trivia/pool', opensIn(3600)),
  });
  await openTrivia(wallet);
  // Dropped without being carried out, and up to 999 times, so that no repeat gets through either
  // and the fee stays unpaid until the answers are deleted.
  await wallet.control('POST answers', { match: 'send_tx', drop: true, times: 999 });
  await swipe(wallet, 'Participate for');
  await expect.poll(() => wallet.requests('send_tx'), SLOW).not.toHaveLength(0);
  await wallet.page.reload();
  await wallet.control('DELETE answers');
  await expect(wallet.getByTestId('learnButton')).toBeVisible(SLOW);
  await openTrivia(wallet);
  await expect(wallet.getByText('Your fee isn’t confirmed yet')).toBeVisible(SLOW);
  expect(await countFees(wallet)).toBe(0);

  // The server sees the fee only after the start.
  const { pools } = await import('../sandbox/features/trivia/rounds');
  // A copy, because the sandbox's own pool must go on opening in an hour for now. Merging into
  // quiz replaces opens_at and leaves its other fields.
  const pool = structuredClone(pools(wallet.sandbox.world));
  Object.assign(pool.quiz, opensIn(-5).quiz);
  const json = { data: { pool, membership: { state: 'pending' } } };
  let isFeeSeen = false;
  await wallet.page.route('**/trivia/pools/*.json', async (route) => {
    // The pending answer is given just between the fee's arrival on the ledger and isFeeSeen.
    // Before that, requests go on to the sandbox, so the refresh still meets the unpaid state.
    const isPending = !isFeeSeen && (await countFees(wallet)) > 0;
    await (isPending ? route.fulfill({ json }) : route.fallback());
  });
  await button(wallet, 'Refresh').click();
  await expect(wallet.getByText('Your place is being confirmed')).toBeVisible(SLOW);
  await wallet.control('PATCH trivia/pool', opensIn(-5));
  // Set after the pool was patched: once real answers come through again, they must already show
  // an open pool, or the app would see one that opens in an hour.
  isFeeSeen = true;
  await expect(button(wallet, 'Start your round')).toBeVisible(SLOW);
  expect(await countFees(wallet)).toBe(1);
});

test('a round that still runs goes on after a restart, once the server can be asked', async ({ wallet }) => {
  await wallet.signIn({
    prepare: ({ accountId }) => wallet.control(`PUT trivia/memberships/${accountId}`, { state: 'joined' }),
  });
  await openTrivia(wallet);
  await button(wallet, 'Start your round').click(SLOW);
  await answerTrivia(wallet, 'About 800 km');
  await expect(wallet.getByText('Moving you to the next round')).toBeVisible(SLOW);
  await wallet.page.reload();
  await expect(wallet.getByTestId('learnButton')).toBeVisible(SLOW);

  await wallet.control('POST answers', { match: 'quiz/start', status: 500 });
  await openTrivia(wallet);
  await button(wallet, 'Try again').click(SLOW);
  await expect(wallet.getByRole('img', { name: 'Round 2' })).toBeVisible(SLOW);
  await wallet.getByText('At Machu Picchu', { exact: true }).click(SLOW);
  // A link leads back to the open question.
  await openTrivia(wallet);
  await button(wallet, 'Submit my answer').click();
  await expect(wallet.getByText('Moving you to the next round')).toBeVisible(SLOW);
  // The first start, the one answered with 500 and the one after the new try make three. Coming
  // back by the link adds none, and keeps the answer that was chosen but not yet submitted.
  expect(await wallet.requests('quiz/start')).toHaveLength(3);

  await wallet.page.reload();
  await expect(wallet.getByTestId('learnButton')).toBeVisible(SLOW);
  const body = { errors: [{ code: 'round_expired', status: 422 }] };
  await wallet.control('POST answers', { match: 'quiz/start', status: 422, body });
  await openTrivia(wallet);
  await expect(wallet.getByText('Thank you for')).toBeVisible(SLOW);
});

test('an answer that comes too late leads out, and a link to the result', async ({ wallet }) => {
  const { accountId } = await wallet.signIn({
    prepare: (account) => wallet.control(`PUT trivia/memberships/${account.accountId}`, { state: 'joined' }),
  });
  await openTrivia(wallet);
  await button(wallet, 'Start your round').click(SLOW);
  await expect(wallet.getByText(/^How long is the Way/)).toBeVisible(SLOW);
  // Just the server's clock jumps, so the app still sends the answer as if in time and learns from
  // the reply that it was late.
  await wallet.control('POST clock', { advanceMs: 60_000 });
  await answerTrivia(wallet, 'About 800 km');
  await expect(wallet.getByText('Thank you for')).toBeVisible(SLOW);

  const lost = { state: 'joined', quiz_progress: { state: 'failed', question_index: 2 } };
  await wallet.control(`PUT trivia/memberships/${accountId}`, lost);
  // With its stored state gone, the app has to take the result from the server, where
  // question_index 2 becomes 2/4 on the summary.
  await wallet.page.evaluate(() => localStorage.removeItem('persist:trivia'));
  await wallet.page.reload();
  await expect(wallet.getByTestId('learnButton')).toBeVisible(SLOW);
  await openTrivia(wallet);
  await expectRoute(wallet, 'Summary');
  await expect(wallet.getByText('2/4').last()).toBeVisible(SLOW);
});

test('on a low phone the swipe that joins a pool is in view', async ({ wallet }) => {
  await wallet.page.setViewportSize({ width: 375, height: 667 });
  await wallet.signIn({ balances: { ROZIV: '30', NEAR: '1' } });
  await openTrivia(wallet);
  await expect(wallet.getByTestId('animatedView')).toBeInViewport({ ratio: 1, ...SLOW });
});
