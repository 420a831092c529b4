/*
 * Draws a promotional card for the premium plan and opens its upsell on a press. The card and the
 * button inside it share one handler, which reports the click and then hands over to the hook. The
 * hook also supplies the popups, and these must be rendered for the upsell to show them. They
 * stand next to the card and not in it, since the card clips its content and reacts to presses.
 */
import { FormattedMessage } from 'react-intl';
import { Pressable, StyleSheet, View } from 'react-native';
import picture from 'assets/images/home/upsell.webp';
import pictureRtl from 'assets/images/home/upsell_rtl.webp';
import { byDirection, mirrored } from 'libs/design-kit/mirrored';
import { analytics } from 'src/shared/analytics/analytics';
import { dashboardEvent } from 'src/shared/analytics/dashboardEvents';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { homeScreen } from 'src/shared/testIds';
import { Painted } from 'src/shared/ui/Painted';
import { usePremiumUpsell } from '../../hooks/usePremiumUpsell';
import { CardButton, CardMotif, cardSpacing } from './HomeCard';

const messages = {
  heading: {
    id: 'Dashboard.components.Dashboard.EarnMoreRozivCard.heading',
    defaultMessage: 'Earn more ROZIV',
  },
  description: {
    id: 'Dashboard.components.Dashboard.EarnMoreRozivCard.description',
    defaultMessage: 'More ROZIV every day with Ravovozod Premium',
  },
  action: { id: 'Dashboard.components.Dashboard.EarnMoreRozivCard.action', defaultMessage: 'Get Premium' },
};

/**
 * Slightly transparent, so the solid purple of the card shows through.
 */
const GROUND = ['rgba(38, 10, 82, 0.9)', 'rgba(74, 14, 110, 0.8)'] as const;

export function EarnMoreRozivCard() {
  const upsell = usePremiumUpsell('home');

  // Shared by the card and its button. React Native gives a touch to the innermost pressable, so a
  // tap on the button runs this once and not twice. The card waits 100 ms before it counts as
  // pressed, which keeps the veil from flashing when a scroll starts on it.
  const open = () => {
    analytics.trackEvent(dashboardEvent.SECONDARY_CTA_CLICKED, { card: 'Premium_Promo' });
    upsell.open();
  };

  return (
    <>
      <Pressable
        role="link"
        unstable_pressDelay={100}
        onPress={open}
        style={styles.card}
        testID={homeScreen.earnMoreRozivCard}
      >
        {({ pressed }) => (
          <>
            <Painted paint={GROUND} style={[styles.ground, mirrored]} />
            <CardMotif source={byDirection(picture, pictureRtl)} ratio={4 / 3} style={styles.picture} />
            <TextStyles.TitleM testID={homeScreen.earnMoreRozivHeading}>
              <FormattedMessage {...messages.heading} />
            </TextStyles.TitleM>
            <TextStyles.BodyS style={styles.description} testID={homeScreen.earnMoreRozivDescription}>
              <FormattedMessage {...messages.description} />
            </TextStyles.BodyS>
            <CardButton onPress={open} testID={homeScreen.earnMoreRozivButton}>
              <FormattedMessage {...messages.action} />
            </CardButton>
            {pressed && <View style={styles.veil} />}
          </>
        )}
      </Pressable>
      {upsell.popups}
    </>
  );
}

/**
 * `description` grows to fill the free height and so pushes the button to the bottom of the card;
 * its limit of 58% leaves the rest of the width to the picture. `ground` is mirrored for
 * right-to-left languages, while the picture has a file of its own for them. `veil` is drawn last,
 * over everything, and takes no touches, so it can't interrupt the press that made it appear.
 */
const styles = StyleSheet.create({
  card: {
    ...cardSpacing,
    alignItems: 'flex-start',
    minHeight: rem(180),
    padding: rem(16),
    borderRadius: rem(16),
    overflow: 'hidden',
    backgroundColor: Colors.darkPurple,
  },
  ground: { ...StyleSheet.absoluteFill, borderRadius: rem(16), borderWidth: 1, borderColor: Colors.white10 },
  picture: { maxHeight: rem(180) },
  description: {
    flexGrow: 1,
    maxWidth: '58%',
    marginTop: rem(4),
    marginBottom: rem(12),
    color: Colors.white80,
  },
  veil: { ...StyleSheet.absoluteFill, backgroundColor: Colors.black30, pointerEvents: 'none' },
});
