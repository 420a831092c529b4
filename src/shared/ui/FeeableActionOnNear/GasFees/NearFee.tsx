/*
 * Draws a row of the fee card: a title, and beside it a fee in NEAR with its worth in fiat below.
 * The texts come from the caller, and with them the number of decimals.
 */
import { FormattedMessage, type MessageDescriptor } from 'react-intl';
import { StyleSheet } from 'react-native';
import { GlidingView } from 'platform/motion';
import { TokenSymbol } from 'src/shared/chain/tokens/tokensSlice';
import { Colors, TextStyles } from 'src/shared/design';
import { useFiatPrice } from 'src/shared/hooks/useFiatPrice';
import type { DecimalValue } from 'src/utils/decimal';
import { Row } from '../../FeeableAction/Quote/Row';

interface Props extends Record<'title' | 'amount' | 'fiatAmount' | 'near', MessageDescriptor> {
  /** In NEAR. */
  gasFee: DecimalValue;
}

/** A fee in NEAR, and what it is worth. */
export function NearFee({ gasFee, title, amount, fiatAmount, near }: Props) {
  // Without a worth its line is left out and the NEAR amount stands alone. At 5 USD for one NEAR,
  // a fee of 0.000045 is worth 0.000225 USD: the six decimals of `CompactContent` show that, where
  // two would show 0.
  const worth = useFiatPrice()(gasFee, TokenSymbol.NEAR);
  return (
    <Row>
      <TextStyles.CalloutL>
        <FormattedMessage {...title} />
      </TextStyles.CalloutL>
      <GlidingView style={styles.amounts}>
        <TextStyles.CalloutL>
          <FormattedMessage {...amount} values={{ amount: gasFee.toString() }} />{' '}
          <FormattedMessage {...near} />
        </TextStyles.CalloutL>
        {worth && (
          <TextStyles.Footnote style={styles.worth}>
            <FormattedMessage {...fiatAmount} values={{ amount: worth.toString() }} />
          </TextStyles.Footnote>
        )}
      </GlidingView>
    </Row>
  );
}

const styles = StyleSheet.create({
  amounts: { flexShrink: 1, alignItems: 'flex-end' },
  worth: { color: Colors.white60 },
});
