import type { Id } from 'src/utils/ids';

export const WheelState = {
  NOT_SPINNABLE: 'not_spinnable',
  SPINNABLE: 'spinnable',
  PENDING: 'pending',
  CLAIMING: 'claiming',
  COMPLETED: 'completed',
  REDEEMING: 'redeeming',
} as const;
export type WheelState = (typeof WheelState)[keyof typeof WheelState];

export interface Wheel {
  state: WheelState;
  /** How often the user has spun it. */
  number_of_spins: number;
  /** Seconds since the epoch. */
  claimed_at?: number;
  memo: string;
  /** What the last spin has won. `config_id` names its prize section. */
  reward?: { config_id: Id; steps?: number; amount_human?: number | string };
}

export interface PrizeSection {
  id: Id;
  /** Steps or Roziv; 0: no prize. */
  value: number;
  /** Anything but "steps" is Roziv. */
  reward_type: string;
  /** The section's angle on the wheel's face, in degrees. */
  rotation: number;
  isSuperprize: boolean;
}
