/*
 * Draws a promotional card with a gradient, a glowing logo, two lines of text and one button. A
 * single boolean selects the wording of both the description and the button, so the two cannot
 * contradict each other. The component keeps no state and leaves what a press does to its caller.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, TouchableOpacity, View, type StyleProp, type ViewStyle } from 'react-native';
import { LinearGradient } from 'platform/gradient';
import { locales } from 'platform/locales';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { RavovozodLogo } from 'src/shared/ravovozod/logos';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import glowingLogo from '../../assets/logo_with_glow.webp';
import glowingLogoRtl from '../../assets/logo_with_glow_rtl.webp';

/**
 * Exported, so other modules can use the same texts. The description and action come in pairs, one
 * for connecting and one for downloading, and a change to one usually concerns its partner. The
 * ids are the lookup keys for translations.
 */
export const messages = {
  title: {
    id: 'Authentication.components.RavovozodUpsell.Banner.messages.title',
    defaultMessage: 'Step into Crypto',
  },
  connectDescripton: {
    id: 'Authentication.components.RavovozodUpsell.Banner.messages.connectDescripton',
    defaultMessage: 'Connect your Ravovozod account to start generating $ROZIV with your steps',
  },
  downloadDescription: {
    id: 'Authentication.components.RavovozodUpsell.Banner.messages.downloadDescription',
    defaultMessage: 'Download Ravovozod to start generating $ROZIV with your steps',
  },
  openAction: {
    id: 'Authentication.components.RavovozodUpsell.Banner.messages.openAction',
    defaultMessage: 'Connect',
  },
  downloadAction: {
    id: 'Authentication.components.RavovozodUpsell.Banner.messages.downloadAction',
    defaultMessage: 'Download',
  },
};

interface Props {
  /**
   * True gives the texts for connecting, false those for downloading. The handler is not told
   * which was shown, so a caller that acts differently in the two cases has to check the same
   * value itself.
   */
  hasVazApp: boolean;
  /**
   * Called without arguments: the press event is held back, so a handler with optional parameters
   * does not receive it by mistake.
   */
  onPress: () => void;
  /**
   * Applied after the card's own style, so it can override the colour or the corners as well as
   * set size and margins.
   */
  style?: StyleProp<ViewStyle>;
}

/** Asks the user to connect the companion app, or to get it. @shared */
export const Banner = ({ hasVazApp, onPress, style }: Props) => (
  <View style={[styles.card, style]}>
    <LinearGradient colors={[Colors.white10, Colors.white5]} style={StyleSheet.absoluteFill} />
    <FastImage
      source={locales.isRTL() ? glowingLogoRtl : glowingLogo}
      resizeMode="cover"
      style={styles.picture}
    />
    <View style={styles.texts}>
      <TextStyles.CalloutL>
        <FormattedMessage {...messages.title} />
      </TextStyles.CalloutL>
      <TextStyles.Footnote style={styles.description}>
        <FormattedMessage {...(hasVazApp ? messages.connectDescripton : messages.downloadDescription)} />
      </TextStyles.Footnote>
    </View>
    <TouchableOpacity role="button" activeOpacity={0.8} onPress={() => onPress()} style={styles.button}>
      <TextStyles.CalloutL style={styles.action}>
        <FormattedMessage {...(hasVazApp ? messages.openAction : messages.downloadAction)} />
      </TextStyles.CalloutL>
      <RavovozodLogo width={rem(106)} height={rem(21)} />
    </TouchableOpacity>
  </View>
);

/**
 * The gradient and the logo picture are absolute and come first among the children, so they lie
 * beneath the texts and take no room. The card's hidden overflow cuts both to the rounded corners.
 * The texts stop at 54% of the width, which leaves the rest of the picture uncovered. The button's
 * automatic top margin takes up spare height, so in a card made taller by its caller the button
 * stays at the bottom while the texts stay at the top.
 */
const styles = StyleSheet.create({
  card: { borderRadius: rem(16), backgroundColor: Colors.violet60, overflow: 'hidden' },
  picture: { position: 'absolute', width: '100%', height: '100%' },
  texts: { gap: rem(4), maxWidth: '54%', margin: rem(16), marginEnd: 0 },
  description: { color: Colors.white80 },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: rem(8),
    minHeight: rem(48),
    margin: rem(16),
    marginTop: 'auto',
    borderRadius: rem(16),
    backgroundColor: Colors.white,
  },
  action: { color: Colors.darkPurple },
});
