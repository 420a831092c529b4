import { base58 } from '@scure/base';
import type { LoginOption } from '../store';
import { PHRASE_LENGTH } from './seedPhrase';

const USERNAME = /^[a-z\d][\w.]{0,24}[a-z\d]$/i;
const BASE58 = /^[1-9A-HJ-NP-Za-km-z]*$/;

function isPrivateKey(text: string, strict: boolean): boolean {
  const key = text.replace(/^ed25519:/, '');
  if (text.length < 84 || text.length > 100 || !BASE58.test(key)) return false;
  return !strict || base58.decode(key).length === 64;
}

/** The way in that a text gives. `strict`: a key must also have the right number of bytes. */
export function detectLoginOption(text: string, strict: boolean): LoginOption {
  if (USERNAME.test(text)) return 'ravovozod_username';
  if (text.split(' ').length === PHRASE_LENGTH) return 'seed_phrase';
  return isPrivateKey(text, strict) ? 'private_key' : 'unknown';
}

export function isIncompleteSeedPhrase(text: string): boolean {
  const { length } = text.split(' ');
  return length > 1 && length < PHRASE_LENGTH;
}
