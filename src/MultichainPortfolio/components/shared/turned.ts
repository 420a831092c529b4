import type { ViewStyle } from 'react-native';

/** For the app's ground behind screens whose light comes from below. */
export const turned: ViewStyle = { transform: [{ rotate: '180deg' }] };
