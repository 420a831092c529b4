import type { RootState } from 'src/App/store/rootReducer';
import { analytics } from 'src/shared/analytics/analytics';
import { tradeEvent } from 'src/shared/analytics/tradeEvents';
import { FRESH } from 'src/shared/api/fresh';
import { readBalancesAgain } from 'src/shared/chain/balances/balancesSlice';
import type { TransactionRequest } from 'src/shared/chain/ChainAccount';
import { createChainThunk } from 'src/shared/chain/chainThunk';
import { ContractTransferFunction, sendToken } from 'src/shared/chain/sendToken';
import {
  getContractAddressBySymbol,
  getTokenMetadataBySymbol,
} from 'src/shared/chain/tokens/tokensSelectors';
import { TokenSymbol } from 'src/shared/chain/tokens/tokensSlice';
import type { WalletStore } from 'src/shared/store/hooks';
import { watchSession } from 'src/shared/store/session/watchSession';
import { getAmountToSend, getHumanAmount } from 'src/utils/amounts';
import { BN, type Tokens, type Units } from 'src/utils/decimal';
import { sleep } from 'src/utils/sleep';
import { orderlyPrivate } from '../store/trade/marketApi';
import { coverStorage, getUserInfo, openContract } from '../store/trade/orderlyAccount';
import { getBrokerId, getContractAddress } from '../store/trade/tradeSelectors';
import { feature_orderly_balance_polling } from './flags';
import { logOf } from './logOf';
import { getIsTrading } from './openTrades';

/** A first trade in a token can bring entries for three: what is paid, what is bought, and USDC.e between them. */
const TOKENS_OF_A_TRADE = 3;

export const getDecimals = (state: RootState, symbol: string): number => {
  const decimals = getTokenMetadataBySymbol(symbol)(state)?.decimals;
  if (decimals === undefined) throw new Error(`Token ${symbol} not found`);
  return decimals;
};

const getTokenBalance = createChainThunk(
  'chain/orderly/getTokenBalance',
  async (_, symbol: string, { state, dispatch }): Promise<Units> => {
    const { token_balances } = await dispatch(getUserInfo()).unwrap();
    return token_balances?.[getContractAddressBySymbol(symbol)(state) ?? '']?.balance ?? '0';
  },
);

/** What the exchange's contract holds of a token for the user. */
export async function readHeld({ dispatch, getState }: WalletStore, symbol: string): Promise<BN> {
  const decimals = getDecimals(getState(), symbol);
  return getHumanAmount(await dispatch(getTokenBalance(symbol)).unwrap(), decimals);
}

interface TopUp extends Pick<TransactionRequest, 'onSigned'> {
  symbol: string;
  amount: Tokens;
}

/** Moves a token of the user onto the exchange. */
export const topUp = createChainThunk(
  'chain/orderly/topUp',
  async (account, { symbol, amount, onSigned }: TopUp, { state, dispatch }): Promise<void> => {
    try {
      const units = getAmountToSend(amount, symbol, getDecimals(state, symbol));
      const contract = openContract(account, state);
      const broker_id = getBrokerId(state);
      const cost = new BN(await contract.storage_cost_of_token_balance()).times(TOKENS_OF_A_TRADE);
      await dispatch(coverStorage(cost.toString())).unwrap();
      if (symbol === TokenSymbol.NEAR) {
        await contract.user_deposit_native_token({ amount: units, broker_id }, units, onSigned);
        dispatch(readBalancesAgain());
        return;
      }
      const contractId = getContractAddressBySymbol(symbol)(state);
      // A transfer without a contract would send Roziv.
      if (!contractId) throw new Error(`Token ${symbol} not found`);
      const transfer = sendToken({
        contractId,
        isWalletRegistered: true,
        amount: { total: units, clear: units, fee: '0' },
        transaction: { receiverId: getContractAddress(state)!, broker_id },
        sendMethodName: ContractTransferFunction.TRADE,
        onSigned,
      });
      await dispatch(transfer).unwrap();
      dispatch(readBalancesAgain());
    } catch (error) {
      analytics.trackEvent(tradeEvent.ORDERLY_CONTRACT_TOP_UP_ERROR, logOf(error));
      throw error;
    }
  },
);

/**
 * Waits until both the contract and the exchange show an amount. Tells whether they did. The exchange has to show the
 * `awaited` part, too: it may hold as much for a trade that runs.
 */
export async function watchBalanceUntilMatch(
  store: WalletStore,
  symbol: string,
  amount: BN,
  awaited: BN,
): Promise<boolean> {
  const { dispatch, getState } = store;
  const session = watchSession(store);
  const { maxRetries: checks, baseDelay } = feature_orderly_balance_polling.select(getState());

  async function check(): Promise<boolean> {
    const [holdings, held] = await Promise.all([
      dispatch(orderlyPrivate.endpoints.getClientHolding.initiate(undefined, FRESH)).unwrap(),
      readHeld(store, symbol),
    ]);
    const shown = new BN(holdings[symbol]?.holding ?? 0);
    const isAlone = !getIsTrading(getState());
    return amount.lte(shown) && amount.lte(held) && (isAlone || awaited.gt(held.minus(shown)));
  }

  for (let turn = 1; turn <= checks; turn++) {
    session.ensureCurrent();
    try {
      if (await check()) return true;
    } catch (error) {
      if (turn === checks) throw error;
    }
    if (turn < checks) await sleep(baseDelay * 2 ** turn);
  }
  return false;
}
