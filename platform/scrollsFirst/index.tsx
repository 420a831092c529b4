import type { ScrollsFirst as Component } from './types';

/** A browser takes the finger for its scroll views by itself. */
export const ScrollsFirst: Component = ({ children }) => children;
