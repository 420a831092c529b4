import type { Scene, Setting } from '../../../../e2e/Scene';
import type { Wallet } from '../../../../e2e/wallet';

const openTab = (wallet: Wallet) => wallet.getByRole('tab', { name: 'NFT' }).tap();

const tab = (name: string, setting: Setting = {}): Scene => ({
  route: 'Portfolio',
  name: `nft ${name}`,
  act: openTab,
  ...setting,
});

export const scenes: Scene[] = [
  tab('gallery'),
  tab('details', {
    async act(wallet) {
      await openTab(wallet);
      await wallet.getByText('Neon Sprint #214').tap();
    },
  }),
  tab('empty', { user: 'empty' }),
  tab('server down', { failing: 'nfts.json' }),
];
