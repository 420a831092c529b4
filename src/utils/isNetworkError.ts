/*
 * Recognises a connection failure by its wording: the error's message is searched for known
 * fragments, two of which contain the configured `otaHost`.
 */
import { buildSettings } from 'platform/buildSettings';

const { otaHost } = buildSettings;

/** What the phones' network layers say when the connection, not the app, is at fault. */
const FRAGMENTS = [
  'Unable to resolve host',
  'Software caused connection abort',
  'The request timed out',
  'Failed to connect to',
  'Host unreachable',
  'Chain validation failed',
  'No space left on device',
  'unexpected end of stream',
  'Network request failed',
  'Network is unreachable',
  'Trust anchor for certification path not found',
  'JSON Parse error',
  'Connection timed out',
  'Connection closed by peer',
  'connection closed',
  'Connection reset',
  'connection was lost',
  'connect failed',
  'Error closing IO resources',
  'Failure in SSL library',
  'Cannot retry due to connection time',
  `Hostname ${otaHost} not verified`,
  'Certificate transparency failed',
  `https://${otaHost}`,
  'Rate limit is exceeded',
].map((fragment) => fragment.toLowerCase());

export function isNetworkError(error: { message?: string } | null | undefined): boolean {
  // The fragments were lowercased when the module loaded, so the message must be too, or those
  // with capitals in the source would not match.
  const message = error?.message?.toLowerCase();
  // A missing error and a missing or empty message all give false.
  return message ? FRAGMENTS.some((fragment) => message.includes(fragment)) : false;
}
