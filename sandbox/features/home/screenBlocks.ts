import { steer } from '../../server/steer';
import { flags } from '../../wallet/config';
import { forUser } from '../../wallet/endpoints';
import { worldState, type World } from '../../world/World';
import { isDrawOpen } from '../rewards/draws';

/** A card of the home screen; each kind has fields of its own. */
interface ScreenBlock {
  kind: string;
}

/** The cards in the order of the screen. A feature adds its own here when it is built. */
const KINDS = [
  'minting_rate',
  'spin_the_wheel',
  'trivia',
  'grow_promo',
  'reward_promo',
  'play_hub',
  'earn_more_roziv',
  'about',
];

/** A prize draw is promoted while it can be entered. */
const isDue = (world: World, kind: string) =>
  kind !== 'reward_promo' || isDrawOpen(world, flags(world).feature_special_reward_id);

/** Cards that stand in place of the usual ones. */
const chosen = worldState((): { items?: ScreenBlock[] } => ({}));

export const screenBlocks = [
  forUser('GET screen_blocks', ({ world }) => ({
    items: chosen(world).items ?? KINDS.filter((kind) => isDue(world, kind)).map((kind) => ({ kind })),
  })),
];

export const screenBlocksControl = [
  steer('PUT screen_blocks', 'the cards of the home screen', ({ world, body }) => {
    chosen(world).items = body as ScreenBlock[];
  }),
];
