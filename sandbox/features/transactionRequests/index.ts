import type { Feature } from '../../world/Feature';
import { linkingControl, linkingOperations } from './linkingRequests';

export const transactionRequests: Feature = {
  operations: linkingOperations,
  control: linkingControl,
  flags: {
    feature_one_click_connect: true,
    feature_one_click_connect_white_list: ['shop.example'],
    feature_wallet_selector: true,
  },
};
