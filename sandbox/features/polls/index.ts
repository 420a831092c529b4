import type { PollData } from '../../../src/Dashboard/store/polls/pollRequests';
import type { PollAnswer, Proposal } from '../../../src/Dashboard/store/polls/records';
import type { TopicData } from '../../../src/Dashboard/store/polls/topicsApi';
import { fields, Refusal } from '../../server/endpoint';
import { steer } from '../../server/steer';
import { forUser } from '../../wallet/endpoints';
import { otherUsers } from '../../wallet/people';
import type { Feature } from '../../world/Feature';
import { accountState, worldState } from '../../world/World';
import { createPolls, createTopics } from './proposals';

const allPolls = worldState(createPolls);
const allTopics = worldState(createTopics);

/** By the poll's id. */
const votes = accountState<Record<string, PollAnswer>>(() => ({}));

function find<Item extends Proposal>(items: Item[], id: string): Item {
  const item = items.find((candidate) => String(candidate.id) === id);
  if (!item) throw new Refusal(404, 'not_found');
  return item;
}

const withAddresses = <Item>(item: Item, origin: string): Item =>
  JSON.parse(JSON.stringify(item).replaceAll('"/files/', `"${origin}/files/`));

const stubs = (items: Proposal[]) => items.map(({ id }) => ({ id }));

export const polls: Feature = {
  endpoints: [
    forUser('GET polls.json', ({ world }) => ({ polls: stubs(allPolls(world)) })),
    forUser('GET polls/:id', ({ world, user, parts, origin }): PollData => ({
      poll: withAddresses(find(allPolls(world), parts.id), origin),
      answered_users: otherUsers,
      answer: votes(world, user.account_id)[parts.id] ?? null,
    })),
    forUser('GET dao/topics', ({ world }) => ({ topics: stubs(allTopics(world)) })),
    forUser('GET dao/topics/:id', ({ world, parts, origin }): TopicData => ({
      topic: withAddresses(find(allTopics(world), parts.id), origin),
      replies: [],
    })),
  ],
  control: [
    steer('PATCH polls/:id', 'members of a poll', ({ world, parts, body }) =>
      Object.assign(find(allPolls(world), parts.id), body),
    ),
    steer('PATCH topics/:id', 'members of a topic', ({ world, parts, body }) =>
      Object.assign(find(allTopics(world), parts.id), body),
    ),
    steer('PUT polls/:id/votes/:account', "a user's vote: {option_id}", ({ world, parts, body }) => {
      const { option_id } = fields<PollAnswer>(body, 'option_id');
      votes(world, parts.account)[parts.id] = { option_id, created_at: world.clock.now() };
    }),
  ],
  furnish(world, demoAccountId) {
    // Their ends count from the world's beginning.
    allTopics(world);
    const past = find(allPolls(world), '7');
    votes(world, demoAccountId)[past.id] = { option_id: past.options[0]!.id, created_at: world.clock.now() };
  },
};
