/*
 * Shows the fourth activation e-mail slide. It alone in this set passes atEnd to the swipe hint.
 */
import { Heading, Illustration, SwipeHint } from '../Slides/chrome';
import picture from './assets/slide4.webp';

const messages = {
  heading: {
    id: 'Authentication.components.ActivationEmailSlides.Slide4.heading',
    defaultMessage: 'Press the button at the bottom',
  },
};

export const Slide4 = () => (
  <>
    <Heading text={messages.heading} />
    <Illustration source={picture} />
    <SwipeHint atEnd />
  </>
);
