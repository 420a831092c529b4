/*
 * Defines three variants of one onboarding slide as plain objects that pair a picture component
 * with message descriptors. No text is formatted here: whoever renders a slide formats its heading
 * and body. The modern variant is spread from the base one and so shares its picture and heading,
 * while the third sets every field itself.
 */
import { onboarding } from 'src/shared/testIds';
import picture from './assets/Slide3.webp';
import razudavPicture from './assets/Slide3_razudav.webp';
import type { Slide } from './Slide';
import { slidePicture } from './SlidePicture';

/**
 * react-intl looks a text up by its id and falls back to defaultMessage when there is no
 * translation, so changing an id cuts the text off from its translations.
 */
const messages = {
  heading: {
    id: 'Authentication.components.OnboardingSlides.Slide3.heading',
    defaultMessage: 'Step into crypto',
  },
  razudavHeading: {
    id: 'Authentication.components.OnboardingSlides.Slide3.razudavHeading',
    defaultMessage: 'Step into the{br}World of Crypto',
  },
  body: {
    id: 'Authentication.components.OnboardingSlides.Slide3.body',
    defaultMessage:
      'ROZIV is a new cryptocurrency you create with your movement.{br}{br}It can be used in many new ways.',
  },
  modernBody: {
    id: 'Authentication.components.OnboardingSlides.Slide3.modernBody',
    defaultMessage:
      '$ROZIV is a crypto token that rewards you for your steps.{br}{br}You can exchange, trade, send, earn, and get rewards with $ROZIV just like other crypto tokens.',
  },
  razudavBody: {
    id: 'Authentication.components.OnboardingSlides.Slide3.razudavBody',
    defaultMessage:
      '$ROZIV is your gateway to the crypto world, rewarding you for every step you take.{br}{br}Trade, exchange, send, and earn $ROZIV and enjoy the perks that come with it.',
  },
};

const testID = onboarding.onboardingSlide3;

export const Slide3: Slide = {
  image: slidePicture({ source: picture, aspectRatio: 69 / 40, testID }),
  heading: messages.heading,
  body: messages.body,
};
/**
 * The spread copies the reference to the picture component, so a new picture or heading in Slide3
 * shows up here as well.
 */
export const ModernSlide3: Slide = { ...Slide3, body: messages.modernBody };
/**
 * The ratio is width by height: 1125 / 914 is about 1.23, so this picture stands about 305 high at
 * a width of 375, where the base slide's 69 / 40 gives about 217.
 */
export const RazudavSlide3: Slide = {
  image: slidePicture({ source: razudavPicture, aspectRatio: 1125 / 914, testID }),
  heading: messages.razudavHeading,
  body: messages.razudavBody,
};
