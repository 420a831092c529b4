import { entropyToMnemonic } from '@scure/bip39';
import { wordlist } from '@scure/bip39/wordlists/english.js';
import { useState } from 'react';
import { random } from 'platform/random';
import { deriveKeyPair } from 'src/shared/chain/keys';
import { useTimeout } from 'src/shared/hooks/useTimeout';
import type { PhraseKeys } from '../../navigation/securityRoutes';

/** Makes twelve words. */
const ENTROPY_BYTES = 16;

const generate = () => entropyToMnemonic(random.bytes(ENTROPY_BYTES), wordlist);

/** A new phrase with its keys and a decoy, made once, after the screen has first been drawn. */
export function useGenerateSeedPhrase(): PhraseKeys | undefined {
  const [keys, setKeys] = useState<PhraseKeys>();
  useTimeout(async () => {
    setKeys({ key: await deriveKeyPair(generate()), fakeKey: { seedPhrase: generate() } });
  }, 0);
  return keys;
}
