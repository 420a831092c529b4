import { addScreenshotListener } from 'expo-screen-capture';
import type { OnScreenshot } from './types';

export const onScreenshot: OnScreenshot = (listener) => {
  const subscription = addScreenshotListener(listener);
  return () => subscription.remove();
};
