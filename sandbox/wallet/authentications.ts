/*
 * Opens a session for whoever proves to hold a key. The proof is checked first; then the account
 * is found either by the key's entry in the chain's state or, when a signed delegate action comes
 * along, by the account that signed the addition of the key. The answer joins the user's record,
 * the new session's token and the feature flags.
 */
import { baseDecode, encodeDelegateAction, PublicKey, stringToBytes } from 'near-api-js';
import type { AccountRecord } from '../../src/shared/api/appApi';
import type { AuthenticationAnswer, AuthenticationRequest } from '../../src/shared/api/authenticationApi';
import type { KeyProof } from '../../src/shared/chain/keys';
import { rozivToken } from '../chain/contracts/rozivToken';
import { readSignedDelegate } from '../chain/relay';
import { isSignedBy, keyText } from '../chain/signatures';
import { checkNetwork } from '../near/networks';
import { Answer, fields, Refusal } from '../server/endpoint';
import { withFileHost } from '../server/withFileHost';
import type { World } from '../world/World';
import { accountRecords } from './accountRecords';
import { experiments, flags } from './config';
import { forEveryone } from './endpoints';
import { keyAddedBy } from './keyAdditions';
import { hasPassedOnboarding } from './onboardings';
import { openSession } from './sessions';
import { isFirstKey } from './wallets';

/** The holder of a key signs that key's own text. */
export function isProven({ public_key, signature }: KeyProof): boolean {
  // Malformed text makes the decoding throw; caught here, it counts as a failed proof and leads to
  // a 422 instead of a fault with status 500.
  try {
    return PublicKey.fromString(public_key).verify(stringToBytes(public_key), baseDecode(signature));
  } catch {
    // Neither a key nor a signature.
    return false;
  }
}

/**
 * Asks the chain for the key in each user's account, so a key that was removed there no longer
 * opens it. The first account that has the key decides: with full access it is returned, with less
 * the request is refused at once.
 */
export function findOwner(world: World, publicKey: string): AccountRecord {
  const { state } = world.chain.head;
  for (const user of accountRecords(world).values()) {
    const key = state.get(user.account_id)?.keys.get(publicKey);
    if (key?.permission === 'FullAccess') return user;
    if (key) throw new Refusal(403, 'key_has_no_access', 'Key has no access');
  }
  // The key of a phrase that has been changed.
  if (isFirstKey(world, publicKey)) throw new Refusal(403, 'key_has_no_access', 'Key has no access');
  throw new Refusal(404, 'account_not_found', 'Account not found');
}

/** Whoever shows that the account has signed the addition of the proven key may use the account. */
function findSender(world: World, signedDelegate: string, provenKey: string): AccountRecord {
  const signed = readSignedDelegate(signedDelegate);
  if (!signed) throw new Refusal(422, 'invalid_delegate_action');
  const { delegateAction, signature } = signed;
  const { publicKey, senderId, maxBlockHeight } = delegateAction;
  const { state, height } = world.chain.head;
  // The action must add the very key that was proven. It still counts at its last block: with a
  // maximum of 100 it passes at height 100 and is refused at 101.
  if (keyAddedBy(signed) !== provenKey || maxBlockHeight < BigInt(height)) {
    throw new Refusal(422, 'invalid_delegate_action');
  }
  // A valid signature shows only that someone holds the signing key; that the key may act for the
  // sender must come from the chain's present state.
  const isKeyOfSender = state.get(senderId)?.keys.get(keyText(publicKey))?.permission === 'FullAccess';
  if (!isKeyOfSender || !isSignedBy(publicKey, encodeDelegateAction(delegateAction), signature)) {
    throw new Refusal(403, 'invalid_signature', 'Invalid signature');
  }
  // An account can be on the chain without belonging to a user of the wallet.
  const user = accountRecords(world).get(senderId);
  if (!user) throw new Refusal(404, 'account_not_found', 'Account not found');
  return user;
}

export const authentications = [
  forEveryone('POST authentications.json', ({ world, body, origin }) => {
    const request = fields<AuthenticationRequest>(body, 'public_key', 'signature', 'network');
    checkNetwork(request.network);
    if (!isProven(request)) throw new Refusal(422, 'invalid_signature', 'Invalid signature');

    const user = request.signed_delegate_action
      ? findSender(world, request.signed_delegate_action, request.public_key)
      : findOwner(world, request.public_key);
    // The record is spread first, so the members below win over any of the same name in it.
    const data: AuthenticationAnswer['data'] = {
      ...user,
      authentication_token: openSession(world, user.account_id),
      public_key: request.public_key,
      network: request.network,
      onboarding_passed: hasPassedOnboarding(world, user.account_id),
      ft_contract_address: rozivToken.accountId,
    };
    return new Answer(data, { config: withFileHost(flags(world), origin), ...experiments });
  }),
];
