/*
 * Joins the sign-in methods and the key operations into one feature, and adds a control that
 * merges the fields it is sent into the settings for adding keys.
 */
import { fields } from '../../server/endpoint';
import { steer } from '../../server/steer';
import { keyAdditionSettings } from '../../wallet/fastAuth';
import type { Feature } from '../../world/Feature';
import { authenticationMethods, keyOperations } from './authenticationMethods';

export const security: Feature = {
  endpoints: authenticationMethods,
  control: [
    steer(
      'PATCH key_additions',
      'requests to add a key stay pending while they are held: {isHeld}',
      ({ world, body }) => Object.assign(keyAdditionSettings(world), fields(body)),
    ),
  ],
  operations: keyOperations,
};
