import type { BuildSettings } from 'platform/buildSettings/types';

/**
 * The application core after a start of the app over what the key-value store holds. With settings the app's modules
 * load afresh, as build settings are read only once: a test imports what else it uses after this.
 */
export async function loadCore(settings?: Partial<BuildSettings>) {
  if (settings) {
    Object.assign(window, { rozivSettings: settings });
    jest.resetModules();
  }
  const { configureStore } = await import('src/App/store/configureStore');
  const { configureAxios } = await import('src/shared/api/httpClient');
  const { storage } = await import('src/shared/store/persistence');
  const { store, persistor } = configureStore();
  configureAxios(store);
  await new Promise<void>((resolve) => {
    const check = () => persistor.getState().bootstrapped && resolve();
    persistor.subscribe(check);
    check();
  });
  return { store, persistor, storage };
}
