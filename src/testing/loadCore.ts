import type { Persistor } from 'redux-persist';
import type { BuildSettings } from 'platform/buildSettings/types';
import { withDefaults } from 'platform/buildSettings/withDefaults';

let last: Persistor | undefined;

/** Leaves nothing of the test before: no records, no secrets, and no store that still answers. */
async function takeNewPhone(settings: Partial<BuildSettings>): Promise<void> {
  const { buildSettings } = await import('platform/buildSettings');
  const { httpClient } = await import('src/shared/api/httpClient');
  const { keyStore, orderlyKeyStore } = await import('src/shared/chain/keyStores');
  const { cleanupAllSecureStores } = await import('src/shared/secure/cleanupAllSecureStores');
  const { storage } = await import('src/shared/store/persistence');
  jest.restoreAllMocks();
  last?.pause();
  Object.assign(buildSettings, withDefaults(window.location.origin, settings));
  httpClient.interceptors.request.clear();
  httpClient.interceptors.response.clear();
  await cleanupAllSecureStores();
  for (const store of [keyStore, orderlyKeyStore]) store.clear();
  for (const key of storage.getAllKeys()) storage.remove(key);
}

/** The application core after a start of the app over what the key-value store holds; with settings, on a new phone. */
export async function loadCore(settings?: Partial<BuildSettings>) {
  if (settings) await takeNewPhone(settings);
  const { configureStore } = await import('src/App/store/configureStore');
  const { configureAxios } = await import('src/shared/api/httpClient');
  const { storage } = await import('src/shared/store/persistence');
  const { store, persistor } = configureStore();
  last = persistor;
  configureAxios(store);
  await new Promise<void>((resolve) => {
    const check = () => persistor.getState().bootstrapped && resolve();
    persistor.subscribe(check);
    check();
  });
  return { store, persistor, storage };
}
