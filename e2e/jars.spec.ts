import { actions } from 'near-api-js';
import { jarsState, type JarScene } from '../sandbox/features/grow/jars';
import type { DepositScene } from '../sandbox/features/grow/deposits';
import { earlierJarsContract, jarsContract, jarsOf } from '../sandbox/features/grow/jarsContract';
import { dateOf } from '../sandbox/features/grow/walkers';
import { TERA } from '../sandbox/chain/contract';
import { rozivToken } from '../sandbox/chain/contracts/rozivToken';
import { roziv } from '../sandbox/chain/holdings';
import { keyFromPhrase } from '../sandbox/chain/keyPairs';
import { sendAs } from '../sandbox/chain/serviceAccounts';
import { ftTransfer, transaction } from '../sandbox/relayer/operations';
import { DAY } from '../sandbox/world/time';
import type { Jar } from '../src/Grow/model/records';
import type { FeatureMap } from '../src/shared/api/appApi';
import type { Quote, QuoteTransaction } from '../src/shared/relayer/metaApi';
import { sendSummary } from '../src/shared/testIds/sendSummary';
import { expect, test, type Wallet } from './fixtures';
import { SLOW, button, expectRoute, swipe } from './steps';

const direct = { feature_meta_txns: {}, feature_jars_gas_fees_stake: 0 };
const finished: JarScene = { productId: '180d_6apy', amount: '200', ageDays: 181 };
const sprint: JarScene = { productId: 'sprint_30d_18apy', amount: '200', ageDays: 31 };
const deposit: DepositScene = { name: 'The Rockstar', amount: '100', ageDays: 400 };

interface Start {
  balance?: string;
  flags?: FeatureMap;
  jars?: JarScene[];
  deposit?: DepositScene;
}

/** Signs in on the Grow tab. The demo wallet has the first four jars, so this user's are numbered from 5. */
async function start(wallet: Wallet, { balance = '500', flags, jars = [], deposit }: Start = {}) {
  const { accountId, phrase } = await wallet.signIn({
    balances: { ROZIV: balance, NEAR: '1' },
    flags,
    async prepare({ accountId: id }) {
      await wallet.control('PATCH relayer', { delayMs: 0 });
      for (const jar of jars) await wallet.control(`POST jars/${id}`, jar);
      if (deposit) await wallet.control(`POST deposits/${id}`, deposit);
    },
  });
  await expect(wallet.getByTestId('balance').first()).toContainText(/\d/);
  await wallet.navigate('Grow');
  // The first home greets a new user with its stories.
  if (flags?.feature_grow_l1_v2 === false) await button(wallet, 'Close').click();
  await expectRoute(wallet, 'Grow');
  return {
    /** The open jars on the chain, oldest first. */
    onChain: (contract = jarsContract) =>
      jarsOf(jarsState(wallet.sandbox.world, contract), accountId)
        .filter(({ isClosed }) => !isClosed)
        .map(({ id, productId, principal }) => `${id}: ${roziv.toDecimal(principal)} in ${productId}`),
    emptyOnAnotherPhone(jar_id: number) {
      // With the gas that the app gives both phones might sign the same bytes, which are one transaction.
      const call = actions.functionCall('withdraw', { jar_id }, 33n * TERA, 0n);
      sendAs(wallet.sandbox.world.chain, accountId, jarsContract.accountId, [call], keyFromPhrase(phrase));
    },
  };
}

async function enter(wallet: Wallet, amount: string, params: object = { productId: '365d_12apy' }) {
  await wallet.navigate('JarSelectAmount', params);
  await wallet.getByTestId('input').fill(amount);
  await button(wallet, 'Continue').click();
}

/** The relayer quotes something else than it was asked for. */
const changeQuotes = (wallet: Wallet, change: (quoted: QuoteTransaction[]) => QuoteTransaction[]) =>
  wallet.page.route('**/relayer/quotes/*.json', async (route) => {
    const response = await route.fetch();
    const json = (await response.json()) as { data: { quote: Quote } };
    json.data.quote.transactions = change(json.data.quote.transactions);
    await route.fulfill({ response, json });
  });

const expectSuccess = (wallet: Wallet, name: string) =>
  expect(wallet.getByRole('heading', { name })).toBeVisible({ timeout: 20_000 });

