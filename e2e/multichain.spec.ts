import decodeQR from 'qr/decode.js';
import sharp from 'sharp';
import { giveOnNetwork } from './featureSteps';
import { expect, test, type Wallet } from './fixtures';
import { expectRoute } from './steps';

const flags = { feature_portfolio_l1_v2: true };
const ROZIV_FEE = '0.8';

const button = (wallet: Wallet, name: string | RegExp) => wallet.getByRole('button', { name });
const card = (wallet: Wallet, symbol: string) => wallet.getByTestId(`multichainToken-${symbol}`);

/** Gives a user an address on the EVM networks, and something there. */
async function fund(
  wallet: Wallet,
  accountId: string,
  holdings: [network: string, symbol: string, amount: string][],
) {
  const { evm_address } = await wallet.control<{ evm_address: string }>(`POST chain_keys/${accountId}`);
  for (const [network, symbol, amount] of holdings)
    await giveOnNetwork(wallet, evm_address, network, symbol, amount);
  return evm_address;
}

const RECIPIENT = `0x${'c0FFee1234'.repeat(4)}`;

test('a token goes to an address on another chain, once and to the last digit', async ({ wallet }) => {
  test.slow();
  await wallet.signIn({
    flags,
    prepare: ({ accountId }) =>
      fund(wallet, accountId, [
        ['Ethereum', 'USDC', '40'],
        ['Aurora TESTNET', 'USDC', '7'],
        ['Ethereum', 'ETH', '0.1234567891'],
      ]),
  });
  await wallet.navigate('PortfolioTab');
  await expect(card(wallet, 'USDC')).toContainText('47 USDC');
  await button(wallet, 'Send').click();
  await button(wallet, /^USDC/).click();

  const field = wallet.getByLabel('Wallet name or address');
  await field.fill('0x12');
  await field.press('Enter');
  await expect(wallet.getByText('Your input is not a valid address')).toBeVisible();
  await field.fill(RECIPIENT);
  await field.press('Enter');
  await expect(wallet.getByText('EVM chain detected')).toBeVisible();
  await button(wallet, /Ethereum.*40 USDC/).click();
  await expect(wallet.getByText('Ethereum. Only send tokens to addresses on Ethereum')).toBeVisible();
  await button(wallet, 'Continue').click();

  const amount = wallet.getByTestId('input');
  await expect(button(wallet, 'Review transfer')).toBeDisabled();
  await amount.fill('40.000001');
  await expect(button(wallet, 'Top up')).toBeVisible();
  await amount.fill('12.345678');
  await button(wallet, 'Review transfer').click();
  await expect(wallet.getByText(RECIPIENT).last()).toBeVisible();
  await wallet.swipeToConfirm();
  await expect(wallet.getByText('Send submitted')).toBeVisible();

  const quotes = await wallet.requests('relayer/quotes');
  const entities = quotes.map(({ body }) => (body as { entity: Record<string, string> }).entity);
  expect(entities[0]).toMatchObject({ erc20_transfer_value: '12345678', erc20_transfer_to: RECIPIENT });
  expect(entities.slice(1).every(({ id }) => id)).toBe(true);
  await button(wallet, 'Back to home').click();
  await expectRoute(wallet, 'Portfolio');
  await expect(card(wallet, 'USDC')).toContainText('34.654322 USDC');
  await expect
    .poll(async () => (await wallet.control<Record<string, string>>(`GET evm/${RECIPIENT}`))['1/USDC'])
    .toBe('12345678');
  expect(await wallet.chain.balance()).toBe(String(12.4 - Number(ROZIV_FEE)));

  // MAX is never more than there is.
  await wallet.navigate('MultichainSendNavigator', {
    screen: 'InputAmount',
    params: { symbol: 'ETH', networkId: '1', address: RECIPIENT },
  });
  await button(wallet, 'MAX').click();
  await expect(wallet.getByTestId('input')).toHaveValue('0.123456');
  await expect(button(wallet, 'Review transfer')).toBeEnabled();
});

test('a transfer on NEAR whose summary was closed is told all the same', async ({ wallet }) => {
  await wallet.signIn({ flags });
  await wallet.navigate('MultichainSendNavigator', { screen: 'InputAddress', params: { symbol: 'NEAR' } });
  const field = wallet.getByLabel('Wallet name or address');
  await field.fill('maya.roziv.near');
  await field.press('Enter');
  await button(wallet, /NEAR.*1 NEAR/).click();
  await button(wallet, 'Continue').click();
  await wallet.getByTestId('input').fill('0.25');
  await button(wallet, 'Review transfer').click();
  await wallet.control('PATCH relayer', { delayMs: 2500 });
  await wallet.swipeToConfirm();
  await expect.poll(() => wallet.requests('transaction_sequences.json')).not.toEqual([]);
  await button(wallet, 'Close').click();
  await expect(wallet.getByText('Sending summary')).toHaveCount(0);
  await expect(wallet.getByText('Send submitted')).toBeVisible();
  await expect(wallet.getByText('0.75', { exact: true })).toBeVisible();
  expect(await wallet.chain.balance('NEAR')).toMatch(/^0\.7/);
});

