import { createContext } from 'react';

/** What the root navigator tells a sheet: "closing" from when its route is gone until it has slid out. */
export const SheetContext = createContext<'open' | 'closing' | undefined>(undefined);