test('the amount keeps to the balance and to the limits of the product that is chosen', async ({
  wallet,
}) => {
  await start(wallet, { balance: '100.456', flags: { feature_jars_gas_fees_stake: 0.5 } });
  await wallet.navigate('GrowSelectDuration');
  await wallet.getByTestId('product-The Rockstar').click();
  const [input, action] = [wallet.getByTestId('input'), wallet.getByTestId('actionButton')];

  await input.fill('0.5');
  await expect(action).toHaveText(/Minimum to grow: .1$/);
  await input.fill('99.96');
  await expect(action).toHaveText(/Available to grow: .99.95$/);
  await expect(action).toBeDisabled();
  await expect(wallet.getByText('Insufficient balance')).toBeVisible();
  await input.fill('');
  await expect(action).toBeDisabled();
  await button(wallet, 'MAX').click();
  await expect(input).toHaveValue('99.95');
  await expect(button(wallet, 'MAX')).toBeDisabled();

  await input.fill('20');
  await expect(wallet.getByText('Insufficient balance')).toBeHidden();
  await wallet.getByText('Est. Rewards').click();
  await wallet.getByTestId('product-The Sprint').last().click();
  // The spring of the sheet brings it back a little. That must not catch the next tap.
  const returns = await wallet.page.evaluate(
    () =>
      new Promise<boolean>((done) => {
        let isGone = false;
        const look = () => {
          const backdrop = document.querySelector('[data-testid=backdrop]')?.parentElement;
          const wasGone = isGone;
          isGone = !backdrop || getComputedStyle(backdrop).pointerEvents === 'none';
          if (!backdrop || (wasGone && !isGone)) done(!isGone);
          else requestAnimationFrame(look);
        };
        look();
      }),
  );
  expect(returns).toBe(false);
  await expect(action).toHaveText(/Minimum to grow: .50$/);

  // A link to another product, while the screen is open.
  await wallet.navigate('JarSelectAmount', { productId: '90d_3apy' });
  await action.click();
  await expect(wallet.getByRole('heading', { name: 'The Starter' })).toBeVisible();
});

test('a direct swipe makes one jar, also when it is repeated and the statistics fail', async ({ wallet }) => {
  const { onChain } = await start(wallet, { flags: direct });
  await wallet.control('POST answers', { match: 'stats.json', status: 500, times: 9 });
  await enter(wallet, '100');
  await expect(wallet.getByTestId('profitValue').last()).toHaveText(/^.12$/);

  await wallet.getByRole('button', { name: 'Swipe to confirm' }).evaluate((control: HTMLElement) => {
    for (let time = 0; time < 2; time++)
      control.dispatchEvent(new KeyboardEvent('keydown', { key: 'Enter', bubbles: true }));
  });
  await expectSuccess(wallet, 'Jar created');
  expect(await wallet.requests('approvals.json')).toHaveLength(1);
  expect(await wallet.requests('send_tx')).toHaveLength(1);
  expect(onChain()).toEqual(['5: 100 in 365d_12apy']);
  expect(await wallet.chain.balance()).toBe('400');

  await button(wallet, 'Back to Jars').click();
  await expect(wallet.getByText(/You will earn .12/)).toBeVisible();
  await expectRoute(wallet, 'Grow');
  await wallet.navigate('Product', { productId: '365d_12apy' });
  await expect(wallet.getByText('Ending in 365 days')).toBeVisible();
});

/** What would take a touch of the swipe's knob at the moment when that comes back, if not the knob. */
const findCoverOfNextKnob = ({ page }: Wallet) =>
  page.evaluate(
    (id) =>
      new Promise<string | undefined>((resolve) => {
        const observer = new MutationObserver(() => {
          const knob = document.querySelector(`[data-testid=${id}]`);
          if (!knob) return;
          observer.disconnect();
          const { x, y, width, height } = knob.getBoundingClientRect();
          const touched = document.elementFromPoint(x + width / 2, y + height / 2);
          resolve(knob.contains(touched) ? undefined : touched?.outerHTML);
        });
        observer.observe(document.body, { childList: true, subtree: true });
      }),
    sendSummary.animatedView,
  );

