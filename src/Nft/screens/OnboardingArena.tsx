import { FormattedMessage } from 'react-intl';
import picture from 'assets/images/hero/onboarding_arena.webp';
import { OnboardingInfo } from '../components/OnboardingInfo';

const messages = {
  title: { id: 'Nft.screens.OnboardingArena.title', defaultMessage: 'Arena Battles' },
  subtitle: {
    id: 'Nft.screens.OnboardingArena.subtitle',
    defaultMessage: 'You will be matched against a random player with similar Power',
  },
};

export const OnboardingArena = () => (
  <OnboardingInfo
    title={<FormattedMessage {...messages.title} />}
    subtitle={<FormattedMessage {...messages.subtitle} />}
    picture={picture}
  />
);
