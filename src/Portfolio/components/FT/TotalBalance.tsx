/*
 * Adds up the fiat value of the tokens and hands it to Balance together with a loading flag, an
 * error flag and a way to reload. The figure counts as loading until the ROZIV total, the NEAR
 * balance and the first prices are all there. Errors of prices and of the ROZIV balance lead to
 * the same reload, which asks for both again.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { useBalanceState } from 'src/Dashboard/hooks/useBalanceState';
import { useTotalRozivBalance } from 'src/Dashboard/hooks/useTotalRozivBalance';
import { getIsNearLoaded } from 'src/shared/chain/balances/balancesSelectors';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { useAppDispatch, useAppSelector } from 'src/shared/store/hooks';
import { getTokensPrice } from 'src/shared/store/prices/pricesSlice';
import { portfolioScreen } from 'src/shared/testIds';
import { sum } from 'src/utils/lists';
import { usePricesState } from '../../hooks/usePricesState';
import { useTokensData } from '../../hooks/useTokensData';
import { Balance, BalanceSize, FiatSymbol } from './Balance';

const messages = {
  title: { id: 'Portfolio.components.FT.TotalBalance.title', defaultMessage: 'Total balance - USD' },
};

/** What all of the user's tokens are worth. */
export function TotalBalance() {
  const dispatch = useAppDispatch();
  const tokens = useTokensData();
  const roziv = useTotalRozivBalance();
  const isNearLoaded = useAppSelector(getIsNearLoaded);
  const [arePricesLoading, havePricesFailed, havePricesLoaded] = usePricesState();
  const [areBalancesLoading] = useBalanceState();

  // Values of 10 and 2.5 make 12.5. If prices then fail, that sum stays and only hasError is set
  // for it; if they fail with a sum of zero, isLoading is set as well.
  const total = sum(tokens, ({ fiatValue }) => fiatValue);
  // Without any price the worth is unknown, not nothing.
  const lacksPrices = havePricesFailed && total.isZero();
  // Limited to the time before prices have first loaded, so a later refresh does not take away a
  // total that is already shown.
  const isFirstLoad = (arePricesLoading || areBalancesLoading) && !havePricesLoaded;

  // Starts both requests side by side and waits for neither; their progress comes back through the
  // hooks above.
  const reload = () => {
    void roziv.reload();
    void dispatch(getTokensPrice());
  };

  return (
    <View>
      <TextStyles.BodyM style={styles.title} testID={portfolioScreen.balanceTitle}>
        <FormattedMessage {...messages.title} />
      </TextStyles.BodyM>
      <Balance
        value={total.toString()}
        currency={FiatSymbol.USD}
        size={BalanceSize.MEDIUM}
        isLoading={roziv.total === undefined || !isNearLoaded || isFirstLoad || lacksPrices}
        hasError={havePricesFailed || roziv.hasError}
        onReload={reload}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  title: { marginBottom: rem(6), color: Colors.white60 },
});
