import { deserialize } from 'borsh';
import { actions, SCHEMA, type SignedDelegate } from 'near-api-js';
import type { Chain } from './Chain';
import { sendAs, serviceAccounts } from './serviceAccounts';
import { sum } from './sum';

/** Reads a signed delegate action from its Borsh form in base64; nothing when it isn't one. */
export function readSignedDelegate(base64: string): SignedDelegate | undefined {
  try {
    return deserialize(SCHEMA.SignedDelegate, Buffer.from(base64, 'base64')) as unknown as SignedDelegate;
  } catch {
    return undefined;
  }
}

/**
 * Puts a user's signed action on the chain, at the relayer's cost. The transaction itself succeeds even when the
 * action fails: how that ended stands in the receipts. NEAR that the user sends is taken from the user at once.
 */
export function relay(chain: Chain, signed: SignedDelegate) {
  const { senderId, actions: ordered } = signed.delegateAction;
  const sent = sum(ordered.map(({ transfer }) => transfer?.deposit ?? 0n));
  const charge = (amount: bigint) =>
    chain.change((state) => {
      state.get(senderId)!.amount -= amount;
      state.get(serviceAccounts.relayer)!.amount += amount;
    });
  if (sent > 0n) charge(sent);
  const { receipts, hash } = sendAs(chain, serviceAccounts.relayer, senderId, [
    actions.signedDelegate(signed),
  ]);
  const failed = receipts.find(({ status }) => 'Failure' in status);
  if (failed && sent > 0n) charge(-sent);
  return { hash, receipts, failed };
}
