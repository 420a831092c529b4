import type { Player } from '../src/Nft/store/records';
import {
  answerQuiz,
  answerTrivia,
  askAssistant,
  enableTrading,
  giveOnNetwork,
  readToQuiz,
} from './featureSteps';
import { expect, test, type Wallet } from './fixtures';
import { createFingers } from './heroTaps';
import { expectRoute, findWayOut, SLOW, swipe } from './steps';
import { addUp, byId, byText, expectFigure, goBackToTabs, passOnboarding, press } from './wholeWaySteps';

const hasMultichain = { feature_portfolio_l1_v2: true, feature_trade_version: '3' };

/** Signs in somebody new in the app that "npm start" gives, past its slides. */
async function begin(wallet: Wallet, balances: Record<string, string>, flags = {}) {
  await wallet.control('PATCH settings', { isE2E: false, hasCompanionApp: true });
  await wallet.control('PATCH relayer', { delayMs: 0 });
  const { accountId } = await wallet.signIn({ balances, flags });
  await passOnboarding(wallet, 2);

  const addUpHistory = async () =>
    Number(balances.ROZIV) + addUp(await byId(wallet, 'sectionList').innerText());

  /** Home, portfolio and history say what the chain holds, to the last digit. Ends on the home screen. */
  async function expectAgreement() {
    const holding = (await wallet.chain.balance())!;
    const shown = Number(/^\d+(\.\d\d?)?/.exec(holding)![0]);
    await goBackToTabs(wallet);
    await byId(wallet, 'portfolioTab').click();
    if (flags === hasMultichain) {
      const figure = new Intl.NumberFormat('en', { maximumFractionDigits: 6 }).format(Number(holding));
      await expect(byId(wallet, 'multichainToken-ROZIV').getByText(figure)).toBeVisible(SLOW);
    } else {
      await expectFigure(wallet, 'label', Number(Number(holding).toFixed(6)), byId(wallet, 'token-ROZIV'));
    }
    await wallet.navigate('Feed');
    await expect(wallet.getByTestId('homeTab')).toBeHidden(SLOW);
    await expect.poll(addUpHistory, SLOW).toBeCloseTo(Number(holding), 5);
    await goBackToTabs(wallet);
    await byId(wallet, 'homeTab').click();
    await expectFigure(wallet, 'balance', shown);
  }
  return { accountId, expectAgreement };
}

test('the whole way on: a first battle, an arena, a friend', async ({ wallet }) => {
  test.setTimeout(360_000);
  const plain = { x2_score_tiles_amount: 0, x3_score_tiles_amount: 0, x5_score_tiles_amount: 0 };
  await wallet.control('PATCH race_config', { steps: 3, min_tile_distance: 4, ...plain });
  await wallet.control('PATCH rivals', { matchMs: 1000, runMs: 1000, skill: 0 });
  const { accountId, expectAgreement } = await begin(wallet, { ROZIV: '12.4', NEAR: '1' });
  const getCoins = async () => (await wallet.control<Player>(`GET players/${accountId}`)).battle_coins;
  const run = async () => (await createFingers(wallet)).tapRow();

  await test.step('beat the bot with legs out of a box', async () => {
    await byId(wallet, 'playHubTab').click();
    await byId(wallet, 'heroCarouselCard').click(SLOW);
    await press(wallet, 'Play to win $ROZIV');
    await press(wallet, 'Open box');
    await press(wallet, 'Let’s go');
    await press(wallet, 'Start Battle');
    await byId(wallet, 'startZone').tap(SLOW);
    await run();
    await press(wallet, 'See results');
    await expect(byText(wallet, 'YOU WON')).toBeVisible(SLOW);
    await (await findWayOut(wallet, 'Next Battle')).tap();
  });

  await test.step('get the gift', async () => {
    await wallet.getByRole('dialog').getByTestId('joinBattleButton').tap(SLOW);
    await press(wallet, 'Claim Battle Coins');
    await expect(byId(wallet, 'battleCoinAmount')).toHaveAttribute('aria-label', '1,000', SLOW);
  });

  await test.step('train, and win an arena', async () => {
    await wallet.control(`PATCH arenas/${accountId}`, { played: { 'arena-rookie': 1 } });
    await byId(wallet, 'tipButton').tap(SLOW);
    await byId(wallet, 'unlocked-Rookie').tap();
    await swipe(wallet, 'Search for rival');
    await expectRoute(wallet, 'NftGameplay');
    await run();
    await press(wallet, 'See results');
    await (await findWayOut(wallet, 'Next Battle')).tap();
    await expect(byText(wallet, 'Novice Arena unlocked!')).toBeVisible(SLOW);
    await byId(wallet, 'tipButton').tap(SLOW);
    await byId(wallet, 'unlocked-Novice').tap();
    await swipe(wallet, 'Search for rival');
    await expectRoute(wallet, 'NftGameplay');
    expect(await getCoins()).toBe(950);
    await run();
    await press(wallet, 'See results');
    await (await findWayOut(wallet, 'Claim prize')).tap();
    await expect(byId(wallet, 'battleCoinAmount')).toHaveAttribute('aria-label', '1,040', SLOW);
    expect(await getCoins()).toBe(1040);
  });

  await test.step('challenge a friend', async () => {
    await byId(wallet, 'tipButton').tap(SLOW);
    await byId(wallet, 'unlocked-friendsBattle').tap();
    for (const name of ['Next', 'Next', 'Next', 'Start']) await press(wallet, name);
    await byId(wallet, 'startZone').tap(SLOW);
    await run();
    await press(wallet, 'Submit');
    await byId(wallet, 'input').fill('100');
    await swipe(wallet, 'Create battle');
    await expect(byText(wallet, 'Battle created!')).toBeVisible(SLOW);
    expect(await getCoins()).toBe(940);
    await press(wallet, 'Send Battle');
    await expect.poll(() => wallet.journal('share')).toMatchObject([{ call: 'shareText' }]);
  });

  await expectAgreement();
});

