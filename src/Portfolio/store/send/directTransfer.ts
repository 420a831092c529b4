import { createApiThunk } from 'src/shared/api/apiThunk';
import { httpClient } from 'src/shared/api/httpClient';
import { path } from 'src/shared/api/path';
import { getIsWalletRegistered } from 'src/shared/chain/getIsWalletRegistered';
import { inTime } from 'src/shared/chain/patience';
import { sendNear } from 'src/shared/chain/sendNear';
import { sendToken, type SendTokenRequest } from 'src/shared/chain/sendToken';
import { TokenSymbol } from 'src/shared/chain/tokens/tokensSlice';
import { getFeesAccountAddress } from 'src/shared/store/account/accountSelectors';
import type { WalletStore } from 'src/shared/store/hooks';
import { watchSession } from 'src/shared/store/session/watchSession';
import type { Units } from 'src/utils/decimal';
import type { TransferAmount } from 'src/utils/transferAmount';
import type { TokenRow } from '../tokenRows';

export interface TransferOrder {
  receiver_account_id: string;
  /** What the recipient gets, without the fee. */
  amount: Units;
  storage_deposit: boolean;
}

export interface TransferMemos {
  memo: string;
  fee_memo: string;
}

/** Announces a transfer of Roziv. By the memos the server knows it again on the chain. */
const createTransfer = createApiThunk(
  'api/createTransfer',
  async (request: { receiverId: string; amount: Units; isWalletRegistered: boolean }) => {
    const order: TransferOrder = {
      receiver_account_id: request.receiverId,
      amount: request.amount,
      storage_deposit: !request.isWalletRegistered,
    };
    return (await httpClient.post<{ data: TransferMemos }>(path`/api/v1/transfers.json`, order)).data;
  },
);

export interface DirectTransfer extends Pick<SendTokenRequest, 'onSigned'> {
  token: Pick<TokenRow, 'symbol' | 'contractAddress'>;
  receiverId: string;
  amount: TransferAmount<Units>;
}

/** A transfer that the phone signs and sends itself, with gas paid in NEAR. */
export async function sendDirectly(
  { dispatch, getState }: WalletStore,
  { token, receiverId, amount, onSigned }: DirectTransfer,
): Promise<void> {
  if (token.symbol === TokenSymbol.NEAR) {
    return dispatch(sendNear({ receiverId, amount: amount.total, onSigned })).unwrap();
  }

  // Whoever is signed in when the answers below have come would pay. Without an answer nothing is sent, and the next
  // transfer must not wait for this one.
  const session = watchSession({ getState });

  if (token.symbol === TokenSymbol.ROZIV) {
    const isWalletRegistered = await inTime(dispatch(getIsWalletRegistered({ receiverId })).unwrap());
    session.ensureCurrent();
    const order = { receiverId, amount: amount.clear, isWalletRegistered };
    const { memo, fee_memo } = (await inTime(dispatch(createTransfer(order)).unwrap())).data;
    session.ensureCurrent();
    const feesAccount = getFeesAccountAddress(getState());
    const feeTransaction =
      feesAccount && amount.total !== amount.clear ? { receiverId: feesAccount, memo: fee_memo } : undefined;
    const transaction = { receiverId, memo };
    await dispatch(sendToken({ isWalletRegistered, amount, transaction, feeTransaction, onSigned })).unwrap();
    return;
  }

  const contractId = token.contractAddress;
  // The calls below would take Roziv in its place.
  if (!contractId) throw new Error(`${token.symbol} has no contract`);
  const isWalletRegistered = await inTime(
    dispatch(getIsWalletRegistered({ receiverId, contractId })).unwrap(),
  );
  session.ensureCurrent();
  await dispatch(
    sendToken({ isWalletRegistered, contractId, amount, transaction: { receiverId }, onSigned }),
  ).unwrap();
}
