import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { LinearGradient } from 'platform/gradient';
import { Colors, Icon, IconFilling, IconType, TextStyles, rem } from 'src/shared/design';
import { RavovozodIcon } from 'src/shared/ravovozod/logos';
import { MAX_GROWTH } from './ClaimCard';

const messages = {
  title: {
    id: 'ClaimAll.components.BottomSheet.ClaimCards.LockedView.title',
    defaultMessage: 'WALK A BIT MORE TO ACCESS YOUR $ROZIV',
  },
  connected: {
    id: 'ClaimAll.components.BottomSheet.ClaimCards.LockedView.connected',
    defaultMessage: 'Connected',
  },
};

/** Covers a card whose source the user may not claim yet. */
export const LockedView = () => (
  <View style={styles.veil}>
    <LinearGradient colors={[Colors.orange, Colors.pink]} style={styles.badge}>
      <Icon type={IconType.LOCK} filling={IconFilling.FILLED} />
    </LinearGradient>
    <TextStyles.CalloutS maxFontSizeMultiplier={MAX_GROWTH} style={styles.title}>
      <FormattedMessage {...messages.title} />
    </TextStyles.CalloutS>
    <View style={styles.strip}>
      <RavovozodIcon />
      <TextStyles.Footnote maxFontSizeMultiplier={MAX_GROWTH}>
        <FormattedMessage {...messages.connected} />
      </TextStyles.Footnote>
    </View>
  </View>
);

const styles = StyleSheet.create({
  veil: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: rem(8),
    backgroundColor: Colors.black60,
  },
  badge: {
    width: rem(40),
    height: rem(40),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: rem(20),
  },
  title: { paddingHorizontal: rem(6), textAlign: 'center' },
  strip: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: rem(6),
    padding: rem(8),
    backgroundColor: Colors.darkPurple,
  },
});
