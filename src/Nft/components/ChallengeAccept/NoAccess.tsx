/*
 * Fills the screen with a picture, a heading, a line of text and one button, for somebody who
 * can't enter the game yet. It keeps no state and does no navigation: the button calls
 * onButtonPress, and leaving the screen is up to whoever passes that in.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import closedBeta from 'assets/images/hero/closed_beta.webp';
import { Button, Colors, rem, TextStyles } from 'src/shared/design';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';

const messages = {
  title: {
    id: 'Nft.components.ChallengeAccept.NoAccess.title',
    defaultMessage: 'Roziv Hero is on it’s way!',
  },
  subtitle: {
    id: 'Nft.components.ChallengeAccept.NoAccess.subtitle',
    defaultMessage: 'Stay tuned for Open Beta to battle your friends.',
  },
  close: { id: 'Nft.components.ChallengeAccept.NoAccess.close', defaultMessage: 'Close' },
};

/** Shown in place of an invitation that its receiver can't follow yet. */
export const NoAccess = ({ onButtonPress }: { onButtonPress: () => void }) => (
  <SafeAreaView style={styles.page}>
    <FastImage source={closedBeta} resizeMode="contain" style={styles.picture} />
    <TextStyles.TitleL role="heading" style={styles.text}>
      <FormattedMessage {...messages.title} />
    </TextStyles.TitleL>
    <TextStyles.BodyM style={[styles.text, styles.subtitle]}>
      <FormattedMessage {...messages.subtitle} />
    </TextStyles.BodyM>
    <Button onPress={onButtonPress} style={styles.button}>
      <FormattedMessage {...messages.close} />
    </Button>
  </SafeAreaView>
);

/**
 * The picture has flex: 1 and so takes the height that the texts and the button leave over. On a
 * short screen it shrinks first, and "contain" keeps it whole while the button stays within reach.
 */
const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'flex-end', paddingHorizontal: rem(16) },
  picture: { flex: 1, marginVertical: rem(24) },
  text: { textAlign: 'center' },
  subtitle: { marginTop: rem(8), color: Colors.white60 },
  button: { marginVertical: rem(24) },
});
