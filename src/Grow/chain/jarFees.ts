/*
 * Builds and pays the fees for jar operations. Creating a jar puts the fee call from here into its
 * own transaction, while restaking and withdrawing pay afterwards through a separate one. Both
 * ways use the same memo format and the same transfer call, and the gas limits come from a feature
 * flag with defaults.
 */
import type { RootState } from 'src/App/store/rootReducer';
import { event } from 'src/shared/analytics/growEvents';
import type { ChainAccount, FunctionCall } from 'src/shared/chain/ChainAccount';
import { getRozivTokenContractId } from 'src/shared/chain/rozivNetwork/rozivNetworkSelectors';
import { ContractTransferFunction, transferCall } from 'src/shared/chain/sendToken';
import { trackSendTokenErrorAnalytics } from 'src/shared/errors/handleError';
import { getFeesAccountAddress } from 'src/shared/store/account/accountSelectors';
import { featureFlag } from 'src/shared/store/config/featureFlag';
import { BN, type Units } from 'src/utils/decimal';

/** Making a jar, refilling it, emptying it. */
export type JarAction = 'stake' | 'restake' | 'unstake';

/** In TGas. */
export const getJarsGasLimitConfig = featureFlag('feature_jars_gas_limit_config', {
  create: 32,
  restake: 32,
  withdraw: 32,
}).select;

/**
 * Names the operation and the payer, for example "jars.restake_fee(alice)" for the account alice.
 */
export const createJarsFeeMemo = (action: JarAction, accountId: string) => `jars.${action}_fee(${accountId})`;

/**
 * Only describes the call and sends nothing, so it can join other calls in one transaction.
 */
export const createJarsSendFeeAction = (receiverId: string, amount: Units, memo: string): FunctionCall =>
  transferCall(ContractTransferFunction.SEND, amount, { receiverId, memo });

/** Pays the fee of an operation that is done already, and therefore never fails. */
export async function sendJarsFee(
  state: RootState,
  account: ChainAccount,
  fee: Units,
  memo: string,
  jarAction: Exclude<JarAction, 'stake'>,
  jarIndex: number,
): Promise<void> {
  // Without a fee no transaction is sent. The fee is a string of units, so it is compared as a big
  // number: "0" ends here, "1" goes on.
  if (!new BN(fee).gt(0)) return;
  try {
    // The await keeps a rejection inside this try. Returning the bare promise would pass it on to
    // the caller, whose restake or withdrawal has already gone through. The transaction goes to
    // the token contract, and the fees account is the receiver named in the call.
    await account.signAndSendTransaction({
      receiverId: getRozivTokenContractId(state),
      calls: [createJarsSendFeeAction(getFeesAccountAddress(state)!, fee, memo)],
    });
  } catch (error) {
    // Tells which operation and which jar the unpaid fee belongs to. After the report the function
    // resolves normally, so the caller still returns the contract's answer.
    const additionalParams = { jar_action: jarAction, jar_index: jarIndex };
    trackSendTokenErrorAnalytics({ event: event.JAR_SEND_FEE_FAILED, error, additionalParams });
  }
}
