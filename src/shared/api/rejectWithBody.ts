import { getErrorBody } from './answers';

/** How "api/" actions fail: with the server's error body where there is one, else with the error itself. */
export function rejectWithBody<Rejection>(
  error: unknown,
  rejectWithValue: (body: unknown) => Rejection,
): Rejection {
  const body = getErrorBody(error);
  if (body) return rejectWithValue(body);
  throw error;
}
