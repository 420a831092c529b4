import { SyncStatus } from 'platform/otaUpdates/types';

const names = new Map<number, string>(
  Object.entries(SyncStatus).map(([name, status]) => [status, name.toLowerCase()]),
);

export const getCodePushStatusName = (status: number): string => names.get(status) ?? 'unknown';
