import type { ComponentType } from 'react';

/** Names the app's root component, whose module loads when the platform first asks for it. */
export type RegisterApp = (name: string, getComponent: () => ComponentType) => void;
