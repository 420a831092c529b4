/*
 * Lists the states and motions of the hub's screen for the end-to-end run, each with the flags it
 * needs and the gestures that lead to it.
 */
import type { Motion, Scene } from '../../e2e/Scene';

const games = { feature_trivia_api_access: true, feature_nft_battle: true };

export const scenes: Scene[] = [
  { route: 'PlayHub', flags: games, waitMs: 500 },
  {
    route: 'PlayHub',
    name: 'carousel',
    flags: games,
    act: async (wallet) => {
      // Scrolls down to the carousel, which stands below the featured section in the default
      // configuration.
      await wallet.fling({ y: -400 });
      await wallet.page.waitForTimeout(800);
    },
  },
  {
    route: 'PlayHub',
    name: 'carousel of all',
    flags: {
      ...games,
      feature_play_hub_config: {
        sections: [
          { type: 'Carousel', cards: ['Trivia', 'SpinTheWheel', 'Rozu', 'Hero'], title: 'All games' },
        ],
      },
    },
    act: async (wallet) => {
      await wallet.getByRole('tab', { name: '2/4' }).tap();
      // Gives the carousel time to finish its slide.
      await wallet.page.waitForTimeout(800);
    },
  },
  {
    route: 'PlayHub',
    name: 'narrow',
    flags: games,
    narrow: true,
    act: (wallet) => wallet.fling({ y: -400 }),
    waitMs: 500,
  },
];

export const motions: Motion[] = [
  {
    route: 'PlayHub',
    flags: games,
    act: (wallet) => wallet.fling({ y: -400 }),
    // Sideways, so it turns the carousel's page where the fling above scrolled the screen.
    move: (wallet) => wallet.fling({ x: -200 }),
  },
];
