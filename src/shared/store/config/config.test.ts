/*
 * Checks the reading of flags, the table of server strings and the configuration reducer. The
 * reducer is driven by hand-made actions in the shape that RTK Query dispatches, so no request is
 * sent. The matchers recognise them by `meta`, which is why two tests first assert
 * `matchFulfilled`: an unrecognised action would pass through the reducer without effect.
 */
import type { RootState } from 'src/App/store/rootReducer';
import { appApi } from 'src/shared/api/appApi';
import { authenticationApi } from 'src/shared/api/authenticationApi';
import { featureFlag } from './featureFlag';
import { configReducer } from './configSlice';
import { getStrings, isConfigFetching } from './configSelectors';

const withFeatures = (features: Record<string, unknown>) =>
  ({ config: { features } }) as unknown as RootState;

// A missing key and null give the fallback, since `select` uses `??`; with `||` the rows for
// false, 0 and empty text would fail.
it.each([
  [{}, 'fallback'],
  [{ key: null }, 'fallback'],
  [{ key: false }, false],
  [{ key: 0 }, 0],
  [{ key: '' }, ''],
  [{ key: { a: 1 } }, { a: 1 }],
])('reads a flag from %j', (features, value) => {
  expect(featureFlag<unknown>('key', 'fallback').select(withFeatures(features))).toEqual(value);
});

it('finds server strings wherever the mark stands, and keeps their table while they stay equal', () => {
  // A function, so that each call builds a new object: the `toBe` below then proves that the table
  // is kept for equal content, not for the same reference.
  const features = () => ({
    'string_Dashboard.title': 'Hi',
    'x_string_Y.z': 'There',
    string_broken: 5,
    other: 'no',
  });
  const strings = getStrings(withFeatures(features()));
  // The mark is cut out where it stands, so `x_string_Y.z` becomes `x_Y.z`. `string_broken` is
  // left out because its value is a number.
  expect(strings).toEqual({ 'Dashboard.title': 'Hi', 'x_Y.z': 'There' });
  expect(getStrings(withFeatures(features()))).toBe(strings);
});

it('keeps the stored flags when the server repeats them, and the last known ones when it fails or says nothing', () => {
  const arg = { originalArgs: {}, endpointName: 'getConfig', type: 'query' };
  const action = (status: string, payload?: unknown) => ({
    type: `rozivApi/executeQuery/${status}`,
    payload,
    meta: { arg, requestStatus: status, requestId: 'r' },
  });
  const { getConfig } = appApi.endpoints;
  const answer = () => ({ data: { a: [1] }, meta: { experiments: [], experiment_set_id: 's' } });
  expect(getConfig.matchFulfilled(action('fulfilled', answer()))).toBe(true);

  const run = (state: ReturnType<typeof configReducer> | undefined, next: { type: string }) =>
    configReducer(state, next);
  // The count of requests goes from 0 to 1 and back to 0 here; the next pending action raises it
  // to 1 again.
  const first = run(run(undefined, action('pending')), action('fulfilled', answer()));
  const pending = run(first, action('pending'));
  expect(isConfigFetching({ config: pending } as unknown as RootState)).toBe(true);
  const second = run(pending, action('fulfilled', answer()));
  // The second answer is equal but newly built, so identity shows that the reducer kept the stored
  // object.
  expect(second.features).toBe(first.features);
  // A rejection and an answer without data both end the request, yet leave the features and the
  // earlier success untouched.
  const known = { features: { a: [1] }, activeRequests: 0, isSuccess: true };
  expect(run(run(second, action('pending')), action('rejected'))).toMatchObject(known);
  expect(run(run(second, action('pending')), action('fulfilled', { data: null }))).toMatchObject(known);
});

it('keeps the flags of the signed-in user when an answer from before the sign-in comes late', () => {
  const action = (endpointName: string, requestStatus: string, payload?: unknown) => {
    const type = endpointName === 'authenticate' ? 'mutation' : 'query';
    return {
      type: `rozivApi/execute${type === 'mutation' ? 'Mutation' : 'Query'}/${requestStatus}`,
      payload,
      meta: { arg: { originalArgs: {}, endpointName, type }, requestStatus, requestId: endpointName },
    };
  };
  const signedIn = action('authenticate', 'fulfilled', { data: {}, meta: { config: { user: 'ann' } } });
  expect(authenticationApi.endpoints.authenticate.matchFulfilled(signedIn)).toBe(true);
  // The count runs 1, 2, 1, 0. The last answer still lowers it, but its features are dropped
  // because the sign-in overtook that read. The explicit undefined at the end makes the reducer
  // begin with its initial state; without it, the first action would be taken for the state.
  const state = [
    action('getConfig', 'pending'),
    action('authenticate', 'pending'),
    signedIn,
    action('getConfig', 'fulfilled', { data: { user: 'nobody' }, meta: {} }),
  ].reduce<ReturnType<typeof configReducer> | undefined>(configReducer, undefined);
  expect(state).toMatchObject({ features: { user: 'ann' }, activeRequests: 0 });
});
