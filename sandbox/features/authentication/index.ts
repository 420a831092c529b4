/*
 * Brings the dialog switches and two flags, and furnishes a world with a user who has no wallet
 * and with personal details for the demo account.
 */
import { dialogsControl } from '../../identity/dialogs';
import { accountRecords } from '../../wallet/accountRecords';
import { usersWithoutWallet } from '../../wallet/fastAuth';
import type { Feature } from '../../world/Feature';

export const authentication: Feature = {
  control: dialogsControl,
  flags: { feature_crypto_modern_slides: true, feature_universal_login_hint_banner: true },
  furnish(world, demoAccountId) {
    usersWithoutWallet(world).add('liam');
    // The record must exist already: createWorld adds the demo wallet before it furnishes. The 600
    // tokens are written twice, in base units of 18 decimals and as a plain number.
    Object.assign(accountRecords(world).get(demoAccountId)!, {
      first_name: 'Sandy',
      email: 'sandy@example.com',
      tge_tokens: { roziv: '600000000000000000000', human: '600' },
    });
  },
};
