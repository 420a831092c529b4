/*
 * Switches the play hub on through feature flags and passes its layout along as one of them: a
 * featured section and a carousel of game cards.
 */
import type { PlayHubConfig } from '../../../src/PlayHub/config';
import type { Feature } from '../../world/Feature';

const config: PlayHubConfig = {
  sections: [
    { type: 'Featured', title: 'Featured', cards: ['SpinTheWheel', 'RozivAi'] },
    { type: 'Carousel', title: 'Games', cards: ['Hero', 'Trivia', 'Rozu'] },
  ],
};

export const playHub: Feature = {
  flags: {
    feature_play_hub: true,
    feature_play_hub_promo: true,
    feature_play_hub_config: config,
    feature_rozu_game_card_play_hub: true,
    feature_show_playhub_badge: true,
  },
};
