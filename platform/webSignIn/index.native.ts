/*
 * Signs the user in on the provider's own page, in a browser session. The provider's fixed query
 * is joined with the caller's nonce and state, the session lasts until a redirect to ANSWER_LINK,
 * and the answer is read out of that link. Comparing the returned state with the one sent is left
 * to the caller.
 */
import { openAuthSessionAsync } from 'expo-web-browser';
import { buildSettings } from '../buildSettings';
import { ANSWER_LINK, type SignInOnWeb } from './types';

const { googleClientId, appleServiceId, redirectUrl } = buildSettings.socialSignIn;

const pages = {
  google: {
    url: 'https://accounts.google.com/o/oauth2/v2/auth',
    query: {
      client_id: googleClientId,
      response_type: 'id_token',
      scope: 'openid email profile',
      // Otherwise it answers by itself with the account that the phone's browser knows.
      prompt: 'select_account',
    },
  },
  apple: {
    url: 'https://appleid.apple.com/auth/authorize',
    query: {
      client_id: appleServiceId,
      response_type: 'code id_token',
      response_mode: 'form_post',
      scope: 'name email',
    },
  },
};

export const signInOnWeb: SignInOnWeb = async (provider, request) => {
  const { url, query } = pages[provider];
  // The provider returns to redirectUrl, not to ANSWER_LINK, which only ends the session.
  const parameters = new URLSearchParams({ ...query, ...request, redirect_uri: redirectUrl });
  const result = await openAuthSessionAsync(`${url}?${parameters}`, ANSWER_LINK);
  if (result.type !== 'success') return null;
  const answer = new URLSearchParams(result.url.replace(/^[^?#]*[?#]?/, ''));
  const error = answer.get('error');
  // Both codes mean that the user declined, which counts as leaving the page and not as a failure.
  if (error === 'access_denied' || error === 'user_cancelled_authorize') return null;
  if (error) throw new Error(`The sign-in page answered "${error}"`);
  return { id_token: answer.get('id_token') ?? undefined, state: answer.get('state') ?? undefined };
};
