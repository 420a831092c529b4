/*
 * Puts an alert icon beside one fixed explanation in a yellow-tinted box.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { Colors, Icon, IconType, TextStyles, rem } from 'src/shared/design';

const messages = {
  caption: {
    id: 'Portfolio.components.Trade.TradingPaused.Warning.caption',
    defaultMessage:
      'Orderly Network has wrapped up its NEAR operations as of September 18, 2024. This means our trading feature is taking a little break for now.',
  },
};

/** Why trading rests. */
export const Warning = () => (
  <View style={styles.box}>
    <Icon type={IconType.ALERT} color={Colors.yellow} />
    <TextStyles.Footnote style={styles.text}>
      <FormattedMessage {...messages.caption} />
    </TextStyles.Footnote>
  </View>
);

/**
 * Border, fill and glow are the same yellow at opacities of 0.5, 0.12 and 0.18, so a new hue has
 * to go into all three. The text may shrink, which lets it wrap beside the icon.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    gap: rem(10),
    padding: rem(12),
    borderWidth: 1,
    borderRadius: rem(12),
    borderColor: 'rgba(255, 215, 12, 0.5)',
    backgroundColor: 'rgba(255, 215, 12, 0.12)',
    boxShadow: '0 0 16px rgba(255, 215, 12, 0.18)',
  },
  text: { flexShrink: 1 },
});
