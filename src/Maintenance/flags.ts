import { featureFlag } from 'src/shared/store/config/featureFlag';

interface Notice {
  title?: string;
  message?: string;
}

/** Any value, whatever it says, closes the app for maintenance. */
export const feature_crypto_maintenance_screen = featureFlag<Notice>('feature_crypto_maintenance_screen');
export const feature_crypto_maintenance_toast = featureFlag<Notice & { routes?: string[] }>(
  'feature_crypto_maintenance_toast',
);
