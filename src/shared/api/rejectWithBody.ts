import { isAxiosError } from 'axios';

/** How "api/" actions fail: with the server's error body where there is one, else with the error itself. */
export function rejectWithBody<Rejection>(
  error: unknown,
  rejectWithValue: (body: unknown) => Rejection,
): Rejection {
  if (isAxiosError(error) && error.response?.data) return rejectWithValue(error.response.data);
  throw error;
}
