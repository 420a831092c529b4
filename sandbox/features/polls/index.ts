/*
 * Serves polls and research topics with their replies, builds the token transfer that casts a
 * vote, and lets control requests alter all of it. Lists give bare ids; the records follow one by
 * one. Polls and topics are held per world, and endpoints, operations and controls share the same
 * objects, so a control's change shows in the next answer. Votes and replies are kept apart from
 * them, in their own modules.
 */
import type { PollData } from '../../../src/Dashboard/store/polls/pollRequests';
import type { PollAnswer, Proposal } from '../../../src/Dashboard/store/polls/records';
import type { TopicData } from '../../../src/Dashboard/store/polls/topicsApi';
import { rozivToken } from '../../chain/contracts/rozivToken';
import { ftTransfer, transaction } from '../../relayer/operations';
import { fields, Refusal } from '../../server/endpoint';
import { steer } from '../../server/steer';
import { withFileHost } from '../../server/withFileHost';
import { forUser } from '../../wallet/endpoints';
import { getOtherUsers } from '../../wallet/people';
import type { Feature } from '../../world/Feature';
import { worldState } from '../../world/World';
import { createPolls, createTopics } from './proposals';
import { getOwnReplies, listReplies, postReply } from './replies';
import { countVotes, getAnswer, givenVotes, pollSettings } from './votes';

/**
 * Built once for each world and then kept, so changes assigned to a poll last as long as its
 * world.
 */
const allPolls = worldState(createPolls);
const allTopics = worldState(createTopics);

function find<Item extends Proposal>(items: Item[], id: string): Item {
  // Record ids are numbers while those from a path are strings, so both are compared as strings: 7
  // matches '7'.
  const item = items.find((candidate) => String(candidate.id) === id);
  if (!item) throw new Refusal(404, 'not_found');
  return item;
}

const stubs = (items: Proposal[]) => items.map(({ id }) => ({ id }));

export const polls: Feature = {
  endpoints: [
    forUser('GET polls.json', ({ world }) => ({ polls: stubs(allPolls(world)) })),
    forUser('GET polls/:id', ({ world, user, parts, origin }): PollData => ({
      poll: withFileHost(countVotes(world, find(allPolls(world), parts.id)), origin),
      answered_users: getOtherUsers(origin),
      answer: getAnswer(world, find(allPolls(world), parts.id), user.account_id),
    })),
    forUser('GET dao/topics', ({ world }) => ({ topics: stubs(allTopics(world)) })),
    forUser('GET dao/topics/:id', ({ world, user, parts, origin }): TopicData => {
      const topic = find(allTopics(world), parts.id);
      // The replies here are the user's own whose stake has been counted; a reply just posted is
      // still missing.
      return { topic: withFileHost(topic, origin), replies: getOwnReplies(world, topic, user.account_id) };
    }),
    forUser('GET dao/topics/:id/replies', ({ world, parts, query }) =>
      listReplies(world, find(allTopics(world), parts.id), query),
    ),
    forUser('POST dao/topics/:id/replies', ({ world, user, parts, body }) =>
      postReply(world, find(allTopics(world), parts.id), user.account_id, body),
    ),
  ],
  control: [
    steer('PATCH polls/:id', 'members of a poll', ({ world, parts, body }) =>
      Object.assign(find(allPolls(world), parts.id), body),
    ),
    steer('PATCH votes', 'how long the server takes to count a vote: {countAfterMs}', ({ world, body }) =>
      Object.assign(pollSettings(world), body),
    ),
    steer('PATCH topics/:id', 'members of a topic', ({ world, parts, body }) =>
      Object.assign(find(allTopics(world), parts.id), body),
    ),
    steer('PUT polls/:id/votes/:account', "a user's vote: {option_id}", ({ world, parts, body }) => {
      // Stored under account and poll id, so a second vote on the same poll replaces the first.
      const { option_id } = fields<PollAnswer>(body, 'option_id');
      givenVotes(world, parts.account)[parts.id] = { option_id, created_at: world.clock.now() };
    }),
  ],
  operations: {
    // The request names an option but no poll. That is enough because option ids are made from the
    // poll's id: 81 is the second option of poll 8.
    poll_answer({ world, entity }) {
      const poll = allPolls(world).find(({ options }) =>
        options.some(({ id }) => String(id) === String(entity.poll_option_id)),
      );
      const option = poll?.options.find(({ id }) => String(id) === String(entity.poll_option_id));
      if (!poll || !option) throw new Refusal(422, 'unknown_option');
      const { required_roziv, near_account_address } = poll;
      // The poll sets the price, and the memo, such as 'vote:8:2', is what tells the chosen option
      // in the transfer.
      const vote = { receiver_id: near_account_address, amount: required_roziv.roziv, memo: option.memo };
      return [transaction(rozivToken.accountId, ftTransfer(vote))];
    },
  },
  flags: { feature_meta_txns: { pollsVote: true } },
  // Touching the topics here creates them now, not at the first request, which would shift their
  // ends. The polls are created by the lookup that follows.
  furnish(world, demoAccountId) {
    // Their ends count from the world's beginning.
    allTopics(world);
    // Poll 7 ended twelve days before the world began, so the demo account gets a finished poll
    // with a vote of its own. Without that poll, find throws and furnishing fails.
    const past = find(allPolls(world), '7');
    givenVotes(world, demoAccountId)[past.id] = {
      option_id: past.options[0]!.id,
      created_at: world.clock.now(),
    };
  },
};
