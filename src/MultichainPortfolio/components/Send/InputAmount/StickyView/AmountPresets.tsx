/*
 * Shows a row of equally wide buttons for shares of the balance and hands the pressed percentage
 * to the caller. It keeps no state and works out no amount; what a percentage comes to is left to
 * the parent.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Colors, TextStyles, rem } from 'src/shared/design';

const messages = {
  amount: {
    id: 'MultichainPortfolio.components.Send.InputAmount.StickyView.AmountPresets.amount',
    defaultMessage: '{percent, number, ::.}%',
  },
  minAmount: {
    id: 'MultichainPortfolio.components.Send.InputAmount.StickyView.AmountPresets.minAmount',
    defaultMessage: 'MIN',
  },
  maxAmount: {
    id: 'MultichainPortfolio.components.Send.InputAmount.StickyView.AmountPresets.maxAmount',
    defaultMessage: 'MAX',
  },
};

/**
 * The two ends are shown as words: 0 reads MIN and 100 reads MAX, while 25 reads 25%. The callback
 * gets the bare number in each case, so a press on MIN arrives as 0. The numbers are also the
 * React keys and must not repeat.
 */
const PERCENTAGES_OF_BALANCE = [0, 25, 50, 100];

export const AmountPresets = ({ onPress }: { onPress: (percentage: number) => void }) => (
  <View style={styles.row}>
    {PERCENTAGES_OF_BALANCE.map((percent) => (
      <TouchableOpacity
        key={percent}
        role="button"
        activeOpacity={0.7}
        onPress={() => onPress(percent)}
        style={styles.button}
      >
        <TextStyles.CalloutM maxFontSizeMultiplier={1.3}>
          <FormattedMessage
            {...(percent === 0 ? messages.minAmount : percent === 100 ? messages.maxAmount : messages.amount)}
            values={{ percent }}
          />
        </TextStyles.CalloutM>
      </TouchableOpacity>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: rem(8) },
  button: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: rem(44),
    borderRadius: rem(12),
    backgroundColor: Colors.white10,
  },
});
