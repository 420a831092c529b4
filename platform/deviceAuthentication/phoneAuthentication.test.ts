import type { AppStateStatus } from '../appState/types';
import { deviceAuthentication } from './index.native';

type Answer = { success: boolean; error?: string };

/** Android's side: one question at a time, and one that comes while the app is away is dropped without an answer. */
const mockPhone = {
  isInFront: true,
  /** What the app has heard of it. */
  status: 'active' as AppStateStatus,
  listeners: new Set<(status: AppStateStatus) => void>(),
  answer: undefined as ((answer: Answer) => void) | undefined,
  isShown: false,
  /** A cancelled question goes away only after a moment, and hides the next one until then. */
  isClearing: false,
};

jest.mock('../appState', () => ({
  appState: {
    getCurrent: () => mockPhone.status,
    subscribe(listener: (status: AppStateStatus) => void) {
      mockPhone.listeners.add(listener);
      return () => mockPhone.listeners.delete(listener);
    },
  },
}));
jest.mock('expo-local-authentication', () => ({
  async authenticateAsync(): Promise<Answer> {
    if (mockPhone.answer) return { success: false, error: 'app_cancel' };
    mockPhone.isShown = mockPhone.isInFront && !mockPhone.isClearing;
    return new Promise((resolve) => (mockPhone.answer = resolve));
  },
  async cancelAuthenticate() {
    mockPhone.isClearing = mockPhone.isShown;
    setTimeout(() => (mockPhone.isClearing = false), 100);
    give({ success: false, error: 'user_cancel' });
  },
}));

const give = (answer: Answer) => {
  mockPhone.answer?.(answer);
  Object.assign(mockPhone, { answer: undefined, isShown: false });
};
const tell = (status: AppStateStatus) => mockPhone.listeners.forEach((listener) => listener(status));
const turn = (status: AppStateStatus) => {
  Object.assign(mockPhone, { status, isInFront: status === 'active' });
  tell(status);
};
const ask = () => deviceAuthentication.authenticate('Unlock', 'Cancel');
const pass = (time: number) => jest.advanceTimersByTimeAsync(time);

beforeEach(() => void jest.useFakeTimers());
afterEach(() => {
  expect([mockPhone.listeners.size, jest.getTimerCount()]).toEqual([0, 0]);
  jest.useRealTimers();
});

test('whoever leaves before the question is asked on the return', async () => {
  turn('background');
  const isOwner = ask();
  await pass(60_000);
  turn('active');
  await pass(0);
  expect(mockPhone.isShown).toBe(true);
  await pass(60_000);
  give({ success: true });
  expect(await isOwner).toBe(true);
});

test('a question that the phone has dropped is asked again, also for a new screen', async () => {
  mockPhone.isInFront = false;
  const isOwner = ask();
  turn('background');
  turn('active');
  const isOwnerOfNewScreen = ask();
  await pass(2000);
  expect(mockPhone.isShown).toBe(true);
  give({ success: true });
  expect(await Promise.all([isOwner, isOwnerOfNewScreen])).toEqual([true, true]);
});

test('a question that has stayed open without an answer while the user was away gives way to one that shows', async () => {
  const isOwner = ask();
  await pass(0);
  turn('background');
  turn('active');
  await pass(2000);
  expect(mockPhone.isShown).toBe(true);
  give({ success: true });
  expect(await isOwner).toBe(true);
});

test('an open question stays, though the phone tells again that the app is in front', async () => {
  const isOwner = ask();
  await pass(0);
  tell('active');
  await pass(60_000);
  expect(mockPhone.isShown).toBe(true);
  give({ success: false, error: 'user_cancel' });
  expect(await isOwner).toBe(false);
});
