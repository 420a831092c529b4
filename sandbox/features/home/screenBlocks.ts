import { steer } from '../../server/steer';
import { worldState } from '../../world/World';
import { forUser } from '../../wallet/endpoints';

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

const blocks = worldState<{ items: ScreenBlock[] }>(() => ({ items: KINDS.map((kind) => ({ kind })) }));

export const screenBlocks = [forUser('GET screen_blocks', ({ world }) => blocks(world))];

export const screenBlocksControl = [
  steer('PUT screen_blocks', 'the cards of the home screen', ({ world, body }) => {
    blocks(world).items = body as ScreenBlock[];
  }),
];
