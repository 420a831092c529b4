/*
 * Tests that claiming a reward through the relayer doesn't pay its fee twice. One wallet and one
 * sandbox serve all the tests, so transfers add up from test to test. `claim` mounts the hook,
 * swipes once a quote stands and returns what the screen was told; the tests then compare that and
 * the number of fees. Earlier payments are staged either by a real claim or by a `PaymentNote`.
 */
import type * as Testing from '@testing-library/react';
import { Provider } from 'react-redux';
import { balanceActions } from 'src/shared/chain/balances/balancesSlice';
import { PaymentNote } from 'src/shared/payments/PaymentNote';
import type { QuoteViewProps } from 'src/shared/ui/FeeableAction/types';
import { mountHook } from 'src/testing/mountHook';
import { Phone } from 'src/testing/Phone';
import { startWallet } from 'src/testing/startWallet';
import { serviceAccounts } from '../../../sandbox/chain/serviceAccounts';
import { transfersTo } from '../../../sandbox/chain/transfers';
import { grantPartnerReward } from '../../../sandbox/features/learn/partnerRewards';
import type { Lesson } from '../store/records';
import { getClaimPurposes } from '../store/rewardClaim';
import { MetaStep, useLessonSummaryMetaSteps } from './useLessonSummaryMetaSteps';
import { useTokenRewardClaimMetaTransaction } from './useTokenRewardClaimMetaTransaction';

let view: QuoteViewProps | undefined;
// Draws nothing and keeps the latest props, so a test can wait for the quote and swipe through
// `view`.
jest.mock('src/shared/ui/FeeableAction/Quote/QuoteView', () => ({
  QuoteView(props: QuoteViewProps) {
    view = props;
    return null;
  },
}));

// Testing Library reads this when it is loaded and would otherwise register its own clean-up hook.
// It is loaded inside `beforeAll`, too late for new hooks, so `afterEach` cleans up by hand.
process.env.RTL_SKIP_AUTO_CLEANUP = 'true';

const owner = 'sandy.roziv.near';

let wallet: Awaited<ReturnType<typeof startWallet>>;
let testing: typeof Testing;
beforeAll(async () => {
  wallet = await startWallet();
  testing = await import('@testing-library/react');
  wallet.store.dispatch(balanceActions.setBalancesLoaded());
  await wallet.control('PATCH relayer', { delayMs: 50 });
  // The browser's stand-in prints every lost answer.
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
});
afterEach(async () => {
  testing.cleanup();
  view = undefined;
  // Prepared answers serve up to 99 requests and would otherwise reach into the next test.
  await wallet.control('DELETE answers');
});
afterAll(() => wallet.sandbox.close());

/** Claims a reward of which the server says this, and gives what the screen is told. */
async function claim(state: string, id = grantPartnerReward(wallet.sandbox.world, owner, 'usdc', '1.5')) {
  // The default `id` is evaluated on each call, so a claim without one gets a fresh reward. Only
  // the fields needed here are filled in, hence the cast.
  const lesson = { id: 44, quiz_latest_attempt: { token_reward: { id, state } } } as Lesson;
  await wallet.control('POST answers', {
    match: 'lessons/44',
    status: 200,
    body: { data: lesson },
    times: 99,
  });
  // Both callbacks write to one list, so the wait below ends on success and failure alike, and the
  // tests see which it was.
  const told: string[] = [];
  const Claim = () =>
    useTokenRewardClaimMetaTransaction(
      { rewardId: id, lessonId: 44 },
      () => told.push('claimed'),
      () => told.push('failed'),
    ).render();
  testing.render(
    <Provider store={wallet.store}>
      <Phone>
        <Claim />
      </Phone>
    </Provider>,
  );
  // The first render may have no quote yet, and the swipe must act on one that has loaded.
  await testing.waitFor(() =>
    expect(view).toMatchObject({ loading: false, quote: expect.anything() as unknown }),
  );
  testing.act(() => view!.onSwipe());
  await testing.waitFor(() => expect(told).toHaveLength(1));
  return { told, lesson, id };
}

/**
 * Counts every transfer to the relayer since the sandbox started. A bare 0 is right only before
 * the first paid claim; later tests compare with a count taken beforehand.
 */
const countFees = () => transfersTo(wallet.sandbox.world, serviceAccounts.relayer).length;

it('pays for no reward that was claimed since the screen was opened', async () => {
  const { told } = await claim('claiming');
  expect(told).toEqual(['claimed']);
  expect(countFees()).toBe(0);
});

it('offers a paid claim no second time while the server has yet to see it', async () => {
  const { told, lesson } = await claim('pending_user_action');
  expect(told).toEqual(['claimed']);
  // The lesson still says `pending_user_action`, so the step to the promotion has to come from
  // what the wallet itself remembers of the claim.
  const { result } = mountHook(wallet.store, () => useLessonSummaryMetaSteps(lesson));
  expect(result.current.metaStep).toBe(MetaStep.PROMO);
});

// Each row gives the state of the earlier payment's note and the ROZIV balance. The balance
// outlives its test, and the last row leaves 1250 for those that follow.
it.each([
  ['unknown', '1250'],
  // The fee takes what the lock-ups have released.
  ['unknown', '0'],
  ['paid', '1250'],
] as const)('pays no second time after an earlier payment (%s, from %s)', async (state, balance) => {
  await wallet.control(`PATCH balances/${owner}`, { ROZIV: balance });
  const { id } = await claim('pending_user_action');
  // Taken after the first claim, so only a second fee could change it.
  const fees = countFees();
  testing.cleanup();
  // Without this the wait for a quote could pass at once on the props of the screen just removed.
  view = undefined;
  // Such a note is left when the app ends before the answer, or the screen is opened anew during the payment.
  new PaymentNote(wallet.store, getClaimPurposes(id).fee).add({ state });
  const { told } = await claim('pending_user_action', id);
  expect(told).toEqual(['claimed']);
  expect(countFees()).toBe(fees);
});

it.each([
  ['a log-out has made an earlier payment untraceable', undefined],
  ['the relayer can’t tell of an earlier payment', { sequenceId: 'forgotten' }],
])('pays again only after a while when %s', async (_, trace) => {
  // Granted here rather than by `claim`, because the note has to exist under this reward's purpose
  // before the first attempt.
  const id = grantPartnerReward(wallet.sandbox.world, owner, 'usdc', '1.5');
  const note = new PaymentNote(wallet.store, getClaimPurposes(id).fee);
  note.add({ trace });
  const fees = countFees();
  // The doubt is fresh, so the claim fails and no fee leaves the wallet.
  expect((await claim('pending_user_action', id)).told).toEqual(['failed']);
  expect(countFees()).toBe(fees);

  testing.cleanup();
  view = undefined;
  // Sets the start of the doubt 600,000 ms back instead of waiting ten minutes. The same reward
  // then goes through for exactly one more fee.
  note.add({ doubtedSince: Date.now() - 10 * 60_000 });
  expect((await claim('pending_user_action', id)).told).toEqual(['claimed']);
  expect(countFees()).toBe(fees + 1);
});
