import type { BackgroundService } from './types';

let isOn = false;

/** A browser keeps a page's work going by itself; only the service's state is kept here. */
export const backgroundService: BackgroundService = {
  async start(job) {
    isOn = true;
    void job();
  },
  async stop() {
    isOn = false;
  },
  isRunning: () => isOn,
};
