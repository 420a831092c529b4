import type { ServerErrorBody } from 'src/utils/errorHelpers';

/** Whether a request was refused, and one of the reasons is among these: codes or HTTP statuses. */
export const isRefusedFor = (error: unknown, ...reasons: (string | number)[]): boolean =>
  !!(error as Partial<ServerErrorBody> | undefined)?.errors?.some(({ code = '', status = 0 }) =>
    [code, status].some((reason) => reasons.includes(reason)),
  );
