/*
 * Runs a wheel of fortune for each account: up to three spins, each replacing the reward of the
 * one before, then a redeem that credits the reward in tokens. Requests reach the stored wheel
 * through wheelOf, which first renews one whose day is over. A spin takes the state from
 * 'spinnable' to 'pending', a redeem to 'claiming', and a last spin that wins nothing to
 * 'completed'. The control endpoints change the same wheel and can fix the next section.
 */
import { randomInt } from 'node:crypto';
import type { PrizeSection, Wheel } from '../../../src/SpinTheWeel/store/records';
import { stepsPerRozivAt } from '../../chain/contracts/rozivToken';
import { Refusal, fields } from '../../server/endpoint';
import { steer } from '../../server/steer';
import { forUser } from '../../wallet/endpoints';
import { daysFromNow } from '../../world/time';
import type { Feature } from '../../world/Feature';
import { accountState, type World } from '../../world/World';
import { addTokenReward } from '../claimAll/tokenRewards';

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

/**
 * Eight sections of 45 degrees, in the order of prizes: the fifth, 100 roziv, has id 5, rotation 4
 * * 360 / 8 = 180 and is the one superprize.
 */
const sections = prizes.map(([value, reward_type], index): PrizeSection => ({
  id: index + 1,
  value,
  reward_type,
  rotation: (index * 360) / prizes.length,
  isSuperprize: reward_type === 'roziv' && value >= 100,
}));

const MAX_SPINS = 3;

interface UserWheel {
  wheel: Wheel;
  /** The section that the next spin picks. By default any. */
  next?: PrizeSection['id'];
}

const fresh = (): Wheel => ({ state: 'spinnable', number_of_spins: 0, memo: 'wheel' });

const wheels = accountState((): UserWheel => ({ wheel: fresh() }));

/** A day after a claim, or after the last spin if it won nothing, the wheel is as new. */
function wheelOf(world: World, accountId: string): UserWheel {
  const kept = wheels(world, accountId);
  const { claimed_at } = kept.wheel;
  // Only the wheel is replaced, so a section fixed for the next spin outlasts the renewal. A
  // reward still 'pending' after a spin has no claimed_at and doesn't lapse.
  if (claimed_at && claimed_at <= daysFromNow(world, -1)) kept.wheel = fresh();
  return kept;
}

const isOpen = ({ state }: Wheel) => state === 'spinnable' || state === 'pending';

function spin(world: World, accountId: string): Wheel {
  const kept = wheelOf(world, accountId);
  const spins = kept.wheel.number_of_spins + 1;
  if (!isOpen(kept.wheel) || spins > MAX_SPINS) throw new Refusal(422, 'wheel_not_spinnable');

  const section = sections.find(({ id }) => id === kept.next) ?? sections[randomInt(sections.length)]!;
  const { id, value, reward_type } = section;
  const isOver = value === 0 && spins === MAX_SPINS;
  // A fixed section holds for one spin. A refused spin throws above and leaves it in place.
  kept.next = undefined;
  // Steps become tokens at the rate of this moment, which redeem doesn't look up again: at a rate
  // of 2000, 500 steps give 0.25.
  kept.wheel = {
    ...fresh(),
    state: isOver ? 'completed' : 'pending',
    number_of_spins: spins,
    claimed_at: isOver ? daysFromNow(world, 0) : undefined,
    reward:
      reward_type === 'steps'
        ? { config_id: id, steps: value, amount_human: value / stepsPerRozivAt(world.clock.now()) }
        : { config_id: id, amount_human: value },
  };
  return kept.wheel;
}

function redeem(world: World, accountId: string): Wheel {
  const { wheel } = wheelOf(world, accountId);
  const tokens = Number(wheel.reward?.amount_human ?? 0);
  // A wheel not yet spun and one that stopped at a section worth 0 both give 0 tokens. 'claiming'
  // isn't open, so a second redeem is refused too.
  if (!isOpen(wheel) || tokens <= 0) throw new Refusal(422, 'nothing_to_redeem');
  addTokenReward(world, accountId, 'wheel', tokens.toFixed(6));
  return Object.assign(wheel, { state: 'claiming', claimed_at: daysFromNow(world, 0) });
}

export const wheel: Feature = {
  endpoints: [
    forUser('GET wheel.json', ({ world, user }) => wheelOf(world, user.account_id).wheel),
    forUser('POST wheel/spin.json', ({ world, user }) => spin(world, user.account_id)),
    forUser('POST wheel/redeem', ({ world, user }) => redeem(world, user.account_id)),
  ],
  control: [
    steer('PATCH wheels/:account', "members of a user's wheel of fortune", ({ world, parts, body }) =>
      Object.assign(wheelOf(world, parts.account).wheel, fields<Partial<Wheel>>(body)),
    ),
    steer(
      'PUT wheels/:account/next',
      "the id of the section that the user's next spin picks",
      ({ world, parts, body }) => {
        wheelOf(world, parts.account).next = body as PrizeSection['id'];
      },
    ),
  ],
  flags: {
    feature_wallet_spin_the_wheel: true,
    feature_spin_the_wheel_values: sections,
    feature_spin_the_wheel_max_spins: MAX_SPINS,
  },
};
