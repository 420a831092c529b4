import type { Block } from '../chain/Chain';
import { CallFailure } from '../chain/failures';
import { hashText } from '../chain/signatures';
import { storageUsage, type AccessKey } from '../chain/state';
import type { World } from '../world/World';
import { nodes } from './nodes';
import { unknownAccount, unknownKey, unreadable } from './rpcErrors';
import { writePermission } from './writeTransaction';

export interface QueryParams {
  request_type: string;
  account_id: string;
  public_key: string;
  method_name: string;
  args_base64: string;
}

type Query = (world: World, params: QueryParams, block: Block) => object;

const NO_CODE = '1'.repeat(32);

const writeKey = ({ nonce, permission }: AccessKey) => ({
  nonce: Number(nonce),
  permission: writePermission(permission),
});

const queries: Record<string, Query> = {
  view_account(_world, { account_id }, block) {
    const account = block.state.get(account_id);
    if (!account) throw unknownAccount(account_id, block);
    return {
      amount: String(account.amount),
      locked: String(account.locked),
      code_hash: 'contractState' in account ? hashText(account_id) : NO_CODE,
      storage_usage: storageUsage(account),
      storage_paid_at: 0,
    };
  },

  view_access_key(world, { account_id, public_key }, block) {
    const key = block.state.get(account_id)?.keys.get(public_key);
    if (key) return writeKey(key);
    if (nodes(world).missingKeyAs === 'error') throw unknownKey(public_key, block);
    return { error: `access key ${public_key} does not exist while viewing`, logs: [] };
  },

  view_access_key_list(_world, { account_id }, block) {
    const keys = [...(block.state.get(account_id)?.keys ?? [])];
    return { keys: keys.map(([public_key, key]) => ({ public_key, access_key: writeKey(key) })) };
  },

  call_function({ chain }, { account_id, method_name, args_base64 }, block) {
    if (!block.state.get(account_id)) throw unknownAccount(account_id, block);
    try {
      const value = chain.view(account_id, method_name, Buffer.from(args_base64, 'base64'), block);
      return { result: [...Buffer.from(JSON.stringify(value) ?? '')], logs: [] };
    } catch (error) {
      if (!(error instanceof CallFailure)) throw error;
      return { error: `wasm execution failed with error: ${error.viewText}`, logs: [] };
    }
  },
};

export function query(world: World, params: QueryParams, block: Block): object {
  const answer = Object.hasOwn(queries, params.request_type) && queries[params.request_type];
  if (!answer) throw unreadable(`unknown request type ${params.request_type}`);
  return { ...answer(world, params, block), block_height: block.height, block_hash: block.hash };
}
