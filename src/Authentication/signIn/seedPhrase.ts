import { nowInSeconds } from 'src/utils/nowInSeconds';

export const PHRASE_LENGTH = 12;

export enum SeedPhraseValidation {
  VALID,
  DOUBLE_SPACES,
  TOO_MANY_WORDS,
  WRONG,
}

/** Judges the form alone, of the text just as it was typed. */
export function getSeedPhraseValidation(text: string): SeedPhraseValidation {
  const words = text.split(' ');
  if (text.includes('  ')) return SeedPhraseValidation.DOUBLE_SPACES;
  if (words.length > PHRASE_LENGTH && !text.endsWith(' ')) return SeedPhraseValidation.TOO_MANY_WORDS;
  const isValid = words.length === PHRASE_LENGTH && words.every((word) => /^[a-z]+$/.test(word));
  return isValid ? SeedPhraseValidation.VALID : SeedPhraseValidation.WRONG;
}

/** Whether another phrase may be tried. The attempts so far are seconds since the epoch, oldest first. */
export function canLogin(attempts: number[], limitPerMinute: number): boolean {
  const [oldest] = attempts;
  if (attempts.length < limitPerMinute - 1 || oldest === undefined) return true;
  const age = nowInSeconds() - oldest;
  // An attempt in the future: the clock has been set back.
  return age > 60 || age < 0;
}
