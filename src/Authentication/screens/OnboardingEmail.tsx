import { onboarding } from 'src/shared/testIds';
import { ActivationEmailSlides } from '../components/ActivationEmailSlides';
import { SlidesScreen } from '../components/Slides/SlidesScreen';

const messages = {
  title: { id: 'Authentication.screens.OnboardingEmail.title', defaultMessage: 'Activation email login' },
};

/** How to sign in with the e-mail that came when the wallet was made. */
export const OnboardingEmail = () => (
  <SlidesScreen
    title={messages.title}
    slides={ActivationEmailSlides}
    oneAtATime
    testID={onboarding.emailLoginSlidesScrollView}
  />
);
