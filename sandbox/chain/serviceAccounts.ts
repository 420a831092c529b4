import {
  baseDecode,
  baseEncode,
  createTransaction,
  encodeTransaction,
  KeyPairEd25519,
  Signature,
  SignedTransaction,
  type Action,
} from 'near-api-js';
import type { Chain, ExecutedTransaction } from './Chain';
import { sha256 } from './signatures';

/** The maker's accounts on the chain. Contracts live at addresses of their own, beside their code. */
export const serviceAccounts = {
  ai: 'ai.roziv.near',
  chainKeys: 'chain-keys.roziv.near',
  fees: 'fees.roziv.near',
  hero: 'hero.roziv.near',
  learn: 'learn.roziv.near',
  polls: 'polls.roziv.near',
  relayer: 'relayer.roziv.near',
  rewards: 'rewards.roziv.near',
  spin: 'spin.roziv.near',
  trivia: 'trivia.roziv.near',
};

/** Opens all of them. It exists in this sandbox only. */
export const serviceKey = new KeyPairEd25519(
  baseEncode(sha256('Key of the service accounts of the sandbox')),
);

/**
 * Sends a transaction from one of the maker's accounts: a reward that is paid out, an action that is relayed. With the key
 * of a user's phrase it is what another phone of theirs sends.
 */
export function sendAs(
  chain: Chain,
  accountId: string,
  receiverId: string,
  actions: Action[],
  key = serviceKey,
): ExecutedTransaction {
  const { hash, state } = chain.head;
  const publicKey = key.getPublicKey();
  const { nonce } = state.get(accountId)!.keys.get(publicKey.toString())!;
  const transaction = createTransaction(
    accountId,
    publicKey,
    receiverId,
    nonce + 1n,
    actions,
    baseDecode(hash),
  );
  const { signature } = key.sign(sha256(encodeTransaction(transaction)));
  return chain.send(
    new SignedTransaction({
      transaction,
      signature: new Signature({ keyType: publicKey.keyType, data: signature }),
    }),
  );
}
