/*
 * Lists scenes in which a web app's request reaches the wallet on the Home route. `asked` makes
 * the setting for transactions handed over directly, while the last scene opens a link that has a
 * `hash_id` in their place.
 */
import type { Scene, Setting } from '../../../../e2e/Scene';
import { ask, grant, transfer, unknownToken } from '../../../../e2e/webAppRequests';

const shop = 'https://shop.example/';
const asked = (...transactions: object[]): Setting => ({
  act: (wallet) => ask(wallet, shop, ...transactions),
  waitMs: 2500,
});

export const scenes: Scene[] = [
  { route: 'Home', name: 'web app asks', ...asked(transfer('maya.roziv.near', 1.25)) },
  {
    route: 'Home',
    name: 'web app asks for everything',
    ...asked(transfer('maya.roziv.near', 2.5), unknownToken, grant('sandy.roziv.near')),
    narrow: true,
  },
  {
    route: 'Home',
    name: 'web app asks the server',
    act: (wallet) =>
      wallet.around('openLink', 'roziv://wallet-selector?hash_id=sticker&requester_name=Sticker+Shop'),
    waitMs: 4000,
  },
];
