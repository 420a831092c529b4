/*
 * Checks the demo wallet's history against its balances by way of what the user sees. Each feed
 * entry is rendered by Transaction, its numbers are read back from the markup, and two running
 * sums are kept, one for held and one for claimable tokens. Neither sum may drop below zero on the
 * way, and both must end at the expected figures.
 */
import { render } from '@testing-library/react';
import { IntlProvider } from 'react-intl';
import { balancesOf } from '../../../../sandbox/chain/balances';
import { createWorld, demoWallet } from '../../../../sandbox/createWorld';
import { listFeed } from '../../../../sandbox/features/portfolio/feed';
import { newRecord } from '../../../../sandbox/wallet/wallets';
import { Transaction } from './Transaction';

/**
 * The prefix "mock" is required: Jest lifts the mock factories above the imports and lets them
 * refer to outer variables with such names. The value is read later, when the hook runs.
 */
const mockAccount = newRecord(demoWallet.accountId, demoWallet.username);
jest.mock('src/shared/toasts', () => ({ useToast: () => ({}) }));
jest.mock('src/shared/hooks/useAccount', () => ({ useAccount: () => mockAccount }));

it('shows the demo wallet rows that add up to what it holds and can claim, and never to a debt', () => {
  const world = createWorld();
  let [held, unclaimed] = [0, 0];

  // The walk starts at the feed's far end. Order matters, because the sums are checked after each
  // row.
  const items = listFeed(world, demoWallet.accountId).filter(({ type }) => type !== 'minting_pause');
  for (const item of items.reverse()) {
    const row = render(
      <IntlProvider locale="en" defaultRichTextElements={{ roziv: 'R' } as never} onWarn={() => {}}>
        <Transaction item={item} />
      </IntlProvider>,
    ).container;
    // Drops all but digits, dots and hyphens, so "-1,234.50 R" reads as -1234.5. An absent element
    // counts as 0, as in rows without a fee.
    const read = (id: string) =>
      Number(row.querySelector(`[data-testid=${id}]`)?.textContent.replace(/[^\d.-]/g, '') ?? 0);
    const moved = read('amountValue') + read('feeValue');

    if (row.textContent.includes('Earned from steps')) unclaimed += moved;
    else if (!row.textContent.includes('Pending')) held += moved;
    // A claim touches both sums: a row of 5 adds 5 to held above and takes 5 from unclaimed here.
    if (row.textContent.includes('Claimed from steps')) unclaimed -= moved;
    // The small tolerance absorbs floating-point error when a sum returns to zero.
    expect(Math.min(held, unclaimed)).toBeGreaterThan(-1e-9);
  }

  expect(held).toBeCloseTo(Number(balancesOf(world, demoWallet.accountId).ROZIV), 5);
  expect(unclaimed).toBeCloseTo(18.4, 5);
});
