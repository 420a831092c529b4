import { createAsyncThunk } from '@reduxjs/toolkit';
import { device } from 'platform/device';
import { notificationSettings } from 'platform/notificationSettings';
import { OS } from 'platform/os';
import { pushMessaging } from 'platform/pushMessaging';
import { AuthorizationStatus } from 'platform/pushMessaging/types';

/** From this level on Android asks for the permission at run time. */
const RUNTIME_PERMISSION_API_LEVEL = 33;
/** From this level on every app has a notification page of its own in the settings. */
const NOTIFICATION_SETTINGS_API_LEVEL = 26;

const isGranted = (status: AuthorizationStatus) =>
  status === AuthorizationStatus.AUTHORIZED || status === AuthorizationStatus.PROVISIONAL;

/** Reads the permission without asking for it. */
export const checkUserPermission = createAsyncThunk('notifications/checkUserPermission', async () =>
  isGranted(await pushMessaging.getStatus()),
);

/** Asks for the permission, by the way that the phone offers, and runs `onGranted` when it is there. */
export const requestUserPermission = createAsyncThunk(
  'notifications/requestUserPermission',
  async (onGranted: () => void) => {
    const granted = isGranted(await askForPermission());
    if (granted) onGranted();
    return granted;
  },
);

async function askForPermission(): Promise<AuthorizationStatus> {
  if (OS === 'ios') return pushMessaging.requestPermission();
  if (
    device.apiLevel < RUNTIME_PERMISSION_API_LEVEL ||
    (await notificationSettings.requestPermission()) === 'blocked'
  ) {
    await openSettings();
  }
  return pushMessaging.getStatus();
}

const openSettings = () =>
  device.apiLevel < NOTIFICATION_SETTINGS_API_LEVEL
    ? notificationSettings.openAppSettings()
    : notificationSettings.openNotificationSettings(device.packageId);
