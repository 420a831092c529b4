/*
 * Pairs the bundled arena pictures, one for an open arena and one for a locked one, with the two
 * colours that go behind them. The order of the list carries the meaning: moving an entry gives
 * its look to another arena, while the order of the imports has no effect. There are seven looks,
 * at indexes 0 to 6, and an index past those finds nothing.
 */
import type { ImageSourcePropType } from 'react-native';
import apex from 'assets/images/hero/arenas/apex.webp';
import apexLocked from 'assets/images/hero/arenas/apex_locked.webp';
import challenger from 'assets/images/hero/arenas/challenger.webp';
import challengerLocked from 'assets/images/hero/arenas/challenger_locked.webp';
import elite from 'assets/images/hero/arenas/elite.webp';
import eliteLocked from 'assets/images/hero/arenas/elite_locked.webp';
import legend from 'assets/images/hero/arenas/legend.webp';
import legendLocked from 'assets/images/hero/arenas/legend_locked.webp';
import master from 'assets/images/hero/arenas/master.webp';
import masterLocked from 'assets/images/hero/arenas/master_locked.webp';
import novice from 'assets/images/hero/arenas/novice.webp';
import noviceLocked from 'assets/images/hero/arenas/novice_locked.webp';
import rookie from 'assets/images/hero/arenas/rookie.webp';
import rookieLocked from 'assets/images/hero/arenas/rookie_locked.webp';
import type { ModeColors } from './BlurBackground';

/**
 * Both pictures are kept together, so the place in the list is looked up once and the arena's
 * state then picks between them. The colours are the same for either state.
 */
interface ArenaLook {
  open: ImageSourcePropType;
  locked: ImageSourcePropType;
  colors: ModeColors;
}

/** An arena's look follows from its place in the list, whatever it is called. */
export const arenaLooks: readonly ArenaLook[] = [
  { open: rookie, locked: rookieLocked, colors: ['#F98C78', '#9AC4E3'] },
  { open: novice, locked: noviceLocked, colors: ['#A67AED', '#9AC4E3'] },
  { open: challenger, locked: challengerLocked, colors: ['#25CC95', '#9AC4E3'] },
  { open: elite, locked: eliteLocked, colors: ['#E035D2', '#9AC4E3'] },
  { open: apex, locked: apexLocked, colors: ['#DF6AED', '#4ACCAB'] },
  { open: master, locked: masterLocked, colors: ['#FDBC66', '#4ACCAB'] },
  { open: legend, locked: legendLocked, colors: ['#FA126D', '#0CF3F5'] },
];
