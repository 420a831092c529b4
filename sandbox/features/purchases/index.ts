/*
 * Turns orders for purchases and draw entries into token transfers, and furnishes the demo account
 * with two purchases. The operations only build transactions; a purchase changes state later, when
 * its payment is found on the chain.
 */
import { rozivToken } from '../../chain/contracts/rozivToken';
import { ftTransfer, transaction, type Order } from '../../relayer/operations';
import { Refusal } from '../../server/endpoint';
import type { Feature } from '../../world/Feature';
import { DAY } from '../../world/time';
import { findDraw, getEntryFee } from '../rewards/draws';
import { addPurchase, purchaseEndpoints, purchasesControl } from './endpoints';
import { findPurchase, getPayment } from './orders';

/**
 * The memo travels with the transfer and is what ties the payment to its purchase.
 */
const pay = ({ user }: Order, payment: { amount: string; memo: string }) => [
  transaction(rozivToken.accountId, ftTransfer({ receiver_id: user.rewards_account_address, ...payment })),
];

export const purchases: Feature = {
  endpoints: purchaseEndpoints,
  control: purchasesControl,
  operations: {
    reward_purchase(order) {
      const { world, user, entity } = order;
      // getPayment also tells settle what to look for, so the amount and memo sent here match
      // those expected there.
      return pay(order, getPayment(world, findPurchase(world, user.account_id, entity.id)));
    },
    reward_offer_opt_in_payment(order) {
      const fee = getEntryFee(findDraw(order.world, order.entity.id ?? ''));
      // A draw without a fee is refused, not paid with an empty transfer.
      if (!fee) throw new Refusal(422, 'no_payment_required');
      return pay(order, fee);
    },
  },
  flags: { feature_meta_txns: { rewardsOptIn: true, rewardsPurchase: true } },

  // One purchase was redeemed a week ago and the other is still unused. Both bring their value, so
  // neither takes from the stock.
  furnish(world, demoAccountId) {
    addPurchase(world, demoAccountId, {
      id: 'demo-1',
      offerId: 'cinema',
      productId: 'cinema-2',
      value: 'LUMEN-7Q4K-92XD',
      redeemed_at: new Date(world.clock.now() - 7 * DAY).toISOString(),
    });
    addPurchase(world, demoAccountId, {
      id: 'demo-2',
      offerId: 'coffee',
      productId: 'coffee-1',
      value: 'MILE-3HTW-58RB',
    });
  },
};
