/*
 * Shows a page with two buttons that follows a rewarded ad when the legs still have room for more
 * energy. Accepting replaces this screen with AdLoading, and declining goes back to the screen
 * beneath. Either choice is tracked before it navigates, and legsId passes through untouched so
 * that the next ad recharges the same legs.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import offer from 'assets/images/hero/ad_offer.webp';
import { Button, ButtonColor, ButtonType, Colors, rem } from 'src/shared/design';
import { analytics } from 'src/shared/analytics/analytics';
import { useDisableBackNavigation } from 'src/shared/hooks/useDisableBackNavigation';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import type { ScreenProps } from 'src/shared/navigation/types';
import { EnergyIcon } from '../components/icons';
import { OnboardingPage } from '../components/OnboardingLayout';
import { nftEvent } from '../events';

const messages = {
  title: { id: 'Nft.screens.AdOffer.title', defaultMessage: 'Get +2 more Energy' },
  subtitle: {
    id: 'Nft.screens.AdOffer.subtitle',
    defaultMessage: 'Watch a second Ad to get max energy',
  },
  acceptButton: { id: 'Nft.screens.AdOffer.acceptButton', defaultMessage: 'Max Energy  {energy} 2' },
  declineButton: { id: 'Nft.screens.AdOffer.declineButton', defaultMessage: 'Keep Battling' },
};

/** Offers another ad to legs that still lack energy. */
export function AdOffer({ route }: ScreenProps<'AdOffer'>) {
  const { legsId } = route.params;
  const { replace, goBack } = useAppNavigation();
  useDisableBackNavigation();
  const handleAcceptButtonPress = () => {
    analytics.trackEvent(nftEvent.NFT_BATTLE_AD_OFFER_ACCEPT);
    // The 2 sets the ad's placement and the "+2" in its title, and it has to agree with the
    // amounts written into this screen's messages. Replacing keeps the offer out of the stack, so
    // going back from the ad doesn't land here again.
    replace('AdLoading', { legsId, energyToRestore: 2 });
  };
  const handleDeclineButtonPress = () => {
    analytics.trackEvent(nftEvent.NFT_BATTLE_AD_OFFER_DECLINE);
    goBack();
  };
  return (
    <OnboardingPage
      title={<FormattedMessage {...messages.title} />}
      subtitle={<FormattedMessage {...messages.subtitle} />}
      picture={offer}
    >
      <View style={styles.buttons}>
        <Button color={ButtonColor.WHITE} onPress={handleAcceptButtonPress}>
          <FormattedMessage
            {...messages.acceptButton}
            values={{
              energy: (
                <EnergyIcon
                  key="energy"
                  aria-label=""
                  style={styles.onLine}
                  size={13}
                  fill={Colors.darkPurple}
                />
              ),
            }}
          />
        </Button>
        <Button type={ButtonType.SECONDARY} color={ButtonColor.WHITE} onPress={handleDeclineButtonPress}>
          <FormattedMessage {...messages.declineButton} />
        </Button>
      </View>
    </OnboardingPage>
  );
}

/**
 * The buttons are laid over the bottom edge of the page, out of its flow, so they take no room
 * from the title and picture.
 */
const styles = StyleSheet.create({
  // Letters reach below the line, and so does their icon.
  onLine: { transform: [{ translateY: rem(1.5) }] },
  buttons: { position: 'absolute', left: 0, right: 0, bottom: 0, gap: rem(8), padding: rem(16) },
});
