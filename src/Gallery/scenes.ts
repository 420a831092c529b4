import type { Motion } from '../../e2e/Scene';

export const motions: Motion[] = [
  {
    section: 'FeeWidget',
    name: 'fee counting',
    async act(wallet) {
      await wallet.getByTestId('playAdButton').tap();
      await wallet.getByText('2/3').waitFor();
    },
    // The lower fee and total begin to count three seconds after the ad.
    waitMs: 2500,
  },
  { section: 'FullScreenAnimations', name: 'gift box', waitMs: 4000 },
  {
    section: 'FullScreenAnimations',
    name: 'level up',
    act: (wallet) => wallet.getByText('Level up').tap(),
    waitMs: 4000,
  },
];