test('a refused jar can be tried again, and the last one allowed ends on its success screen', async ({
  wallet,
}) => {
  const flags = { ...direct, feature_jars_gas_fees_stake: 0.5, feature_grow_l1_v2: false };
  const { onChain } = await start(wallet, { flags });
  const body = { errors: [{ code: 'deposit_awaiting_funds', status: 422 }] };
  await wallet.control('POST answers', { match: 'approvals.json', status: 422, body });
  await enter(wallet, '100', { productId: sprint.productId });
  await expect(wallet.getByTestId('feeValue')).toHaveText(/0\.5$/);
  let refuse = () => {};
  const refused = new Promise<void>((resolve) => (refuse = resolve));
  await wallet.page.route('**/approvals.json', (route) => refused.then(() => route.continue()), { times: 1 });
  await wallet.swipeToConfirm();
  await expect(wallet.getByTestId(sendSummary.animatedView)).toHaveCount(0);
  const cover = findCoverOfNextKnob(wallet);
  refuse();
  expect(await cover).toBeUndefined();
  await expect(wallet.getByText('Jar creation failed')).toBeVisible();
  expect(onChain()).toEqual([]);

  await wallet.swipeToConfirm();
  await expectSuccess(wallet, 'Jar created');
  expect(await wallet.requests('send_tx')).toHaveLength(1);
  expect(await wallet.chain.balance()).toBe('399.5');
  await expectRoute(wallet, 'JarSuccess');
  await button(wallet, 'Back to Jars').click();
  await expectRoute(wallet, 'Grow');
});

for (const [road, flags] of [
  ['directly', direct],
  ['through the relayer', {}],
] as const) {
  test(`a new jar that would be somebody else’s tokens is not paid ${road}`, async ({ wallet }) => {
    const { onChain } = await start(wallet, { flags });
    const args = { receiver_id: 'maya.roziv.near', amount: String(roziv.toUnits('100')) };
    const body = { data: { method: 'ft_transfer', args } };
    await wallet.control('POST answers', { match: 'approvals.json', status: 200, body });
    await changeQuotes(wallet, ([_, fee]) => [transaction(rozivToken.accountId, ftTransfer(args)), fee!]);
    await enter(wallet, '100');
    await wallet.swipeToConfirm();
    await expect(wallet.getByText('What would be signed is not what you see here')).toBeVisible();
    await expectRoute(wallet, 'JarTerms');
    expect(onChain()).toEqual([]);
    expect(await wallet.chain.balance()).toBe('500');
  });
}

test('a direct transaction that is never answered is neither failed nor offered again', async ({
  wallet,
}) => {
  await wallet.page.clock.install();
  const { onChain } = await start(wallet, { flags: direct });
  await enter(wallet, '100');
  await wallet.control('POST answers', { match: 'send_tx', status: 502, carriedOut: true, times: 999 });
  await wallet.control('POST answers', { match: 'testnet tx', status: 502, times: 999 });
  await wallet.swipeToConfirm();
  await expect.poll(onChain).toHaveLength(1);

  const notice = wallet.getByText('Not confirmed yet');
  // A jump of the clock would end the notice too, once it is there.
  await expect(async () => {
    if (!(await notice.isVisible())) await wallet.page.clock.fastForward(10_000);
    await expect(notice).toBeVisible({ timeout: 300 });
  }).toPass({ intervals: [50] });
  await expectRoute(wallet, 'Grow');
  await expect(wallet.getByText('Jar creation failed')).toHaveCount(0);
  expect(onChain()).toHaveLength(1);
});

test('a relayed jar that fails is said to, and one whose fee alone fails is made', async ({ wallet }) => {
  const { onChain } = await start(wallet);
  await wallet.control('PATCH relayer', { failAt: 0 });
  await enter(wallet, '100');
  await wallet.swipeToConfirm();
  await expect(wallet.getByText('Jar creation encountered an error')).toBeVisible();
  await expectRoute(wallet, 'JarSelectAmount');
  expect(onChain()).toEqual([]);

  await wallet.control('PATCH relayer', { failAt: 1 });
  await button(wallet, 'Continue').click();
  await wallet.swipeToConfirm();
  await expectSuccess(wallet, 'Jar created');
  expect(onChain()).toEqual(['5: 100 in 365d_12apy']);
});

test('a jar that the relayer will not quote says why', async ({ wallet }) => {
  await start(wallet, { balance: '500000' });
  await enter(wallet, '450000');
  await expect(wallet.getByText('Jar creation encountered an error')).toBeVisible();
  await expectRoute(wallet, 'JarSelectAmount');
});

