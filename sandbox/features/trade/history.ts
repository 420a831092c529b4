/*
 * Gives an account a fixed set of past trades, dated back from the world's clock, one of them
 * refunded.
 */
import type { TradeHistoryItem } from '../../../src/Portfolio/store/feed/types';
import { DAY } from '../../world/time';
import type { World } from '../../world/World';
import { pastTrades } from './trades';

type Trade = [daysAgo: number, sold: string, for_: string, bought: string, to: string, isRefunded?: true];

const earlier: Trade[] = [
  [1.1, '12', 'USDC.e', '241', 'ROZIV'],
  [1.3, '150', 'ROZIV', '2.7', 'NEAR', true],
  [6.4, '0.9', 'NEAR', '2.31', 'USDC.e'],
  [19.2, '25', 'USDT', '508', 'ROZIV'],
  [230, '0.004', 'ETH', '13.4', 'USDC.e'],
];

/** Trades of an earlier phone. */
export function addPastTrades(world: World, accountId: string): void {
  const items = earlier.map(
    ([daysAgo, sell_amount, sell_currency, purchase_amount, purchase_currency, isRefunded]) => {
      // Three zeros are appended to the whole clock time, which multiplies it by 1,000: 5,000.7
      // becomes "5000000". A refund repeats what was sold, so the 150 ROZIV come back in full.
      const item: TradeHistoryItem = {
        timestamp: `${Math.floor(world.clock.now() - daysAgo * DAY)}000`,
        resource: {
          status: isRefunded ? 'refund' : 'completed',
          sell_currency,
          sell_amount,
          purchase_currency,
          purchase_amount,
          ...(isRefunded && { refund_currency: sell_currency, refund_amount: sell_amount }),
        },
      };
      return item;
    },
  );
  // Added to the array that is already there, so a second call for the same account would list the
  // trades twice.
  pastTrades(world, accountId).push(...items);
}
