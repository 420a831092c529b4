import { links } from 'platform/links';
import { analytics } from 'src/shared/analytics/analytics';
import { appApi } from 'src/shared/api/appApi';
import { telegramApi } from 'src/shared/api/telegramApi';
import { DEADLINE } from 'src/shared/chain/patience';
import { mountHook } from 'src/testing/mountHook';
import { startWallet } from 'src/testing/startWallet';
import { sleep } from 'src/utils/sleep';
import { useOpenTelegramMiniApp } from './useOpenTelegramMiniApp';

const mockShow = jest.fn();
jest.mock('src/shared/toasts', () => ({
  ...jest.requireActual('src/shared/toasts'),
  useToast: () => ({ show: mockShow }),
}));

it('asks for a link anew once the last request has had its time', async () => {
  const { sandbox, store, control } = await startWallet();
  const open = jest.spyOn(links, 'open').mockResolvedValue();
  const { result, act, unmount } = mountHook(store, useOpenTelegramMiniApp);
  const { setTimeout } = globalThis;
  const soon = (task: () => void, ms?: number) => setTimeout(task, ms === DEADLINE ? 100 : ms);
  const timers = jest.spyOn(globalThis, 'setTimeout').mockImplementation(soon as typeof setTimeout);
  await control('POST answers', { match: 'initiate', delayMs: 2000, drop: true });
  await act(async () => {
    void result.current();
    await sleep(500);
    await result.current();
  });
  expect(open).toHaveBeenCalledTimes(1);
  timers.mockRestore();
  open.mockRestore();
  mockShow.mockClear();
  unmount();
  sandbox.close();
});

it('links the accounts before it opens the game, and says so when the server gives no link', async () => {
  const { sandbox, store, control } = await startWallet();
  const open = jest.spyOn(links, 'open').mockResolvedValue();
  const track = jest.spyOn(analytics, 'trackEvent');
  const { result, act, rerender, unmount } = mountHook(store, useOpenTelegramMiniApp);

  await control('POST answers', { match: 'initiate', status: 200, body: { data: {} } });
  await act(() => result.current());
  expect(track.mock.calls).toEqual([
    ['telegram_connect_failure', { linking_direction: 'roziv_to_telegram', error: '{}' }],
  ]);
  expect(mockShow).toHaveBeenCalledTimes(1);

  // Taps until the server has answered are one, and all of them wait for Telegram.
  await act(async () => {
    void result.current();
    await result.current();
    expect(open).toHaveBeenCalledTimes(1);
  });
  await act(async () => {
    await store.dispatch(telegramApi.endpoints.completeAccountLinking.initiate({ token: 'abc' })).unwrap();
    await store.dispatch(appApi.endpoints.getAccount.initiate(undefined, { forceRefetch: true }));
  });
  rerender();
  await act(() => result.current());
  expect(open.mock.calls).toEqual([
    [expect.stringContaining('?start=')],
    [expect.stringMatching(/\/start$/)],
  ]);
  unmount();
  sandbox.close();
});
