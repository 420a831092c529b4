import { endpoint, fields } from '../server/endpoint';
import { bare, type Service } from '../server/service';
import { callMethod } from './methods';
import { checkNetwork } from './networks';
import { RpcError } from './rpcErrors';

interface Call {
  id: unknown;
  method: string;
  params: unknown;
}

/** "query call_function ft_balance_of", for the request log. */
function subject(body: unknown): string {
  const { method, params } = fields<Call>(body);
  const { request_type, method_name } = fields<{ request_type?: string; method_name?: string }>(params);
  return [method, request_type, method_name].filter(Boolean).join(' ');
}

/** The chain as its JSON-RPC nodes show it. Both networks lead to the same chain and differ in name only. */
export const nearNode: Service = {
  base: '/near/',
  format: bare,
  subject,
  endpoints: [
    endpoint('POST :network', ({ world, parts, body }) => {
      checkNetwork(parts.network);
      const { id, method, params } = fields<Call>(body, 'method');
      try {
        return { jsonrpc: '2.0', id, result: callMethod(world, parts.network, method, params) };
      } catch (error) {
        if (error instanceof RpcError) return { jsonrpc: '2.0', id, error: error.details };
        throw error;
      }
    }),
  ],
};
