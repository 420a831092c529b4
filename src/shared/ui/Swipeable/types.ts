import { Colors } from 'src/shared/design/Colors';
import { rem } from 'libs/design-kit/units';

/** The knob's room and the track's height. */
export const SQUARE_SIZE = rem(60);

interface Look {
  knobSize: number;
  knobColor: string;
  /** The colours behind the knob, from the track's start on. */
  fill: readonly [string, string];
  hasEndSlot: boolean;
}

export const types = {
  pink: {
    knobSize: SQUARE_SIZE,
    knobColor: Colors.pink,
    fill: [Colors.pink60, Colors.pink60],
    hasEndSlot: true,
  },
  /** For what can't be undone, such as removing a sign-in method. */
  red: {
    knobSize: rem(52),
    knobColor: Colors.red,
    fill: ['transparent', Colors.red30],
    hasEndSlot: false,
  },
} as const satisfies Record<string, Look>;

export type SwipeableType = keyof typeof types;
