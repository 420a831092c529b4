/*
 * Defines the closing slide of the razudav edition, the only list that includes it. It has a
 * single variant and carries the action label that ends that edition.
 */
import { onboarding } from 'src/shared/testIds';
import picture from './assets/Slide6_razudav.webp';
import type { Slide } from './Slide';
import { slidePicture } from './SlidePicture';

const messages = {
  razudavHeading: {
    id: 'Authentication.components.OnboardingSlides.Slide6.razudavHeading',
    defaultMessage: 'Explore Exclusive Rewards and{br}Features',
  },
  razudavBody: {
    id: 'Authentication.components.OnboardingSlides.Slide6.razudavBody',
    defaultMessage:
      'Beyond earning $ROZIV, Roziv Wallet offers exclusive rewards, educational resources, and fun features like Spin and Win. Dive in and discover all that Roziv Wallet has to offer!',
  },
  razudavAction: {
    id: 'Authentication.components.OnboardingSlides.Slide6.razudavAction',
    defaultMessage: 'Open your wallet',
  },
};

/**
 * The test id is passed in directly, as only one picture needs it here. The ratio of 1124 / 825 is
 * about 1.36, width by height.
 */
export const RazudavSlide6: Slide = {
  image: slidePicture({ source: picture, aspectRatio: 1124 / 825, testID: onboarding.onboardingSlide6 }),
  heading: messages.razudavHeading,
  body: messages.razudavBody,
  action: messages.razudavAction,
};
