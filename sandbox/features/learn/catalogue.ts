/*
 * Holds the texts, quizzes and rewards of the learning section as plain data in two separate
 * lists. `courses` are complete lessons that can be read and passed; the learn endpoints find them
 * by id, list them in this order and check answers against them. `announcedCourses` are only
 * headlines with a picture, and reach the app through a flag instead of an endpoint. Their ids are
 * text and have nothing to do with the numbers of the lessons.
 */
import type { Course as AnnouncedCourse } from '../../../src/Learn/hooks/useLearnContent';
import type { LessonPromo } from '../../../src/Learn/store/records';

/**
 * A lesson with its quiz and its reward. Pages and questions are tuples, so the position of a text
 * decides what it is, and swapping two strings still compiles.
 */
export interface Course {
  /**
   * Has to be unique in the list. It is also the number in the quiz's path: the quiz of course 41
   * is addressed as "quiz-41".
   */
  id: number;
  title: string;
  /**
   * A decimal string in whole tokens of the currency below, not in its smallest units: "2.5" in
   * the first course is two and a half Roziv, "0.05" in the last is a twentieth of a NEAR.
   */
  reward: string;
  /** "roziv" when absent. */
  currency?: string;
  minutes: number;
  /**
   * A title and a text for each page, in reading order.
   */
  pages: [title: string, content: string][];
  /** The first answer is the right one. */
  questions: [text: string, ...answers: string[]][];
  /** Its picture is the lesson's own. */
  promo?: Omit<LessonPromo, 'image_url'>;
}

/**
 * The order is that of the lesson list, which is cut into pages of three: the first three courses
 * make page one and the other two page two. A course added in the middle moves those after it.
 * When answers are edited the right one must stay first, as "Minting" does in the first question,
 * for nothing else marks it. The type lets a question without answers through, so that has to be
 * watched by hand.
 */
export const courses: Course[] = [
  {
    id: 41,
    title: 'How steps become Roziv',
    reward: '2.5',
    minutes: 2,
    pages: [
      [
        'Every step counts',
        'Your phone counts your steps, and the companion app checks that somebody really walked them. Once a day what you have walked is turned into Roziv. That is called minting.',
      ],
      [
        'It gets harder',
        'The more steps everybody has walked since the start, the more it takes for one Roziv. So nobody can flood the market, and those who walk early earn the most.',
      ],
      [
        'Claim in time',
        'Minted Roziv wait for you to claim them. After thirty days they begin to burn, a little every day. One swipe on your home screen claims all that you have earned.',
      ],
    ],
    questions: [
      ['What turns steps into Roziv?', 'Minting', 'Mining with a computer', 'A daily lottery'],
      ['What happens to minting over time?', 'It gets harder', 'It gets easier', 'Nothing changes'],
      [
        'What becomes of Roziv that you never claim?',
        'They burn after thirty days',
        'They double every month',
        'They go to your friends',
      ],
    ],
  },
  {
    id: 42,
    title: 'Keep your secret phrase safe',
    reward: '3',
    minutes: 1,
    pages: [
      [
        'Twelve words',
        'Whoever knows your phrase owns your wallet, from anywhere in the world. Write it on paper, put it where you keep your passport, and never take a picture of it.',
      ],
      [
        'Nobody asks for it',
        'Support will never ask for your phrase, and neither will a prize, a friend or a website. Whoever asks wants your tokens. Close the chat, and nothing is lost.',
      ],
    ],
    questions: [
      ['Who may ask for your phrase?', 'Nobody', 'Our support', 'A friend who sends you tokens'],
      ['Where is it safe?', 'On paper, at home', 'In your photos', 'In a chat with yourself'],
    ],
  },
  {
    id: 43,
    title: 'Let your tokens grow',
    reward: '2',
    minutes: 1,
    pages: [
      [
        'Jars',
        'Tokens in a jar earn interest every second. You choose how long they stay: the longer the term, the higher the rate. Until then nobody can spend them, not even you.',
      ],
      [
        'Interest is yours at once',
        'What a jar has earned can be claimed at any time. When its term is over, empty it or fill it again with one swipe.',
      ],
    ],
    questions: [
      ['Which jar pays the highest rate?', 'The one with the longest term', 'The one opened first'],
      ['When can you claim interest?', 'At any time', 'Only at the end', 'On Sundays'],
    ],
    promo: {
      type: 'roziv',
      title: 'Your first jar',
      description: 'Put what you have learned to work: it takes a minute, and earns from the first second.',
      action: { url: '/grow/home', text: 'Open a jar' },
    },
  },
  {
    id: 44,
    title: 'Dollars that live on a chain',
    reward: '1.5',
    currency: 'usdc',
    minutes: 1,
    pages: [
      [
        'Stablecoins',
        'Most tokens rise and fall. A stablecoin stays at one dollar, because its issuer keeps a dollar for each of them. So it is good for paying, and for waiting.',
      ],
    ],
    questions: [['What is one USDC worth?', 'About one dollar', 'Whatever it was yesterday, plus interest']],
    promo: {
      type: 'partner',
      title: 'See your dollars',
      description: 'Your USDC stand beside your Roziv. Send them, or keep them for later.',
      action: { url: '/portfolio', text: 'Open portfolio' },
    },
  },
  {
    id: 45,
    title: 'Your first trade',
    reward: '0.05',
    currency: 'near',
    minutes: 1,
    pages: [
      [
        'Swapping',
        'A trade exchanges one token for another at the price that the market offers at that moment. Look at what you will receive before you confirm: prices move while you think.',
      ],
    ],
    questions: [['Who sets the price of a trade?', 'The market', 'The wallet', 'The buyer alone']],
    promo: {
      type: 'roziv',
      title: 'Gas for the road',
      description: 'NEAR pays for transactions. Keep a little of it at hand.',
      action: { url: '/portfolio', text: 'Open portfolio' },
    },
  },
];

/**
 * `picture` is a part of a file name and not a path: "near" gives /files/learn/course_near.webp,
 * so each new one needs a file of that name. The reward is a number here, unlike the string of a
 * lesson, because the app's own type asks for it.
 */
const announce = (
  id: string,
  picture: string,
  title: string,
  description: string,
  roziv_amount_to_reward: number,
  stages: number,
): AnnouncedCourse => ({
  id,
  title,
  description,
  image: `/files/learn/course_${picture}.webp`,
  roziv_amount_to_reward,
  stages,
});

/**
 * These have no pages or questions, so they can't be opened through the lesson endpoints; `stages`
 * is just a number to show.
 */
export const announcedCourses = [
  announce('1', 'crypto', 'Hello, crypto', 'What a blockchain is, and why nobody can switch it off', 50, 5),
  announce('2', 'roziv', 'The token you walk for', 'Where ROZIV comes from, and what it is good for', 30, 3),
  announce('3', 'nft', 'One of a kind', 'How to own a thing that exists only once', 40, 4),
  announce('4', 'near', 'Inside NEAR', 'The network that carries your wallet', 30, 3),
];
