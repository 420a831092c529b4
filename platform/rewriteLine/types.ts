import type { ReactNode } from 'react';
import type { Text } from 'react-native';

/**
 * Puts other words into a drawn text, without drawing its component again. They are in as many parts as the drawn ones;
 * parts that are elements stay. Returns false where that can't be done.
 */
export type RewriteLine = (line: Text | null, words: ReactNode) => boolean;
