/*
 * Shows the level of legs as text on a drawn plate with a white glow. The width follows the text,
 * and a caller's style comes last, so it can replace the height.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { Colors, rem, TextStyles } from 'src/shared/design';
import { nftParamNames } from '../constants';
import { NftBadgeBackground } from './NftBadgeBackground';

/**
 * Four colours for the four positions given below: faint at both ends, full white from 0.31 to
 * 0.71.
 */
const edge = [Colors.white5, Colors.white, Colors.white, Colors.white5];

export const NftLevelBadge = ({ level, style }: { level: number; style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.badge, style]}>
    <NftBadgeBackground colors={edge} positions={[0, 0.31, 0.71, 1]} glowColor={Colors.white} />
    <Text allowFontScaling={false} style={styles.text}>
      <FormattedMessage {...nftParamNames.level} values={{ level }} />
    </Text>
  </View>
);

/**
 * The font is spread first, so the size and line height after it win over its own.
 */
const styles = StyleSheet.create({
  badge: { height: rem(38), justifyContent: 'center' },
  text: {
    ...TextStyles.HeroFont,
    marginHorizontal: rem(18),
    color: Colors.white,
    fontSize: rem(17.8),
    lineHeight: rem(24.92),
  },
});
