/*
 * Spins the prize wheel with the page's clock in the test's hands, and checks where it rests, what
 * counts as a spin and how a prize is claimed. `openWheel` prepares the clock, signs in and hands
 * out functions that set the wheel's state on the server for this account. Whether a spin took
 * place is judged by the requests that the server has logged. The page and the server have
 * separate clocks, so a day passes only when both are moved.
 */
import { expect, test, type Wallet } from './fixtures';
import { SLOW, button } from './steps';

const DAY = 24 * 3600 * 1000;

const card = (wallet: Wallet) => wallet.getByTestId('homeCard-spin_the_wheel');
const pointer = (wallet: Wallet) => wallet.getByTestId('spinButtonContainer');
/**
 * Counts from the start of the world, so a caller that wants the new requests has to subtract an
 * earlier count.
 */
const reads = async (wallet: Wallet, match: string) => (await wallet.requests(match)).length;

const open = async (wallet: Wallet) => {
  await wallet.around('openLink', 'roziv://home/stw');
  await expect(pointer(wallet)).toBeEnabled(SLOW);
};

/** Opens the wheel, with time in the test's hands. */
async function openWheel(wallet: Wallet) {
  // Comes before `signIn`, which loads the page: the app's timers have to be set on the controlled
  // clock from the start.
  await wallet.page.clock.install();
  const { accountId } = await wallet.signIn();
  await expect(card(wallet)).toBeVisible(SLOW);
  await open(wallet);
  return {
    wheel: (state: object) => wallet.control(`PATCH wheels/${accountId}`, state),
    next: (section: number) => wallet.control(`PUT wheels/${accountId}/next`, section),
  };
}

/** The ad follows two seconds after the tap, and lasts for one and a half. */
async function spin(wallet: Wallet) {
  const before = await reads(wallet, 'wheel/spin');
  await pointer(wallet).tap();
  // Four seconds cover the 2 + 1.5 of the ad. They pass in steps, so that answers can arrive in
  // between and the timers they start run in a later step.
  for (let step = 0; step < 4; step++) await wallet.page.clock.runFor(1000);
  await expect.poll(() => reads(wallet, 'wheel/spin')).toBe(before + 1);
}

test('whatever is won, the wheel rests with it under the pointer', async ({ wallet }) => {
  const { next, wheel } = await openWheel(wallet);
  const middle = async (id: string) => {
    const { x, y, width, height } = (await wallet.getByTestId(id).boundingBox())!;
    return { x: x + width / 2, y: y + height / 2 };
  };
  // Turning doesn't move the centre of the wheel, so one measurement serves for the eight
  // sections.
  const hub = await middle('wheelImage');

  for (let section = 1; section <= 8; section++) {
    // The spins used are set back before each turn, as eight turns are more than the three that a
    // user has.
    await wheel({ number_of_spins: 0, state: 'spinnable' });
    await next(section);
    await spin(wallet);
    await expect
      .poll(async () => {
        const { x, y } = await middle(`prize-${section}`);
        // Page coordinates grow downwards, so a prize under the pointer has a smaller `y` than the
        // hub. With the hub at (180, 400), a prize at (181, 290) passes: 1 < 2 and 110 > 90. One
        // at (181, 510) is just as central but lies below, and −110 fails.
        return Math.abs(x - hub.x) < 2 && hub.y - y > 90;
      }, `Section ${section}`)
      .toBe(true);
  }
});

test('whoever leaves, or gets no ad, has not spun', async ({ wallet }) => {
  await openWheel(wallet);
  // A link to the wheel closes the one that is open, as it closes any sheet, and brings it anew.
  await open(wallet);
  const { clock } = wallet.page;
  // From here on time stands still until the test runs it: what lasts two seconds is not over sooner on a busy machine.
  await clock.pauseAt(await wallet.page.evaluate(() => Date.now() + 10_000));
  // Lets page time pass by `step`, looks, and repeats after 10 real milliseconds. The limit in
  // `SLOW` is real time, so long waits in the app cost little.
  const runUntil = (isReached: () => Promise<boolean>, step = 1000) =>
    expect.poll(() => clock.runFor(step).then(isReached), { ...SLOW, intervals: [10] }).toBe(true);
  await clock.runFor(1000);

  await pointer(wallet).tap();
  await expect(pointer(wallet)).toBeDisabled();
  // The finger rests before it lets go: after a real fling a browser may spend the next tap on ending that.
  await wallet.fling({ y: 450, coasts: false }, { x: 180, y: 350 });
  // Small steps notice the closing early, so that little of the ad's waiting time has passed by
  // then.
  await runUntil(() => pointer(wallet).isHidden(), 250);
  // Longer than the 3.5 seconds of delay and ad together: an ad still pending would have been
  // shown by now.
  await clock.runFor(4000);
  expect(await wallet.journal('rewardedAds')).not.toContainEqual(expect.objectContaining({ call: 'show' }));

  await wallet.around('openLink', 'roziv://home/stw');
  await runUntil(() => pointer(wallet).isVisible());
  await clock.runFor(1000);
  // The same failure comes twice in a row to show that the first leaves the wheel usable.
  for (const outcome of ['loadFailed', 'loadFailed', 'showFailed', 'unavailable']) {
    await wallet.around('setAdOutcome', outcome);
    await pointer(wallet).tap();
    await expect(pointer(wallet)).toBeDisabled();
    const notice = wallet.getByText(/We could not process your request/);
    await runUntil(() => notice.isVisible());
    await expect(pointer(wallet)).toBeEnabled();
    // The notice has to go first, or the next round would take the old one for its own.
    await runUntil(() => notice.isHidden());
  }
  await expect(wallet.getByText('Spins remaining: 3/3')).toBeVisible();
  expect(await reads(wallet, 'wheel/spin')).toBe(0);
});

test('a prize whose claim got no answer is claimed once, and a day later there is a new spin', async ({
  wallet,
}) => {
  const { next } = await openWheel(wallet);
  await next(4);
  // The server books the spin but answers with an error, so the app must still arrive at 3 − 1 = 2
  // spins.
  await wallet.control('POST answers', { match: 'wheel/spin', status: 502, carriedOut: true });
  await spin(wallet);
  await expect(wallet.getByText('Spins remaining: 2/3')).toBeVisible();

  await wallet.control('POST answers', { match: 'wheel/redeem', drop: true, carriedOut: true });
  await wallet.getByTestId('spinCloseButton-0').tap();
  await expect(wallet.getByText('You won!')).toBeVisible();
  await button(wallet, 'Redeem reward').last().tap();
  await expect(pointer(wallet)).toBeHidden();
  await expect(card(wallet)).toContainText(/2,000.*Spin again in: 23h:59m/);

  await wallet.getByText(/Claim it here/).tap();
  await expect(wallet.getByTestId('claimCard-WHEEL')).toContainText('0.3');
  await button(wallet, 'Close').last().tap();

  // The server's clock goes first, so that whatever the page asks when its own day has passed is
  // answered for the new day.
  await wallet.control('POST clock', { advanceMs: DAY });
  await wallet.page.clock.fastForward(DAY);
  await expect(card(wallet).getByRole('button', { name: 'Spin & Win' })).toBeVisible(SLOW);
});