test('a restart in the middle of a relayed creation makes no second jar', async ({ wallet }) => {
  const { onChain } = await start(wallet);
  await wallet.control('PATCH relayer', { holdAt: 1 });
  await enter(wallet, '100');
  await wallet.swipeToConfirm();
  await expect.poll(onChain).toHaveLength(1);
  await expect(button(wallet, 'Back')).toHaveCount(0);

  await wallet.page.reload();
  await expect(wallet.getByText('Your new jar', { exact: true })).toBeVisible(SLOW);
  await expect(wallet.getByText('It went through while the app was closed.')).toBeVisible();
  await enter(wallet, '100');
  // The next payment begins with a clean sheet.
  await expect(wallet.getByTestId('metaSwipeable')).toBeVisible();
  await expect(button(wallet, 'Cancel pending transaction')).toHaveCount(0);
  expect(onChain()).toHaveLength(1);
});

test('idle jars move into one new jar through the relayer, whatever the flag says', async ({ wallet }) => {
  const { onChain } = await start(wallet, {
    balance: '52',
    flags: direct,
    jars: [finished, { ...finished, ageDays: 3 }],
    deposit,
  });
  const move = { productId: '365d_12apy', withdrawAll: true, preAmount: '200' };
  await enter(wallet, '252', move);
  // All that is in the wallet goes into the jar: nothing is left for the fee.
  await expect(button(wallet, 'Top up to pay gas fee')).toBeVisible();
  await button(wallet, 'Back').last().click();

  await enter(wallet, '250', move);
  await wallet.swipeToConfirm();
  await expectSuccess(wallet, 'Jar created');
  expect(onChain()).toEqual(['6: 200 in 180d_6apy', '7: 250 in 365d_12apy']);
  expect(await wallet.chain.balance()).toBe('0.4');
  const [stats] = await wallet.requests('stats.json');
  // The running jar, the new one and the legacy deposit.
  expect(stats?.query.total_roziv).toBe(String(roziv.toUnits('550')));

  await button(wallet, 'Check out Rewards').click();
  await expectRoute(wallet, /^Rewards/);
});

test('an idle step jar shows its best rate, and moves into a product that takes less than it holds', async ({
  wallet,
}) => {
  const { onChain } = await start(wallet, {
    jars: [{ productId: 'steps_365d_20apy', amount: '6000', ageDays: 366 }],
  });
  await wallet.navigate('JarsRegrow');
  await button(wallet, 'Jar breakdown').click();
  await expect(wallet.getByTestId('product-The Step Jar')).toContainText('20% per year');
  await button(wallet, 'Back').click();

  await enter(wallet, '5000', { productId: sprint.productId, withdrawAll: true, preAmount: '6000' });
  await wallet.swipeToConfirm();
  await expectSuccess(wallet, 'Jar created');
  expect(onChain()).toEqual(['6: 5000 in sprint_30d_18apy']);
  expect(await wallet.chain.balance()).toBe('1498.4');
});

test('idle jars are not emptied for a new one that they can’t fill, as emptying costs something', async ({
  wallet,
}) => {
  const pioneer = { productId: 'pioneer_60d_10apy', amount: '200', ageDays: 61 };
  await start(wallet, { balance: '2', flags: direct, jars: [pioneer] });
  await enter(wallet, '200', { productId: '365d_12apy', withdrawAll: true, preAmount: '200' });
  await expect(button(wallet, 'Top up to pay gas fee')).toBeVisible();
});

for (const [road, flags, balance] of [
  ['directly', { ...direct, feature_jars_gas_fees_restake: 0.25 }, '499.75'],
  ['through the relayer', {}, '499.2'],
] as const) {
  test(`a finished jar is refilled ${road}, and only once, also the one numbered 0`, async ({ wallet }) => {
    const { onChain } = await start(wallet, { flags, jars: [{ ...finished, index: 0 }] });
    await wallet.control('POST answers', { match: 'get_jars_for_account', status: 400, times: 99 });
    await wallet.navigate('JarTerms', { jarIndex: 0 });
    await wallet.swipeToConfirm();
    await expectSuccess(wallet, 'Jar refilled');
    expect(onChain()).toEqual(['6: 200 in 180d_6apy']);
    expect(await wallet.chain.balance()).toBe(balance);

    await button(wallet, 'Back to Jars').click();
    await expect(wallet.getByTestId('growingValue')).toHaveText(/200$/);
    await wallet.navigate('JarTerms', { jarIndex: 0 });
    await expectRoute(wallet, 'Grow');
  });
}

