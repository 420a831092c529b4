import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { imageFolders } from 'assets/lottie/imageFolders';
import { lazyAnimations } from 'assets/lottie/lazyAnimations';
import { Animation } from 'platform/animation';
import { TextStyles, rem } from 'src/shared/design';
import { ClaimInfo } from './ClaimInfo';

const messages = {
  title: { id: 'ClaimAll.components.BottomSheet.StartEarning.title', defaultMessage: 'Start earning' },
};

/** Stands in place of the amount while there is nothing to claim. It takes the height that the cards leave. */
export const StartEarning = () => (
  <View style={styles.block}>
    <Animation
      source={lazyAnimations.floatingCoins}
      images={imageFolders.floatingCoins}
      autoPlay
      loop
      style={styles.coins}
    />
    <TextStyles.TitleL style={styles.title}>
      <FormattedMessage {...messages.title} />
    </TextStyles.TitleL>
    <ClaimInfo style={styles.info} />
  </View>
);

const styles = StyleSheet.create({
  block: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: rem(16) },
  coins: { width: '75%', aspectRatio: 1 },
  title: { textAlign: 'center' },
  info: { alignSelf: 'stretch', marginTop: rem(24), borderRadius: rem(16) },
});
