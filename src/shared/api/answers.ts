import { isAxiosError } from 'axios';

const isRecord = (body: unknown): body is object => typeof body === 'object' && body !== null;

/** The body of a server's refusal. The page of a gateway between the app and the server is none. */
export function getErrorBody(error: unknown): object | undefined {
  const body: unknown = isAxiosError(error) ? error.response?.data : undefined;
  return isRecord(body) ? body : undefined;
}

/** Fails when something else has answered in the server's place. An empty answer is one of the server's. */
export function ensureOwnAnswer<Answer extends { data: unknown }>(answer: Answer): Answer {
  if (answer.data && !isRecord(answer.data)) throw new Error('Network request failed');
  return answer;
}