for (const [road, flags] of [
  ['directly', direct],
  ['through the relayer, though its fee fails', {}],
] as const) {
  test(`a jar on an earlier contract is refilled there ${road}`, async ({ wallet }) => {
    const { onChain } = await start(wallet, { flags, jars: [{ ...finished, isOnEarlierContract: true }] });
    await wallet.control('PATCH relayer', { failAt: 1 });
    await wallet.navigate('JarTerms', { jarIndex: 1 });
    await wallet.swipeToConfirm();
    await expectSuccess(wallet, 'Jar refilled');
    expect([onChain(), onChain(earlierJarsContract)]).toEqual([[], ['2: 200 in 180d_6apy']]);
    await button(wallet, 'Back to Jars').click();
    await expect(wallet.getByTestId('growingValue')).toHaveText(/200$/);
  });
}

for (const [road, flags, fees, balance] of [
  ['directly', { ...direct, feature_jars_gas_fees_unstake: 0.25 }, [/ 3$/, / 0\.25$/], '696.75'],
  ['through the relayer', {}, [], '696.2'],
] as const) {
  test(`a finished jar is emptied ${road}`, async ({ wallet }) => {
    const { onChain } = await start(wallet, {
      flags,
      jars: [{ ...finished, productId: 'pioneer_60d_10apy' }],
    });
    await wallet.navigate('JarWithdraw', { jarIndex: 5 });
    await expect(wallet.getByText('Jar size')).toBeVisible();
    await expect(wallet.getByTestId('feeValue')).toHaveText([...fees]);
    await wallet.swipeToConfirm();
    await expectSuccess(wallet, 'Your Jar is now empty');
    await expect(wallet.getByTestId('withdrawnAnimatedInterest')).toHaveText('197.00');
    expect(onChain()).toEqual([]);
    expect(await wallet.chain.balance()).toBe(balance);

    await button(wallet, 'Close').click();
    await expectRoute(wallet, 'Grow');
    await wallet.navigate('Home');
    await expect(wallet.getByTestId('balance').first()).toContainText(balance);
  });
}

test('a jar is not told as empty when the relayer would only take its fee', async ({ wallet }) => {
  const { onChain } = await start(wallet, { jars: [finished] });
  await changeQuotes(wallet, ([_, fee]) => [fee!]);
  await wallet.navigate('JarWithdraw', { jarIndex: 5 });
  await wallet.swipeToConfirm();
  await expect(wallet.getByText('What would be signed is not what you see here')).toBeVisible();
  expect([onChain(), await wallet.chain.balance()]).toEqual([['5: 200 in 180d_6apy'], '500']);
  await wallet.navigate('Home');
  await expect(wallet.getByTestId('balanceContainer')).toHaveText(/700Available:\D*500$/);
});

for (const [name, failAt, left] of [
  ['', null, '699.2'],
  [', though the fee fails', 1, '700'],
] as const) {
  test(`a jar on an earlier contract is emptied where the list doesn’t name that${name}`, async ({
    wallet,
  }) => {
    await wallet.page.route('**/jars.json', async (route) => {
      const response = await route.fetch();
      const json = (await response.json()) as { data: { jars: Partial<Jar>[] } };
      for (const jar of json.data.jars) delete jar.contract;
      await route.fulfill({ response, json });
    });
    const { onChain } = await start(wallet, { jars: [{ ...finished, isOnEarlierContract: true }] });
    await wallet.control('PATCH relayer', { failAt });
    await wallet.navigate('JarWithdraw', { jarIndex: 1 });
    await wallet.swipeToConfirm();
    await expectSuccess(wallet, 'Your Jar is now empty');
    await expect(wallet.getByTestId('withdrawnAnimatedInterest')).toHaveText('200.00');
    expect([onChain(earlierJarsContract), await wallet.chain.balance()]).toEqual([[], left]);
    await button(wallet, 'Close').click();
    await wallet.navigate('Home');
    await expect(wallet.getByTestId('balanceContainer')).toHaveText(
      new RegExp(`${left}Available:\\D*${left}$`),
    );
  });
}

