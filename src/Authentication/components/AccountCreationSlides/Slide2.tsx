/*
 * Shows the second account creation slide, laid out like the first. It holds no state and handles
 * no input; only the messages and the picture are its own.
 */
import { Caption, Heading, Illustration, SwipeHint } from '../Slides/chrome';
import picture from './assets/slide2.webp';

const messages = {
  heading: {
    id: 'Authentication.components.AccountCreationSlides.Slide2.heading',
    defaultMessage: 'Opt into crypto',
  },
  caption: {
    id: 'Authentication.components.AccountCreationSlides.Slide2.caption',
    defaultMessage: 'In order to create a ROZIV Wallet account',
  },
};

export const Slide2 = () => (
  <>
    <Heading text={messages.heading} />
    <Caption text={messages.caption} />
    <Illustration source={picture} />
    <SwipeHint />
  </>
);
