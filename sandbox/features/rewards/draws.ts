import type { OfferId, RewardEntry, RewardOffer, RewardOffersAnswer } from '../../../src/Rewards/store/types';
import type { Units } from '../../../src/utils/decimal';
import type { AccountRecord } from '../../../src/shared/api/appApi';
import { roziv } from '../../chain/holdings';
import { sum } from '../../chain/sum';
import { transfersTo } from '../../chain/transfers';
import { fields, Refusal } from '../../server/endpoint';
import { steer } from '../../server/steer';
import { forUser } from '../../wallet/endpoints';
import { accountState, worldState, type World } from '../../world/World';
import { depositedBy } from '../grow/deposits';
import { jarsState } from '../grow/jars';
import { jarsOf } from '../grow/jarsContract';
import { openInTime } from './announced';
import { createDraws, typeNames, type Draw } from './drawCatalogue';

const WINNERS = ['MK', 'AO', 'JR', 'LS', 'TB'];
const WITH_PICTURE = 4;

export const toUnits = (amount: number) => roziv.toUnits(String(amount));

const catalogue = worldState(({ clock }) => createDraws(clock.now()));

export const draws = (world: World): Draw[] => openInTime(world, catalogue(world));

/** A user's entries, by the id of their draw. */
const entries = accountState(() => new Map<OfferId, RewardEntry>());
/** When a user has entered draws, in milliseconds since the epoch. */
export const entryTimes = accountState((): number[] => []);

export function findDraw(world: World, id: OfferId): Draw {
  const draw = draws(world).find((known) => String(known.id) === String(id));
  if (!draw) throw new Refusal(404, 'reward_offer_not_found');
  return draw;
}

export function enter(
  world: World,
  accountId: string,
  id: OfferId,
  email: string,
  phone_number?: string | null,
) {
  entries(world, accountId).set(findDraw(world, id).id, { id: `entry-${id}`, email, phone_number });
  entryTimes(world, accountId).push(world.clock.now());
}

const isOver = (world: World, { drawAt = Infinity }: Draw) => world.clock.now() > drawAt;
const isOpen = (world: World, draw: Draw) => !draw.isComingSoon && !isOver(world, draw);
export const isDrawOpen = (world: World, id: unknown) =>
  draws(world).some((draw) => String(draw.id) === String(id) && isOpen(world, draw));

export const getEntryFee = ({ id, fee }: Draw) =>
  fee ? { amount: String(toUnits(fee)) as Units, memo: `opt_in:${id}` } : null;

const stakedBy = (world: World, accountId: string) =>
  sum(jarsOf(jarsState(world), accountId).map(({ principal }) => principal)) + depositedBy(world, accountId);

function hasPaid(world: World, user: AccountRecord, draw: Draw): boolean {
  const fee = getEntryFee(draw);
  return (
    !fee ||
    transfersTo(world, user.rewards_account_address).some(
      ({ symbol, senderId, memo, amount }) =>
        symbol === 'ROZIV' &&
        senderId === user.account_id &&
        memo === fee.memo &&
        amount >= BigInt(fee.amount),
    )
  );
}

interface Asker {
  world: World;
  user: AccountRecord;
  origin: string;
}

function getResult({ world, user, origin }: Asker, draw: Draw) {
  if (!isOver(world, draw)) return {};
  const { winnersCount = 1, lucky = [] } = draw;
  const outcome = lucky.includes(user.account_id) ? 'won' : 'lost';
  return {
    your_win_state: entries(world, user.account_id).has(draw.id) ? outcome : null,
    winners: WINNERS.slice(0, winnersCount).map((initials, index) => ({
      initials,
      avatar: index < WITH_PICTURE ? { preview: `${origin}/files/winners/${index}.webp` } : null,
    })),
    winners_count: winnersCount,
  };
}

function toOffer(asker: Asker, draw: Draw): RewardOffer {
  const { id, type = 'prizedraw', title, subtitle, description, caption_text, required, drawAt } = draw;
  return {
    id,
    type,
    title,
    subtitle,
    description,
    caption_text,
    state: draw.isComingSoon ? 'coming_soon' : 'active',
    image_url: `${asker.origin}/files/offers/${draw.cover}.webp`,
    action_text: draw.isComingSoon ? 'Opens soon' : 'Enter prize draw',
    how_it_works_text: `${required > 0 ? `Keep ${required.toLocaleString('en')} ROZIV in your jars and enter` : 'Enter'} before the draw. Winners are picked at random and told by email within 24 hours.`,
    how_it_works_link: 'https://roziv.example/prize-draws/terms',
    required_roziv: required,
    required_opt_in_payment: getEntryFee(draw),
    reward: entries(asker.world, asker.user.account_id).get(id) ?? null,
    prizedraw: drawAt ? { prizedraw_at: new Date(drawAt).toISOString(), ...getResult(asker, draw) } : null,
  };
}

export const drawEndpoints = [
  forUser('GET reward_offers.json', (request): RewardOffersAnswer => ({
    items: draws(request.world).map((draw) => toOffer(request, draw)),
    types: typeNames,
  })),

  forUser('GET reward_offers/stats.json', ({ world, query }) => {
    const total = query.get('total_roziv') ?? '';
    if (!/^\d+$/.test(total)) throw new Refusal(422, 'invalid_total');
    const unlocked = draws(world).filter(
      (draw) => isOpen(world, draw) && toUnits(draw.required) <= BigInt(total),
    );
    return { available: unlocked.length };
  }),

  forUser('GET reward_offers/:id.json', (request) =>
    toOffer(request, findDraw(request.world, request.parts.id)),
  ),

  forUser('POST reward_offers/:id/optin.json', (request) => {
    const { world, user, parts, body } = request;
    const { email, phone_number } = fields<RewardEntry>(body, 'email');
    const draw = findDraw(world, parts.id);
    if (entries(world, user.account_id).has(draw.id)) throw new Refusal(422, 'already_opted_in');
    if (!isOpen(world, draw)) throw new Refusal(422, 'reward_offer_closed');
    if (stakedBy(world, user.account_id) < toUnits(draw.required))
      throw new Refusal(422, 'not_enough_in_jars');
    if (!hasPaid(world, user, draw)) throw new Refusal(422, 'payment_required');
    enter(world, user.account_id, draw.id, email, phone_number);
    return toOffer(request, draw);
  }),

  forUser('PATCH rewards/:id', ({ world, user, parts, body }) => {
    const { phone_number } = fields<{ phone_number: string }>(body, 'phone_number');
    const entry = [...entries(world, user.account_id).values()].find(({ id }) => id === parts.id);
    if (!entry) throw new Refusal(404, 'reward_not_found');
    entry.phone_number = user.phone_number = phone_number;
  }),
];

export const drawsControl = [
  steer('PATCH draws/:id', 'members of a prize draw; endsInMs counts from now', ({ world, parts, body }) => {
    const { endsInMs, ...changes } = fields<Partial<Draw> & { endsInMs?: number }>(body);
    const draw = Object.assign(findDraw(world, parts.id), changes);
    if (endsInMs !== undefined) draw.drawAt = world.clock.now() + endsInMs;
  }),
  steer('POST draws/:id/entries', 'enters an account: {accountId, email?}', ({ world, parts, body }) => {
    const { accountId, email = 'walker@mail.example' } = fields<{ accountId: string; email?: string }>(
      body,
      'accountId',
    );
    enter(world, accountId, parts.id, email);
  }),
];
