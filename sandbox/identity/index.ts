import { endpoint, fields, Refusal } from '../server/endpoint';
import { bare, type Service } from '../server/service';
import { findByRefreshToken, findIdentity, issueTokens } from './identities';

/** The provider that turns a Google or Apple sign-in into identity tokens. The credential is an e-mail address. */
export const identityProvider: Service = {
  base: '/identity/',
  format: bare,
  endpoints: [
    endpoint('POST sign_in', ({ world, body }) => {
      const { provider, credential } = fields<Record<string, string>>(body, 'provider', 'credential');
      const identity = findIdentity(world, provider!, credential!);
      return { uid: identity.uid, email: identity.email, ...issueTokens(world, identity) };
    }),
    endpoint('POST token', ({ world, body }) => {
      const { refresh_token } = fields<{ refresh_token: string }>(body, 'refresh_token');
      const identity = findByRefreshToken(world, refresh_token);
      if (!identity) throw new Refusal(401, 'invalid_refresh_token');
      return issueTokens(world, identity);
    }),
  ],
};
