/*
 * Asks through expo-tracking-transparency and passes on only whether the permission was granted.
 */
import { requestTrackingPermissionsAsync } from 'expo-tracking-transparency';
import type { RequestTrackingPermission } from './types';

export const requestTrackingPermission: RequestTrackingPermission = async () =>
  (await requestTrackingPermissionsAsync()).granted;
