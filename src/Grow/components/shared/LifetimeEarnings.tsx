import { FormattedMessage } from 'react-intl';
import { useSpotlightTarget } from 'src/shared/ui/Onboarding/useSpotlightTarget';
import { useTotalClaimableBalance } from '../../hooks/useTotalInterest';
import { FooterLine } from './FooterLine';

const messages = {
  title: { id: 'Grow.components.shared.LifetimeEarnings.title', defaultMessage: 'Lifetime Earnings' },
  value: {
    id: 'Grow.components.shared.LifetimeEarnings.value',
    defaultMessage: '{roziv}{value, number, ::.##}',
  },
};

export function LifetimeEarnings() {
  const { lifetimeInterest } = useTotalClaimableBalance();
  return (
    <FooterLine ref={useSpotlightTarget('lifetimeEarnings', 10, 10)} title={messages.title}>
      <FormattedMessage {...messages.value} values={{ value: lifetimeInterest }} />
    </FooterLine>
  );
}
