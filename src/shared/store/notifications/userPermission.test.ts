/*
 * Runs `requestUserPermission` against a real store with the platform calls replaced, and checks
 * which question or settings page appears, the result, the callback and the stored flags.
 */
import { device } from 'platform/device';
import { notificationSettings } from 'platform/notificationSettings';
import { pushMessaging } from 'platform/pushMessaging';
import { AuthorizationStatus } from 'platform/pushMessaging/types';
import { loadCore } from 'src/testing/loadCore';
import { requestUserPermission } from './userPermission';

/**
 * Jest moves `jest.mock` above the imports and lets its factory use outer variables only if their
 * names begin with `mock`.
 */
let mockOS = 'android';
jest.mock('platform/os', () => ({
  // A getter, so that each case can switch the system after the mock was made.
  get OS() {
    return mockOS;
  },
}));

const { AUTHORIZED, DENIED, PROVISIONAL } = AuthorizationStatus;

// Each row gives system, API level, answer to the runtime question, status reported afterwards,
// and what is shown. Level 24 is below 26 and opens the app settings; 31 is below 33 and opens the
// notification page. On both, the answer is never asked for.
it.each([
  ['ios', 0, 'granted', PROVISIONAL, ['question']],
  ['android', 24, 'granted', AUTHORIZED, ['app settings']],
  ['android', 31, 'granted', DENIED, ['notification settings']],
  ['android', 33, 'granted', AUTHORIZED, []],
  ['android', 33, 'blocked', DENIED, ['notification settings']],
] as const)('asks on %s with API level %d (%s)', async (os, apiLevel, answer, status, shown) => {
  mockOS = os;
  device.apiLevel = apiLevel;
  const opened: string[] = [];
  const show = (page: string) => async () => void opened.push(page);
  jest.spyOn(pushMessaging, 'getStatus').mockResolvedValue(status);
  jest.spyOn(pushMessaging, 'requestPermission').mockImplementation(async () => {
    opened.push('question');
    return status;
  });
  jest.spyOn(notificationSettings, 'requestPermission').mockResolvedValue(answer);
  jest.spyOn(notificationSettings, 'openAppSettings').mockImplementation(show('app settings'));
  jest
    .spyOn(notificationSettings, 'openNotificationSettings')
    .mockImplementation(show('notification settings'));

  const { store } = await loadCore();
  const onGranted = jest.fn();
  const isGranted = await store.dispatch(requestUserPermission(onGranted)).unwrap();
  expect(opened).toEqual(shown);
  // The provisional status of the iOS row counts as granted.
  expect(isGranted).toBe(status !== DENIED);
  expect(onGranted).toHaveBeenCalledTimes(isGranted ? 1 : 0);
  expect(store.getState().notifications).toMatchObject({ enabled: isGranted, requested: true });
});
