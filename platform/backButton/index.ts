import type { OnBackPress } from './types';

/** A browser page has no such button: its own one never drives the app's screens. */
export const onBackPress: OnBackPress = () => () => undefined;