test('the whole way on: a quiz, trivia, the wheel, the assistant, a vote', async ({ wallet }) => {
  test.setTimeout(360_000);
  const flags = { feature_learn_time_to_unlock_page: 0 };
  const { accountId, expectAgreement } = await begin(wallet, { ROZIV: '40', NEAR: '1' }, flags);

  const claim = async () => {
    await goBackToTabs(wallet);
    await byId(wallet, 'homeTab').click();
    await press(wallet, 'Claim');
    await expectRoute(wallet, 'ClaimAll');
    await swipe(wallet, 'Swipe to Claim');
    await press(wallet, 'Back to home');
    await expectAgreement();
  };

  await test.step('pass a quiz, and claim its reward', async () => {
    await byId(wallet, 'learnButton').click();
    await byId(wallet, 'lesson-How steps become Roziv').click(SLOW);
    await readToQuiz(wallet, 3);
    for (const answer of ['Minting', 'It gets harder', 'They burn after thirty days']) {
      await answerQuiz(wallet, answer);
    }
    await press(wallet, 'Back to Earn');
    await goBackToTabs(wallet);
    await press(wallet, 'Connect to claim');
    await press(wallet, 'Connect Ravovozod');
    await press(wallet, 'Continue');
    await claim();
  });

  await test.step('join a trivia round', async () => {
    await byId(wallet, 'playHubTab').click();
    await wallet.getByRole('tab', { name: '2/3' }).tap(SLOW);
    await byText(wallet, /^Test your knowledge/).tap();
    await swipe(wallet, 'Participate for');
    await press(wallet, 'Start your round');
    await answerTrivia(wallet, 'About 800 km');
    await expect(byText(wallet, 'Moving you to the next round')).toBeVisible(SLOW);
    await expectAgreement();
  });

  await test.step('spin the wheel', async () => {
    await wallet.control(`PUT wheels/${accountId}/next`, 4);
    await byId(wallet, 'playHubTab').click();
    await press(wallet, 'Spin and Win');
    await byId(wallet, 'spinButtonContainer').tap(SLOW);
    await press(wallet, 'Redeem reward');
    await claim();
  });

  await test.step('ask the assistant', async () => {
    await byId(wallet, 'playHubTab').click();
    await askAssistant(wallet, 'How far is a good walk?');
    await swipe(wallet, 'Swipe to Ask');
    await expectRoute(wallet, 'Answers');
    await expectAgreement();
  });

  await test.step('vote', async () => {
    await press(wallet, 'Vote');
    await press(wallet, 'Vote now');
    await press(wallet, 'I’ve read everything');
    await byText(wallet, 'Burn them').click(SLOW);
    await swipe(wallet, 'Swipe to submit');
    await expectRoute(wallet, 'VoteResults');
    await expectAgreement();
  });
});

