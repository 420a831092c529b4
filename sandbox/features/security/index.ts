import type { Feature } from '../../world/Feature';
import { authenticationMethods } from './authenticationMethods';

export const security: Feature = {
  endpoints: authenticationMethods,
};
