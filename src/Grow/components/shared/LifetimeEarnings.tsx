/*
 * Shows the interest earned over all time as a footer line, which also serves as a target of the
 * onboarding spotlight. The amount and the state of its reading come from separate hooks, and the
 * reading decides whether the amount may be shown.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet } from 'react-native';
import { rem } from 'src/shared/design';
import { useSpotlightTarget } from 'src/shared/ui/Onboarding/useSpotlightTarget';
import { UnreadAmount } from 'src/shared/ui/Unread';
import { useInterestOfJarsReading } from '../../hooks/useJarReads';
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
  // Until the reading is known, a placeholder stands in for the figure, so that an unfinished
  // total is not taken for the real one.
  const reading = useInterestOfJarsReading();
  return (
    <FooterLine ref={useSpotlightTarget('lifetimeEarnings', 10, 10)} title={messages.title}>
      {reading.isKnown ? (
        <FormattedMessage {...messages.value} values={{ value: lifetimeInterest }} />
      ) : (
        <UnreadAmount reading={reading} style={styles.unread} />
      )}
    </FooterLine>
  );
}

const styles = StyleSheet.create({ unread: { width: rem(72), height: rem(20), borderRadius: rem(8) } });
