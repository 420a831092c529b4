import { crashReporter } from 'platform/crashReporter';

/** Crash reports as every feature sees them. Texts and values given here leave the phone: never a secret. */
export const ErrorReporter = {
  reportException(error: unknown): void {
    crashReporter.notify(error instanceof Error ? error : new Error(String(error)));
  },
  leaveBreadcrumb(message: string, metadata?: Record<string, unknown>): void {
    crashReporter.leaveBreadcrumb(message, metadata);
  },
  setUserId(id: string): void {
    crashReporter.setUser(id);
  },
  addUserProperty(name: string, value: unknown): void {
    crashReporter.addMetadata('user', name, value);
  },
};
