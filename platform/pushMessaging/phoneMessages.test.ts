/*
 * Checks that a tapped message is given once, whether the listener or `getInitialMessage` comes to
 * it first. A fake of `expo-notifications` holds one listener and the last response.
 */
import { pushMessaging } from './index.native';

const mockPhone = {
  listener: (_response: unknown) => {},
  last: undefined as unknown,
};
// Jest lifts this call above the imports, so `mockPhone` may be read only inside the functions,
// which run later.
jest.mock('expo-notifications', () => ({
  addNotificationResponseReceivedListener: (listener: typeof mockPhone.listener) => {
    mockPhone.listener = listener;
    return { remove: () => (mockPhone.listener = () => {}) };
  },
  getLastNotificationResponse: () => mockPhone.last,
  clearLastNotificationResponse: () => (mockPhone.last = undefined),
}));

/** The phone keeps the last tap, whether anybody hears of it or not. */
function tap(identifier: string, date = 1) {
  const response = { notification: { date, request: { identifier, content: { data: {} } } } };
  mockPhone.last = response;
  // The caller decides when the listener hears of the tap, so it can be fetched first and told
  // afterwards.
  return () => mockPhone.listener(response);
}

it('gives each tapped message once, also one that opens the app’s window anew while the scripts live on', async () => {
  const opened: (string | undefined)[] = [];
  const start = async () => {
    const stop = pushMessaging.onOpened(({ messageId }) => opened.push(messageId));
    opened.push((await pushMessaging.getInitialMessage())?.messageId);
    return stop;
  };
  // Nobody listens yet, so this tap can only be found as the last response.
  tap('first')();
  const stop = await start();
  expect(opened.splice(0)).toEqual(['first']);
  tap('while it runs')();
  // It has taken the place of the one before.
  tap('while it runs', 2)();
  // Both taps were told and cleared from the phone, so the next start finds nothing: hence the
  // `undefined` at the end.
  stop();
  await start();
  expect(opened.splice(0)).toEqual(['while it runs', 'while it runs', undefined]);

  stop();
  // The same tap is fetched at the start and then told as well. Its identifier and date are those
  // of the last one taken, so the listener stays silent.
  const tell = tap('without a window');
  await start();
  tell();
  expect(opened).toEqual(['without a window']);
});
