import { baseEncode, SignedTransaction } from 'near-api-js';
import type { Block } from '../chain/Chain';
import { GAS_PRICE } from '../chain/costs';
import { InvalidTransaction } from '../chain/failures';
import { keyText } from '../chain/signatures';
import { STORAGE_PRICE_PER_BYTE } from '../chain/state';
import type { World } from '../world/World';
import { newestBlock } from './nodes';
import { query, type QueryParams } from './query';
import { refusedTransaction, unknownBlock, unknownMethod, unknownTransaction, unreadable } from './rpcErrors';
import { writeReceipts, writeTransaction } from './writeTransaction';

interface Params extends QueryParams {
  block_id?: number | string | null;
  finality?: string;
  signed_tx_base64: string;
  wait_until?: string;
  tx_hash: string;
}

type Method = (world: World, params: Params, network: string) => unknown;

const PROTOCOL_VERSION = 80;

/** A node tells only of blocks that it knows. */
function blockFor(world: World, { block_id, finality }: Params): Block {
  const newest = newestBlock(world, finality);
  if (block_id === undefined || block_id === null) return newest;
  const block = world.chain.findBlock(block_id);
  if (!block || block.height > newest.height) throw unknownBlock(block_id);
  return block;
}

/** A node judges by what it knows: one that lags behind refuses new keys, and calls a block expired that it has yet to see. */
function checkByNode(world: World, { transaction }: SignedTransaction): void {
  const node = newestBlock(world);
  const { signerId, publicKey, blockHash } = transaction;
  const named = world.chain.findBlock(baseEncode(Uint8Array.from(blockHash)));
  if (named && named.height > node.height) throw new InvalidTransaction('Expired');
  const key = keyText(publicKey);
  const hasKey = ({ state }: Block) => state.get(signerId)?.keys.has(key);
  if (hasKey(world.chain.head) && !hasKey(node)) {
    const details = { account_id: signerId, public_key: key };
    throw new InvalidTransaction({ InvalidAccessKeyError: { AccessKeyNotFound: details } });
  }
}

function send(world: World, { signed_tx_base64 }: Params) {
  let signed: SignedTransaction;
  try {
    signed = SignedTransaction.decode(Buffer.from(signed_tx_base64, 'base64'));
  } catch (error) {
    throw unreadable(`Failed to decode transaction: ${(error as Error).message}`);
  }
  try {
    checkByNode(world, signed);
    return world.chain.send(signed);
  } catch (error) {
    throw error instanceof InvalidTransaction ? refusedTransaction(error) : error;
  }
}

function find(world: World, { tx_hash }: Params) {
  const transaction = world.chain.findTransaction(tx_hash);
  if (!transaction || transaction.block.height > newestBlock(world).height) throw unknownTransaction(tx_hash);
  return transaction;
}

const methods: Record<string, Method> = {
  query: (world, params) => query(world, params, blockFor(world, params)),

  block(world, params) {
    const { height, hash, previousHash, time } = blockFor(world, params);
    const header = {
      height,
      hash,
      prev_hash: previousHash,
      timestamp: time * 1_000_000,
      timestamp_nanosec: `${time}000000`,
      gas_price: String(GAS_PRICE),
      latest_protocol_version: PROTOCOL_VERSION,
    };
    return { author: 'sandbox.near', header, chunks: [] };
  },

  gas_price: () => ({ gas_price: String(GAS_PRICE) }),

  status(world, _params, network) {
    const { height, hash, time } = newestBlock(world);
    return {
      chain_id: network,
      protocol_version: PROTOCOL_VERSION,
      latest_protocol_version: PROTOCOL_VERSION,
      version: { version: 'sandbox', build: 'sandbox' },
      validators: [],
      sync_info: {
        latest_block_hash: hash,
        latest_block_height: height,
        latest_block_time: new Date(time).toISOString(),
        syncing: false,
      },
    };
  },

  EXPERIMENTAL_protocol_config: (_world, _params, network) => ({
    chain_id: network,
    protocol_version: PROTOCOL_VERSION,
    runtime_config: { storage_amount_per_byte: String(STORAGE_PRICE_PER_BYTE) },
  }),

  send_tx(world, params) {
    const transaction = send(world, params);
    return params.wait_until === 'NONE' ? { final_execution_status: 'NONE' } : writeTransaction(transaction);
  },
  broadcast_tx_commit: (world, params) => writeTransaction(send(world, params)),
  broadcast_tx_async: (world, params) => send(world, params).hash,

  tx: (world, params) => writeTransaction(find(world, params)),
  EXPERIMENTAL_tx_status(world, params) {
    const transaction = find(world, params);
    return { ...writeTransaction(transaction), receipts: writeReceipts(transaction) };
  },
};

/** Names for the parameters of methods that may be called with a list. */
const PARAMETER_LISTS: Record<string, string[]> = {
  block: ['block_id'],
  broadcast_tx_commit: ['signed_tx_base64'],
  broadcast_tx_async: ['signed_tx_base64'],
  tx: ['tx_hash', 'sender_account_id'],
  EXPERIMENTAL_tx_status: ['tx_hash', 'sender_account_id'],
};

export function callMethod(world: World, network: string, name: string, params: unknown): unknown {
  const method = Object.hasOwn(methods, name) && methods[name];
  if (!method) throw unknownMethod(name);
  const named = Array.isArray(params)
    ? Object.fromEntries((PARAMETER_LISTS[name] ?? []).map((key, index) => [key, params[index]]))
    : params;
  return method(world, (named ?? {}) as Params, network);
}
