/*
 * Passes on screenshots through expo-screen-capture, and on iOS has the app switcher's picture
 * blurred.
 */
import { addScreenshotListener, enableAppSwitcherProtectionAsync } from 'expo-screen-capture';
import { OS } from '../os';
import type { CoverRecentPicture, OnScreenshot } from './types';

export const onScreenshot: OnScreenshot = (listener) => {
  const subscription = addScreenshotListener(listener);
  return () => subscription.remove();
};

const WHOLLY_BLURRED = 1;

// Android makes no such picture: see `withoutRecentPicture` in app.config.ts.
export const coverRecentPicture: CoverRecentPicture = () => {
  // Nobody waits for this, so a failure is dropped rather than left as an unhandled rejection.
  if (OS === 'ios') enableAppSwitcherProtectionAsync(WHOLLY_BLURRED).catch(() => undefined);
};
