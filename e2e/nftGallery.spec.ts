import { expect, test } from './fixtures';
import type { Wallet } from './wallet';

const openTab = (wallet: Wallet, name: string) => wallet.getByText(name, { exact: true }).click();

test('an NFT opens with its story and its collection, and the gallery outlasts a failure', async ({
  wallet,
}) => {
  await wallet.signIn({ account: 'demo' });
  await wallet.getByRole('tab', { name: 'Portfolio' }).click();
  await openTab(wallet, 'NFT');
  await wallet.getByTestId('nft-20220022').click();

  const description = wallet.getByTestId('description');
  const readMore = wallet.getByRole('button', { name: 'Read More' });
  await expect(readMore).toBeVisible();
  const folded = (await description.boundingBox())!.height;
  await readMore.click();
  await expect(readMore).toHaveCount(0);
  expect((await description.boundingBox())!.height).toBeGreaterThan(folded);

  await wallet.page.evaluate(() => {
    window.open = (url) => ((document.body.dataset.opened = String(url)), null);
  });
  await wallet.getByRole('button', { name: 'Explore the collection' }).click();
  await expect(wallet.page.locator('body')).toHaveAttribute('data-opened', 'https://near.org/ecosystem');

  await wallet.control('POST answers', { match: 'nfts.json', status: 500, times: 9 });
  const failed = wallet.page.waitForResponse(/nfts\.json/);
  await wallet.getByRole('button', { name: 'Close' }).click();
  expect((await failed).status()).toBe(500);
  await expect(description).toHaveCount(0);
  await expect(wallet.getByTestId(/^nft-/)).toHaveCount(7);
});

test('one NFT from a stranger stands among empty tiles, and its link leads nowhere', async ({ wallet }) => {
  const { accountId } = await wallet.signIn();
  await wallet.getByRole('tab', { name: 'Portfolio' }).click();
  await openTab(wallet, 'NFT');
  await expect(wallet.getByText('Your NFT gallery is empty')).toBeVisible();

  const item = { description: 'Claim now', media_url: 'gone.webp', collection_url: 'roziv://send' };
  await wallet.control(`POST nfts/${accountId}`, {
    name: 'Gifts',
    external: true,
    items: [{ ...item, title: 'Prize' }],
  });
  await wallet.control(`POST nfts/${accountId}`, {
    name: 'Hero',
    external: false,
    items: [{ ...item, title: 'Legs' }],
  });
  await openTab(wallet, 'Crypto');
  await openTab(wallet, 'NFT');
  await expect(wallet.getByTestId(/^nft-/)).toHaveText(['PrizeGifts']);
  await expect(wallet.getByTestId('nftPlaceholder')).toHaveCount(7);

  await wallet.getByText('Prize', { exact: true }).click();
  await expect(wallet.getByText('Claim now')).toBeVisible();
  await expect(wallet.getByText('Loading...')).toHaveCount(0);
  await expect(wallet.getByRole('button', { name: /Explore|Read More/ })).toHaveCount(0);
  await wallet.getByRole('button', { name: 'Close' }).click();
  await expect(wallet.getByText('Claim now')).toHaveCount(0);
});

test('a gallery that has shrunk since it was stored still scrolls to its last NFT', async ({ wallet }) => {
  await wallet.signIn();
  await wallet.getByRole('tab', { name: 'Portfolio' }).click();
  for (const length of [20, 12]) {
    const items = Array.from({ length }, (_, index) => ({ title: `Piece ${index + 1}` }));
    const body = { data: [{ name: 'Many', external: true, items }] };
    await wallet.control('POST answers', { match: 'nfts.json', status: 200, body });
    await openTab(wallet, 'Crypto');
    const answered = wallet.page.waitForResponse(/nfts\.json/);
    await openTab(wallet, 'NFT');
    await answered;
    await expect(wallet.getByText('Piece 1', { exact: true })).toBeVisible();
  }
  await expect(wallet.getByTestId(/^nft-/)).toHaveCount(12);
  await wallet.getByText('Piece 1', { exact: true }).hover();
  await wallet.page.mouse.wheel(0, 2000);
  await expect(wallet.getByText('Piece 12')).toBeInViewport();
  await expect(wallet.getByTestId('nftPlaceholder')).toHaveCount(0);
});
