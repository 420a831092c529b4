/*
 * Draws a static box that warns about losing or sharing the phrase, with a badge beside the text
 * and an image behind both. It takes no props and holds no state.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import ground from 'assets/images/security/bg_warning.webp';
import { Colors, rem, TextStyles } from 'src/shared/design';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { AlertBadge } from '../Security/AlertBadge';

const messages = {
  title: { id: 'Dashboard.components.NewSecretPhrase.Warning.title', defaultMessage: 'Your secret phrase' },
  body: {
    id: 'Dashboard.components.NewSecretPhrase.Warning.body',
    defaultMessage:
      'If you lose this secret phrase, no one (not even the Roziv wallet team) can recover it, and you could lose your funds. Never give this secret phrase to anyone. You could lose your ROZIV. You will need to use this secret phrase or any other security method you’ve activated next time you log in.',
  },
};

/**
 * The image layer comes first and fills the box absolutely, so it is painted beneath the badge and
 * texts and takes no part in the row's layout.
 */
export const Warning = () => (
  <View style={styles.box}>
    <View style={StyleSheet.absoluteFill}>
      <FastImage source={ground} resizeMode="cover" style={styles.ground} />
    </View>
    <AlertBadge color="yellow" />
    <View style={styles.texts}>
      <TextStyles.CalloutL>
        <FormattedMessage {...messages.title} />
      </TextStyles.CalloutL>
      <TextStyles.Footnote style={styles.body}>
        <FormattedMessage {...messages.body} />
      </TextStyles.Footnote>
    </View>
  </View>
);

/**
 * `overflow` clips the image to the rounded corners. `flex: 1` on `texts` gives the long body the
 * width left beside the badge, so it wraps there instead of running out of the box.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    gap: rem(12),
    padding: rem(16),
    borderWidth: 1,
    borderRadius: rem(16),
    borderColor: Colors.white10,
    overflow: 'hidden',
  },
  ground: { width: '100%', height: '100%' },
  texts: { flex: 1, gap: rem(4) },
  body: { color: Colors.white80 },
});
