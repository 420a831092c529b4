import BackgroundActions from 'react-native-background-actions';
import type { BackgroundService } from './types';

// The package ends its service with the task that started it. Ours lasts until it is stopped.
const forever = new Promise<void>(() => undefined);

let isOn = false;

export const backgroundService: BackgroundService = {
  async start(job, options) {
    if (isOn) return void job();
    isOn = true;
    let hasRun = false;
    const run = () => {
      if (!hasRun) void job();
      hasRun = true;
      return forever;
    };
    try {
      await BackgroundActions.start(run, { ...options, foregroundServiceType: ['dataSync'] });
    } catch {
      // The user has confirmed the job: it runs without the service's protection rather than not at all.
      isOn = false;
      void run();
    }
  },
  async stop() {
    if (!isOn) return;
    isOn = false;
    await BackgroundActions.stop();
  },
  isRunning: () => isOn,
};
