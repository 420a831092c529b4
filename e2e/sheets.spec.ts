/*
 * Opens sheets and checks how they go away: by the user's hand, or because a link leads to a
 * screen beneath them. The cross serves as the sign that a sheet is there, and a trial tap on it
 * as the sign that the sheet has stopped moving and nothing lies over it. The route from before
 * the opening must be back after each way out.
 */
import { expect, test, type Wallet } from './fixtures';
import { button, expectRoute } from './steps';

const cross = (wallet: Wallet) => button(wallet, 'Close').filter({ visible: true });

/**
 * Eight pixels below the upper edge of the cross, a height at which a drag takes hold of the
 * sheet.
 */
const getTop = async (wallet: Wallet) => (await cross(wallet).boundingBox())!.y + 8;

/** Each begins once the sheet has come to rest. */
const waysOut = {
  cross: (wallet: Wallet) => cross(wallet).tap(),
  async fling(wallet: Wallet) {
    // With a window 800 high and y at 300 the finger travels 490 and stops at 790, still inside
    // the window.
    const y = await getTop(wallet);
    await wallet.fling({ y: wallet.page.viewportSize()!.height - 10 - y }, { x: 187, y });
  },
  /** Only a mouse can do this. */
  async 'drag beyond the window'(wallet: Wallet) {
    const y = await getTop(wallet);
    const { mouse } = wallet.page;
    await mouse.move(187, y);
    await mouse.down();
    await mouse.move(187, y + 20, { steps: 4 });
    await mouse.move(187, wallet.page.viewportSize()!.height + 200, { steps: 8 });
    await mouse.up();
  },
  backdrop: (wallet: Wallet) => wallet.page.touchscreen.tap(187, 20),
};

async function expectWaysOut(wallet: Wallet, open: () => Promise<unknown>, ways: (keyof typeof waysOut)[]) {
  const beneath = String(await wallet.around('getRoute'));
  for (const way of ways) {
    // Opening again right after the last closing is a check too: a sheet that still swallowed taps
    // would fail the next round here.
    await open();
    await expect(cross(wallet)).toBeInViewport();
    await cross(wallet).tap({ trial: true });
    await waysOut[way](wallet);
    await expect(cross(wallet), way).toHaveCount(0);
    await expectRoute(wallet, beneath);
  }
}

test('sheets in which no button leads out close by their cross, a drag or the backdrop, and the next tap counts', async ({
  wallet,
}) => {
  await wallet.signIn();
  await expectWaysOut(wallet, () => wallet.getByTestId('buyButton').first().tap(), [
    'cross',
    'fling',
    'drag beyond the window',
    'backdrop',
  ]);
  // It covers the whole screen.
  await expectWaysOut(wallet, () => button(wallet, 'Connect to claim').tap(), ['cross', 'fling']);

  await wallet.navigate('Security');
  await expectRoute(wallet, 'Security');
  for (const row of ['Original Secret Phrase', 'View private key (advanced)'])
    await expectWaysOut(wallet, () => wallet.getByText(row, { exact: true }).tap(), [
      'cross',
      'fling',
      'backdrop',
    ]);
});

test('a link closes the sheet that would lie over its screen, and one that leads nowhere doesn’t', async ({
  wallet,
}) => {
  await wallet.signIn();
  const offer = button(wallet, 'Connect to claim');
  // It comes in the moment in which the sheet opens, and again right after.
  for (const delay of [0, 20]) {
    await offer.evaluate((element: HTMLElement, ms) => {
      element.click();
      const openLink = () => window.rozivWorld?.openLink?.('roziv://grow/home');
      // Without a delay the link comes in the same task as the click, before the sheet can have
      // been drawn.
      if (ms > 0) setTimeout(openLink, ms);
      else openLink();
    }, delay);
    await expectRoute(wallet, 'Grow');
    await expect(cross(wallet)).toHaveCount(0);
    await wallet.navigate('Home');
  }

  await offer.tap();
  await cross(wallet).tap({ trial: true });
  await wallet.around('openLink', 'roziv://nothing/here');
  // The cross can still be tapped, so the dead link has left the sheet in place.
  await cross(wallet).tap({ trial: true });

  await wallet.around('openLink', 'roziv://profile');
  await wallet.getByText('Security', { exact: true }).tap();
  await expectRoute(wallet, 'Security');
});
