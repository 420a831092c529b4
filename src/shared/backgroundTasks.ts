import { appState } from 'platform/appState';
import { backgroundService } from 'platform/backgroundService';
import type { BackgroundServiceOptions } from 'platform/backgroundService/types';
import { OS } from 'platform/os';
import { ErrorReporter } from './errorReporter';

type Task = () => Promise<unknown>;

class BGTask {
  private running = new Set<Promise<unknown>>();

  /**
   * Runs an operation that must not die when the user switches to another app. Completes when the service has
   * started; the task reports its own failures.
   */
  async execute(task: Task, taskName?: string, options?: Partial<BackgroundServiceOptions>): Promise<void> {
    if (OS === 'android' && appState.getCurrent() === 'background') {
      // Android lets no service start from there.
      void task();
      ErrorReporter.reportException(new Error('Background task scheduled in background'));
      return;
    }

    const job = async () => {
      await this.runUntilIdle(task);
      await this.stop();
    };
    await backgroundService.start(job, {
      taskName: taskName ?? 'roziv-wallet-bg-task',
      taskTitle: 'Roziv Wallet',
      taskDesc: 'Background operation',
      taskIcon: { name: 'ic_launcher', type: 'mipmap' },
      ...options,
    });
  }

  /** The phone has one service for the whole app: it stays until the last task has ended, however it ended. */
  private async runUntilIdle(task: Task): Promise<void> {
    const run = task().catch(() => undefined);
    this.running.add(run);
    await run;
    this.running.delete(run);
    while (this.running.size > 0) await Promise.all(this.running);
  }

  stop(): Promise<void> {
    return backgroundService.stop();
  }

  isRunning(): boolean {
    return backgroundService.isRunning();
  }
}

export const BackgroundTasks = new BGTask();
