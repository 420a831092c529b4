import type { ComponentType } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** The back camera's picture. Tells the text of the first QR code that it sees. */
export type CodeScannerView = ComponentType<{
  onScanned: (text: string) => void;
  style?: StyleProp<ViewStyle>;
}>;

/** Asks the user for the camera, if they haven't decided yet. */
export type RequestCamera = () => Promise<boolean>;
