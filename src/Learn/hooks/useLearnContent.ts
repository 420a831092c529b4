/*
 * Gathers what the hub lists: the lessons and quests of the store or, with a flag on, announced
 * courses instead of the lessons. The courses are a flag's value too, with the list below as its
 * default. An empty list of quests is turned into undefined, whereas an empty list of lessons is
 * returned as it is.
 */
import { featureFlag, useFeatureFlag } from 'src/shared/store/config/featureFlag';
import { useAppSelector } from 'src/shared/store/hooks';
import { getLessons, getQuestContainers } from '../store/learnSelectors';

/** A course that is only announced. */
export interface Course {
  id: string;
  title: string;
  description: string;
  image: string;
  /**
   * Optional: the first course below has none.
   */
  reading_eta_min?: number;
  roziv_amount_to_reward: number;
  /** How many steps the course's card draws. */
  stages: number;
}

const PICTURES = 'https://roziv.example/learn/courses';

const courses: Course[] = [
  {
    id: '1',
    title: 'Hello, crypto',
    description: 'What a blockchain is, and why nobody can switch it off',
    image: `${PICTURES}/crypto.webp`,
    roziv_amount_to_reward: 50,
    stages: 5,
  },
  {
    id: '2',
    title: 'The token you walk for',
    description: 'Where ROZIV comes from, and what it is good for',
    image: `${PICTURES}/roziv.webp`,
    reading_eta_min: 5,
    roziv_amount_to_reward: 30,
    stages: 3,
  },
  {
    id: '3',
    title: 'One of a kind: NFTs',
    description: 'How to own a thing that exists only once',
    image: `${PICTURES}/nft.webp`,
    reading_eta_min: 5,
    roziv_amount_to_reward: 40,
    stages: 4,
  },
  {
    id: '4',
    title: 'Inside the NEAR protocol',
    description: 'The network that carries your wallet',
    image: `${PICTURES}/near.webp`,
    reading_eta_min: 5,
    roziv_amount_to_reward: 30,
    stages: 3,
  },
];

const isFakeMode = featureFlag('feature_learn_is_fake_mode', false);
const fakeCourses = featureFlag<{ courses?: Course[] }>('feature_learn_fake_courses', { courses });

/** What the hub has to show: announced courses take the place of the lessons. */
export function useLearnContent() {
  const announced = useFeatureFlag(fakeCourses).courses;
  // With fake mode on but no `courses` in the flag's value, this is undefined and the lessons show
  // as usual. An empty `courses` array is truthy and still hides them.
  const shown = useFeatureFlag(isFakeMode) ? announced : undefined;
  const lessons = useAppSelector(getLessons);
  const quests = useAppSelector(getQuestContainers);
  return {
    fakeCourses: shown,
    lessons: shown ? undefined : lessons,
    quests: quests.length > 0 ? quests : undefined,
  };
}
