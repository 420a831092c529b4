import { configureStore } from '@reduxjs/toolkit';
import { useMemo, type ReactNode } from 'react';
import { Provider } from 'react-redux';

const none = {};

/** Controls that depend on the server's configuration find the given flags in a store that knows no user. */
export function FeatureFlags({ features = none, children }: { features?: object; children: ReactNode }) {
  const store = useMemo(
    () => configureStore({ reducer: { config: () => ({ features }), notifications: () => none } }),
    [features],
  );
  return <Provider store={store}>{children}</Provider>;
}
