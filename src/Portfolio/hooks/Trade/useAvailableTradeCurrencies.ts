import { useCallback, useMemo } from 'react';
import {
  getAreBalancesLoaded,
  getAvailableNearBalance,
  getCurrentBalances,
  getIsNearLoaded,
} from 'src/shared/chain/balances/balancesSelectors';
import { getTokenMetadataList } from 'src/shared/chain/tokens/tokensSelectors';
import { TokenSymbol } from 'src/shared/chain/tokens/tokensSlice';
import { featureFlag, useFeatureFlag } from 'src/shared/store/config/featureFlag';
import { useAppDispatch, useAppSelector } from 'src/shared/store/hooks';
import { getPrices } from 'src/shared/store/prices/pricesSelectors';
import { getTokensPrice } from 'src/shared/store/prices/pricesSlice';
import { BN } from 'src/utils/decimal';
import { getHumanTokenAmount } from '../../store/tokenRows';
import { getMoonpayRates } from '../../store/trade/tradeSelectors';
import { getMoonpayTokensRates } from '../../store/trade/tradeSlice';
import type { FiatCurrency, TradeToken } from '../../trade/records';
import { getLyingAmounts } from '../../trade/cover';
import { useMaximumTransferAmount } from '../Send/useTransferLimits';
import { useFiatMetadata } from './useFiatMetadata';
import { useListedCrypto } from './useListedCrypto';

/** What stays on the account to pay for transactions, in NEAR. */
const reservationFlag = featureFlag('feature_portfolio_near_balance_reservation_amount', 0.02);
const excludedFlag = featureFlag<string[]>('feature_trade_excluded_symbols', []);

/** The tokens that can be traded, with what the user has of them, and the currencies that the on-ramp takes. */
export function useAvailableTradeCurrencies() {
  const dispatch = useAppDispatch();
  const listed = useListedCrypto();
  const fiatMetadata = useFiatMetadata();
  const onRamp = useAppSelector(getMoonpayRates);
  const metadata = useAppSelector(getTokenMetadataList);
  const balances = useAppSelector(getCurrentBalances);
  const availableNear = useAppSelector(getAvailableNearBalance);
  const lying = useAppSelector(getLyingAmounts);
  const roziv = useMaximumTransferAmount(TokenSymbol.ROZIV);
  const prices = useAppSelector(getPrices);
  const reservation = useFeatureFlag(reservationFlag);
  const excluded = useFeatureFlag(excludedFlag);

  const areTokensRead = useAppSelector(getAreBalancesLoaded);
  const isNearRead = useAppSelector(getIsNearLoaded);
  const crypto = useMemo(() => {
    const getBalance = (symbol: string) => {
      const isRead = symbol === TokenSymbol.NEAR ? isNearRead : areTokensRead;
      if (!isRead || metadata[symbol]?.decimals === undefined) return '';
      const held = new BN(getHumanTokenAmount(symbol, metadata, balances, availableNear, roziv));
      const free = symbol === TokenSymbol.NEAR ? BN.max(held.minus(reservation), 0) : held;
      return free.plus(lying[symbol] ?? 0).toString();
    };
    return listed.data.flatMap((symbol): TradeToken[] => {
      const token = metadata[symbol];
      if (!token || excluded.includes(symbol)) return [];
      return [{ ...token, balance: getBalance(symbol), rates: prices[symbol.toLowerCase()] }];
    });
  }, [
    areTokensRead,
    availableNear,
    balances,
    isNearRead,
    excluded,
    listed.data,
    metadata,
    prices,
    reservation,
    roziv,
    lying,
  ]);

  const { short, fullList } = fiatMetadata.data;
  const fiat = useMemo(() => {
    const [rates = {}] = Object.values(onRamp.data);
    return Object.keys(rates).flatMap((code): FiatCurrency[] => {
      const currency = short[code.toUpperCase()];
      return currency ? [currency] : [];
    });
  }, [onRamp.data, short]);

  /** Reads all prices. */
  const load = useCallback(() => {
    void dispatch(getMoonpayTokensRates());
    void dispatch(getTokensPrice());
  }, [dispatch]);

  return {
    load,
    crypto,
    fiat,
    fiatFull: fullList,
    loading: listed.loading || fiatMetadata.loading || onRamp.loading,
    error: listed.error || fiatMetadata.error || onRamp.error,
  };
}
