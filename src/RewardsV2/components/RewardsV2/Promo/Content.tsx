/*
 * Shows the promo's title and subtitle, centred and pushed to the bottom of the free space so that
 * they sit right above what follows. On a narrow screen the title gets a smaller font.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { Colors, TextStyles, cfs, rem, spacing } from 'src/shared/design';
import { useIsNarrow } from 'src/shared/hooks/useIsNarrow';

/**
 * The line breaks are part of the text, so each translation sets its own.
 */
const messages = {
  title: {
    id: 'RewardsV2.components.RewardsV2.Promo.Content.title',
    defaultMessage: 'Prize Draws\n& Offers',
  },
  subtitle: {
    id: 'RewardsV2.components.RewardsV2.Promo.Content.subtitle',
    defaultMessage: 'Use your $ROZIV to purchase\noffers or enter prize draws',
  },
};

/**
 * `useIsNarrow` runs on every render; when it gives false the style list skips that entry. The
 * smaller style comes second so that its font size and line height win, while the alignment and
 * spacing stay.
 */
export const Content = () => (
  <View style={styles.content}>
    <TextStyles.TitleL
      role="heading"
      maxFontSizeMultiplier={1.2}
      style={[styles.title, useIsNarrow() && styles.smallTitle]}
    >
      <FormattedMessage {...messages.title} />
    </TextStyles.TitleL>
    <TextStyles.BodyM maxFontSizeMultiplier={1.2} style={styles.subtitle}>
      <FormattedMessage {...messages.subtitle} />
    </TextStyles.BodyM>
  </View>
);

const styles = StyleSheet.create({
  content: { flex: 1, justifyContent: 'flex-end', gap: rem(16) },
  title: { textAlign: 'center', fontSize: cfs(32), lineHeight: cfs(40), letterSpacing: spacing(-0.4) },
  // Leaves room for the things that float beside it.
  smallTitle: { fontSize: cfs(25), lineHeight: cfs(32) },
  subtitle: { textAlign: 'center', color: Colors.white60 },
});
