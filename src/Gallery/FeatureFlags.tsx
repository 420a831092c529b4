import { configureStore } from '@reduxjs/toolkit';
import { useMemo, type ReactNode } from 'react';
import { Provider } from 'react-redux';

const none = {};

/** Controls that depend on the server's configuration find the given flags, and nothing else, in their store. */
export function FeatureFlags({ features = none, children }: { features?: object; children: ReactNode }) {
  const store = useMemo(() => configureStore({ reducer: { config: () => ({ features }) } }), [features]);
  return <Provider store={store}>{children}</Provider>;
}
