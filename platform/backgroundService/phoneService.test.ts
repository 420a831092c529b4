/*
 * Checks the phone's background service against a mocked package: how often jobs run, and in which
 * order the service starts and stops. Each test gives the mocked start its own behaviour.
 */
import BackgroundActions from 'react-native-background-actions';
import { backgroundService } from './index.native';

jest.mock('react-native-background-actions', () => ({
  __esModule: true,
  default: { start: jest.fn(), stop: jest.fn() },
}));

const start = jest.mocked(BackgroundActions.start);
const options = { taskName: 'a', taskTitle: 'b', taskDesc: 'c', taskIcon: { name: 'd', type: 'e' } };

// Whether the service is on is kept in the module: left running, it would make the next test's
// start skip the package.
afterEach(() => backgroundService.stop());

test('a second job shares the running service', async () => {
  // Calling the task is what completes a start; without it the service would wait out its ten
  // seconds of patience.
  start.mockImplementation(async (task) => void task());
  const jobs = [jest.fn(async () => {}), jest.fn(async () => {})] as const;
  await Promise.all(jobs.map((job) => backgroundService.start(job, options)));
  expect(start).toHaveBeenCalledTimes(1);
  jobs.forEach((job) => expect(job).toHaveBeenCalledTimes(1));
  await backgroundService.stop();
  expect(backgroundService.isRunning()).toBe(false);
});

test.each([
  ['at once', () => {}],
  ['after it has begun', (task: () => unknown) => void task()],
])('a job runs exactly once when the service fails %s', async (_when, begin) => {
  start.mockImplementation(async (task) => {
    // In the second case the task is called and the start then rejects, so the service's end
    // handler runs twice; the job must not.
    begin(task);
    throw new Error('Not allowed from the background');
  });
  const job = jest.fn(async () => {});
  await backgroundService.start(job, options);
  expect(job).toHaveBeenCalledTimes(1);
});

test('a job runs while the service is still coming up, which is stopped only once it is there', async () => {
  let comeUp = () => {};
  // Holds the task back, so that the service stays on its way up until comeUp is called.
  start.mockImplementation(async (task) => void (comeUp = () => void task()));
  const job = jest.fn(async () => {});
  const isStarted = backgroundService.start(job, options);
  expect(job).toHaveBeenCalledTimes(1);

  const stop = jest.mocked(BackgroundActions.stop).mockClear();
  const isStopped = backgroundService.stop();
  // A timer fires only after the pending promise steps, so by then the package's start has been
  // called, and a stop that didn't wait would show.
  await new Promise((resolve) => setTimeout(resolve));
  expect(stop).not.toHaveBeenCalled();
  comeUp();
  await Promise.all([isStarted, isStopped]);
  expect(stop).toHaveBeenCalledTimes(1);
});
