/*
 * Holds the texts and pictures of the features on offer. Each group of messages is exported by
 * itself and also spread into one list, whose order is the order of the carousel's pages.
 */
import grow from '../../assets/grow.webp';
import rewards from '../../assets/rewards.webp';
import walking from '../../assets/walking.webp';

export const stepsMessages = {
  title: {
    id: 'Authentication.components.RavovozodUpsell.ravovozodFeatures.stepsMessages.title',
    defaultMessage: 'Earn with your steps',
  },
  description: {
    id: 'Authentication.components.RavovozodUpsell.ravovozodFeatures.stepsMessages.description',
    defaultMessage: 'Get free crypto for the steps you’re already taking',
  },
};

/**
 * The 12% is part of the text and not a placeholder, so it does not follow the rate that the
 * onboarding slides look up.
 */
export const growMessages = {
  title: {
    id: 'Authentication.components.RavovozodUpsell.ravovozodFeatures.growMessages.title',
    defaultMessage: 'Earn with Vovivi Zede',
  },
  description: {
    id: 'Authentication.components.RavovozodUpsell.ravovozodFeatures.growMessages.description',
    defaultMessage: 'Unlock access to Vovivi Zede to earn up to 12% on your $ROZIV',
  },
};

/**
 * The keys title and description must be the same in every group, as the spread puts them straight
 * onto the list's entries, where the carousel reads them.
 */
export const rewardsMessages = {
  title: {
    id: 'Authentication.components.RavovozodUpsell.ravovozodFeatures.rewardsMessages.title',
    defaultMessage: 'Enter rewards',
  },
  description: {
    id: 'Authentication.components.RavovozodUpsell.ravovozodFeatures.rewardsMessages.description',
    defaultMessage: 'Access life-changing rewards',
  },
};

/** What the companion app opens up. @shared */
export const ravovozodFeatures = [
  { id: 'steps', ...stepsMessages, imageSource: walking },
  { id: 'grow', ...growMessages, imageSource: grow },
  { id: 'rewards', ...rewardsMessages, imageSource: rewards },
];

/**
 * Derived from the list, so a field added to every entry appears in the type by itself. The id
 * serves as the React key of a page and has to stay unique.
 */
export type RavovozodFeature = (typeof ravovozodFeatures)[number];
