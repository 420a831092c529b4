/*
 * Passes on Expo's own function, so its rejections reach the caller unchanged.
 */
import { getInstallReferrerAsync } from 'expo-application';
import type { GetInstallReferrer } from './types';

export const getInstallReferrer: GetInstallReferrer = getInstallReferrerAsync;
