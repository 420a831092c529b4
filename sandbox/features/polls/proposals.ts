/*
 * Builds the polls and the topic that a world starts with. Each poll is written as a short
 * PollText, from which createPoll derives option ids, memos, links, the vote total and the texts
 * for card and drawer; the topic is written out in full. Ends are counted from the world's time at
 * the call, so a second call at a later time would give later ends. Callers should therefore
 * create the records once and keep them.
 */
import type { PollOption, PollRecord, TopicRecord } from '../../../src/Dashboard/store/polls/records';
import { wholeRoziv } from '../../chain/holdings';
import { serviceAccounts } from '../../chain/serviceAccounts';
import { daysFromNow } from '../../world/time';
import type { World } from '../../world/World';

// Pictures' addresses are paths here: an answer puts its own origin in front.

const picture = (name: string) => `/files/polls/${name}.webp`;
/**
 * The price of a vote where a poll names no stake, and of a reply to the topic.
 */
const STAKE = wholeRoziv('1');

/**
 * The short form of a poll; createPoll fills in whatever follows from it.
 */
interface PollText {
  id: number;
  picture: string;
  title: string;
  description: string;
  question: string;
  /**
   * Counted from the poll's creation. Fractions are fine, and a negative number puts the end in
   * the past: -12 makes a poll that closed twelve days ago and is not on the home screen.
   */
  daysLeft: number;
  /** In HTML. */
  proposal?: string;
  /** Whole Roziv. */
  stake?: string;
  /**
   * Their order matters, as ids and memos come from the position. Without a description the title
   * is repeated, and without a picture the poll's own is used.
   */
  options: [title: string, votes: number, description?: string, picture?: string][];
}

function createPoll(
  world: World,
  { id, title, description, question, daysLeft, ...text }: PollText,
): PollRecord {
  const image = picture(text.picture);
  // Ids count from 0 but values and memos from 1: the second option of poll 8 has id 81, value
  // 'option2' and memo 'vote:8:2'. More than ten options would run into the ids of the next poll,
  // and a vote finds its poll by the option's id alone.
  const options = text.options.map(
    ([name, answers_count, about = name, art = text.picture], index): PollOption => ({
      id: id * 10 + index,
      value: `option${index + 1}`,
      title: name,
      description: about,
      image_url: picture(art),
      memo: `vote:${id}:${index + 1}`,
      answers_count,
    }),
  );
  // Whether a poll is over shows in expires_at; state is 'active' even for one that has ended.
  // home_screen and answers_count are worked out here once and don't follow later changes. Poll 8
  // starts with 18,204 + 23,911 = 42,115 answers.
  return {
    id,
    title: question,
    state: 'active',
    home_screen: daysLeft > 0,
    expires_at: daysFromNow(world, daysLeft),
    required_roziv: text.stake ? wholeRoziv(text.stake) : STAKE,
    proposal: text.proposal ?? `<p>${description}</p>`,
    proposal_link: `https://roziv.example/votes/${id}`,
    options,
    tags: [options.length > 2 ? 'multiple_options' : 'two_options'],
    answers_count: options.reduce((sum, { answers_count }) => sum + answers_count, 0),
    near_account_address: serviceAccounts.polls,
    share: { share_link: `https://roziv.example/votes/${id}`, share_link_text: 'Share this vote' },
    card: { image, title, description },
    drawer: {
      drawer_title: title,
      drawer_description: description,
      drawer_heading: question,
      drawer_image: picture(`${text.picture}_drawer`),
    },
  };
}

/**
 * The list endpoint keeps this order, highest id first. Where a proposal's text names the price,
 * as for poll 9, it has to agree with the stake given beside it.
 */
export const createPolls = (world: World): PollRecord[] => [
  createPoll(world, {
    id: 9,
    picture: 'parks',
    title: 'A place for walkers',
    description: 'The community fund pays for one of four projects',
    question: 'What should the community fund build first?',
    daysLeft: 9.5,
    stake: '3',
    proposal: `<h2>What is this about?</h2>
      <p>The community fund holds 250,000 Roziv. This vote decides which project gets them first.</p>
      <h3>How it works</h3>
      <ul><li>Every vote costs 3 Roziv, which go into the fund.</li><li>The project with the most votes starts this spring.</li><li>The others come up again in autumn.</li></ul>`,
    options: [
      ['Shaded paths', 8_120, 'Trees and benches along 40 km of city walks'],
      ['Night lights', 6_344, 'Soft light for walks after sunset'],
      ['Water fountains', 9_871, 'One fountain every 800 metres'],
      ['Signposts', 2_015, 'Steps and minutes to the next park'],
    ],
  }),
  createPoll(world, {
    id: 8,
    picture: 'unclaimed',
    title: 'Burn or share?',
    description: 'Decide what becomes of 40 million Roziv',
    question: 'What should happen to the Roziv that nobody has claimed?',
    daysLeft: 5.5,
    options: [
      ['Burn them', 18_204, 'Burn them', 'burn'],
      ['Share them among walkers', 23_911, 'Share them among walkers', 'share'],
    ],
  }),
  createPoll(world, {
    id: 7,
    picture: 'sports',
    title: 'Beyond walking',
    description: 'Choose the next sport that mints Roziv',
    question: 'Which sport should mint Roziv next?',
    daysLeft: -12,
    options: [
      ['Cycling', 31_870],
      ['Swimming', 9_412],
      ['Dancing', 6_055],
    ],
  }),
];

export function createTopics(world: World): TopicRecord[] {
  // One object serves as both card and drawer of the topic, so changing a member in place changes
  // it in both. Its description also becomes the proposal.
  const card = {
    image: picture('steps'),
    title: 'What is a walk worth?',
    description: 'Help researchers put a value on 10,000 steps',
  };
  // Questions are listed in the order 1, 3, 2, so their ids don't tell their position. postReply
  // expects as many answers as there are questions, here three.
  return [
    {
      id: 3,
      title: 'Walking keeps people well and streets quiet. What is that worth to you?',
      state: 'active',
      home_screen: true,
      expires_at: daysFromNow(world, 18.5),
      required_roziv: STAKE,
      proposal: `<p>${card.description}</p>`,
      proposal_link: 'https://roziv.example/research/3',
      questions: [
        { id: 1, type: 'currency', text: 'What are 10,000 steps worth to you?' },
        {
          id: 3,
          type: 'select',
          text: 'How often do you walk that far?',
          options_title: 'In a usual week',
          options: [
            { id: 31, text: 'Every day' },
            { id: 32, text: 'On some days' },
            { id: 33, text: 'Hardly ever' },
          ],
        },
        { id: 2, type: 'text', text: 'Why that amount?' },
      ],
      replies_count: 5_127,
      card,
      drawer: card,
    },
  ];
}
