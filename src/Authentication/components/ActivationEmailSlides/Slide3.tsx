/*
 * Shows the third activation e-mail slide, a picture of the message with a heading and a caption.
 * It has no state and no action besides the swipe hint.
 */
import { Caption, Heading, Illustration, SwipeHint } from '../Slides/chrome';
import picture from './assets/slide3.webp';

const messages = {
  heading: {
    id: 'Authentication.components.ActivationEmailSlides.Slide3.heading',
    defaultMessage: 'Open the email',
  },
  caption: {
    id: 'Authentication.components.ActivationEmailSlides.Slide3.caption',
    defaultMessage: 'It looks a bit like this',
  },
};

export const Slide3 = () => (
  <>
    <Heading text={messages.heading} />
    <Caption text={messages.caption} />
    <Illustration source={picture} />
    <SwipeHint />
  </>
);
