import { globalErrors } from '../globalErrors';
import { record } from '../journal';
import type { CrashReport, CrashReporter, CrashReporterConfiguration } from './types';

const KEPT_BREADCRUMBS = 25;

let configuration: CrashReporterConfiguration | undefined;
let breadcrumbs: { message: string; metadata?: Record<string, unknown> }[] = [];
let user: string | undefined;
let screen: string | undefined;
const metadata: CrashReport['metadata'] = {};

const tell = (call: string, details: unknown) => record({ service: 'crashReporter', call, details });

function notify(error: Error): void {
  const report: CrashReport = { error, metadata: structuredCopy(metadata) };
  configuration?.onError(report);
  tell('notify', {
    error: { name: error.name, message: error.message, stack: error.stack },
    metadata: report.metadata,
    breadcrumbs,
    user,
    screen,
    codeBundleId: configuration?.codeBundleId,
  });
}

/** The hook may add to a report; later reports start again from what was set. */
const structuredCopy = (sections: CrashReport['metadata']) =>
  Object.fromEntries(Object.entries(sections).map(([name, values]) => [name, { ...values }]));

function reportUncaughtErrors(): void {
  const previous = globalErrors?.getHandler();
  globalErrors?.setHandler((error, isFatal) => {
    notify(error instanceof Error ? error : new Error(String(error)));
    previous?.(error, isFatal);
  });
}

/** Stands in for the vendor's crash reporter: the same calls, with reports that go to the journal. */
export const crashReporter: CrashReporter = {
  start(given) {
    configuration = given;
    reportUncaughtErrors();
  },
  notify,
  leaveBreadcrumb(message, details) {
    breadcrumbs = [...breadcrumbs, { message, metadata: details }].slice(-KEPT_BREADCRUMBS);
    tell('leaveBreadcrumb', { message, metadata: details });
  },
  setUser(id) {
    user = id;
    tell('setUser', { id });
  },
  addMetadata(section, name, value) {
    metadata[section] = { ...metadata[section], [name]: value };
    tell('addMetadata', { section, name, value });
  },
  setScreen(name) {
    screen = name;
  },
};
