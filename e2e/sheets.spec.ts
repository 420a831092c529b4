import { expect, test, type Wallet } from './fixtures';
import { button, expectRoute } from './steps';

const cross = (wallet: Wallet) => button(wallet, 'Close').filter({ visible: true });

/** Pulls a sheet down, so far past the window's lower edge. */
async function drag(wallet: Wallet, beyond: number) {
  const { y } = (await cross(wallet).boundingBox())!;
  // With the mouse: after a finger's fling the browser takes the next tap for a stop, and sends no click.
  const { mouse } = wallet.page;
  await mouse.move(187, y + 8);
  await mouse.down();
  await mouse.move(187, y + 28, { steps: 4 });
  await mouse.move(187, wallet.page.viewportSize()!.height + beyond, { steps: 8 });
  await mouse.up();
}

/** Each begins once the sheet has come to rest. */
const waysOut = {
  cross: (wallet: Wallet) => cross(wallet).tap(),
  drag: (wallet: Wallet) => drag(wallet, -10),
  'drag beyond the window': (wallet: Wallet) => drag(wallet, 200),
  backdrop: (wallet: Wallet) => wallet.page.touchscreen.tap(187, 20),
};

async function expectWaysOut(wallet: Wallet, open: () => Promise<unknown>, ways: (keyof typeof waysOut)[]) {
  const beneath = String(await wallet.around('getRoute'));
  for (const way of ways) {
    await open();
    await expect(cross(wallet)).toBeInViewport();
    await cross(wallet).tap({ trial: true });
    await waysOut[way](wallet);
    await expect(cross(wallet), way).toHaveCount(0);
    await expectRoute(wallet, beneath);
  }
}

test('sheets in which no button leads out close by their cross, a drag or the backdrop', async ({
  wallet,
}) => {
  await wallet.signIn();
  await expectWaysOut(wallet, () => wallet.getByTestId('buyButton').first().tap(), [
    'cross',
    'drag',
    'drag beyond the window',
    'backdrop',
  ]);
  // It covers the whole screen.
  await expectWaysOut(wallet, () => button(wallet, 'Connect to claim').tap(), ['cross', 'drag']);

  await wallet.navigate('Security');
  await expectRoute(wallet, 'Security');
  for (const row of ['Original Secret Phrase', 'View private key (advanced)'])
    await expectWaysOut(wallet, () => wallet.getByText(row, { exact: true }).tap(), [
      'cross',
      'drag',
      'backdrop',
    ]);
});

test('a link closes the sheet that would lie over its screen, and one that leads nowhere doesn’t', async ({
  wallet,
}) => {
  await wallet.signIn();
  await button(wallet, 'Connect to claim').tap();
  await cross(wallet).tap({ trial: true });
  await wallet.around('openLink', 'roziv://nothing/here');
  await cross(wallet).tap({ trial: true });

  await wallet.around('openLink', 'roziv://profile');
  await wallet.getByText('Security', { exact: true }).tap();
  await expectRoute(wallet, 'Security');
});
