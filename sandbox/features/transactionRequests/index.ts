import type { Feature } from '../../world/Feature';
import { exchange, fillExchange, wrappedNear } from './exchange';
import { linkingControl, linkingOperations } from './linkingRequests';
import { swapPage } from './swapPage';

export const transactionRequests: Feature = {
  contracts: [wrappedNear, exchange],
  operations: linkingOperations,
  control: linkingControl,
  services: [swapPage],
  flags: {
    feature_one_click_connect: true,
    feature_one_click_connect_white_list: ['shop.example'],
    feature_wallet_selector: true,
  },
  furnish: fillExchange,
};
