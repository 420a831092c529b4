/*
 * Opens Apple's sign-in dialog through Expo and tells whether Apple sign-in can be offered.
 */
import { AppleAuthenticationScope, signInAsync } from 'expo-apple-authentication';
import { buildSettings } from '../buildSettings';
import { OS } from '../os';
import type { ShowAppleDialog } from './types';

/**
 * Outside iOS it takes a service id in the build settings.
 */
export const isAppleSignInSupported: boolean =
  OS === 'ios' || buildSettings.socialSignIn.appleServiceId !== '';

export const showAppleDialog: ShowAppleDialog = (nonce) =>
  signInAsync({
    nonce,
    requestedScopes: [AppleAuthenticationScope.EMAIL, AppleAuthenticationScope.FULL_NAME],
  });
