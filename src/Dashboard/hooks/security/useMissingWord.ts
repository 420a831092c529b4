import { useMemo, useState } from 'react';
import { shuffled } from 'src/utils/lists';
import type { PhraseKeys } from '../../navigation/securityRoutes';

const getRandomIndexToFill = () => Math.round(Math.random() * 11);

const getRandomChoices = (decoy: string, word: string) =>
  shuffled([...shuffled(decoy.split(' ')).slice(0, 3), word]);

/** The check that a phrase was written down: one of its words is hidden, and offered among three of the decoy's. */
export function useMissingWord({ key, fakeKey }: PhraseKeys) {
  const [position, setPosition] = useState(getRandomIndexToFill);
  const word = key.seedPhrase.split(' ')[position] ?? '';
  const choices = useMemo(() => getRandomChoices(fakeKey.seedPhrase, word), [fakeKey.seedPhrase, word]);
  return { position, word, choices, hideAnother: () => setPosition(getRandomIndexToFill()) };
}
