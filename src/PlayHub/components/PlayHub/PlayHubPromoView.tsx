/*
 * Draws the home screen's card that leads to the hub, with a background picture, two lines of
 * translated text and a button. The card and its button share one handler, which records the press
 * and then opens the hub's tab. Being memoised, the card is drawn again for a new style or for a
 * change in what its hooks read.
 */
import { memo } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import background from 'assets/images/home/promo-card-background.webp';
import backgroundRtl from 'assets/images/home/promo-card-background_rtl.webp';
import { byDirection } from 'libs/design-kit/mirrored';
import { CardButton, CardPicture, HomeCard } from 'src/Dashboard/components/Dashboard/HomeCard';
import { analytics } from 'src/shared/analytics/analytics';
import { ButtonBorderRadius, Colors, TextStyles, rem } from 'src/shared/design';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { playHubEvent } from '../../events';

const messages = {
  heading: {
    id: 'PlayHub.components.PlayHub.PlayHubPromoView.heading',
    defaultMessage: 'Powerful tools\nand services',
  },
  subtitle: {
    id: 'PlayHub.components.PlayHub.PlayHubPromoView.subtitle',
    defaultMessage: 'Tailored for your digital\nlifestyle',
  },
  button: { id: 'PlayHub.components.PlayHub.PlayHubPromoView.button', defaultMessage: 'Explore PlayHub' },
};

/** The hub's card on the home screen. @shared */
export const PlayHubPromoView = memo(function PlayHubPromoView({ style }: { style?: StyleProp<ViewStyle> }) {
  const { navigate } = useAppNavigation();

  // Given to both the card and the button, so a press on either is counted under the same event
  // before the tab changes.
  const open = () => {
    analytics.trackEvent(playHubEvent.HOME_PROMO_CARD_CLICKED);
    navigate('PlayHubTab');
  };

  // The right-to-left layout has a background of its own, so the picture is told not to mirror
  // whichever one is picked.
  return (
    <HomeCard onPress={open} style={style}>
      <CardPicture source={byDirection(background, backgroundRtl)} isMirrored={false} />
      <View style={styles.content}>
        <TextStyles.TitleM>
          <FormattedMessage {...messages.heading} />
        </TextStyles.TitleM>
        <TextStyles.BodyM style={styles.subtitle}>
          <FormattedMessage {...messages.subtitle} />
        </TextStyles.BodyM>
        <CardButton borderRadius={ButtonBorderRadius.ROUNDED_16} onPress={open}>
          <FormattedMessage {...messages.button} />
        </CardButton>
      </View>
    </HomeCard>
  );
});

const styles = StyleSheet.create({
  content: { alignItems: 'flex-start', padding: rem(16) },
  subtitle: { marginTop: rem(4), marginBottom: rem(16), color: Colors.white80 },
});
