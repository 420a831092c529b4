import { FormattedMessage } from 'react-intl';
import { StyleSheet } from 'react-native';
import { GlidingView } from 'platform/motion';
import { TokenSymbol } from 'src/shared/chain/tokens/tokensSlice';
import { Colors, TextStyles } from 'src/shared/design';
import { Row } from '../../FeeableAction/Quote/Row';
import { useBalance } from '../useBalance';

const messages = {
  title: { id: 'shared.ui.FeeableActionOnNear.GasFees.CompactContent.title', defaultMessage: 'Gas Fee' },
  amount: {
    id: 'shared.ui.FeeableActionOnNear.GasFees.CompactContent.amount',
    defaultMessage: '{amount, number, ::.######}',
  },
  fiatAmount: {
    id: 'shared.ui.FeeableActionOnNear.GasFees.CompactContent.fiatAmount',
    defaultMessage: '{amount, number, ::.######} USD',
  },
  near: { id: 'shared.ui.FeeableActionOnNear.GasFees.CompactContent.near', defaultMessage: 'NEAR' },
};

export function CompactContent() {
  const { gasFee, fiatPriceOf } = useBalance();
  const worth = fiatPriceOf(gasFee, TokenSymbol.NEAR);
  return (
    <Row>
      <TextStyles.CalloutL>
        <FormattedMessage {...messages.title} />
      </TextStyles.CalloutL>
      <GlidingView style={styles.amounts}>
        <TextStyles.CalloutL>
          <FormattedMessage {...messages.amount} values={{ amount: gasFee }} />{' '}
          <FormattedMessage {...messages.near} />
        </TextStyles.CalloutL>
        {worth && (
          <TextStyles.Footnote style={styles.worth}>
            <FormattedMessage {...messages.fiatAmount} values={{ amount: worth.toString() }} />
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
