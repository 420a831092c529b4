import type { ComponentType } from 'react';
import { configureAxios } from 'src/shared/api/httpClient';
import { offerSignIn } from './offerSignIn';
import { Root } from './Root';
import { configureStore } from './store/configureStore';
import type { RootState } from './store/rootReducer';

/** Builds the store, once for the whole run, and puts the component on the ground that the app needs. */
export function createAppComponent(
  Component: ComponentType,
  onRestored?: (state: RootState) => unknown,
): ComponentType {
  const { store, persistor } = configureStore(onRestored);
  configureAxios(store);
  offerSignIn(store, persistor);

  return function AppComponent() {
    return (
      <Root store={store} persistor={persistor}>
        <Component />
      </Root>
    );
  };
}
