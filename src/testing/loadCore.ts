import { storage } from 'src/shared/store/persistence';

/** The application core as it is after a start over what the key-value store holds. */
export async function loadCore() {
  const { configureStore } = await import('src/App/store/configureStore');
  const { configureAxios } = await import('src/shared/api/httpClient');
  const { store, persistor } = configureStore();
  configureAxios(store);
  await new Promise<void>((resolve) => {
    const check = () => persistor.getState().bootstrapped && resolve();
    persistor.subscribe(check);
    check();
  });
  return { store, persistor, storage };
}
