/*
 * Runs the app's store against a local server and the key-value storage, to check what outlasts a
 * restart, a network gap and a log-out. A typical test fills the store, flushes the persistor, and
 * then looks at the raw records or at a store loaded anew. Modules are imported inside the tests,
 * so that they are the instances in use after jest.resetModules.
 */
import { waitFor } from '@testing-library/react';
import { mountHook } from 'src/testing/mountHook';
import { loadCore } from 'src/testing/loadCore';
import { startServer, type Answer } from 'src/testing/startServer';

/**
 * Builds a record as redux-persist writes it: each value is turned into JSON by itself, and then
 * the whole object once more. So { a: 1 } becomes {"a":"1","_persist":"…"}, where _persist carries
 * the version that a migration starts from.
 */
const record = (state: Record<string, unknown>, version: number) =>
  JSON.stringify(
    Object.fromEntries(
      Object.entries({ ...state, _persist: { version, rehydrated: true } }).map(([key, value]) => [
        key,
        JSON.stringify(value),
      ]),
    ),
  );

/**
 * The 100 ms are shorter than the 300 ms delay of the slow answers below, so such an answer is
 * still under way afterwards.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve, 100));

it('takes over the records of older versions', async () => {
  const { storage } = await import('src/shared/store/persistence');
  const session = {
    authentication_token: 't',
    account_id: 'ann.near',
    public_key: 'ed25519:a',
    network: 'mainnet',
  };
  // The records must be in place before loadCore, because the store reads them as it starts.
  storage.set('persist:session', record(session, 1));
  storage.set('persist:account', record({ account_id: 'ann.near', username: 'ann' }, 1));
  storage.set('persist:settings', record({ stagingNumber: 4 }, 1));

  const { store } = await loadCore();
  const state = store.getState();
  expect(state.session.session).toEqual(session);
  // The old record has neither newItems nor showRavovozodConnected: they must come from the
  // initial state, as screenLockEnabled does below.
  expect(state.account).toMatchObject({
    account: { account_id: 'ann.near', username: 'ann' },
    newItems: {},
    showRavovozodConnected: false,
  });
  expect(state.settings).toMatchObject({ stagingNumber: 4, screenLockEnabled: true });
});

it('reads again after a network gap what is in use, and repeats no change', async () => {
  const server = await startServer(() => ({ body: { data: {} } }));
  const { store } = await loadCore({ apiHost: server.address });
  const { appApi } = await import('src/shared/api/appApi');
  const { getDemographicData, setAccountPreviews } = appApi.endpoints;
  await store.dispatch(getDemographicData.initiate());
  await store.dispatch(setAccountPreviews.initiate(['polls']));
  const report = async (change: string) => {
    window.dispatchEvent(new Event(change));
    await settle();
  };
  // No gap came before this event, so the count stays at the two requests made above, one query
  // and one change.
  await report('online');
  expect(server.requests).toHaveLength(2);
  await report('offline');
  await report('online');
  // A second 'online' without an 'offline' in between must not read again.
  await report('online');
  const repeated = ['/wallet/api/v1/demographics/me.json'];
  // After the first two requests only the query's address may appear, and once: the change of the
  // account previews is not sent again.
  await waitFor(() => expect(server.requests.slice(2).map(({ url }) => url)).toEqual(repeated));
  server.close();
});

it('remembers an answer that is being read again, or could not be, and reads it anew after a restart', async () => {
  // Taken one by one: the first two requests get the plain body, the third waits 300 ms and the
  // fourth fails. After that shift gives undefined, which spreads to nothing, and the plain body
  // is back.
  const laterAnswers: Answer[] = [{}, {}, { delay: 300 }, { status: 500 }];
  const server = await startServer(() => ({
    body: { data: { account_id: 'ann.near' } },
    ...laterAnswers.shift(),
  }));
  const start = async (settings?: { apiHost: string }) => {
    const { store, persistor } = await loadCore(settings);
    const { appApi } = await import('src/shared/api/appApi');
    const queries = [appApi.endpoints.getAccount, appApi.endpoints.getDemographicData];
    return {
      persistor,
      read: (options = {}) => [
        store.dispatch(appApi.endpoints.getAccount.initiate(undefined, options)),
        store.dispatch(appApi.endpoints.getDemographicData.initiate(undefined, options)),
      ],
      getAnswers: () => queries.map((query) => query.select()(store.getState()).data),
    };
  };

  const before = await start({ apiHost: server.address });
  await Promise.all(before.read());
  // Not awaited on purpose: when the state is flushed, one query is still being read again and the
  // other has failed. Both must be saved with their earlier answers.
  void before.read({ forceRefetch: true });
  await settle();
  await before.persistor.flush();

  const after = await start();
  // Nothing has been requested by this store yet, so the answers can only come from the record.
  expect(after.getAnswers()).toEqual([{ account_id: 'ann.near' }, { account_id: 'ann.near' }]);
  await Promise.all(after.read());
  // Two requests at first, two forced and two after the restart make six: a restored answer is
  // shown, but doesn't spare the request.
  expect(server.requests).toHaveLength(6);
  server.close();
});

it('saves the history whole, but its later pages only when the app goes to the background', async () => {
  const server = await startServer(({ url }) => ({
    body: { data: [{ id: url.includes('page=2') ? 'older' : 'newest' }], meta: { next_page: '2' } },
  }));
  const { store, persistor, storage } = await loadCore({ apiHost: server.address });
  const { getFeed } = await import('src/Portfolio/store/feed/feedRequests');
  // The pages are loaded in turn: the first holds 'newest' and names page 2 as the next, which
  // holds 'older'.
  for (const page of ['', '2']) await store.dispatch(getFeed({ page })).unwrap();
  await settle();
  await persistor.flush();
  expect(storage.getString('persist:feed')).toContain('newest');
  expect(storage.getString('persist:feed')).not.toContain('older');

  const { hooks } = await import('src/Portfolio/startUp');
  // The hooks are mounted only now, so the checks above see the record as it is without them.
  const { unmount } = mountHook(store, () => hooks.forEach((useHook) => useHook()));
  const visibility = jest.spyOn(document, 'visibilityState', 'get').mockReturnValue('hidden');
  document.dispatchEvent(new Event('visibilitychange'));
  // Checked right after the event, with no wait: the save has to be synchronous, since a hidden
  // app may be stopped at any moment.
  expect(storage.getString('persist:feed')).toMatch(/newest.*older/);
  unmount();
  visibility.mockRestore();
  // Tells the listeners that remain that the page is no longer hidden.
  document.dispatchEvent(new Event('visibilitychange'));
  server.close();
});

describe('logging out', () => {
  it('keeps what belongs to the phone and forgets the user, also in what is saved', async () => {
    const server = await startServer(({ url }) => ({
      body: url.includes('authentications')
        ? { data: { authentication_token: 'SECRET', account_id: 'ann.near', network: 'testnet' }, meta: {} }
        : { data: { account_id: 'ann.near' } },
    }));
    const { store, persistor, storage } = await loadCore({ apiHost: server.address });
    const { authenticationApi } = await import('src/shared/api/authenticationApi');
    const { appApi } = await import('src/shared/api/appApi');
    const { settingsActions } = await import('src/shared/store/settings');
    const { clearState } = await import('src/shared/store/clearState');
    const { privateKeyStore } = await import('src/shared/secure/secureStores');

    const proof = { public_key: 'ed25519:a', signature: 's', network: 'testnet' as const };
    const { authenticate, getAccountByToken } = authenticationApi.endpoints;
    // The same text stands for the provider's token and the session's, so one search of the
    // records finds either. A cached query keeps its argument too, which makes this one a possible
    // holder.
    const identity = { firebase_token: 'SECRET', network: 'testnet' as const };
    await store.dispatch(getAccountByToken.initiate(identity, { subscribe: false })).unwrap();
    await store.dispatch(authenticate.initiate(proof)).unwrap();
    await store.dispatch(appApi.endpoints.getAccount.initiate()).unwrap();
    await privateKeyStore.set('ed25519:key');
    store.dispatch(settingsActions.setStagingNumber(3));
    store.dispatch(settingsActions.setScreenLockEnabled(false));
    await settle();
    await persistor.flush();
    // Makes sure that the caches were really written, or the next check would pass on an empty
    // record.
    expect(storage.getString('persist:root')).toContain('getAccount');
    // The session's own record is the only one that holds a token.
    const holders = storage.getAllKeys().filter((key) => storage.getString(key)?.includes('SECRET'));
    expect(holders).toEqual(['persist:session']);

    await clearState(store.dispatch);
    await settle();
    await persistor.flush();
    expect(await privateKeyStore.get()).toBeNull();
    expect(store.getState().session.session).toBeUndefined();
    // The staging number belongs to the phone and stays at 3, while the screen lock, turned off by
    // the user, returns to its initial true.
    expect(store.getState().settings).toMatchObject({ stagingNumber: 3, screenLockEnabled: true });
    expect(storage.getAllKeys().filter((key) => storage.getString(key)?.includes('ann.near'))).toEqual([]);
    server.close();
  });

  it('keeps what a former user still waits for away from the next one', async () => {
    const tokens = [{ symbol: 'ROZIV', contract_address: 'token.near' }];
    // The delay keeps the first request open while the user is logged out.
    const server = await startServer(() => ({ body: { data: tokens }, delay: 300 }));
    const { store } = await loadCore({ apiHost: server.address });
    const { fetchTokens } = await import('src/shared/chain/tokens/tokensSlice');
    const { clearState } = await import('src/shared/store/clearState');
    const list = () => Object.keys(store.getState().tokens.metadataList);

    const late = store.dispatch(fetchTokens()).unwrap();
    await clearState(store.dispatch);
    // The reset empties the set of requests under way in dropFormerAnswers, so this answer is
    // returned to its caller without reaching the reducers.
    expect(await late).toEqual(tokens);
    expect(list()).toEqual([]);
    // A request begun after the reset is registered as usual, and its answer is kept.
    await store.dispatch(fetchTokens()).unwrap();
    expect(list()).toEqual(['ROZIV']);
    server.close();
  });

  it('deletes every secret on a full device, and the provider’s token without a user', async () => {
    jest.resetModules();
    const { secureStore } = await import('platform/secureStore');
    const { keyValueStore } = await import('platform/keyValueStore');
    const { clearState } = await import('src/shared/store/clearState');
    const options = { accessible: 'whenUnlockedThisDeviceOnly' } as const;
    const names = ['private_key', 'seed_phrase', 'identity_session'];
    for (const name of names) await secureStore.setItem(name, 'secret', options);
    const refuse = () => {
      throw new Error('No space left');
    };
    // Both writing and removing fail in the key-value store, so deleting the secrets must not
    // depend on either.
    const refusals = (['set', 'remove'] as const).map((change) =>
      jest.spyOn(keyValueStore, change).mockImplementation(refuse),
    );

    // The dispatch does nothing here: the secrets have to go without the help of a store.
    await clearState((action) => action);
    refusals.forEach((refusal) => refusal.mockRestore());
    expect(await Promise.all(names.map((name) => secureStore.getItem(name, options)))).toEqual([
      null,
      null,
      null,
    ]);
  });

  it('is not undone by a restart of a full device', async () => {
    const { storage } = await import('src/shared/store/persistence');
    const session = { authentication_token: 'SECRET', account_id: 'ann.near' };
    storage.set('persist:session', record(session, 1));
    storage.set('persist:account', record({ account_id: 'ann.near' }, 1));
    const { store, persistor } = await loadCore();
    // Finishes the pending writes while they still succeed, so that the user is in the storage
    // when the log-out begins.
    await persistor.flush();
    const { clearState } = await import('src/shared/store/clearState');
    // Only set fails. A log-out that merely wrote an empty state over the old one would leave the
    // old record behind.
    const refusal = jest.spyOn(storage, 'set').mockImplementation(() => {
      throw new Error('No space left');
    });

    await clearState(store.dispatch);
    await persistor.flush();
    refusal.mockRestore();
    // Loading the core again stands for the restart, and the whole state is searched for traces of
    // the user.
    expect(JSON.stringify((await loadCore()).store.getState())).not.toMatch(/SECRET|ann\.near/);
  });

  it('tries again to delete a key, and once more at the next start without a session', async () => {
    jest.resetModules();
    const { secureStore } = await import('platform/secureStore');
    const { crashReporter } = await import('platform/crashReporter');
    const { privateKeyStore, seedPhraseStore } = await import('src/shared/secure/secureStores');
    const { forgetLeftoverSecrets, forgetSecrets } = await import('src/shared/secure/cleanupAllSecureStores');
    // Bound before the spy is set, so that the mock can pass other keys on without calling itself.
    const deleteItem = secureStore.deleteItem.bind(secureStore);
    const report = jest.spyOn(crashReporter, 'notify');
    await privateKeyStore.set('ed25519:key');
    await seedPhraseStore.set('twelve words');

    const failing = jest.spyOn(secureStore, 'deleteItem').mockImplementation((key, options) => {
      // Fails at each attempt, with the key in the message: the report expected below has a fixed
      // text and must not repeat it.
      if (key === 'private_key') return Promise.reject(new Error('locked: ed25519:key'));
      return deleteItem(key, options);
    });
    await forgetSecrets();
    expect(await seedPhraseStore.get()).toBeNull();
    expect(await privateKeyStore.get()).toBe('ed25519:key');
    expect(report.mock.calls.map(([error]) => error.message)).toEqual([
      'Secrets were left behind at log-out',
    ]);

    failing.mockRestore();
    // Deleting works again, so the step for the next start can remove the key that stayed.
    await forgetLeftoverSecrets();
    expect(await privateKeyStore.get()).toBeNull();
  });

  it('leaves the key of a sign-in that came while an older key could not be deleted', async () => {
    jest.resetModules();
    const { secureStore } = await import('platform/secureStore');
    const { privateKeyStore } = await import('src/shared/secure/secureStores');
    const { cleanupAllSecureStores } = await import('src/shared/secure/cleanupAllSecureStores');
    await privateKeyStore.set('old');
    // Only the first deletion fails; later ones reach the real store.
    jest.spyOn(secureStore, 'deleteItem').mockRejectedValueOnce(new Error('busy'));
    const cleaning = cleanupAllSecureStores();
    await settle();
    // The new key arrives between the failed deletion and the end of the clean-up, whose further
    // attempt must spare it.
    await privateKeyStore.set('new');
    await cleaning;
    expect(await privateKeyStore.get()).toBe('new');
  });
});
