import { useMemo } from 'react';
import { shallowEqual } from 'react-redux';
import { getStrings } from 'src/shared/store/config/configSelectors';
import { useAppSelector } from 'src/shared/store/hooks';
import { getStringsState } from 'src/shared/store/settings';
import { getMessagesForLocale } from './utils';

/** The locale's catalogue with the server's texts laid over it. */
export function useMessages(locale: string): Record<string, string> {
  const strings = useAppSelector(getStrings, shallowEqual);
  const mode = useAppSelector(getStringsState);
  return useMemo(() => {
    const table = { ...getMessagesForLocale(locale), ...strings };
    // Whoever checks the texts sees their ids, or twice their length.
    if (mode === 'showKeys') for (const id in table) table[id] = id;
    if (mode === 'doubleLenght') for (const id in table) table[id] += ` ${table[id]}`;
    return table;
  }, [locale, strings, mode]);
}
