import { useState } from 'react';
import { useAppState } from './useAppState';

const getDay = () => new Date().toDateString();

/** Draws anew what names a day by today when the app comes back on another one. */
export function useDay(): void {
  const [, setDay] = useState(getDay);
  useAppState({ appStateDidChange: () => setDay(getDay()) });
}
