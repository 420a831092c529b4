/*
 * Renders the phone's WebView over a fake library that keeps the onOpenWindow it is given, then
 * calls that with five targets. Two must reach Linking, one the injected script, and two nothing
 * at all.
 */
import { render } from '@testing-library/react';
import { Linking } from 'react-native';
import { WebView } from './index.native';

/**
 * Jest lifts jest.mock above the imports and lets its factories use outer variables only if their
 * names begin with `mock`.
 */
const mockInject = jest.fn();
let mockOpenWindow = (_event: { nativeEvent: { targetUrl: string } }) => {};
// mustOpenHere is worked out when its module loads, and without Android no listener would be
// passed.
jest.mock('../os', () => ({ OS: 'android' }));
jest.mock('react-native-webview', () => ({
  WebView({ ref, onOpenWindow }: { ref: { current: unknown }; onOpenWindow: typeof mockOpenWindow }) {
    ref.current = { injectJavaScript: mockInject };
    mockOpenWindow = onOpenWindow;
    return null;
  },
}));

test('new windows of a help page lead to the mail app and the phone, or on in the same view', () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockRejectedValue(new Error('No app for it'));
  render(<WebView url="https://help.example/" title="Help" />);
  const contacts = ['mailto:help@roziv.example', 'TEL:+100'];
  for (const targetUrl of [...contacts, 'https://help.example/jars', 'intent://x', 'roziv://send'])
    mockOpenWindow({ nativeEvent: { targetUrl } });
  expect(openURL.mock.calls.flat()).toEqual(contacts);
  expect(mockInject.mock.calls).toEqual([[expect.stringContaining('help.example/jars')]]);
});
