import { startActivityAsync } from 'expo-intent-launcher';
import { Linking } from 'react-native';
import { OS } from '../os';
import type { OpenInbox } from './types';

/** The inbox opens beside the wallet, not within it. */
const NEW_TASK = 0x10000000;

export const openInbox: OpenInbox = async () => {
  if (OS === 'ios') return void (await Linking.openURL('message://'));
  try {
    await startActivityAsync('android.intent.action.MAIN', {
      category: 'android.intent.category.APP_EMAIL',
      flags: NEW_TASK,
    });
  } catch {
    // The package may miss the end of the first call, and refuses all that follow. A new e-mail opens the same app.
    await Linking.openURL('mailto:');
  }
};
