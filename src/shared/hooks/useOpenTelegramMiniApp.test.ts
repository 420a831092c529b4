import { links } from 'platform/links';
import { analytics } from 'src/shared/analytics/analytics';
import { appApi } from 'src/shared/api/appApi';
import { telegramApi } from 'src/shared/api/telegramApi';
import { mountHook } from 'src/testing/mountHook';
import { startWallet } from 'src/testing/startWallet';
import { useOpenTelegramMiniApp } from './useOpenTelegramMiniApp';

const mockShow = jest.fn();
jest.mock('src/shared/toasts', () => ({
  ...jest.requireActual('src/shared/toasts'),
  useToast: () => ({ show: mockShow }),
}));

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

  await act(() => result.current());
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
