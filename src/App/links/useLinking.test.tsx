/*
 * Mounts the hook repeatedly on one store to show that a launch's link is followed once, though
 * the system keeps reporting it.
 */
import { waitFor } from '@testing-library/react';
import { beginLaunch } from 'platform/appRegistry/oncePerLaunch';
import { links } from 'platform/links';
import { createWalletStore } from 'src/testing/createWalletStore';
import { mountHook } from 'src/testing/mountHook';
import { useLinking } from './useLinking';

it('follows the link of each launch, and not again after a failure of drawing', async () => {
  const store = createWalletStore({ isSignedIn: true });
  jest.spyOn(links, 'getInitialURL').mockResolvedValue('roziv://drawers/logout');
  const start = async () => {
    const { result, unmount } = mountHook(store, useLinking);
    await waitFor(() => expect(result.current.isLinkingReady).toBe(true));
    unmount();
    return result.current.initialLinkState?.routes.at(-1)?.name;
  };
  // Starts run one after the other: the first uses up the launch, the second finds it over.
  expect([await start(), await start()]).toEqual(['LogOut', undefined]);
  // Renews the launch without reloading the module.
  beginLaunch();
  expect([await start(), await start()]).toEqual(['LogOut', undefined]);
});
