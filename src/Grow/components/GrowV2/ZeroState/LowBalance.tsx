/*
 * Invites a user whose balance is too low for a jar to top up, with the highest annual rate as the
 * lure. It returns a fragment, so the centring and the spacing between its parts come from the
 * block in ZeroState that holds it.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet } from 'react-native';
import { looks } from '../../shared/looks';
import { useMaxAnnualRatePercents } from '../../../hooks/useMaxAPYProduct';
import { analytics } from 'src/shared/analytics/analytics';
import { event } from 'src/shared/analytics/growEvents';
import { rem, TextStyles } from 'src/shared/design';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { APYDoubleLineView } from 'src/shared/ui/APY/APYDoubleLineView';
import { TastyButton } from 'src/shared/ui/TastyButton';

const messages = {
  heading: {
    id: 'Grow.components.GrowV2.ZeroState.LowBalance.heading',
    defaultMessage: 'Put your $ROZIV in a Jar{br}and grow it by up to',
  },
  cta: { id: 'Grow.components.GrowV2.ZeroState.LowBalance.cta', defaultMessage: 'Top up and grow' },
};

export function LowBalance() {
  const { navigate } = useAppNavigation();
  // Records the tap before leaving the page. The source parameter tells the TopUp page where the
  // user came from.
  const topUp = () => {
    analytics.trackEvent(event.ZERO_STATE_TOPUP);
    navigate('TopUp', { source: 'GrowZeroState' });
  };
  return (
    <>
      <TextStyles.TitleS role="heading" style={looks.centred}>
        <FormattedMessage {...messages.heading} />
      </TextStyles.TitleS>
      <APYDoubleLineView apyValue={useMaxAnnualRatePercents()} />
      <TastyButton onPress={topUp} style={styles.button}>
        <FormattedMessage {...messages.cta} />
      </TastyButton>
    </>
  );
}

/**
 * Adds to the gap of 6 in the surrounding block, so the button stands 18 below the rate.
 */
const styles = StyleSheet.create({ button: { marginTop: rem(12) } });
