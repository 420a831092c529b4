/*
 * Shows the power of legs as an icon and a number in a row, on a drawn plate with a turquoise
 * glow. It has a fixed height and a width that follows the number, and a caller's style is applied
 * last.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { rem, TextStyles } from 'src/shared/design';
import { StepBoostIcon } from './icons';
import { NftBadgeBackground } from './NftBadgeBackground';

/**
 * The number skeleton allows at most two decimals and adds no zeroes: 1.256 becomes 1.26 and 2
 * stays 2.
 */
const messages = {
  power: { id: 'Nft.components.NftPowerBadge.power', defaultMessage: '{power, number, ::.##}' },
};

/**
 * One colour for each of the positions 0, 0.45 and 0.95 below.
 */
const edge = ['rgba(126, 217, 214, 0.05)', 'rgb(126, 217, 214)', 'rgba(126, 217, 214, 0.05)'];

export const NftPowerBadge = ({ power, style }: { power: number; style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.badge, style]}>
    <NftBadgeBackground colors={edge} positions={[0, 0.45, 0.95]} glowColor="rgb(77, 222, 213)" />
    {/* In a browser a bare drawing would lie under the plate. */}
    <View>
      <StepBoostIcon size={16} />
    </View>
    <TextStyles.CalloutL allowFontScaling={false} style={styles.text}>
      <FormattedMessage {...messages.power} values={{ power }} />
    </TextStyles.CalloutL>
  </View>
);

const styles = StyleSheet.create({
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rem(4),
    height: rem(35),
    paddingHorizontal: rem(9.5),
  },
  text: { color: '#4dded5', textShadowRadius: 3.6, textShadowColor: 'rgba(77, 222, 213, 0.6)' },
});
