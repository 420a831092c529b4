import { FormattedMessage } from 'react-intl';
import picture from 'assets/images/hero/onboarding_leagues.webp';
import { heroScreen } from 'src/shared/testIds';
import { OnboardingInfo } from '../components/OnboardingInfo';

const messages = {
  title: { id: 'Nft.screens.OnboardingLeagues.title', defaultMessage: 'Leagues & Tournaments' },
  subtitle: {
    id: 'Nft.screens.OnboardingLeagues.subtitle',
    defaultMessage: 'Compete in daily, weekly, and monthly leagues or external tournaments!',
  },
};

export const OnboardingLeagues = () => (
  <OnboardingInfo
    title={<FormattedMessage {...messages.title} />}
    subtitle={<FormattedMessage {...messages.subtitle} />}
    picture={picture}
    titleTestID={heroScreen.onboardingLeaguesTitle}
    subtitleTestID={heroScreen.onboardingLeaguesSubtitle}
    pictureTestID={heroScreen.currentImage}
  />
);
