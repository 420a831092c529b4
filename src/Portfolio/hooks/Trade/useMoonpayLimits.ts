import { tradeApi } from '../../store/trade/marketApi';
import { PaymentMethodType } from '../../trade/records';

/** How much of a token the on-ramp sells for a currency. */
export function useMoonpayLimits(token?: string, fiat?: string, type?: PaymentMethodType) {
  const isKnown = token !== undefined && fiat !== undefined && type === PaymentMethodType.FIAT;
  const { currentData, isFetching } = tradeApi.useGetMoonpayLimitsQuery(
    { token: token ?? '', fiat: fiat ?? '' },
    { skip: !isKnown },
  );
  return { moonpayLimits: isKnown ? currentData : undefined, loading: isKnown && isFetching };
}
