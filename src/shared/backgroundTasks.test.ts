import { appState } from 'platform/appState';
import { backgroundService } from 'platform/backgroundService';
import { BackgroundTasks } from './backgroundTasks';
import { ErrorReporter } from './errorReporter';

afterEach(() => jest.restoreAllMocks());

const settle = () => new Promise((resolve) => setTimeout(resolve, 10));

it('keeps the service until the last task has ended, also when one fails', async () => {
  let finishLong = () => undefined as void;
  await BackgroundTasks.execute(() => new Promise<void>((resolve) => (finishLong = resolve)));
  await BackgroundTasks.execute(() => Promise.reject(new Error('failed')));
  await settle();
  expect(BackgroundTasks.isRunning()).toBe(true);
  finishLong();
  await settle();
  expect(BackgroundTasks.isRunning()).toBe(false);
});

it('names the trade in the notification', async () => {
  const start = jest.spyOn(backgroundService, 'start');
  await BackgroundTasks.execute(async () => undefined, 'roziv-wallet-trade', {
    taskDesc: 'Trade in Progress',
  });
  expect(start.mock.calls[0]?.[1]).toMatchObject({
    taskName: 'roziv-wallet-trade',
    taskTitle: 'Roziv Wallet',
    taskDesc: 'Trade in Progress',
  });
});

it('runs a task without the service when the app is already in the background', async () => {
  jest.spyOn(appState, 'getCurrent').mockReturnValue('background');
  const start = jest.spyOn(backgroundService, 'start');
  const report = jest.spyOn(ErrorReporter, 'reportException').mockImplementation(() => undefined);
  const task = jest.fn(async () => undefined);
  await BackgroundTasks.execute(task);
  expect(task).toHaveBeenCalledTimes(1);
  expect(start).not.toHaveBeenCalled();
  expect(report).toHaveBeenCalledTimes(1);
});

it('hands back what the task gives or fails with, and runs it once when no service starts', async () => {
  const failure = new Error('Not allowed');
  expect(await BackgroundTasks.run(async () => 'paid')).toBe('paid');
  await expect(BackgroundTasks.run(() => Promise.reject(failure))).rejects.toBe(failure);

  jest.spyOn(backgroundService, 'start').mockRejectedValue(failure);
  jest.spyOn(ErrorReporter, 'reportException').mockImplementation(() => undefined);
  const task = jest.fn(async () => 'paid');
  expect(await BackgroundTasks.run(task)).toBe('paid');
  expect(task).toHaveBeenCalledTimes(1);
});
