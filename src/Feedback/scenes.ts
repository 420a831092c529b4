import type { Scene } from '../../e2e/Scene';

const flags = { feature_app_rating: true, feature_app_rating_ignore_attempts: true };

export const scenes: Scene[] = [
  { route: 'Home', name: 'rating', flags, waitMs: 2500 },
  {
    route: 'Home',
    name: 'rating, unhappy',
    flags,
    act: (wallet) => wallet.getByTestId('mehEmoji').tap(),
    waitMs: 1500,
  },
  {
    route: 'Home',
    name: 'rating, thanks',
    flags,
    async act(wallet) {
      await wallet.getByTestId('mehEmoji').tap();
      await wallet.getByTestId('input').fill('More jars, please');
      await wallet.getByTestId('activeButton').tap();
    },
    waitMs: 1500,
  },
];
