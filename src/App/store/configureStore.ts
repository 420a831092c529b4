import { configureStore as createStore, type Action, type Reducer } from '@reduxjs/toolkit';
import {
  FLUSH,
  PAUSE,
  PERSIST,
  PURGE,
  REGISTER,
  REHYDRATE,
  persistReducer,
  persistStore,
} from 'redux-persist';
import { heroApi } from 'src/Nft/store/heroApi';
import { orderlyPrivateApi, orderlyPublicApi } from 'src/Portfolio/store/orderlyApis';
import { rozivApi } from 'src/shared/api/rozivApi';
import { SAVED_CACHES, savedCacheTransform } from 'src/shared/api/savedCache';
import { mpcApi } from 'src/shared/chain/mpc/mpcApi';
import { MMKVStorage } from 'src/shared/store/persistence';
import { dropFormerAnswers } from './dropFormerAnswers';
import { rootReducer, type RootState } from './rootReducer';
import { setupNetworkListeners } from './setupNetworkListeners';

/** Feature slices keep records of their own: the root record holds the server caches alone. */
const rootRecord = {
  key: 'root',
  version: 1,
  storage: MMKVStorage,
  whitelist: SAVED_CACHES,
  transforms: [savedCacheTransform],
  // The largest record by far: answers that come together are saved together.
  throttle: 250,
};

export function configureStore(onRestored?: (state: RootState) => unknown) {
  const store = createStore({
    reducer: persistReducer<RootState, Action>(rootRecord, rootReducer as Reducer<RootState, Action>),
    devTools: false,
    middleware: (getDefaultMiddleware) =>
      getDefaultMiddleware({
        serializableCheck: { ignoredActions: [FLUSH, REHYDRATE, PAUSE, PERSIST, PURGE, REGISTER] },
        immutableCheck: { warnAfter: 64 },
      }).concat(
        rozivApi.middleware,
        orderlyPrivateApi.middleware,
        orderlyPublicApi.middleware,
        heroApi.middleware,
        mpcApi.middleware,
        // This one is last, so that the caches themselves hear of every end.
        dropFormerAnswers,
      ),
    // Notifications of what the caches mark as low priority come together at the next frame.
    enhancers: (getDefaultEnhancers) => getDefaultEnhancers({ autoBatch: { type: 'raf' } }),
  });
  const persistor = persistStore(store, null, () => onRestored?.(store.getState()));
  setupNetworkListeners(store);
  return { store, persistor };
}
