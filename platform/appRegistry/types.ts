import type { ComponentType } from 'react';

/** Names the app's root component. The platform asks for it at each launch, and its module loads at the first. */
export type RegisterApp = (name: string, getComponent: () => ComponentType) => void;
