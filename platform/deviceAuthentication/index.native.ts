import {
  authenticateAsync,
  getEnrolledLevelAsync,
  supportedAuthenticationTypesAsync,
} from 'expo-local-authentication';
import type { DeviceAuthentication, DeviceSecurityLevel } from './types';

export const deviceAuthentication: DeviceAuthentication = {
  getEnrolledLevel: async () => (await getEnrolledLevelAsync()) as DeviceSecurityLevel,
  getSupportedTypes: supportedAuthenticationTypesAsync,
  authenticate: async (promptMessage) =>
    (await authenticateAsync({ promptMessage, requireConfirmation: false })).success,
};
