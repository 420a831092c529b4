import { deserialize, serialize } from 'borsh';
import {
  type JsonRpcProvider,
  KeyPairSigner,
  SCHEMA,
  base64Decode,
  base64Encode,
  buildDelegateAction,
  encodeSignedDelegate,
  type Action,
  type KeyPairString,
} from 'near-api-js';
import { toNearError } from 'src/shared/chain/nearError';
import type { NetworkConfig } from 'src/shared/chain/network';
import { inTime, PATIENCE } from 'src/shared/chain/patience';
import { ReadingProvider } from 'src/shared/chain/ReadingProvider';
import { exponentialBackoff } from 'src/utils/exponentialBackoff';
import type { QuoteTransaction } from './metaApi';

/** How many blocks after the last final one an action may still be carried out. */
const VALIDITY = 1000n;

/** The next nonce of an access key. All payments wait for it in one queue: a lost answer must not hold them up. */
export function getNextNonce(
  provider: Pick<JsonRpcProvider, 'viewAccessKey'>,
  accountId: string,
  publicKey: string,
): Promise<bigint> {
  const query = { accountId, publicKey, finalityQuery: { finality: 'optimistic' } } as const;
  const [nonce] = exponentialBackoff(500, 12, 1.5, async () => {
    const key = await inTime(provider.viewAccessKey(query));
    return key.nonce + 1n;
  });
  return inTime(nonce, PATIENCE).catch((error: unknown) => {
    throw toNearError(error);
  });
}

/** The form in which quotes carry actions. */
export const serializeNearAction = (action: Action): string => base64Encode(serialize(SCHEMA.Action, action));

export const deserializeNearAction = (text: string) =>
  deserialize(SCHEMA.Action, base64Decode(text)) as unknown as Action;

interface Sender {
  accountId: string;
  privateKey: string;
  network: NetworkConfig;
}

/**
 * Signs transactions for a relayer, which sends them in the user's name: one signed delegate action for each, in Borsh
 * and base64. Their nonces rise, so that the chain takes each of them once and only in this order.
 */
export async function signDelegateActions(
  transactions: readonly QuoteTransaction[],
  { accountId, privateKey, network }: Sender,
): Promise<string[]> {
  const signer = KeyPairSigner.fromSecretKey(privateKey as KeyPairString);
  const publicKey = await signer.getPublicKey();
  const provider = new ReadingProvider(network, { retries: 1 });
  try {
    const { header } = await provider.viewBlock({ finality: 'final' });
    const nonce = await getNextNonce(provider, accountId, publicKey.toString());

    const sign = async ({ receiver_id, actions }: QuoteTransaction, index: number) => {
      const { signedDelegate } = await signer.signDelegateAction(
        buildDelegateAction({
          senderId: accountId,
          receiverId: receiver_id,
          actions: actions.map(deserializeNearAction),
          nonce: nonce + BigInt(index),
          maxBlockHeight: BigInt(header.height) + VALIDITY,
          publicKey,
        }),
      );
      return base64Encode(encodeSignedDelegate(signedDelegate));
    };
    return await Promise.all(transactions.map(sign));
  } catch (error) {
    throw toNearError(error);
  }
}
