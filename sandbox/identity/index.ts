/*
 * Serves sign-in, deletion and token refresh, along with the phone dialogs that produce the
 * credentials. A credential goes from a dialog to sign_in, which answers with an identity token
 * and a refresh token; delete takes the first, token takes the second and issues a new pair.
 */
import { sha256 } from '../chain/signatures';
import { endpoint, fields, Refusal } from '../server/endpoint';
import { bare, type Service } from '../server/service';
import { dialogs } from './dialogs';
import { findByRefreshToken, findIdentity, forgetIdentity, identityOf, issueTokens } from './identities';

/** The provider that turns a Google or Apple sign-in into identity tokens. The credential is an e-mail address. */
export const identityProvider: Service = {
  base: '/identity/',
  format: bare,
  endpoints: [
    ...dialogs,
    endpoint('POST sign_in', ({ world, body }) => {
      const {
        provider,
        credential,
        nonce = '',
      } = fields<Record<string, string>>(body, 'provider', 'credential');
      const [email, nonceHash] = credential!.split(' ');
      // The credential carries the hash and the request the nonce itself, so the nonce is hashed
      // here to compare them. With an address alone, nonceHash is undefined and nothing is
      // compared.
      if (nonceHash && nonceHash !== Buffer.from(sha256(nonce)).toString('hex')) {
        throw new Refusal(401, 'invalid_nonce');
      }
      const identity = findIdentity(world, provider!, email!);
      return { uid: identity.uid, email: identity.email, ...issueTokens(world, identity) };
    }),
    endpoint('POST delete', ({ world, body }) => {
      // identityOf throws first on an unknown or expired token, so nothing is deleted then.
      forgetIdentity(world, identityOf(world, fields<{ id_token: string }>(body, 'id_token').id_token));
      return {};
    }),
    endpoint('POST token', ({ world, body }) => {
      const { refresh_token } = fields<{ refresh_token: string }>(body, 'refresh_token');
      const identity = findByRefreshToken(world, refresh_token);
      if (!identity) throw new Refusal(401, 'invalid_refresh_token');
      return issueTokens(world, identity);
    }),
  ],
};
