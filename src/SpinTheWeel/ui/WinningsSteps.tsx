/*
 * Draws a prize in steps, with its worth in tokens on a fainter line below. Both numbers are given
 * by the caller, and nothing is converted here, so they must already belong together.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Colors, TextStyles, rem } from 'src/shared/design';

const messages = {
  winnings: { id: 'SpinTheWeel.ui.WinningsSteps.winnings', defaultMessage: 'Winnings' },
  stepsValue: {
    id: 'SpinTheWeel.ui.WinningsSteps.stepsValue',
    defaultMessage: '{steps}{value, number, ::.##}',
  },
  rozivValueApprox: {
    id: 'SpinTheWeel.ui.WinningsSteps.rozivValueApprox',
    defaultMessage: '{roziv}~{value, number, ::.##}',
  },
  rozivValue: {
    id: 'SpinTheWeel.ui.WinningsSteps.rozivValue',
    defaultMessage: '{roziv}{value, number, ::.##}',
  },
};

interface Props {
  steps: number;
  /** What the steps come to. */
  roziv: number;
  /**
   * Puts a "~" before the token amount, for a worth that is still an estimate.
   */
  approx?: boolean;
  style?: StyleProp<ViewStyle>;
}

/**
 * With 500 steps and 12.5 tokens, `approx` gives 500 over ~12.5, and without it 500 over 12.5. A
 * worth of 0 drops the second line. The comparison yields a boolean on purpose: `roziv && …` would
 * hand React a bare 0, which React Native refuses outside a text element.
 */
export const WinningsSteps = ({ steps, roziv, approx, style }: Props) => (
  <View style={[styles.column, style]}>
    <TextStyles.Footnote style={styles.faint}>
      <FormattedMessage {...messages.winnings} />
    </TextStyles.Footnote>
    <TextStyles.TitleM>
      <FormattedMessage {...messages.stepsValue} values={{ value: steps }} />
    </TextStyles.TitleM>
    {roziv !== 0 && (
      <TextStyles.CalloutL style={styles.faint}>
        <FormattedMessage
          {...(approx ? messages.rozivValueApprox : messages.rozivValue)}
          values={{ value: roziv }}
        />
      </TextStyles.CalloutL>
    )}
  </View>
);

const styles = StyleSheet.create({
  column: { gap: rem(2) },
  faint: { color: Colors.white80 },
});
