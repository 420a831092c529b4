/*
 * Renders one feed item after another and compares the whole text of its row, so wording, sign,
 * rounding, fee and order are checked together. An empty string means that the item draws no row.
 * The account and the toasts are mocked, while the describing and formatting of items run for
 * real.
 */
import { render } from '@testing-library/react';
import { IntlProvider } from 'react-intl';
import type { FeedEvent } from 'src/Portfolio/store/feed/types';
import { getRozivAmount, toRozivAmount } from 'src/utils/amounts';
import { Transaction } from './Transaction';

// Enough for the copy hook to be set up; no test here presses a row.
jest.mock('src/shared/toasts', () => ({ useToast: () => ({}) }));
// Jest lifts this above the imports, so the ids are written out here rather than taken from the
// constants below. They must match those constants, since they decide whether a transfer counts as
// sent, received, or to or from a system account.
jest.mock('src/shared/hooks/useAccount', () => ({
  useAccount: () => ({
    account_id: 'me.near',
    system_accounts: { jars_contract_address: 'jars.near', claim_contract_address: 'claim.near' },
  }),
}));

/**
 * Has more decimals than a row shows, so 1.23456789 must come out rounded to 1.234568.
 */
const amount = toRozivAmount(getRozivAmount('1.23456789'));
const me = { account_id: 'me.near', username: 'me' };
const maya = { account_id: 'maya.near', username: 'maya' };
const jars = { account_id: 'jars.near', username: 'jars.near' };
const transfer = (
  sender: { account_id: string },
  receiver: { account_id: string },
  fee?: string,
): FeedEvent => ({
  type: 'transfer',
  resource: { sender, receiver, amount, fee_amount: fee ? { human: fee } : null },
});

// The bar stands for the time. A fee shows on a transfer the user sent but not on one received,
// and a transfer between two others gives nothing. In "R +3250.5 STEPS" the amount 3 is directly
// followed by the suffix "250.5 STEPS". The rows cast with never lack data and must give nothing
// instead of throwing.
it.each<[FeedEvent, string]>([
  [transfer(me, maya, '0.5'), 'To @maya|R -1.234568Transaction feeR -0.5'],
  [transfer(me, me), 'To @me|R -1.234568'],
  [transfer(me, jars), 'To Jars|R -1.234568'],
  [transfer(jars, me), 'From Jars|R +1.234568'],
  [transfer({ account_id: 'claim.near' }, me), 'Claimed from steps|R +1.234568'],
  [transfer({ account_id: 'stranger.near' }, me, '0.5'), 'From Roziv wallet address|R +1.234568'],
  [transfer(maya, jars), ''],
  [
    { type: 'redeemable_reward_purchase', resource: { state: 'pending', paid_roziv: amount } },
    'Purchase|R -1.234568',
  ],
  [{ type: 'redeemable_reward_purchase', resource: { state: 'draft', paid_roziv: amount } }, ''],
  [
    { type: 'token_reward', resource: { state: 'validation', cause_type: 'wheel', amount_human: '2' } },
    'From wheel|R +2Pending step verification',
  ],
  [{ type: 'quest_token_reward', resource: { amount_human: '2' } }, ''],
  [
    { type: 'wheel', resource: { reward: { amount_human: 3, steps: 250.5 } } },
    'From Spin and Win|R +3250.5 STEPS',
  ],
  [{ type: 'wheel', resource: { reward: { amount_human: 3, steps: 0 } } }, 'From Spin and Win|R +3'],
  [
    { type: 'hero_exchange', resource: { received_currency: 'BC', received_amount: 90, paid_amount: 9 } },
    'To Roziv Hero|R -9',
  ],
  [{ type: 'trade', resource: {} }, ''],
  [{ type: 'redeemable_reward_purchase', resource: { state: 'completed', paid_roziv: null as never } }, ''],
  [{ type: 'mint', resource: {} as never }, ''],
])('writes %j as "%s"', (event, text) => {
  // The fixed UTC zone makes the time independent of the machine: 34200000000 microseconds are
  // 34200 seconds, or 9:30. The provider's default elements fill in {roziv} as "R".
  const { container } = render(
    <IntlProvider
      locale="en"
      timeZone="UTC"
      defaultRichTextElements={{ roziv: 'R' } as never}
      onWarn={() => {}}
    >
      <Transaction item={{ ...event, id: '1', timestamp: '34200000000' }} />
    </IntlProvider>,
  );
  // Uses \s because Intl may put a narrow no-break space, not a plain one, before AM.
  expect(container.textContent.replace(/at 9:30\sAM/, '|')).toBe(text);
});
