import { memo } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { Button, ButtonColor, TextStyles, rem } from 'src/shared/design';
import { useDeserialization } from 'src/shared/relayer/deserialization';
import { useMetaTransactions } from 'src/shared/relayer/useMetaTransactions';
import { getHumanAmount } from 'src/utils/amounts';
import { Swipeable } from '../../Swipeable/Swipeable';
import type { QuoteViewProps } from '../types';
import { BALANCE_DECIMAL_PLACES, useBalances } from '../useBalances';

export const QuoteView = memo(function QuoteView({
  quote,
  loading = false,
  configs,
  onSwipe,
  onCancel,
}: QuoteViewProps) {
  const { pending } = useMetaTransactions();
  const { isAvailableForQuote } = useBalances(BALANCE_DECIMAL_PLACES, configs);
  const { deserializeGasAmount, deserializeTotalAmount } = useDeserialization();
  const gas = deserializeGasAmount(quote.id, quote.transactions);
  const total = deserializeTotalAmount(quote.transactions);

  return (
    <View style={styles.quote} testID="purchaseDrawerFooter">
      <TextStyles.BodyM testID="rozivAmount">{getHumanAmount(total).toString()}</TextStyles.BodyM>
      {pending.transaction ? (
        <Button color={ButtonColor.SEMIWHITE} loading={loading} disabled={loading} onPress={onCancel}>
          <FormattedMessage
            id="shared.ui.FeeableAction.Quote.Action.index.cancel"
            defaultMessage="Cancel pending transaction"
          />
        </Button>
      ) : (
        !loading &&
        isAvailableForQuote(quote) && (
          <Swipeable
            testID="metaSwipeable"
            disabled={configs?.isInactive?.({ gas, total })}
            onSwipe={onSwipe}
          >
            {configs?.renderActive?.({ gas, total }) ?? (
              <FormattedMessage
                id="shared.ui.FeeableAction.Quote.Action.index.total"
                defaultMessage="Swipe to proceed"
              />
            )}
          </Swipeable>
        )
      )}
    </View>
  );
});

const styles = StyleSheet.create({ quote: { padding: rem(16), gap: rem(16) } });
