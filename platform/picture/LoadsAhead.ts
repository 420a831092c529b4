import { createContext } from 'react';

/** Whether pictures load before they are scrolled to. On a phone they always do. */
export const LoadsAhead = createContext(false);
