/*
 * Lays the settings from the Expo config's extras over the defaults for a fixed server.
 */
import Constants from 'expo-constants';
import type { BuildSettings } from './types';
import { withDefaults } from './withDefaults';

export const buildSettings: BuildSettings = withDefaults(
  'https://api.roziv.example',
  Constants.expoConfig?.extra,
);
