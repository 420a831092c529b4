/*
 * Takes replies to topics and shows them once their stake has been paid. postReply stores a reply
 * under a memo of its own and returns the arguments for confirming it; getPaid later matches
 * stored replies with the transfers to the polls account by that memo. Both getOwnReplies and
 * listReplies read through getPaid, so an unpaid reply stays out of sight. listReplies adds
 * invented replies of other people and works out the figures in dollars.
 */
import type { ReplyAnswer, TopicRecord, TopicReply } from '../../../src/Dashboard/store/polls/records';
import type { RepliesData, RepliesMeta } from '../../../src/Dashboard/store/polls/topicsApi';
import type { Id } from '../../../src/utils/ids';
import { serviceAccounts } from '../../chain/serviceAccounts';
import { transfersTo } from '../../chain/transfers';
import { Answer, fields, Refusal } from '../../server/endpoint';
import { worldState, type World } from '../../world/World';
import { pollSettings } from './votes';

/**
 * The added members tie a reply to its topic, author and transfer. They are for use in here: show
 * drops them before a reply goes out.
 */
interface SentReply extends TopicReply {
  topicId: Id;
  accountId: string;
  memo: string;
}

/** What one of a currency is worth in dollars, about. */
const RATES: Record<string, number> = { USD: 1, EUR: 1.1, GBP: 1.3, JPY: 0.0067, BRL: 0.18 };

const THOUGHTS: [amount: number, currency: string, comment: string][] = [
  [12, 'USD', 'About what a class at my gym costs, and I sleep better.'],
  [8.5, 'EUR', 'My bus ticket both ways, and the view is nicer.'],
  [25, 'USD', 'Two hours outside are worth more than that to me.'],
  [900, 'JPY', 'A good lunch. Walking earns it.'],
  [15, 'GBP', 'Fewer visits to the doctor, I hope.'],
  [5, 'USD', 'I would walk anyway.'],
  [60, 'BRL', 'Clean air and time with my daughter.'],
  [18, 'USD', 'It keeps my back from hurting.'],
];

/** The replies of other people, the latest first. */
const others = worldState((): TopicReply[] =>
  Array.from({ length: 24 }, (_, index) => {
    // The eight thoughts repeat, so 24 replies hold each one three times, with ids from 500 down
    // to 477.
    const [amount, currency, comment] = THOUGHTS[index % THOUGHTS.length]!;
    return {
      id: 500 - index,
      answers: [
        { id: 1, type: 'currency', value: { amount, currency } },
        { id: 2, type: 'text', value: comment },
      ],
    };
  }),
);

const sent = worldState<SentReply[]>(() => []);

/** An amount comes as "USD;12.5" and is told as a record. */
function read({ id, type, value }: ReplyAnswer<string>): ReplyAnswer {
  if (type !== 'currency') return { id, type, value };
  const [currency = '', amount] = value.split(';');
  // A missing or unreadable amount becomes NaN, which fails every comparison. The negated "> 0"
  // therefore refuses it, where "<= 0" would let it through.
  if (!/^[A-Z]{3}$/.test(currency) || !(Number(amount) > 0)) throw new Refusal(422, 'invalid_answer');
  return { id, type, value: { amount: Number(amount), currency } };
}

export function postReply(world: World, topic: TopicRecord, accountId: string, body: unknown) {
  const { answers } = fields<{ answers: ReplyAnswer<string>[] }>(body, 'answers');
  // Topics end at a time in seconds while the clock counts milliseconds. A topic without an end
  // stays open.
  if ((topic.expires_at ?? Infinity) * 1000 <= world.clock.now()) throw new Refusal(422, 'topic_expired');
  if (answers.length !== topic.questions.length || answers.some(({ value }) => !value)) {
    throw new Refusal(422, 'invalid_answer');
  }
  // Replies are not removed from the list, so its length gives a new number each time. Starting at
  // 1000 keeps clear of the invented ids; the first reply to topic 3 gets the memo 'reply:3:1000'.
  const id = 1000 + sent(world).length;
  const memo = `reply:${topic.id}:${id}`;
  // All answers are read before the push happens, so an invalid amount throws and leaves nothing
  // stored.
  sent(world).push({ id, topicId: topic.id, accountId, memo, answers: answers.map(read) });
  const confirm_args = { receiver_id: serviceAccounts.polls, memo };
  return { reply: { id, answers, state: 'pending', confirm_args } };
}

/** The replies whose stake has arrived and was counted, the latest first. */
function getPaid(world: World, { id, required_roziv }: TopicRecord): SentReply[] {
  // Worked out afresh at each call, so a reply appears by itself once countAfterMs has passed
  // since its transfer. Paying more than the stake is fine; paying less doesn't count.
  const counted = transfersTo(world, serviceAccounts.polls).filter(
    ({ amount, time }) =>
      amount >= BigInt(required_roziv.roziv) && time + pollSettings(world).countAfterMs <= world.clock.now(),
  );
  const memos = new Set(counted.map(({ memo }) => memo));
  // Replies are stored oldest first. filter makes a new array, so reversing it leaves the stored
  // order alone.
  return sent(world)
    .filter(({ topicId, memo }) => topicId === id && memos.has(memo))
    .reverse();
}

const show = ({ id, answers }: TopicReply): TopicReply => ({ id, answers });

export const getOwnReplies = (world: World, topic: TopicRecord, accountId: string): TopicReply[] =>
  getPaid(world, topic)
    .filter((reply) => reply.accountId === accountId)
    .map(show);

/**
 * 900 JPY come to 6.03 dollars. A currency without a rate counts one to one, and a reply without
 * an amount as 0.
 */
const inDollars = ({ answers }: TopicReply): number => {
  const money = answers.find(({ type }) => type === 'currency')?.value;
  return typeof money === 'object' ? money.amount * (RATES[money.currency] ?? 1) : 0;
};

const round = (amount: number) => Math.round(amount * 100) / 100;

/** A page of everybody's replies, with the figures of all. */
export function listReplies(world: World, topic: TopicRecord, query: URLSearchParams): Answer {
  const all = [...getPaid(world, topic).map(show), ...others(world)];
  // A missing, zero or unreadable value falls back to 10 replies a page and to the first page.
  const size = Number(query.get('per_page')) || 10;
  const page = Number(query.get('page')) || 1;
  // Replies worth more than 300 dollars are left out of median and average, so that a few huge
  // amounts don't distort them, but they are still listed.
  const worths = all
    .map(inDollars)
    .filter((worth) => worth <= 300)
    .sort((one, other) => one - other);
  // With an even count this takes the upper of the two middle values. The 24 invented replies
  // alone give a median of 12 and an average of 13.21.
  const median = round(worths[Math.floor(worths.length / 2)] ?? 0);
  const data: RepliesData = {
    replies: all.slice((page - 1) * size, page * size),
    specific_data: {
      academic_research_data: {
        median_usd: median,
        average_usd: round(worths.reduce((sum, worth) => sum + worth, 0) / Math.max(1, worths.length)),
        total_replies: topic.replies_count + getPaid(world, topic).length,
      },
    },
  };
  // With 24 replies and 10 a page, page 2 names 3 as the next and page 3 gives null.
  const meta: RepliesMeta = {
    next_page: page * size < all.length ? page + 1 : null,
    median_response_value: median,
  };
  return new Answer(data, meta);
}