for (const [moment, flags, failure] of [
  ['before a direct swipe', direct, 'Emptying Jar failed'],
  ['before a relayed swipe', {}, 'Emptying Jar encountered an error'],
  ['before the relayer is asked', {}, 'Emptying Jar encountered an error'],
] as const) {
  test(`a jar that another phone has emptied ${moment} counts once`, async ({ wallet }) => {
    const { emptyOnAnotherPhone } = await start(wallet, { flags, jars: [finished] });
    const isQuoted = moment !== 'before the relayer is asked';
    if (!isQuoted) emptyOnAnotherPhone(5);
    await wallet.navigate('JarWithdraw', { jarIndex: 5 });
    if (isQuoted) {
      await expect(wallet.getByTestId(sendSummary.animatedView)).toBeVisible();
      emptyOnAnotherPhone(5);
      await wallet.swipeToConfirm();
    }
    await expect(wallet.getByText(failure)).toBeVisible(SLOW);
    await wallet.navigate('Home');
    await expect(wallet.getByTestId('balanceContainer')).toHaveText(/700Available:\D*700$/);
  });
}

test('a link to another jar, while one is emptied, leads to that jar', async ({ wallet }) => {
  const { onChain } = await start(wallet, { jars: [finished, { ...finished, amount: '300' }] });
  await wallet.control('PATCH relayer', { delayMs: 1500 });
  const size = wallet.getByTestId('withdrawableAnimatedInterest').last();
  await wallet.navigate('JarWithdraw', { jarIndex: 5 });
  await swipe(wallet, 'Empty your Jar');
  await wallet.around('openLink', 'roziv://grow/withdraw/6');
  await expect(size).toHaveText(/300\.00$/);

  await expect.poll(onChain, SLOW).toEqual(['6: 300 in 180d_6apy']);
  await button(wallet, 'Back').last().click(SLOW);
  await expectSuccess(wallet, 'Your Jar is now empty');
  await expect(wallet.getByTestId('withdrawnAnimatedInterest')).toHaveText('200.00');
  await button(wallet, 'Close').click();
  await expect(wallet.getByTestId('growingValue')).toHaveText(/300$/);
});

test('a jar that can’t be emptied closes its own screen, not that of another jar', async ({ wallet }) => {
  await start(wallet, { jars: [finished, { ...finished, amount: '300' }] });
  await wallet.control('PATCH relayer', { holdAt: 0 });
  await wallet.navigate('JarWithdraw', { jarIndex: 5 });
  await swipe(wallet, 'Empty your Jar');
  await wallet.around('openLink', 'roziv://grow/withdraw/6');
  await expect(wallet.getByTestId('withdrawableAnimatedInterest').last()).toHaveText(/300\.00$/);

  await wallet.control('PATCH relayer', { holdAt: null, failAt: 0 });
  await expect(wallet.getByText('Emptying Jar encountered an error')).toBeVisible(SLOW);
  await expect(wallet.getByTestId('withdrawableAnimatedInterest')).toHaveText(/300\.00$/);
  await button(wallet, 'Back').click();
  await expectRoute(wallet, 'Grow');
});

test('a jar is made as it was chosen, whatever a link offers meanwhile', async ({ wallet }) => {
  const { onChain } = await start(wallet);
  await wallet.control('PATCH relayer', { delayMs: 1500 });
  await enter(wallet, '100');
  await swipe(wallet, 'Swipe to Grow');
  await wallet.around('openLink', 'roziv://grow/product/180d_6apy');
  await expectRoute(wallet, 'JarSelectAmount');
  await expectSuccess(wallet, 'Jar created');
  expect(onChain()).toEqual(['5: 100 in 365d_12apy']);
  await expect(wallet.getByTestId('contentAPY').last()).toContainText('12%');
});

