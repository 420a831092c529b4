/*
 * Lists the end-to-end scenes for the NFT tab and the details screen, including an empty account
 * and a failing request.
 */
import type { Scene, Setting } from '../../../../e2e/Scene';
import type { Wallet } from '../../../../e2e/wallet';

const openTab = (wallet: Wallet) => wallet.getByText('NFT', { exact: true }).tap();

/**
 * The setting is spread last, so a scene with its own `act` replaces the default one.
 */
const tab = (name: string, setting: Setting = {}): Scene => ({
  route: 'Portfolio',
  name: `nft ${name}`,
  act: openTab,
  ...setting,
});

export const scenes: Scene[] = [
  tab('gallery'),
  tab('details', {
    // Has to open the tab itself, as it replaces the default step.
    async act(wallet) {
      await openTab(wallet);
      await wallet.getByText('Neon Sprint #214').tap();
    },
  }),
  {
    route: 'NftItemDetails',
    name: 'nft without a link',
    params: ({ sandbox }) => ({
      item: {
        title: 'Rosalind',
        collection_name: 'Pocket Planets',
        description: 'Mind the ring.',
        media_url: `${sandbox.url}/files/nfts/planet_candy.webp`,
      },
    }),
  },
  tab('empty', { user: 'empty' }),
  tab('server down', { failing: 'nfts.json' }),
];
