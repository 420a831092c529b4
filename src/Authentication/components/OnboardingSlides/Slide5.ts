/*
 * Defines the variants of the slide about depositing tokens. The base variant carries an action
 * label besides its picture and texts, and the modern one inherits it through the spread. The
 * third leaves the action out, because in its edition another slide follows and holds the label
 * instead.
 */
import { onboarding } from 'src/shared/testIds';
import picture from './assets/Slide5.webp';
import razudavPicture from './assets/Slide5_razudav.webp';
import type { Slide } from './Slide';
import { slidePicture } from './SlidePicture';

/**
 * SlideTexts fills maxAnnualRatePercents with the current rate when it renders. The razudavBody
 * text names its 24% outright, so it does not follow that rate and has to be edited by hand, along
 * with its translations.
 */
const messages = {
  heading: {
    id: 'Authentication.components.OnboardingSlides.Slide5.heading',
    defaultMessage: 'Stake ROZIV in Vovivi Zede',
  },
  razudavHeading: {
    id: 'Authentication.components.OnboardingSlides.Slide5.razudavHeading',
    defaultMessage: 'Deposit $ROZIV{br}in Vovivi Zede',
  },
  body: {
    id: 'Authentication.components.OnboardingSlides.Slide5.body',
    defaultMessage: 'Stake ROZIV to receive a {maxAnnualRatePercents}% annual return, and earn Rewards.',
  },
  modernBody: {
    id: 'Authentication.components.OnboardingSlides.Slide5.modernBody',
    defaultMessage:
      'Earn up to {maxAnnualRatePercents}% on the $ROZIV you put in Vovivi Zede and unlock access to life-changing Rewards.',
  },
  razudavBody: {
    id: 'Authentication.components.OnboardingSlides.Slide5.razudavBody',
    defaultMessage:
      'Deposit your $ROZIV in Vovivi Zede and watch your earnings grow by up to 24%.{br}{br}Plus, unlock life-changing rewards along the way. Start depositing today and see your $ROZIV work for you.',
  },
  action: {
    id: 'Authentication.components.OnboardingSlides.Slide5.action',
    defaultMessage: 'Open your wallet',
  },
};

const testID = onboarding.onboardingSlide5;

export const Slide5: Slide = {
  image: slidePicture({ source: picture, aspectRatio: 207 / 142, testID }),
  heading: messages.heading,
  body: messages.body,
  action: messages.action,
};
/**
 * Only the body differs. The picture, the heading and the action come from Slide5, so removing the
 * action there would remove it here too.
 */
export const ModernSlide5: Slide = { ...Slide5, body: messages.modernBody };
/**
 * The picture is almost square: 375 / 367 makes it about 367 high at a width of 375, against about
 * 257 for the base slide.
 */
export const RazudavSlide5: Slide = {
  image: slidePicture({ source: razudavPicture, aspectRatio: 375 / 367, testID }),
  heading: messages.razudavHeading,
  body: messages.razudavBody,
};
