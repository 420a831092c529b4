import { randomUUID } from 'node:crypto';
import type { AddKeyRequest, AddKeyState, FastAuthAccount } from '../../src/shared/api/authenticationApi';
import { readSignedDelegate, relay } from '../chain/relay';
import { fields, Refusal } from '../server/endpoint';
import { worldState } from '../world/World';
import { findUser } from './accountRecords';
import { forEveryone } from './endpoints';
import { holdsFirstPhrase } from './wallets';

const keyAdditions = worldState(() => new Map<string, AddKeyState>());

export const fastAuth = [
  forEveryone('GET fast_auth/accounts/:username.json', ({ world, parts }): FastAuthAccount => {
    const user = findUser(world, parts.username);
    return {
      user_exists: Boolean(user),
      account_exists: Boolean(user && world.chain.head.state.has(user.account_id)),
      account_fast_auth: false,
      account_original_seed_phrase_active: Boolean(user && holdsFirstPhrase(world, user.account_id)),
    };
  }),

  forEveryone('POST fast_auth/keys.json', ({ world, body }) => {
    const request = fields<AddKeyRequest>(body, 'signed_delegate_action', 'account_id', 'network');
    const signed = readSignedDelegate(request.signed_delegate_action);
    if (signed?.delegateAction.senderId !== request.account_id)
      throw new Refusal(422, 'invalid_delegate_action');
    const id = randomUUID();
    keyAdditions(world).set(id, relay(world.chain, signed).failed ? 'failed' : 'completed');
    return { id };
  }),

  forEveryone('GET fast_auth/keys/:id.json', ({ world, parts }) => {
    const state = keyAdditions(world).get(parts.id);
    if (!state) throw new Refusal(404, 'not_found');
    return { state };
  }),
];
