import { appState } from 'platform/appState';
import { backgroundService } from 'platform/backgroundService';
import type { BackgroundServiceOptions } from 'platform/backgroundService/types';
import { OS } from 'platform/os';
import { ErrorReporter } from './errorReporter';

type Task = () => Promise<unknown>;
type Naming = [taskName?: string, options?: Partial<BackgroundServiceOptions>];

class BGTask {
  private running = new Set<Promise<unknown>>();

  /**
   * Runs an operation that must not die when the user switches to another app. Completes when the service has
   * started; the task reports its own failures. Who goes on with the result takes `run`.
   */
  async execute(task: Task, ...[taskName, options]: Naming): Promise<void> {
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

  /** Runs a task like `execute`, and gives its result or failure. It runs, once, even if the phone starts no service for it. */
  run<Result>(task: () => Promise<Result>, ...naming: Naming): Promise<Result> {
    return new Promise((resolve, reject) => {
      let running: Promise<void> | undefined;
      const runOnce = () => (running ??= task().then(resolve, reject));
      this.execute(runOnce, ...naming).catch((error: unknown) => {
        ErrorReporter.reportException(error);
        return runOnce();
      });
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
