/*
 * Passes clipboard calls on to Expo; writing drops Expo's result to fit the shared type.
 */
import { getStringAsync, hasStringAsync, setStringAsync } from 'expo-clipboard';
import type { Clipboard } from './types';

export const clipboard: Clipboard = {
  hasText: hasStringAsync,
  read: () => getStringAsync(),
  write: async (text) => void (await setStringAsync(text)),
};
