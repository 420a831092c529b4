/*
 * Shows the back camera and hands on the first QR code with text in it. Permission is asked for
 * separately.
 */
import { Camera, CameraView } from 'expo-camera';
import { useRef } from 'react';
import type { CodeScannerView, RequestCamera } from './types';

export const CodeScanner: CodeScannerView = ({ onScanned, style }) => {
  // The camera reports a code for as long as it sees it.
  const hasScanned = useRef(false);
  return (
    <CameraView
      facing="back"
      barcodeScannerSettings={{ barcodeTypes: ['qr'] }}
      onBarcodeScanned={({ data }) => {
        if (!data || hasScanned.current) return;
        // Set before the callback, and in a ref, so that it holds at once without a render. Only a
        // newly mounted view scans again.
        hasScanned.current = true;
        onScanned(data);
      }}
      style={style}
    />
  );
};

export const requestCamera: RequestCamera = async () =>
  (await Camera.requestCameraPermissionsAsync()).granted;
