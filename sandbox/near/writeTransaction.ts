import { baseEncode, type Action, type Signature } from 'near-api-js';
import { permissionOf } from '../chain/accessKeys';
import type { ExecutedTransaction } from '../chain/Chain';
import { CONVERSION_GAS, GAS_PRICE } from '../chain/costs';
import { encodeValue, type ReceiptOutcome } from '../chain/Execution';
import { keyText } from '../chain/signatures';
import type { AccessKeyPermission } from '../chain/state';

const base64 = (bytes: ArrayLike<number>): string => Buffer.from(Uint8Array.from(bytes)).toString('base64');

const writeSignature = ({ ed25519Signature, secp256k1Signature }: Signature): string =>
  ed25519Signature
    ? `ed25519:${baseEncode(Uint8Array.from(ed25519Signature.data))}`
    : `secp256k1:${baseEncode(Uint8Array.from(secp256k1Signature?.data ?? []))}`;

export const writePermission = (permission: AccessKeyPermission) =>
  permission === 'FullAccess'
    ? permission
    : {
        FunctionCall: {
          allowance: permission.allowance === null ? null : String(permission.allowance),
          receiver_id: permission.receiverId,
          method_names: permission.methodNames,
        },
      };

function writeAction(action: Action): unknown {
  const { functionCall, transfer, addKey, deleteKey, signedDelegate } = action;
  if (functionCall) {
    const { methodName, args, gas, deposit } = functionCall;
    return {
      FunctionCall: {
        method_name: methodName,
        args: base64(args),
        gas: Number(gas),
        deposit: String(deposit),
      },
    };
  }
  if (transfer) return { Transfer: { deposit: String(transfer.deposit) } };
  if (addKey) {
    const permission = writePermission(permissionOf(addKey.accessKey));
    return { AddKey: { public_key: keyText(addKey.publicKey), access_key: { nonce: 0, permission } } };
  }
  if (deleteKey) return { DeleteKey: { public_key: keyText(deleteKey.publicKey) } };
  if (signedDelegate) {
    const { delegateAction, signature } = signedDelegate;
    return {
      Delegate: {
        delegate_action: {
          sender_id: delegateAction.senderId,
          receiver_id: delegateAction.receiverId,
          actions: delegateAction.actions.map(writeAction),
          nonce: Number(delegateAction.nonce),
          max_block_height: Number(delegateAction.maxBlockHeight),
          public_key: keyText(delegateAction.publicKey),
        },
        signature: writeSignature(signature),
      },
    };
  }
  return 'CreateAccount';
}

interface Outcome {
  id: string;
  executorId: string;
  logs: string[];
  children: string[];
  burntGas: bigint;
  status: ReceiptOutcome['status'];
}

/** The final outcome of a transaction, as nodes answer `send_tx` and `tx`. */
export function writeTransaction({ hash, signed, block, receipts, result }: ExecutedTransaction) {
  const { signerId, publicKey, nonce, receiverId, actions } = signed.transaction;
  const writeOutcome = ({ id, executorId, logs, children, burntGas, status }: Outcome) => ({
    id,
    block_hash: block.hash,
    proof: [],
    outcome: {
      executor_id: executorId,
      logs,
      receipt_ids: children,
      gas_burnt: Number(burntGas),
      tokens_burnt: String(burntGas * GAS_PRICE),
      status,
    },
  });
  const first = receipts[0]!.id;

  return {
    final_execution_status: 'FINAL',
    status: result.ok ? { SuccessValue: encodeValue(result.value) } : { Failure: result.failure },
    transaction: {
      hash,
      signer_id: signerId,
      public_key: keyText(publicKey),
      nonce: Number(nonce),
      receiver_id: receiverId,
      actions: actions.map(writeAction),
      signature: writeSignature(signed.signature),
    },
    transaction_outcome: writeOutcome({
      id: hash,
      executorId: signerId,
      logs: [],
      children: [first],
      burntGas: CONVERSION_GAS,
      status: { SuccessReceiptId: first },
    }),
    receipts_outcome: receipts.map((receipt) => writeOutcome({ ...receipt, executorId: receipt.receiverId })),
  };
}

/** The receipts themselves, which only `EXPERIMENTAL_tx_status` adds. */
export const writeReceipts = ({ signed, receipts }: ExecutedTransaction) =>
  receipts.map(({ id, predecessorId, receiverId, actions }) => ({
    receipt_id: id,
    predecessor_id: predecessorId,
    receiver_id: receiverId,
    receipt: {
      Action: {
        signer_id: signed.transaction.signerId,
        signer_public_key: keyText(signed.transaction.publicKey),
        gas_price: String(GAS_PRICE),
        input_data_ids: [],
        output_data_receivers: [],
        actions: actions.map(writeAction),
      },
    },
  }));
