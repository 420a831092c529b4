import { useEffect, useMemo, useState } from 'react';
import { getIsWalletRegistered } from 'src/shared/chain/getIsWalletRegistered';
import { getContractAddressBySymbol } from 'src/shared/chain/tokens/tokensSelectors';
import { TokenSymbol } from 'src/shared/chain/tokens/tokensSlice';
import { featureFlag, useFeatureFlag } from 'src/shared/store/config/featureFlag';
import { useAppDispatch, useAppSelector } from 'src/shared/store/hooks';
import { getAccountId } from 'src/shared/store/session/sessionSelectors';
import { BN } from 'src/utils/decimal';
import { sum } from 'src/utils/lists';
import { getIsNearLow, type RegistrationStep } from '../../trade/registration';
import { getRegistrationLowerThresholdAmount } from '../../store/trade/tradeSelectors';
import { useToken } from '../useTokensData';

const multiplierFlag = featureFlag('feature_trade_pessimistic_gas_multiplier', 1.4);

/** What each action costs on the network, in NEAR. */
const COSTS: Record<string, number> = {
  user_deposit_native_token: 0.00077,
  ft_transfer_call: 0.001977,
  user_request_withdraw: 0.000893,
  ft_transfer: 0.00064,
  storage_deposit: 0.0013,
  DEPOSIT_ACCOUNT: 0.01843,
  REVOKE_ACCESS_KEY: 0.00054,
  ANNOUNCE_ACCESS_KEY: 0.01555,
  ANNOUNCE_TRADING_KEY: 0.01552,
};

/** Whether the user has too little NEAR to register for trading. */
export const useInsufficientNearBalance = () => ({
  isLower: useAppSelector(getIsNearLow),
  minThreshold: useAppSelector(getRegistrationLowerThresholdAmount),
});

/** Counts as not registered until the chain has answered. */
function useIsRegistered(symbol: string): boolean {
  const dispatch = useAppDispatch();
  const contractId = useAppSelector(getContractAddressBySymbol(symbol));
  const receiverId = useAppSelector(getAccountId);
  const [registered, setRegistered] = useState<string>();
  useEffect(() => {
    if (!receiverId || symbol === TokenSymbol.NEAR) return;
    dispatch(getIsWalletRegistered({ receiverId, contractId }))
      .unwrap()
      .then((isRegistered) => isRegistered && setRegistered(contractId))
      .catch(() => undefined);
  }, [contractId, dispatch, receiverId, symbol]);
  return symbol === TokenSymbol.NEAR || (contractId !== undefined && registered === contractId);
}

/** What the network will take for a trade and for what comes before it: never too little. */
export function useGasAmount(
  purchaseSymbol: string,
  paymentSymbol: string,
  registrationSteps: { step: RegistrationStep }[],
) {
  const near = useToken(TokenSymbol.NEAR);
  const multiplier = useFeatureFlag(multiplierFlag);
  const isPurchaseRegistered = useIsRegistered(purchaseSymbol);
  const isUsdcRegistered = useIsRegistered(TokenSymbol.USDC);
  const price = near?.fiatPrice ?? 0;

  const actions = [
    paymentSymbol === TokenSymbol.NEAR ? 'user_deposit_native_token' : 'ft_transfer_call',
    'user_request_withdraw',
    'user_request_withdraw',
    'ft_transfer',
    ...(isPurchaseRegistered ? [] : ['storage_deposit']),
    ...(isUsdcRegistered ? [] : ['storage_deposit']),
    ...registrationSteps.map(({ step }) => step),
  ];
  const amount = sum(actions, (action) => COSTS[action] ?? 0)
    .times(multiplier)
    .toNumber();
  return useMemo(
    () => ({ symbol: TokenSymbol.NEAR, amount, price: new BN(amount).times(price).toNumber() }),
    [amount, price],
  );
}
