import type { AiAnswer, AiQuestion } from '../../../src/RozivAi/store/rozivAiApi';
import { rozivToken } from '../../chain/contracts/rozivToken';
import { roziv } from '../../chain/holdings';
import { serviceAccounts } from '../../chain/serviceAccounts';
import { transfersTo } from '../../chain/transfers';
import { ftTransfer, transaction } from '../../relayer/operations';
import { Refusal, fields } from '../../server/endpoint';
import { steer } from '../../server/steer';
import { forUser } from '../../wallet/endpoints';
import type { Feature } from '../../world/Feature';
import { DAY, inSeconds } from '../../world/time';
import { accountState, worldState, type World } from '../../world/World';
import { repliesTo, samples } from './catalogue';

interface Settings {
  /** In whole tokens. */
  price: string;
  /** Counts from the payment's arrival. */
  answerAfterMs: number;
  /** No answers come while this holds. */
  isHeld: boolean;
}

const settings = worldState((): Settings => ({ price: '2', answerAfterMs: 4000, isHeld: false }));

interface Asked {
  question: AiQuestion;
  /** Asked before the sandbox was there. */
  isOfOld?: boolean;
}

const askedBy = accountState(() => new Map<string, Asked>());

const nextIds = worldState(() => ({ last: 100 }));

function ask(world: World, accountId: string, text: string, agoDays?: number): AiQuestion {
  const id = `q${++nextIds(world).last}`;
  const created_at = inSeconds(world.clock.now() - (agoDays ?? 0) * DAY);
  const question = { id, text, state: 'pending', answers: [], created_at };
  const asked = { question, isOfOld: agoDays !== undefined };
  askedBy(world, accountId).set(id, asked);
  if (asked.isOfOld) answer(question);
  return question;
}

function answer(question: AiQuestion): void {
  question.state = 'completed';
  question.answers = Object.entries(repliesTo(question.text)).map(([name, response]) => ({
    id: `${question.id}-${name}`,
    engine: { name },
    response,
    liked: false,
  }));
}

const paymentOf = (world: World, accountId: string, { id }: AiQuestion) =>
  transfersTo(world, serviceAccounts.ai).find(
    ({ senderId, memo, amount }) =>
      senderId === accountId && memo === id && amount >= roziv.toUnits(settings(world).price),
  );

/** The question as it stands now. */
function look(world: World, accountId: string, id: string): Asked {
  const asked = askedBy(world, accountId).get(id);
  if (!asked) throw new Refusal(404, 'question_not_found');
  const { answerAfterMs, isHeld } = settings(world);
  if (asked.question.state !== 'completed' && !isHeld) {
    const payment = paymentOf(world, accountId, asked.question);
    if (payment && world.clock.now() >= payment.time + answerAfterMs) answer(asked.question);
  }
  return asked;
}

export const rozivAi: Feature = {
  endpoints: [
    forUser('GET ai/questions/samples.json', () => ({
      sample_questions: samples.map(({ text, category }) => ({ text, category })),
    })),
    forUser('GET ai/questions.json', ({ world, user, query }) => {
      const text = (query.get('text') ?? '').toLowerCase();
      const isListed = ({ question, isOfOld }: Asked) =>
        (isOfOld || paymentOf(world, user.account_id, question)) &&
        question.text.toLowerCase().includes(text) &&
        (query.get('liked') !== 'true' || question.answers.some(({ liked }) => liked));
      const questions = [...askedBy(world, user.account_id).keys()]
        .map((id) => look(world, user.account_id, id))
        .filter(isListed)
        .map(({ question }) => question)
        .sort((one, other) => other.created_at - one.created_at);
      return { questions };
    }),
    forUser('POST ai/questions.json', ({ world, user, body }) => {
      const { text } = fields<{ text: string }>(body, 'text');
      return { question: ask(world, user.account_id, text) };
    }),
    forUser('GET ai/questions/:id.json', ({ world, user, parts }) => ({
      question: look(world, user.account_id, parts.id).question,
    })),
    forUser('PATCH ai/answers/:id.json', ({ world, user, parts, body }) => {
      const { like } = fields<{ like: boolean }>(body, 'like');
      const found = [...askedBy(world, user.account_id).values()]
        .flatMap(({ question }): AiAnswer[] => question.answers)
        .find(({ id }) => id === parts.id);
      if (!found) throw new Refusal(404, 'answer_not_found');
      found.liked = like;
      return { answer: found };
    }),
  ],
  control: [
    steer(
      'PATCH ai',
      '{price?, answerAfterMs?, isHeld?}: what a question costs, and when its answers come',
      ({ world, body }) => Object.assign(settings(world), fields<Partial<Settings>>(body)),
    ),
  ],
  operations: {
    ai_question({ world, user, entity }) {
      const { question } = look(world, user.account_id, String(entity.id));
      if (paymentOf(world, user.account_id, question)) throw new Refusal(422, 'question_already_paid');
      const amount = String(roziv.toUnits(settings(world).price));
      const price = { receiver_id: serviceAccounts.ai, amount, memo: String(question.id) };
      return [transaction(rozivToken.accountId, ftTransfer(price))];
    },
  },
  flags: { feature_roziv_ai: true },

  furnish(world, demoAccountId) {
    const past: [text: string, agoDays: number][] = [
      ['How many steps a day keep me healthy?', 1.2],
      ['What is a blockchain, in simple words?', 5],
      ['Does an evening walk help me sleep?', 19],
      ['How do I get fit again after a winter on the sofa?', 74],
    ];
    for (const [text, agoDays] of past) ask(world, demoAccountId, text, agoDays);
    askedBy(world, demoAccountId).get('q101')!.question.answers[0]!.liked = true;
  },
};
