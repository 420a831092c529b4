import type { PrizeSection, Wheel } from '../../../src/SpinTheWeel/store/records';
import { fields } from '../../server/endpoint';
import { steer } from '../../server/steer';
import { forUser } from '../../wallet/endpoints';
import { daysFromNow } from '../../world/time';
import type { Feature } from '../../world/Feature';
import { accountState, type World } from '../../world/World';

const prizes: [value: number, reward_type: string][] = [
  [500, 'steps'],
  [1, 'roziv'],
  [0, 'steps'],
  [2000, 'steps'],
  [100, 'roziv'],
  [1000, 'steps'],
  [0, 'steps'],
  [5, 'roziv'],
];

const sections = prizes.map(([value, reward_type], index): PrizeSection => ({
  id: index + 1,
  value,
  reward_type,
  rotation: (index * 360) / prizes.length,
  isSuperprize: reward_type === 'roziv' && value >= 100,
}));

const fresh = (): Wheel => ({ state: 'spinnable', number_of_spins: 0, memo: 'wheel' });

const wheels = accountState(() => ({ wheel: fresh() }));

/** A day after a claim the wheel is as new. */
function wheelOf(world: World, accountId: string): Wheel {
  const kept = wheels(world, accountId);
  const { claimed_at } = kept.wheel;
  if (claimed_at && claimed_at <= daysFromNow(world, -1)) kept.wheel = fresh();
  return kept.wheel;
}

export const wheel: Feature = {
  endpoints: [forUser('GET wheel.json', ({ world, user }) => wheelOf(world, user.account_id))],
  control: [
    steer('PATCH wheels/:account', "members of a user's wheel of fortune", ({ world, parts, body }) =>
      Object.assign(wheelOf(world, parts.account), fields<Partial<Wheel>>(body)),
    ),
  ],
  // feature_wallet_spin_the_wheel turns it on.
  flags: { feature_spin_the_wheel_values: sections, feature_spin_the_wheel_max_spins: 3 },
};
