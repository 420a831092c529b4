import BackgroundActions from 'react-native-background-actions';
import { device } from '../device';
import type { BackgroundService, BackgroundServiceOptions } from './types';

// The package ends its service with the task that started it. Ours lasts until it is stopped.
const forever = new Promise<void>(() => undefined);

/** In milliseconds. Android may also refuse a service without telling. */
const START_PATIENCE = 10_000;

/** Android 8.0 can't take a launcher icon of several layers into a notification: there its front layer stands alone. */
const toPlainIcon = (icon: BackgroundServiceOptions['taskIcon']) =>
  device.apiLevel === 26 ? { ...icon, name: `${icon.name}_foreground` } : icon;

let isOn = false;
/** One after the other: Android ends an app that stops a service before it is up. */
let lastChange: Promise<unknown> = Promise.resolve();

const bringUp = (options: BackgroundServiceOptions) =>
  new Promise<void>((resolve) => {
    const timer = setTimeout(resolve, START_PATIENCE);
    const end = () => {
      clearTimeout(timer);
      resolve();
      return forever;
    };
    BackgroundActions.start(end, {
      ...options,
      taskIcon: toPlainIcon(options.taskIcon),
      foregroundServiceType: ['dataSync'],
    }).catch(end);
  });

export const backgroundService: BackgroundService = {
  async start(job, options) {
    const wasOn = isOn;
    isOn = true;
    // The user has confirmed the job: rather without the service's protection than not at all.
    void job();
    if (!wasOn) await (lastChange = lastChange.then(() => bringUp(options)));
  },
  async stop() {
    if (!isOn) return;
    isOn = false;
    await (lastChange = lastChange.then(() => BackgroundActions.stop()).catch(() => undefined));
  },
  isRunning: () => isOn,
};
