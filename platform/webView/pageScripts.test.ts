/*
 * Checks that isOfOrigin compares the whole origin and not just the beginning of an address, and
 * runs the two generated scripts against fake windows.
 */
import { forwardMessages, isOfOrigin, postMessage } from './pageScripts';

const ORIGIN = 'https://widget.cards.example';
/**
 * The parameter named `window` hides the global one from the script.
 */
const run = (script: string, window: object) => new Function('window', script)(window);

test.each([
  [ORIGIN, true],
  [`${ORIGIN}/P1/widget?a=b`, true],
  [`${ORIGIN}.bank.example/`, false],
  [`${ORIGIN}@bank.example/`, false],
  [`https://bank.example/?back=${ORIGIN}`, false],
  ['http://widget.cards.example/', false],
  ['about:blank', false],
])('%s is of the origin: %s', (url, expected) => expect(isOfOrigin(url, ORIGIN)).toBe(expected));

test('only what the origin posts reaches the app', () => {
  const heard = jest.fn();
  run(forwardMessages(ORIGIN), {
    ReactNativeWebView: { postMessage: heard },
    // Calls the listener at once with both events, so everything has been heard when run returns.
    addEventListener(_type: string, listen: (event: object) => void) {
      listen({ origin: 'https://bank.example', data: { type: 'payment-status' } });
      listen({ origin: ORIGIN, data: { type: 'loaded' } });
    },
  });
  expect(heard.mock.calls).toEqual([['{"type":"loaded"}']]);
});

test('texts in a message stay texts', () => {
  const posted = jest.fn();
  // Holds quotes, a backslash, a line break and an attempt to close the call. It must arrive as
  // the same text, in a single call.
  const message = { name: `'"\`\\\n}, "*"); window.postMessage("` };
  run(postMessage(message, ORIGIN), { postMessage: posted });
  expect(posted.mock.calls).toEqual([[message, ORIGIN]]);
});
