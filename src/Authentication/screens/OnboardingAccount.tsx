/*
 * Puts the slides about making an account into the common slides screen, under a title of their
 * own.
 */
import { AccountCreationSlides } from '../components/AccountCreationSlides';
import { SlidesScreen } from '../components/Slides/SlidesScreen';

const messages = {
  title: { id: 'Authentication.screens.OnboardingAccount.title', defaultMessage: 'New wallet account' },
};

/** How somebody without a wallet gets one. */
export const OnboardingAccount = () => <SlidesScreen title={messages.title} slides={AccountCreationSlides} />;
