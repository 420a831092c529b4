/*
 * Asks the sandbox at `google/page` or `apple/page`, with the request as the body.
 */
import { askStandIn } from './askStandIn';
import type { SignInOnWeb } from './types';

export const signInOnWeb: SignInOnWeb = (provider, request) => askStandIn(`${provider}/page`, request);
