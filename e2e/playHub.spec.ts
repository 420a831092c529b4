import { expect, test, type Wallet } from './fixtures';
import { SLOW, expectRoute } from './steps';

const games = { feature_trivia_api_access: true, feature_nft_battle: true };

const mark = (wallet: Wallet, page: string) => wallet.getByRole('tab', { name: page });
const left = async (wallet: Wallet, text: string) => (await wallet.getByText(text).boundingBox())!.x;

test('the games are a tab of their own, and each card opens its game', async ({ wallet }) => {
  await wallet.signIn({ flags: games });
  const tab = wallet.getByTestId('playHubTab');
  await tab.tap();
  await wallet.getByText('Games', { exact: true }).scrollIntoViewIfNeeded();
  await expect(mark(wallet, '1/3')).toHaveAttribute('aria-selected', 'true', SLOW);

  // The pages turn by finger, by mouse, and by the marks.
  const middle = (await wallet.getByTestId('heroCarouselCard').boundingBox())!;
  const y = Math.min(middle.y + 100, 640);
  await wallet.fling({ x: -180, lag: 1 }, { x: 280, y });
  await expect(mark(wallet, '2/3')).toHaveAttribute('aria-selected', 'true');
  const before = await left(wallet, 'Play on Telegram');
  const { mouse } = wallet.page;
  await mouse.move(280, y);
  await mouse.down();
  await mouse.move(90, y, { steps: 8 });
  await mouse.up();
  await expect(mark(wallet, '3/3')).toHaveAttribute('aria-selected', 'true');
  expect(await left(wallet, 'Play on Telegram')).toBeLessThan(before - 150);
  await mark(wallet, '2/3').tap();
  await expect(mark(wallet, '2/3')).toHaveAttribute('aria-selected', 'true');

  await wallet.getByText('Test your knowledge').filter({ visible: true }).last().tap();
  await expectRoute(wallet, /Trivia/);
  await expect
    .poll(() => wallet.events('play_hub_'))
    .toEqual([['card_clicked', { section: 'Carousel', card: 'Trivia' }]]);
});

test('a card goes with its game', async ({ wallet }) => {
  await wallet.signIn({ flags: games });
  await wallet.getByTestId('playHubTab').tap();
  await expect(mark(wallet, '1/3')).toBeVisible(SLOW);
  await wallet.control('PATCH flags', { feature_trivia_promo_pool_id: null, feature_nft_battle: false });
  await wallet.page.reload();
  await wallet.getByTestId('playHubTab').tap();
  await expect(wallet.getByText('Play on Telegram')).toBeVisible(SLOW);
  await expect(wallet.getByRole('tab', { name: /^1\// })).toBeHidden(SLOW);
});
