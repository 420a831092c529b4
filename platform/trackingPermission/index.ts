/*
 * Answers yes at once, so that callers go on without any dialog.
 */
import type { RequestTrackingPermission } from './types';

export const requestTrackingPermission: RequestTrackingPermission = async () => true;
