import { endpoint, fields } from '../../server/endpoint';
import { keyAdditionSettings } from '../../wallet/fastAuth';
import type { Feature } from '../../world/Feature';
import { authenticationMethods, keyOperations } from './authenticationMethods';

export const security: Feature = {
  endpoints: authenticationMethods,
  control: [
    endpoint('PATCH key_additions', ({ world, body }) =>
      Object.assign(keyAdditionSettings(world), fields(body)),
    ),
  ],
  operations: keyOperations,
};
