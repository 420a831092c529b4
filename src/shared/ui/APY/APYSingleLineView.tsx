import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { keepLinesFitting } from 'platform/fitLine';
import { TextStyles, rem } from 'src/shared/design';

const messages = {
  value: { id: 'shared.ui.APY.APYSingleLineView.value', defaultMessage: '{apyValue, number, ::.}%' },
  valueWithFrac: {
    id: 'shared.ui.APY.APYSingleLineView.valueWithFrac',
    defaultMessage: '{apyValue, number, ::.##}%',
  },
  perYear: { id: 'shared.ui.APY.APYSingleLineView.perYear', defaultMessage: 'per year' },
};

interface Props {
  /** In percent. */
  apyValue: number;
  /** Leaves "per year" out. */
  isCompact?: boolean;
  isNeedFractions?: boolean;
}

export const APYSingleLineView = ({ apyValue, isCompact = false, isNeedFractions = false }: Props) => (
  <View style={styles.row}>
    <TextStyles.CardL
      ref={keepLinesFitting}
      adjustsFontSizeToFit
      minimumFontScale={0.5}
      numberOfLines={1}
      style={styles.figure}
    >
      <FormattedMessage
        {...(isNeedFractions ? messages.valueWithFrac : messages.value)}
        values={{ apyValue }}
      />
    </TextStyles.CardL>
    {!isCompact && (
      <TextStyles.BodyL style={styles.perYear}>
        <FormattedMessage {...messages.perYear} />
      </TextStyles.BodyL>
    )}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: rem(8) },
  figure: { flexShrink: 1 },
  perYear: { marginBottom: rem(7) },
});
