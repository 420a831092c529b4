import { act, renderHook } from '@testing-library/react';
import { Provider } from 'react-redux';
import { storeUpdates } from 'platform/storeUpdates';
import { systemActions } from 'src/shared/store/system/systemSlice';
import { createWalletStore } from 'src/testing/createWalletStore';
import { AppUpdateType, useAppUpdate } from './useAppUpdate';

const { NONE, HARD, SOFT, MINOR, DOWNLOADED } = AppUpdateType;

/** The running build is number 1. */
async function start(threshold: number, ignored: number, inStore: number | Promise<number>) {
  jest.spyOn(storeUpdates, 'checkUpdate').mockImplementation(async () => inStore);
  const store = createWalletStore({ features: { soft_update_if_older_than: threshold } });
  store.dispatch(systemActions.setAppUpdateIgnoreBuild(ignored));
  const { result } = renderHook(useAppUpdate, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  await act(async () => undefined);
  return { store, result };
}

it.each([
  [1, 0, 1, { type: NONE }],
  [2, 0, 9, { type: SOFT, build: 2 }],
  [2, 2, 9, { type: MINOR, build: 9 }],
  [0, 9, 9, { type: NONE }],
  [0, 9, -1, { type: DOWNLOADED }],
])(
  'with threshold %i, build %i skipped and %i in the store offers %j',
  async (threshold, ignored, inStore, update) => {
    expect((await start(threshold, ignored, inStore)).result.current[1]).toEqual(update);
  },
);

it('lets no late answer of the store replace a hard update', async () => {
  let answer!: (build: number) => void;
  const { store, result } = await start(0, 0, new Promise((resolve) => (answer = resolve)));
  act(() => void store.dispatch(systemActions.setAppUpdateRequireHard()));
  await act(async () => answer(9));
  expect(result.current[1].type).toBe(HARD);
});

it('keeps the offer after a failed start, and installs what a good one has downloaded', async () => {
  jest
    .spyOn(storeUpdates, 'startUpdate')
    .mockRejectedValueOnce(new Error('No space'))
    .mockResolvedValue(true);
  const install = jest.spyOn(storeUpdates, 'completeUpdate').mockImplementation(() => undefined);
  const { result } = await start(0, 0, 9);
  for (const type of [MINOR, DOWNLOADED]) {
    await act(() => result.current[0](false));
    expect(result.current[1].type).toBe(type);
  }
  expect(install).not.toHaveBeenCalled();
  await act(() => result.current[0](false));
  expect(install).toHaveBeenCalledTimes(1);
});
