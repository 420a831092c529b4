import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import closedBeta from 'assets/images/hero/closed_beta.webp';
import { Colors, rem, TextStyles } from 'src/shared/design';
import { useTabBarInset } from 'src/shared/navigation/tabBar';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { GameLogo } from '../shared/GameLogo';
import { BackToHub } from './BackToHub';

const messages = {
  title: { id: 'Nft.components.Battle.NoAccess.title', defaultMessage: 'Closed for new sign-ups' },
  subtitle: {
    id: 'Nft.components.Battle.NoAccess.subtitle',
    defaultMessage: 'Keep an eye out for prize draws to win access.',
  },
};

/** The game is not open to this user. */
export const NoAccess = () => (
  <View style={[styles.screen, { paddingBottom: useTabBarInset() }]}>
    <GameLogo style={styles.logo} />
    <TextStyles.TitleS role="heading" style={styles.title}>
      <FormattedMessage {...messages.title} />
    </TextStyles.TitleS>
    <TextStyles.BodyM style={styles.subtitle}>
      <FormattedMessage {...messages.subtitle} />
    </TextStyles.BodyM>
    <FastImage source={closedBeta} resizeMode="cover" style={styles.picture} />
    <BackToHub />
  </View>
);

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: rem(16) },
  logo: { width: rem(124), height: rem(74) },
  title: { marginTop: rem(16), textAlign: 'center' },
  subtitle: { marginTop: rem(4), color: Colors.white60, textAlign: 'center' },
  picture: { width: '100%', height: rem(375), marginTop: rem(12), flexShrink: 1 },
});
