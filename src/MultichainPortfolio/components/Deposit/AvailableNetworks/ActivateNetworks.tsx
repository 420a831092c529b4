/*
 * Invites the user to activate networks with a line of text and a button. What follows the press
 * is up to the parent.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet } from 'react-native';
import { analytics } from 'src/shared/analytics/analytics';
import { Button, ButtonBorderRadius, TextStyles, rem } from 'src/shared/design';
import { depositEvent } from '../../../events';

const messages = {
  title: {
    id: 'MultichainPortfolio.components.Deposit.AvailableNetworks.ActivateNetworks.title',
    defaultMessage: 'Unlock the power of Multichain ',
  },
  action: {
    id: 'MultichainPortfolio.components.Deposit.AvailableNetworks.ActivateNetworks.action',
    defaultMessage: 'Activate networks',
  },
};

export function ActivateNetworks({ onPress }: { onPress: () => void }) {
  // The event is sent before `onPress` runs, so it counts the wish to activate, whether or not the
  // user goes through with it afterwards.
  const open = () => {
    analytics.trackEvent(depositEvent.ACTIVATE_CLICKED);
    onPress();
  };
  return (
    <>
      <TextStyles.BodyS style={styles.text}>
        <FormattedMessage {...messages.title} />
      </TextStyles.BodyS>
      <Button borderRadius={ButtonBorderRadius.ROUNDED_16} onPress={open}>
        <FormattedMessage {...messages.action} />
      </Button>
    </>
  );
}

const styles = StyleSheet.create({ text: { marginTop: rem(4), textAlign: 'center' } });
