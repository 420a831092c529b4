/*
 * Ends the app in the middle of a payment and checks that the next start finds out what became of
 * it, without paying twice. Each test stalls or drops answers through the sandbox's controls,
 * waits until the payment has reached the wanted point, and only then leaves the page. What was
 * really paid is read from the sandbox's own world, and the texts on the screen show what the app
 * has concluded from it.
 */
import { jarsOf } from '../sandbox/features/grow/jarsContract';
import { jarsState } from '../sandbox/features/grow/jars';
import { transfersTo } from '../sandbox/chain/transfers';
import { expect, test, type Wallet } from './fixtures';
import { SLOW, button, swipe } from './steps';

/** Opens the sheet of a draw that asks for an entry fee. The function counts the fees that have arrived. */
async function openDraw(wallet: Wallet): Promise<() => number> {
  await wallet.signIn({
    balances: { ROZIV: '100', NEAR: '1' },
    flags: { feature_rewards_phone_number_opt_in: false },
    async prepare({ accountId }) {
      await wallet.control(`PATCH users/${accountId}`, { email: 'kim@mail.example' });
      await wallet.control('PATCH draws/102', { required: 0 });
    },
  });
  await wallet.navigate('RewardDetails', { id: 102 });
  await button(wallet, 'Enter prize draw').click();
  // The world is read anew at each call, so the function can be polled. The memo keeps other
  // transfers to the same account out of the count.
  return () =>
    transfersTo(wallet.sandbox.world, 'rewards.roziv.near').filter(({ memo }) => memo === 'opt_in:102')
      .length;
}

for (const moment of ['before', 'after'] as const) {
  test(`a prize draw whose fee was paid ${moment} the app ended is entered at the next start, once`, async ({
    wallet,
  }) => {
    const countFees = await openDraw(wallet);
    const isPaid = moment === 'before';
    // The entry itself gets no answer in either case. What differs is the fee: it has arrived
    // before the end, or the relayer still holds it at position 0.
    await wallet.control('POST answers', { match: 'optin.json', drop: true, times: 9 });
    if (!isPaid) await wallet.control('PATCH relayer', { holdAt: 0 });
    await swipe(wallet, 'Swipe to opt in');
    // While the relayer holds the fee, the app keeps asking for its sequence.
    const countLooks = async () =>
      (await wallet.requests('GET /wallet/api/v1/relayer/transaction_sequences/')).filter(
        ({ line }) => !line.includes('accepted'),
      ).length;
    // A held fee can't be counted, so there the sign is that the app asks for its sequence, which
    // it does after handing the fee over.
    await expect.poll(isPaid ? countFees : countLooks, SLOW).toBeGreaterThan(0);
    // Leaving the page stops its scripts. It has to come before the answers are restored, or the
    // old page could finish the entry by itself.
    await wallet.page.goto('about:blank');
    await wallet.control('DELETE answers');
    await wallet.control('PATCH relayer', { holdAt: null });

    await wallet.open();
    await expect(wallet.getByText('You’re in. Your entry fee was paid')).toBeVisible(SLOW);
    expect(countFees()).toBe(1);
    await wallet.open();
    // A balance with a digit shows that this second start has got far enough for the missing
    // message below to mean something.
    await expect(wallet.getByTestId('balance').first()).toContainText(/\d/);
    await wallet.navigate('RewardDetails', { id: 102 });
    await expect(button(wallet, 'Winners to be announced')).toBeDisabled();
    await expect(wallet.getByText('You’re in. Your entry fee was paid')).toHaveCount(0);
  });
}

test('an entry fee that the relayer took as the app ended isn’t asked for again, though the entry is refused', async ({
  wallet,
}) => {
  const countFees = await openDraw(wallet);
  // The fee is carried out while its answer is still on the way, so the app ends without knowing
  // that it has paid.
  await wallet.control('POST answers', { match: 'POST /wallet/api/v1/relayer', delayMs: 60_000 });
  await swipe(wallet, 'Swipe to opt in');
  await expect.poll(countFees, SLOW).toBe(1);
  await wallet.page.goto('about:blank');
  const refusal = { errors: [{ code: 'payment_required', status: 422 }] };
  await wallet.control('POST answers', { match: 'optin.json', status: 422, body: refusal, times: 99 });

  await wallet.open();
  await expect(wallet.getByText('This prize draw still waits for you')).toBeVisible(SLOW);
  await wallet.navigate('RewardDetails', { id: 102 });
  await button(wallet, 'Enter prize draw').click();
  await expect(wallet.getByText('Your entry fee is paid. You won’t be charged again.')).toBeVisible();
  await expect(wallet.getByText('Swipe to opt in')).toHaveCount(0);

  await wallet.control('DELETE answers');
  await button(wallet, 'Enter prize draw').last().click();
  await expect(wallet.getByTestId('rewardEmailField')).toHaveText('kim@mail.example', SLOW);
  await expect(button(wallet, 'Enter prize draw')).toHaveCount(0);
  expect(countFees()).toBe(1);
});

for (const road of ['direct', 'relayed'] as const) {
  test(`a ${road} jar that the end of the app has cut off is told of once, and the next payment begins anew`, async ({
    wallet,
  }) => {
    const isDirect = road === 'direct';
    const { accountId } = await wallet.signIn({
      balances: { ROZIV: '500', NEAR: '1' },
      flags: { feature_jars_gas_fees_stake: 0, ...(isDirect && { feature_meta_txns: {} }) },
    });
    const countJars = () => jarsOf(jarsState(wallet.sandbox.world), accountId).length;
    const enterAmount = async () => {
      await wallet.navigate('JarSelectAmount', { productId: '365d_12apy' });
      await wallet.getByTestId('input').fill('100');
      await button(wallet, 'Continue').click();
    };
    await enterAmount();
    // Either way the jar comes into being but the app isn't told: the direct answer is late, or
    // the relayer stops at position 1.
    if (isDirect) await wallet.control('POST answers', { match: 'send_tx', delayMs: 60_000 });
    else await wallet.control('PATCH relayer', { delayMs: 0, holdAt: 1 });
    await wallet.swipeToConfirm();
    await expect.poll(countJars, SLOW).toBe(1);

    await wallet.open();
    await expect(wallet.getByText('It went through while the app was closed.')).toBeVisible(SLOW);
    // The hold is lifted only now, so the message above had to appear while the sequence was still
    // unfinished.
    await wallet.control('PATCH relayer', { holdAt: null });
    await expect(wallet.getByTestId('balance').first()).toContainText('500');
    await enterAmount();
    await expect(wallet.getByText(/Cancel pending|A part of this payment/)).toHaveCount(0);
    await wallet.swipeToConfirm();
    await expect(wallet.getByRole('heading', { name: 'Jar created' })).toBeVisible(SLOW);
    // One jar from the payment cut off and one from the new one. A repeat of the first would make
    // three.
    expect(countJars()).toBe(2);
  });
}
