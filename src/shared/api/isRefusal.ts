import type { ServerErrorBody } from 'src/utils/errorHelpers';

const SERVER_FAULT = 500;

/**
 * Whether the server has read a request and turned it down. Without such an answer, or when the server itself broke
 * down, nobody can say whether the request took effect.
 */
export function isRefusal(error: unknown): boolean {
  const { errors } = (error ?? {}) as Partial<ServerErrorBody>;
  return Array.isArray(errors) && !errors.some(({ status = 0 }) => status >= SERVER_FAULT);
}

const ASK_AGAIN = [408, 429];

/** A refusal of the request itself, not of its moment: asking again would bring the same. */
export const isFinalRefusal = (error: unknown): boolean =>
  isRefusal(error) && !(error as ServerErrorBody).errors.some(({ status = 0 }) => ASK_AGAIN.includes(status));

/** The server knows of no such thing. */
export const isMissing = (error: unknown): boolean =>
  isRefusal(error) && (error as ServerErrorBody).errors.some(({ status }) => status === 404);
