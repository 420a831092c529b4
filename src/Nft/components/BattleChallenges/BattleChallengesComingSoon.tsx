/*
 * Fills the page with a heading, a subtitle and a picture that announce friends battles.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import picture from 'assets/images/hero/challenges_background.webp';
import { Colors, rem, TextStyles } from 'src/shared/design';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';

const messages = {
  title: {
    id: 'Nft.components.BattleChallenges.BattleChallengesComingSoon.title',
    defaultMessage: 'Friends Battles, coming soon!',
  },
  subtitle: {
    id: 'Nft.components.BattleChallenges.BattleChallengesComingSoon.subtitle',
    defaultMessage: 'Get ready to challenge your friends and win all the Battle Coins.',
  },
};

/**
 * The bottom inset becomes padding of the page, so the picture ends above the system's area at the
 * edge of the screen.
 */
export const BattleChallengesComingSoon = () => (
  <View style={[styles.page, { paddingBottom: useSafeAreaInsets().bottom }]}>
    <TextStyles.TitleM role="heading" style={styles.text}>
      <FormattedMessage {...messages.title} />
    </TextStyles.TitleM>
    <TextStyles.BodyM style={[styles.text, styles.subtitle]}>
      <FormattedMessage {...messages.subtitle} />
    </TextStyles.BodyM>
    <FastImage source={picture} resizeMode="contain" style={styles.picture} />
  </View>
);

/**
 * The page fills its parent and the picture takes the height that the texts leave. Together with
 * the contain mode this shows the picture whole on any screen, at the price of empty space beside
 * or above it where the proportions differ.
 */
const styles = StyleSheet.create({
  page: { flex: 1, paddingTop: rem(24) },
  text: { marginHorizontal: rem(32), textAlign: 'center' },
  subtitle: { marginTop: rem(8), color: Colors.white60 },
  picture: { flex: 1, marginTop: rem(16) },
});
