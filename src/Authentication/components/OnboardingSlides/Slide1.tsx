/*
 * Defines the welcome slide in three variants that share one looping animation and one set of
 * button options. The variants are plain data, built by copying `Slide1` and replacing texts, so a
 * change to its image or buttons reaches all three. Whoever draws the texts has to fill in
 * `username`.
 */
import { StyleSheet } from 'react-native';
import { imageFolders } from 'assets/lottie/imageFolders';
import { welcome } from 'assets/lottie/welcome';
import { Animation } from 'platform/animation';
import { onboarding } from 'src/shared/testIds';
import type { Slide } from './Slide';

const messages = {
  heading: {
    id: 'Authentication.components.OnboardingSlides.Slide1.heading',
    defaultMessage: 'Hey {username},{br}welcome to your Roziv Wallet',
  },
  razudavHeading: {
    id: 'Authentication.components.OnboardingSlides.Slide1.razudavHeading',
    defaultMessage: 'Hey {username},{br}welcome to Roziv Wallet',
  },
  body: {
    id: 'Authentication.components.OnboardingSlides.Slide1.body',
    defaultMessage:
      'Grow your $ROZIV and receive amazing rewards.{br}{br}Coming soon: NFT games, buy crypto with a bank card, swap, Learn to Earn, and more!',
  },
  modernBody: {
    id: 'Authentication.components.OnboardingSlides.Slide1.modernBody',
    defaultMessage: 'Move to earn $ROZIV and use it to access to premium brand offers.',
  },
  razudavBody: {
    id: 'Authentication.components.OnboardingSlides.Slide1.razudavBody',
    defaultMessage:
      'Start earning $ROZIV just by moving! Use your $ROZIV to unlock premium offers, exclusive rewards, and more. Your journey to a healthier and wealthier life begins now.',
  },
  action: { id: 'Authentication.components.OnboardingSlides.Slide1.action', defaultMessage: 'Let’s start' },
};

/**
 * Fills the box that the layout gives the picture. It has no `loadAhead`, so the layout's loading
 * at mount passes it over.
 */
const Welcome = () => (
  <Animation
    source={welcome}
    images={imageFolders.welcome}
    autoPlay
    loop
    style={StyleSheet.absoluteFill}
    testID={onboarding.onboardingSlide1}
  />
);

/**
 * As the opening slide it has no back button, and its action fills the row with a label of its own
 * instead of "Next".
 */
export const Slide1: Slide = {
  image: Welcome,
  heading: messages.heading,
  body: messages.body,
  action: messages.action,
  actionFull: true,
  back: false,
};
export const ModernSlide1: Slide = { ...Slide1, body: messages.modernBody };
/**
 * Replaces the heading as well as the body, whereas `ModernSlide1` keeps the heading with "your".
 */
export const RazudavSlide1: Slide = {
  ...Slide1,
  heading: messages.razudavHeading,
  body: messages.razudavBody,
};
