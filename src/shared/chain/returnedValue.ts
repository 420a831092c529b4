import { base64 } from '@scure/base';

/** What a method returned, from the status of its transaction or receipt. Nothing when that can't be read. */
export function readReturnedValue(status: unknown): unknown {
  try {
    const { SuccessValue } = status as { SuccessValue: string };
    return JSON.parse(new TextDecoder().decode(base64.decode(SuccessValue)));
  } catch {
    return undefined;
  }
}
