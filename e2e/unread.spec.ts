/*
 * Makes reads of the demo wallet fail, crawl or come back incomplete, and checks that the app then
 * admits it instead of treating a user with money as one without. The faults are set in `prepare`,
 * which `signIn` runs before it loads the app, so that even the first read meets them. The table
 * of faults yields one test per row and also names the slow reads of the test after it.
 */
import { expect, test, type Wallet } from './fixtures';
import { SLOW, button, readAgain } from './steps';

/**
 * Several such buttons can be in the page at once. Hidden ones are dropped and the last visible
 * one is taken, because Playwright refuses to act on more than one match.
 */
const tryAgain = (wallet: Wallet) => button(wallet, 'Try again').filter({ visible: true }).last();
const INVITATION = /Top up|Insufficient|Walk more|Keep walking|Nothing to refill|0\.00/;

const chooseShoes = async (wallet: Wallet) => {
  await wallet.navigate('RedeemableRewardDetails', { id: 'shoes' });
  await wallet.getByText('15% off').click();
};
const enterDraw = async (wallet: Wallet) => {
  await wallet.navigate('RewardDetails', { id: 102 });
  await button(wallet, 'Enter prize draw').click();
};
const chooseAmount = async (wallet: Wallet) => {
  await wallet.navigate('CreateGrowNavigator');
  await wallet.getByText('The Popular').click();
};

/** What can't be read, where the user meets it, and what shows once it has been read. */
const faults: [string, (wallet: Wallet) => Promise<unknown>, string | RegExp][] = [
  ['ft_balance_of', chooseShoes, 'Swipe to Buy'],
  ['tokens_metadata', enterDraw, 'Swipe to opt in'],
  ['get_account_lockups', chooseAmount, /1,398.75/],
  ['jars.json', (wallet) => wallet.navigate('JarsRegrow'), 'Total to refill'],
];
for (const [match, open, known] of faults) {
  test(`a user with money is not told otherwise while ${match} fails`, async ({ wallet }) => {
    // The count is far above what a test needs, so that the fault doesn't run out while the app
    // repeats a read.
    const fail = () => wallet.control('POST answers', { match, status: 500, times: 999 });
    await wallet.signIn({ account: 'demo', prepare: fail });
    await open(wallet);
    await expect(tryAgain(wallet)).toBeVisible(SLOW);
    // This has to follow the wait for "Try again": a count of 0 is also met by a screen that has
    // drawn nothing yet.
    await expect(wallet.getByText(INVITATION).filter({ visible: true })).toHaveCount(0);
    await readAgain(wallet);
    await expect(wallet.getByText(known).filter({ visible: true }).first()).toBeVisible(SLOW);
  });
}

test('a user with money is not told otherwise while reads take 15 seconds', async ({ wallet }) => {
  await wallet.signIn({
    account: 'demo',
    async prepare() {
      for (const [match] of faults)
        await wallet.control('POST answers', { match, times: 999, delayMs: 15_000 });
    },
  });
  const expectNoInvitation = () =>
    expect(wallet.getByText(INVITATION).filter({ visible: true })).toHaveCount(0);
  for (const route of [
    'Home',
    'Portfolio',
    'RewardsV2',
    'Grow',
    'JarsRegrow',
    'TradeAmountSelection',
  ] as const) {
    await wallet.navigate(route);
    await expectNoInvitation();
  }
  await chooseShoes(wallet);
  await expectNoInvitation();
});

test('codes that were paid for stay in reach while the purchases can not be read', async ({ wallet }) => {
  const fail = () => wallet.control('POST answers', { match: 'purchases.json', status: 500, times: 999 });
  await wallet.signIn({ account: 'demo', prepare: fail });
  await wallet.navigate('RewardsV2');
  await wallet.getByTestId('buyOffersButton').click();
  await wallet.getByTestId('tabBar-History').click();
  await expect(tryAgain(wallet)).toBeVisible();
  await readAgain(wallet);
  await expect(wallet.getByText('Two cinema tickets').last()).toBeVisible();
});

test('without its decimals a token is neither counted nor sent', async ({ wallet }) => {
  await wallet.signIn({
    account: 'demo',
    // The answer succeeds, but neither token has its decimals. Without them an amount in base
    // units means nothing: 5000000 is 5 with six decimals and 0.05 with eight.
    prepare: () =>
      wallet.control('POST answers', {
        match: 'tokens_metadata',
        times: 999,
        status: 200,
        body: {
          data: [
            { symbol: 'ROZIV', name: 'Roziv', icon_url: '', contract_address: 'token.roziv.near' },
            { symbol: 'USDT', name: 'Tether USD', icon_url: '', contract_address: 'usdt.tokens.near' },
          ],
        },
      }),
  });
  // The balance shows that the home screen has loaded before the send screen is opened directly,
  // with token and receiver already chosen.
  await expect(wallet.getByTestId('balance')).toContainText('6,070', SLOW);
  await wallet.navigate('SendNavigator', {
    screen: 'AmountSelection',
    params: { selectedToken: 'USDT', account: { account_id: 'maya.roziv.near', username: 'maya' } },
  });
  await expect(tryAgain(wallet)).toBeVisible(SLOW);
});