test('the whole way on: Roziv bought with USDC, and sold', async ({ wallet }) => {
  test.setTimeout(360_000);
  await wallet.control('PATCH exchange', { holdingsDelayMs: 0, stepMs: 500 });
  const { expectAgreement } = await begin(wallet, { ROZIV: '12.4', NEAR: '3', 'USDC.e': '50' });

  async function choose(bought: string, paid: string) {
    await byId(wallet, bought).click(SLOW);
    await byId(wallet, 'paymentMethodCurrency').click(SLOW);
    const currency = byId(wallet, `currency-${paid}`);
    // The sheet opens half way, and shows its lower rows once it is pulled up.
    await expect(async () => {
      await wallet.fling({ y: -350 }, { x: 187, y: 700 });
      await expect(currency).toBeInViewport({ timeout: 2000 });
    }).toPass(SLOW);
    await currency.click(SLOW);
    await byId(wallet, 'actionButton-false').click(SLOW);
    await expectRoute(wallet, 'TradeConfirmation');
  }
  async function confirm() {
    const before = await wallet.chain.balance('USDC.e');
    await swipe(wallet, 'Swipe to confirm');
    await expect(byText(wallet, /trade in progress/)).toBeVisible(SLOW);
    await expect.poll(() => wallet.chain.balance('USDC.e'), SLOW).not.toBe(before);
    await press(wallet, 'Close');
    await byText(wallet, 'Back to Portfolio').click();
    await wallet.navigate('TradeHistory');
    await expect(byText(wallet, /Completed/)).toBeVisible(SLOW);
    await expectAgreement();
  }

  await test.step('buy Roziv with USDC', async () => {
    await press(wallet, 'Trade');
    await press(wallet, 'Next');
    await wallet.getByRole('switch').click();
    await press(wallet, 'Continue');
    await choose('ROZIV', 'USDC.e');
    await enableTrading(wallet);
    await confirm();
  });

  await test.step('sell it again', async () => {
    await press(wallet, 'Trade');
    await choose('USDC.e', 'ROZIV');
    await confirm();
  });
});

test('the whole way on: a swap, and money on another chain', async ({ wallet, context }) => {
  test.setTimeout(360_000);
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  const { expectAgreement } = await begin(wallet, { ROZIV: '12.4', NEAR: '3', USDT: '84.5' }, hasMultichain);
  const friend = `0x${'c0FFee1234'.repeat(4)}`;
  const holds = (symbol: string, amount: string) =>
    expect(byId(wallet, `multichainToken-${symbol}`)).toContainText(`${amount} ${symbol}`, SLOW);

  await test.step('swap', async () => {
    await press(wallet, 'Trade');
    await byText(wallet, 'Start trading').click(SLOW);
    const page = wallet.page.frameLocator('iframe');
    await page.getByLabel('You pay').fill('20');
    await page.getByRole('button', { name: 'Swap' }).click();
    await swipe(wallet, 'Swipe to approve');
    await expect(page.getByRole('status')).toHaveText(/^You swapped 20 USDT/, SLOW);
    await expectAgreement();
  });

  await test.step('receive on another chain', async () => {
    await byId(wallet, 'portfolioTab').click();
    await holds('USDT', '64.5');
    await press(wallet, /^Deposit/);
    await press(wallet, 'Activate networks');
    await swipe(wallet);
    await expect(wallet.getByText(/^0x/)).toHaveCount(2, SLOW);
    await press(wallet, 'Copy');
    await expect(byText(wallet, 'Copied to clipboard')).toBeVisible();
    const address = await wallet.page.evaluate(() => navigator.clipboard.readText());
    await expectAgreement();
    await giveOnNetwork(wallet, address, 'Ethereum', 'USDC', '40');
    await wallet.moveDate(60_000);
    await wallet.leaveAndReturn();
    await byId(wallet, 'portfolioTab').click();
    await holds('USDC', '40');
  });

  await test.step('send there', async () => {
    const field = wallet.getByLabel('Wallet name or address');
    await press(wallet, 'Send');
    await press(wallet, /^USDC/);
    await field.fill(friend);
    await field.press('Enter');
    await press(wallet, /Ethereum/);
    await press(wallet, 'Continue');
    await byId(wallet, 'input').fill('12.345678');
    await press(wallet, 'Review transfer');
    await swipe(wallet);
    await expect(wallet.getByText('Send submitted')).toBeVisible(SLOW);
    await expect
      .poll(async () => (await wallet.control<Record<string, string>>(`GET evm/${friend}`))['1/USDC'], SLOW)
      .toBe('12345678');
    await press(wallet, 'Back to home');
    await byId(wallet, 'portfolioTab').click();
    await holds('USDC', '27.654322');
    await expectAgreement();
  });
});
