import type { CodeScannerView, RequestCamera } from './types';

/** A browser offers no scanner, as the app's Android build doesn't. */
export const CodeScanner: CodeScannerView = () => null;
export const requestCamera: RequestCamera = () => Promise.resolve(false);
