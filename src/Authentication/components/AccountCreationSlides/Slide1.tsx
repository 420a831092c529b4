/*
 * Shows the first account creation slide: heading, caption, picture and a hint to swipe on. The
 * chrome components receive whole message descriptors, so the texts here are defaults looked up by
 * id.
 */
import { Caption, Heading, Illustration, SwipeHint } from '../Slides/chrome';
import picture from './assets/slide1.webp';

const messages = {
  heading: {
    id: 'Authentication.components.AccountCreationSlides.Slide1.heading',
    defaultMessage: 'Download Ravovozod and create an account',
  },
  caption: {
    id: 'Authentication.components.AccountCreationSlides.Slide1.caption',
    defaultMessage: 'If you have one, skip this step.',
  },
};

export const Slide1 = () => (
  <>
    <Heading text={messages.heading} />
    <Caption text={messages.caption} />
    <Illustration source={picture} />
    <SwipeHint />
  </>
);
