import { storeUpdates } from 'platform/storeUpdates';
import { ErrorReporter } from 'src/shared/errorReporter';

/** The store's update service. A start never fails: it ends as false. */
export const AppUpdate = {
  checkUpdate: () => storeUpdates.checkUpdate(),
  completeUpdate: () => storeUpdates.completeUpdate(),

  async startUpdate(isHard: boolean): Promise<boolean> {
    ErrorReporter.leaveBreadcrumb('AppUpdate.startUpdate', { isHard });
    try {
      return await storeUpdates.startUpdate(isHard);
    } catch (error) {
      if (error instanceof Error) ErrorReporter.reportException(error);
      return false;
    }
  },
};
