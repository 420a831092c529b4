import type { RootState } from 'src/App/store/rootReducer';
import { getAccountId } from 'src/shared/store/session/sessionSelectors';
import { HttpMethod, hashRequest } from './hashRequest';
import { getOrderlyAccessKeys } from './orderlyKeys';

export const FORM_TYPE = 'application/x-www-form-urlencoded';

/** A read of the user's account at the exchange, signed. `data` travels beside the signature. */
export async function signRequestForOrderly(data: unknown, state: RootState, path: string) {
  const { orderlyAccessKey, orderlyPublicKey } = await getOrderlyAccessKeys();
  if (!orderlyAccessKey) throw new Error('No orderly access key provided');
  const timestamp = Date.now();
  return {
    headers: {
      'Content-Type': FORM_TYPE,
      'orderly-timestamp': timestamp,
      'orderly-account-id': getAccountId(state),
      'orderly-key': orderlyPublicKey,
      'orderly-signature': hashRequest({
        request: { method: HttpMethod.GET, path },
        timestamp,
        privateAccess: orderlyAccessKey,
      }),
    },
    body: data,
  };
}