test('a link that comes while a transfer runs opens once its result is closed', async ({ wallet }) => {
  await wallet.signIn({ flags, prepare: () => wallet.control('PATCH relayer', { holdAt: 0 }) });
  await wallet.navigate('MultichainSendNavigator', {
    screen: 'InputAmount',
    params: { symbol: 'ROZIV', networkId: 'near', address: 'noah.roziv.near' },
  });
  await wallet.getByTestId('input').fill('1');
  await button(wallet, 'Review transfer').click();
  await wallet.swipeToConfirm();
  await expect.poll(() => wallet.requests('transaction_sequences.json')).not.toEqual([]);
  await wallet.around('openLink', 'roziv://profile');
  await wallet.control('PATCH relayer', { holdAt: null });
  // It comes a second after the result.
  await button(wallet, 'Back to home').click();
  await expectRoute(wallet, 'Profile');
});

test('a link leads to the amount only for a recipient and a network that fit', async ({ wallet }) => {
  await wallet.signIn({ flags });
  await wallet.around('openLink', 'roziv://portfolio/xchain-transfer/amount/USDC/1/maya.roziv.near');
  await expect(wallet.getByLabel('Wallet name or address')).toHaveValue('maya.roziv.near');
  await expect(button(wallet, 'Review transfer')).toHaveCount(0);
  await wallet.around('openLink', 'roziv://portfolio/xchain-transfer/amount/ROZIV/near/maya.roziv.near');
  await expect(button(wallet, 'Review transfer')).toBeVisible();
});

/** What a camera reads from the screen. */
async function readCode({ page }: Wallet): Promise<string> {
  const picture = sharp(await page.screenshot()).removeAlpha();
  const { data, info } = await picture.raw().toBuffer({ resolveWithObject: true });
  return decodeQR({ data: Uint8Array.from(data), width: info.width, height: info.height });
}

test('the networks are activated once, and then money arrives there', async ({ wallet }) => {
  test.slow();
  await wallet.control('PATCH multichain', { addressDelayMs: 60_000 });
  await wallet.signIn({ flags: { ...flags, feature_deactivate_networks: true } });
  await wallet.navigate('Deposit');
  await button(wallet, /^Activate networks/).click();
  await expect(wallet.getByText('Gas Fee', { exact: true })).toBeVisible();
  await wallet.swipeToConfirm();
  await expect(wallet.getByText('Confirm activation')).toHaveCount(0);
  await wallet.page.reload();
  await wallet.page.waitForFunction(() => window.rozivWorld?.getRoute?.());
  await wallet.navigate('Deposit');
  await expect(wallet.getByText('Active addresses')).toBeVisible();
  await expect(wallet.getByRole('progressbar')).toHaveCount(2);
  await expect(button(wallet, /^Activate networks/)).toHaveCount(0);

  await wallet.control('POST clock', { advanceMs: 60_000 });
  await expect(wallet.getByText(/^0x/)).toHaveCount(2);
  const [first, second] = await wallet.getByText(/^0x/).allTextContents();
  expect(first).toBe(second);
  await wallet.getByLabel('QR code').last().click();
  await expect(wallet.getByText('You must select the same network')).toBeVisible();
  await expect.poll(() => readCode(wallet).catch(() => '')).toMatch(/^0x[0-9a-f]{40}$/);
  const address = await readCode(wallet);
  await button(wallet, 'Close').last().click();
  await expect(wallet.getByText('You must select the same network')).toHaveCount(0);

  await giveOnNetwork(wallet, address, 'Ethereum', 'ETH', '0.25');
  await button(wallet, 'Close').click();
  await wallet.navigate('PortfolioTab');
  await expect(card(wallet, 'ROZIV')).toBeVisible();
  await expect(card(wallet, 'ETH')).toHaveCount(0);
  await wallet.moveDate(60_000);
  await wallet.leaveAndReturn();
  await card(wallet, 'ETH').click();
  await wallet.getByText('Chain distribution').click();
  await expect(wallet.getByText('on Ethereum')).toBeVisible();
  await expect(wallet.getByText('0.25 ETH').last()).toBeVisible();

  await wallet.navigate('Deposit');
  await button(wallet, 'Deactivate networks').click();
  await expect(wallet.getByText('0.25 ETH on Ethereum')).toBeVisible();
  await button(wallet, 'Deactivate networks').last().click();
  await expect(button(wallet, /^Activate networks/)).toBeVisible();
});
