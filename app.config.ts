import type { ExpoConfig } from 'expo/config';

const config: ExpoConfig = {
  name: 'ROZIV Wallet',
  slug: 'roziv-wallet',
  scheme: 'roziv',
  version: '1.0.0',
  orientation: 'portrait',
  userInterfaceStyle: 'dark',
  backgroundColor: '#0A051C',
  ios: { bundleIdentifier: 'com.ravovozod.roziv', buildNumber: '1' },
  android: { package: 'com.ravovozod.roziv', versionCode: 1 },
  web: { bundler: 'metro', output: 'single' },
};

export default config;
