import { featureFlag } from 'src/shared/store/config/featureFlag';

export const feature_one_click_connect = featureFlag('feature_one_click_connect', false);
export const feature_wallet_selector = featureFlag('feature_wallet_selector', false);
/** Hosts of the web apps that may have something signed. */
export const feature_one_click_connect_white_list = featureFlag<string[]>(
  'feature_one_click_connect_white_list',
  [],
);
