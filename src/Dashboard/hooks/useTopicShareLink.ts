/*
 * Builds a default tweet link with percent-encoded text, so that the blank lines between its
 * sentences survive, and lets a feature flag supply another address.
 */
import { featureFlag, useFeatureFlag } from 'src/shared/store/config/featureFlag';

const POST = [
  'What is an active day worth to you?',
  'I’ve just shared my thoughts in the Roziv Wallet research.',
  'Share yours today!',
].join('\n\n');

const shareLink = featureFlag(
  'feature_crowdsource_share_link',
  `https://twitter.com/intent/tweet?text=${encodeURIComponent(POST)}`,
);

/** Where the user tells others of the research. */
export const useTopicShareLink = () => useFeatureFlag(shareLink);
