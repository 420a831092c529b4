import type { AuthenticationMethod } from '../../../src/Dashboard/store/security/securityApi';
import { identities } from '../../identity/identities';
import { recoveryKeyOf } from '../../mpc';
import { forUser } from '../../wallet/endpoints';
import { firstKeys } from '../../wallet/wallets';
import { daysFromNow } from '../../world/daysFromNow';
import { accountState } from '../../world/World';

/** An account begins with what it was made with: a phrase, or a Google or Apple sign-in. */
export const methodsOf = accountState((world, accountId) => {
  const methods: AuthenticationMethod[] = [];
  const created_at = daysFromNow(world, 0);

  const public_key = firstKeys(world).get(accountId);
  if (public_key) {
    const phrase = { name: 'Seed phrase', original: true, public_key, last_used_at: created_at };
    methods.push({ id: 1, type: 'seed_phrase', created_at, ...phrase });
  }
  for (const { uid, provider, email } of identities(world).values()) {
    const recovery_public_key = recoveryKeyOf(uid).getPublicKey().toString();
    if (!world.chain.head.state.get(accountId)?.keys.has(recovery_public_key)) continue;
    const type = provider as AuthenticationMethod['type'];
    methods.push({ id: methods.length + 1, type, name: email, recovery_public_key, created_at });
  }
  return methods;
});

export const authenticationMethods = [
  forUser('GET security/authentication_methods', ({ world, user }) => methodsOf(world, user.account_id)),
];
