import type { Store } from '@reduxjs/toolkit';
import type { ReactNode } from 'react';

// The library is loaded inside a test, where it may not register its own clean-up.
process.env.RTL_SKIP_AUTO_CLEANUP = 'true';

/** Runs a hook on the store of `startWallet` or `loadCore`, with the modules that they have loaded afresh. */
export async function mountHook<Result>(store: Store, useHook: () => Result) {
  const { createElement } = await import('react');
  const { Provider } = await import('react-redux');
  const { act, renderHook, waitFor } = await import('@testing-library/react');
  const wrapper = ({ children }: { children: ReactNode }) => createElement(Provider, { store, children });
  return { ...renderHook(useHook, { wrapper }), act, waitFor };
}
