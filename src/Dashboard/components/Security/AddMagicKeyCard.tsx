/*
 * Draws the tappable card that invites the user to add a magic key. The layers are painted in the
 * order they are written: gradient, logo, border, then the texts and provider icons on top. It
 * keeps no state and leaves it to onPress to open anything.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import logo from 'assets/images/security/magic_keys_logo.webp';
import { LinearGradient } from 'platform/gradient';
import { GoogleIcon, WhiteAppleIcon } from 'src/Authentication/components/Login/SocialButtons/icons';
import { Colors, rem, TextStyles } from 'src/shared/design';
import { useIsNarrow } from 'src/shared/hooks/useIsNarrow';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { Recommended } from 'src/shared/ui/Recommended/Recommended';

/**
 * The line break in the description is part of the message, so translations decide on their own
 * where to break.
 */
const messages = {
  title: { id: 'Dashboard.components.Security.AddMagicKeyCard.title', defaultMessage: 'Add a Magic Key' },
  description: {
    id: 'Dashboard.components.Security.AddMagicKeyCard.description',
    defaultMessage: 'Use passkeys to\nrecover your wallet',
  },
};

/**
 * The press handler is wrapped so that the touch event isn't passed on to a callback that takes no
 * arguments. The hook useIsNarrow stands first in its && and therefore runs on every render, as
 * hooks must; put behind a condition, it would break their order.
 */
export const AddMagicKeyCard = ({ onPress }: { onPress: () => void }) => (
  <TouchableOpacity role="button" activeOpacity={0.7} onPress={() => onPress()}>
    <Recommended />
    <View style={styles.card}>
      <LinearGradient colors={['rgba(255, 13, 117, 0.36)', Colors.pink5]} style={StyleSheet.absoluteFill} />
      <FastImage source={logo} style={[styles.logo, useIsNarrow() && styles.aside]} />
      <View style={styles.border} />
      <TextStyles.CalloutL style={styles.title}>
        <FormattedMessage {...messages.title} />
      </TextStyles.CalloutL>
      <TextStyles.Footnote style={styles.description}>
        <FormattedMessage {...messages.description} />
      </TextStyles.Footnote>
      <View style={styles.providers}>
        <GoogleIcon width={16} height={16} />
        <WhiteAppleIcon width={13.85} height={20} />
      </View>
    </View>
  </TouchableOpacity>
);

/**
 * The logo is placed 20 beyond the top and end edges, 56 beyond the end on narrow phones, and
 * overflow cuts off what sticks out. The border is a layer of its own so that it lies over the
 * gradient and logo. Title and description stop at 56% of the width to leave the logo's side free.
 */
const styles = StyleSheet.create({
  card: {
    minHeight: rem(140),
    justifyContent: 'center',
    gap: rem(4),
    padding: rem(16),
    borderRadius: rem(16),
    backgroundColor: Colors.violet,
    overflow: 'hidden',
  },
  logo: { position: 'absolute', top: -rem(20), end: -rem(20), width: rem(215), height: rem(188) },
  // On a narrow phone the logo makes way for the title.
  aside: { end: -rem(56) },
  border: {
    ...StyleSheet.absoluteFill,
    borderWidth: 1.5,
    borderColor: Colors.white10,
    borderRadius: rem(16),
  },
  title: { maxWidth: '56%' },
  description: { maxWidth: '56%', color: Colors.white80 },
  providers: { flexDirection: 'row', alignItems: 'center', gap: rem(10), marginTop: rem(8) },
});
