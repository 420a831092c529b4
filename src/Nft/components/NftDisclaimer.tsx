/*
 * Draws a framed notice: an alert icon in a circle on the left, and on the right a title, an
 * explanation and a pill with the conversion label stacked in a column. It takes no props and
 * keeps no state, so whoever renders it decides when it applies. The pill is a plain View without
 * a press handler.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { Colors, Icon, IconFilling, IconSize, IconType, rem, TextStyles } from 'src/shared/design';
import { heroScreen } from 'src/shared/testIds';

/**
 * The ids tie these texts to their translations. The default text stands in where a locale has
 * none, so a renamed id loses its translations and not its text.
 */
const messages = {
  disclaimerTitle: { id: 'Nft.components.NftDisclaimer.disclaimerTitle', defaultMessage: 'Disclaimer' },
  disclaimerDescriptionTitle: {
    id: 'Nft.components.NftDisclaimer.disclaimerDescriptionTitle',
    defaultMessage:
      'This is not a real NFT (yet)! You will be able to convert it to a real one once you get it to Level 5.',
  },
  convertNftTitle: { id: 'Nft.components.NftDisclaimer.convertNftTitle', defaultMessage: 'Convert NFT' },
};

/** What the game's legs are not yet. */
export const NftDisclaimer = () => (
  <View style={styles.box}>
    <View style={styles.icon} testID={heroScreen.disclaimerIconContainer}>
      <Icon type={IconType.ALERT} filling={IconFilling.FILLED} size={IconSize.SMALL} color={Colors.white} />
    </View>
    <View style={styles.texts}>
      <TextStyles.CalloutL testID={heroScreen.disclaimerTitle}>
        <FormattedMessage {...messages.disclaimerTitle} />
      </TextStyles.CalloutL>
      <TextStyles.Footnote style={styles.dim} testID={heroScreen.disclaimerDescriptionTitle}>
        <FormattedMessage {...messages.disclaimerDescriptionTitle} />
      </TextStyles.Footnote>
      <View style={styles.badge} testID={heroScreen.convertNFTBadge}>
        <TextStyles.CalloutM style={styles.dim} testID={heroScreen.convertNFTText}>
          <FormattedMessage {...messages.convertNftTitle} />
        </TextStyles.CalloutM>
      </View>
    </View>
  </View>
);

/**
 * The circle is round because its radius is half its side, 18 of 36, so the three numbers change
 * together. The texts take flex 1 to wrap in the width that the icon leaves. Without alignSelf the
 * pill would stretch across that whole column.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    gap: rem(12),
    marginTop: rem(20),
    padding: rem(16),
    borderWidth: 1,
    borderRadius: rem(12),
    borderColor: Colors.pink,
    backgroundColor: Colors.pink10,
  },
  icon: {
    alignItems: 'center',
    justifyContent: 'center',
    width: rem(36),
    height: rem(36),
    borderRadius: rem(18),
    backgroundColor: Colors.white10,
  },
  texts: { flex: 1, gap: rem(4) },
  dim: { color: Colors.white60 },
  badge: {
    alignSelf: 'flex-start',
    marginTop: rem(6),
    paddingHorizontal: rem(12),
    paddingVertical: rem(6),
    borderRadius: rem(16),
    backgroundColor: Colors.darkPurple60,
  },
});
