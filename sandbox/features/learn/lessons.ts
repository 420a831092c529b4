import type { Lesson, QuestContainer } from '../../../src/Learn/store/records';

interface Text {
  id: number;
  title: string;
  reward: string;
  currency?: string;
  page: [title: string, content: string];
  /** The first answer is the right one. */
  question: [text: string, ...answers: string[]];
}

const texts: Text[] = [
  {
    id: 41,
    title: 'How steps become Roziv',
    reward: '2',
    page: [
      'Minting',
      'Your steps mint Roziv. The more steps everybody has walked, the more it takes for one token.',
    ],
    question: ['What happens to minting over time?', 'It gets harder', 'It gets easier', 'Nothing'],
  },
  {
    id: 42,
    title: 'Keep your secret phrase safe',
    reward: '3',
    page: [
      'Twelve words',
      'Whoever knows your phrase owns your wallet. Write it on paper, and never send it to anyone.',
    ],
    question: ['Who may ask for your phrase?', 'Nobody', 'Our support', 'A friend who sends you tokens'],
  },
  {
    id: 43,
    title: 'Let your tokens grow',
    reward: '2',
    page: ['Jars', 'Tokens in a jar earn interest every second. The longer the term, the higher the rate.'],
    question: ['Which jar pays the highest rate?', 'The one with the longest term', 'The one opened first'],
  },
  {
    id: 45,
    title: 'Your first trade',
    reward: '0.05',
    currency: 'near',
    page: [
      'Swapping',
      'A trade exchanges one token for another at the price that the market offers at that moment.',
    ],
    question: ['Who sets the price of a trade?', 'The market', 'The wallet', 'The buyer alone'],
  },
];

export const lessonsAt = (origin: string): Lesson[] =>
  texts.map(({ id, title, reward, currency = 'roziv', page, question: [text, ...answers] }) => ({
    id,
    title,
    image_url: `${origin}/files/learn/lesson_${id}.webp`,
    reading_eta_min: 1,
    pages: [{ id: `${id}-1`, title: page[0], content: page[1] }],
    quiz: {
      id: `quiz-${id}`,
      questions: [
        { id: `${id}-q`, text, answers: answers.map((answer, index) => ({ id: index + 1, text: answer })) },
      ],
      cooldown_seconds: 3600,
    },
    attempts: [],
    token_reward_info: { amount_human: reward, currency },
  }));

export const questsAt = (origin: string): QuestContainer[] => [
  {
    quest: {
      id: 7,
      kind: 'roziv',
      title: 'Find your way around',
      info: 'Try the things that your wallet is made for, and earn for each of them.',
      image: `${origin}/files/learn/quest_7.webp`,
      has_expiration: true,
      duration_mins: 7 * 24 * 60,
      instructions: ['Start the quest', 'Finish its tasks within a week', 'Claim your reward'],
      token_reward_info: { currency: 'roziv' },
    },
    task_containers: ['Claim your steps', 'Open a jar', 'Send Roziv to a friend'].map((title, index) => ({
      task: {
        id: index + 1,
        title,
        has_hints: false,
        reward: { amount_human: '4' },
        reduced_reward: { amount_human: '2' },
      },
    })),
  },
];