test('while a direct jar is on its way no other can be swiped, also after a link', async ({ wallet }) => {
  const { onChain } = await start(wallet, { flags: direct });
  await wallet.control('POST answers', { match: 'send_tx', delayMs: 6000 });
  await enter(wallet, '100');
  await wallet.swipeToConfirm();
  await wallet.around('openLink', 'roziv://grow/product/180d_6apy');
  await wallet.getByTestId('input').last().fill('50');
  await button(wallet, 'Continue').last().click();
  await expect(wallet.getByRole('heading', { name: 'The Popular' })).toBeVisible();
  await expect(wallet.getByRole('progressbar')).toBeVisible();
  await expect(wallet.getByTestId(sendSummary.animatedView)).toHaveCount(0);

  await expectSuccess(wallet, 'Jar created');
  await expect(wallet.getByTestId('contentAPY').last()).toContainText('12%');
  expect(onChain()).toEqual(['5: 100 in 365d_12apy']);
});

test('a relayed jar is not offered for a direct swipe when the server changes the road', async ({
  wallet,
}) => {
  const { onChain } = await start(wallet);
  await wallet.control('PATCH relayer', { holdAt: 0 });
  await enter(wallet, '100');
  await wallet.swipeToConfirm();
  await wallet.control('PATCH flags', { ...direct, 'string_Grow.screens.JarTerms.title': 'New terms' });
  await wallet.moveDate(60_000);
  await wallet.leaveAndReturn();
  await expect(wallet.getByText('New terms')).toBeVisible();
  await expect(wallet.getByTestId(sendSummary.animatedView)).toHaveCount(0);

  await wallet.around('openLink', 'roziv://grow/product/180d_6apy');
  await button(wallet, 'Continue').last().click();
  await expect(wallet.getByRole('heading', { name: 'The Popular' })).toBeVisible();
  await expect(wallet.getByRole('progressbar')).toBeVisible();
  await expect(wallet.getByTestId(sendSummary.animatedView)).toHaveCount(0);
  await wallet.control('PATCH relayer', { holdAt: null });
  await expectSuccess(wallet, 'Jar created');
  expect(onChain()).toEqual(['5: 100 in 365d_12apy']);
});

test('the total stays right after a jar is emptied or made and the balance can’t be read', async ({
  wallet,
}) => {
  await start(wallet, { jars: [finished] });
  await wallet.navigate('Portfolio');
  const total = wallet.getByTestId('token-ROZIV').getByTestId('label');
  await expect(total).toHaveText('700.00');

  await wallet.control('POST answers', { match: 'tokens_metadata', status: 500, times: 99 });
  await wallet.navigate('JarWithdraw', { jarIndex: 5 });
  await wallet.swipeToConfirm();
  await expectSuccess(wallet, 'Your Jar is now empty');
  await expect(total).toHaveText('700.00');
  await wallet.control('DELETE answers');
  await button(wallet, 'Close').click();

  await enter(wallet, '100');
  await wallet.swipeToConfirm();
  await expectSuccess(wallet, 'Jar created');
  await wallet.leaveAndReturn();
  await expect(total).toHaveText('698.40');
  await wallet.control('POST answers', { match: '/near/', status: 400, times: 999 });
  await wallet.page.waitForTimeout(3000);
  await expect(total).toHaveText('698.40');
});

/** The relayer no longer tells what the calls have returned. */
const hideAnswers = (wallet: Wallet) =>
  wallet.page.route('**/transaction_sequences/*.json', async (route) => {
    const response = await route.fetch();
    const body = (await response.text()).replace(/"success_value":"[^"]*"/g, '"success_value":null');
    await route.fulfill({ response, body });
  });

test('all idle jars are refilled at once, and their interest is claimed', async ({ wallet }) => {
  const { onChain } = await start(wallet, { jars: [finished, finished, sprint] });
  await wallet.navigate('JarsRegrow');
  await expect(wallet.getByTestId('restakeAllGrowingAmount')).toHaveText(/ 400$/);
  await button(wallet, 'Jar breakdown').click();
  await expect(wallet.getByTestId('product-The Popular')).toContainText('2 Jars');
  await wallet.swipeToConfirm();
  await expectSuccess(wallet, 'Growth Jars refilled');
  await expect(wallet.getByTestId('profitAmount').last()).toHaveText(/ 11\.8356$/);
  expect(onChain()).toEqual(['7: 200 in sprint_30d_18apy', '8: 200 in 180d_6apy', '9: 200 in 180d_6apy']);
  await button(wallet, 'Close').click();
  await expectRoute(wallet, 'Grow');

  await wallet.navigate('JarsClaim');
  await expect(wallet.getByTestId('claimableAnimatedInterest').last()).toContainText('14.794');
  await wallet.swipeToConfirm();
  await expectSuccess(wallet, 'You claimed $ROZIV');
  await expect(wallet.getByTestId('claimAnimatedInterest')).toContainText('14.794');
  expect(await wallet.chain.balance()).toMatch(/^513\.194/);
  await button(wallet, 'Close').click();
  await expect(wallet.getByText('$ROZIV claimed')).toBeVisible();
});

