import { loadAsync } from 'expo-font';
import type { FontFamily, InstallFonts } from './types';

export const installFonts: InstallFonts = () =>
  loadAsync({
    'Inter-Regular': require('assets/fonts/Inter-Regular.ttf'),
    'Inter-Medium': require('assets/fonts/Inter-Medium.ttf'),
    'Inter-Bold': require('assets/fonts/Inter-Bold.ttf'),
    'Inter-ExtraBold': require('assets/fonts/Inter-ExtraBold.ttf'),
    'Inter-Black': require('assets/fonts/Inter-Black.ttf'),
    'Inter-Italic': require('assets/fonts/Inter-Italic.ttf'),
    'RobotoMono-Thin': require('assets/fonts/RobotoMono-Thin.ttf'),
    'RobotoMono-Regular': require('assets/fonts/RobotoMono-Regular.ttf'),
    'RobotoMono-Medium': require('assets/fonts/RobotoMono-Medium.ttf'),
    'RobotoMono-Bold': require('assets/fonts/RobotoMono-Bold.ttf'),
    roziv_font: require('assets/fonts/roziv_font.otf'),
  });

export const fontFamily: FontFamily = (face) => face;
