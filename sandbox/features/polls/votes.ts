import type { PollAnswer, PollOption, PollRecord } from '../../../src/Dashboard/store/polls/records';
import { serviceAccounts } from '../../chain/serviceAccounts';
import { transfersTo } from '../../chain/transfers';
import { accountState, worldState, type World } from '../../world/World';

/** How long the server takes to count a vote whose transfer has arrived. */
export const pollSettings = worldState(() => ({ countAfterMs: 1500 }));

/** Votes that were cast before the world began, or by a test. By the poll's id. */
export const givenVotes = accountState<Record<string, PollAnswer>>(() => ({}));

/** Each account's first transfer that pays for an option. */
function getPaidVotes(world: World, { required_roziv, options }: PollRecord): Map<string, PollAnswer> {
  const votes = new Map<string, PollAnswer>();
  const { countAfterMs } = pollSettings(world);
  for (const { symbol, senderId, amount, memo, time } of transfersTo(world, serviceAccounts.polls)) {
    const option = options.find((candidate) => candidate.memo === memo);
    const isCounted =
      symbol === 'ROZIV' &&
      amount >= BigInt(required_roziv.roziv) &&
      time + countAfterMs <= world.clock.now();
    if (option && isCounted && !votes.has(senderId))
      votes.set(senderId, { option_id: option.id, created_at: time });
  }
  return votes;
}

export const getAnswer = (world: World, poll: PollRecord, accountId: string): PollAnswer | null =>
  givenVotes(world, accountId)[poll.id] ?? getPaidVotes(world, poll).get(accountId) ?? null;

/** The poll with all votes that have come in since the world began. */
export function countVotes(world: World, poll: PollRecord): PollRecord {
  const votes = [...getPaidVotes(world, poll).values()];
  const count = (option: PollOption): PollOption => ({
    ...option,
    answers_count: option.answers_count + votes.filter(({ option_id }) => option_id === option.id).length,
  });
  return { ...poll, answers_count: poll.answers_count + votes.length, options: poll.options.map(count) };
}