test('operations whose answers are unreadable end as done', async ({ wallet }) => {
  test.slow();
  await hideAnswers(wallet);
  await start(wallet, { jars: [finished, sprint] });

  await wallet.navigate('JarWithdraw', { jarIndex: 6 });
  await wallet.swipeToConfirm();
  await expectSuccess(wallet, 'Your Jar is now empty');
  await expect(wallet.getByTestId('withdrawnAnimatedInterest')).toHaveCount(0);
  await button(wallet, 'Close').click();

  for (const [route, toast] of [
    ['JarsRegrow', 'Jar refilled'],
    ['JarsClaim', '$ROZIV claimed'],
  ]) {
    await wallet.navigate(route!);
    await wallet.swipeToConfirm();
    await expect(wallet.getByText(toast!)).toBeVisible({ timeout: 20_000 });
    await expectRoute(wallet, 'Grow');
  }
  await wallet.navigate('JarsRegrow');
  await expect(wallet.getByText('All your Jars are actively')).toBeVisible();
});

test('a legacy deposit is emptied, also when the answer is lost', async ({ wallet }) => {
  await start(wallet, { deposit });
  await wallet.control('POST answers', { match: 'withdraw.json', drop: true, carriedOut: true });
  await wallet.navigate('CeFiJarWithdraw', { depositId: 1 });
  await wallet.swipeToConfirm();
  await expectSuccess(wallet, 'The Jar is now empty');
  await expect(wallet.getByTestId('withdrawnAnimatedInterest')).toHaveText(/^112\.0\d$/);
  await button(wallet, 'Take me to my Jars').click();
  await expectRoute(wallet, 'Grow');
});

test('a late refusal of a legacy deposit closes no other screen', async ({ wallet }) => {
  await start(wallet, { deposit: { ...deposit, ageDays: 3 } });
  await wallet.control('POST answers', { match: 'withdraw.json', delayMs: 2000 });
  await wallet.navigate('CeFiJarWithdraw', { depositId: 1 });
  await wallet.swipeToConfirm();
  await wallet.navigate('StepsTrends');
  await expect(wallet.getByText('Emptying failed')).toBeVisible({ timeout: 10_000 });
  await expectRoute(wallet, 'StepsTrends');
});

test('the steps’ rate can be closed also while no product follows steps', async ({ wallet }) => {
  await start(wallet, { flags: { feature_jars_stepper_product_id: null } });
  await wallet.navigate('StepsRate');
  await button(wallet, 'Close').click();
  await expectRoute(wallet, 'Grow');
});

test('the steps’ rate leads to their trends', async ({ wallet }) => {
  await wallet.signIn({
    account: 'demo',
    prepare({ accountId }) {
      // In its first minutes a day has no steps to draw. This one may end while the journey runs.
      const now = Date.now();
      const days = Object.fromEntries([now, now + DAY].map((time) => [dateOf(time), 6000]));
      return wallet.control(`PUT steps/${accountId}`, { usual: 6000, days });
    },
  });
  await wallet.navigate('StepsRate');
  await expect(wallet.getByText(/maximum of 20%/)).toBeVisible();
  await button(wallet, 'Your trends').click();
  // Those that have risen into the plot.
  const countBars = () =>
    wallet.getByTestId('bars').evaluate((plot: HTMLCanvasElement) => {
      const { data } = plot.getContext('2d')!.getImageData(0, plot.height - 2, plot.width, 1);
      return data.filter((alpha, index) => index % 4 === 3 && alpha > 0 && !data[index - 4]).length;
    });
  for (const [name, bars] of [
    ['Weekly', 7],
    ['Monthly', 30],
    ['Yearly', 12],
  ] as const) {
    await wallet.getByRole('tab', { name }).click();
    await expect.poll(countBars).toBe(bars);
  }
});
