import * as Application from 'expo-application';
import * as ExpoDevice from 'expo-device';
import { OS } from '../os';
import type { Device } from './types';

async function getUniqueId(): Promise<string> {
  const id = OS === 'ios' ? await Application.getIosIdForVendorAsync() : Application.getAndroidId();
  if (!id) throw new Error('The phone gives no device id');
  return id;
}

export const device: Device = {
  brand: ExpoDevice.brand ?? '',
  model: ExpoDevice.modelId ?? ExpoDevice.modelName ?? '',
  systemName: ExpoDevice.osName ?? '',
  systemVersion: ExpoDevice.osVersion ?? '',
  apiLevel: ExpoDevice.platformApiLevel ?? 0,
  totalMemory: ExpoDevice.totalMemory ?? 0,
  appVersion: Application.nativeApplicationVersion ?? '',
  buildNumber: Application.nativeBuildVersion ?? '',
  packageId: Application.applicationId ?? '',
  getUniqueId,
};
