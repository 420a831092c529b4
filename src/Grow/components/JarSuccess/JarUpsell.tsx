/*
 * Shows a promotional card for a product whose upsell has both a link and a picture, and renders
 * nothing otherwise. The card and the button inside it share one handler, which records the click
 * and then opens the link.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { useJarCreationUpsell } from '../../hooks/useJarCreationUpsell';
import { analytics } from 'src/shared/analytics/analytics';
import { event } from 'src/shared/analytics/growEvents';
import { Button, ButtonBorderRadius, ButtonColor, rem, TextStyles } from 'src/shared/design';
import { openUrl } from 'src/shared/links/openUrl';
import { BackgroundImage } from 'src/shared/ui/Background/BackgroundImages';
import { PressableScale } from 'src/shared/ui/PressableScale';
import { GlassBorder } from '../shared/GlassCard';

const messages = {
  title: { id: 'Grow.components.JarSuccess.JarUpsell.title', defaultMessage: 'Become a Quorrin OG' },
  body: {
    id: 'Grow.components.JarSuccess.JarUpsell.body',
    defaultMessage: 'Join the inner circle &{br}access special perks',
  },
  action: { id: 'Grow.components.JarSuccess.JarUpsell.action', defaultMessage: 'Opt in now' },
};

export function JarUpsell({ productId }: { productId?: string }) {
  const { url, imageUrl } = useJarCreationUpsell(productId);
  // Both are needed: the link is where a press leads and the picture is the card's backdrop. An
  // empty string counts as absent.
  if (!url || !imageUrl) return null;

  // The event is sent before the link is opened, so it doesn't depend on how the opening ends.
  // `void` marks the promise as deliberately not awaited.
  const open = () => {
    analytics.trackEvent(event.CREATION_UPSELL_CLICKED, { id: productId });
    void openUrl(url);
  };
  return (
    <PressableScale delayAnimation onPress={open} style={styles.card}>
      <View style={StyleSheet.absoluteFill}>
        <BackgroundImage source={{ uri: imageUrl }} />
      </View>
      <TextStyles.TitleL>
        <FormattedMessage {...messages.title} />
      </TextStyles.TitleL>
      <TextStyles.BodyM>
        <FormattedMessage {...messages.body} />
      </TextStyles.BodyM>
      <Button
        color={ButtonColor.WHITE}
        borderRadius={ButtonBorderRadius.ROUNDED_16}
        onPress={open}
        style={styles.button}
      >
        <FormattedMessage {...messages.action} />
      </Button>
      <GlassBorder radius={16} />
    </PressableScale>
  );
}

/**
 * `overflow: 'hidden'` clips the absolutely placed picture to the rounded corners; the button's
 * large top margin keeps a stretch of that picture uncovered.
 */
const styles = StyleSheet.create({
  card: { padding: rem(16), borderRadius: rem(16), overflow: 'hidden' },
  button: { alignSelf: 'flex-start', marginTop: rem(96) },
});
