/*
 * Draws one fixed line of text on a gradient band. `GasFees` shows it in the place of the shortage
 * footer while the quote counts as covered.
 */
import { memo } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet } from 'react-native';
import { leftMiddle, rightMiddle } from 'libs/design-kit/gradientEnds';
import { LinearGradient } from 'platform/gradient';
import { Colors, TextStyles, rem } from 'src/shared/design';

const messages = {
  title: {
    id: 'shared.ui.FeeableAction.Quote.GasFees.Promo.title',
    defaultMessage: 'Gas fees are lower when you pay with $ROZIV',
  },
};

/** Reminds of what paying in Roziv is good for. */
export const Promo = memo(function Promo() {
  // The colours and the direction repeat those of the card's gradient border in `GasFees`, so
  // change both together to keep them matching.
  return (
    <LinearGradient
      colors={['#B920FF', Colors.pink]}
      start={leftMiddle}
      end={rightMiddle}
      style={styles.band}
    >
      <TextStyles.Footnote style={styles.text}>
        <FormattedMessage {...messages.title} />
      </TextStyles.Footnote>
    </LinearGradient>
  );
});

const styles = StyleSheet.create({
  band: { paddingHorizontal: rem(16), paddingVertical: rem(6) },
  text: { textAlign: 'center' },
});
