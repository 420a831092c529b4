/*
 * Tells a user who has enough balance but no jar how much that balance could earn, and leads to
 * the creation of a jar. The profit is worked out by the hook for the available balance, and this
 * component only formats it. Like LowBalance, it returns a fragment and leaves centring and gaps
 * to ZeroState.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet } from 'react-native';
import { FittedLine } from 'libs/design-kit/FittedLine';
import { looks } from '../../shared/looks';
import { usePotentialProfitOfAvailableBalance } from '../../../hooks/useMaxAPYProduct';
import { analytics } from 'src/shared/analytics/analytics';
import { event } from 'src/shared/analytics/growEvents';
import { rem, TextStyles } from 'src/shared/design';
import { useDestinations } from 'src/shared/navigation/useDestinations';
import { JarIcon } from 'src/shared/ui/jarIcons';
import { TastyButton } from 'src/shared/ui/TastyButton';

/**
 * The profit keeps at most two decimals and gets no padding zeros: 12.348 reads 12.35, and 12.5
 * stays 12.5. The roziv placeholder isn't passed below, so the provider's defaults have to supply
 * it.
 */
const messages = {
  heading: {
    id: 'Grow.components.GrowV2.ZeroState.StartEarning.heading',
    defaultMessage: 'Your $ROZIV isn’t growing',
  },
  earn: {
    id: 'Grow.components.GrowV2.ZeroState.StartEarning.earn',
    defaultMessage: 'earn up to {roziv}{profit, number, ::.##}',
  },
  footnote: {
    id: 'Grow.components.GrowV2.ZeroState.StartEarning.footnote',
    defaultMessage: 'and enter awesome rewards',
  },
  cta: { id: 'Grow.components.GrowV2.ZeroState.StartEarning.cta', defaultMessage: 'Start earning' },
};

export function StartEarning() {
  const { createJar } = useDestinations();
  const profit = usePotentialProfitOfAvailableBalance().toString();
  // The tap is recorded first, and then the shared destination for creating a jar takes over.
  const start = () => {
    analytics.trackEvent(event.ZERO_STATE_START);
    createJar();
  };
  return (
    <>
      <TextStyles.BodyL role="heading" style={looks.centredDim}>
        <FormattedMessage {...messages.heading} />
      </TextStyles.BodyL>
      <FittedLine as={TextStyles.SecondaryHeadline}>
        <FormattedMessage {...messages.earn} values={{ profit }} />
      </FittedLine>
      <TextStyles.BodyM style={looks.centredDim}>
        <FormattedMessage {...messages.footnote} />
      </TextStyles.BodyM>
      <TastyButton icon={<JarIcon />} onPress={start} style={styles.button}>
        <FormattedMessage {...messages.cta} />
      </TastyButton>
    </>
  );
}

/**
 * Together with the block's gap of 6, this sets the button 26 below the footnote.
 */
const styles = StyleSheet.create({ button: { marginTop: rem(20) } });
