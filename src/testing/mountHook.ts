import type { Store } from '@reduxjs/toolkit';
import type { ComponentType, ReactNode } from 'react';

// The library is loaded inside a test, where it may not register its own clean-up.
process.env.RTL_SKIP_AUTO_CLEANUP = 'true';

async function load(store: Store) {
  const { createElement } = await import('react');
  const { IntlProvider } = await import('react-intl');
  const { Provider } = await import('react-redux');
  const wrapper = ({ children }: { children: ReactNode }) =>
    createElement(Provider, { store, children: createElement(IntlProvider, { locale: 'en' }, children) });
  return { ...(await import('@testing-library/react')), createElement, wrapper };
}

/** Runs a hook on the store of `startWallet` or `loadCore`, with the modules that they have loaded afresh. */
export async function mountHook<Result>(store: Store, useHook: () => Result) {
  const { act, renderHook, waitFor, wrapper } = await load(store);
  return { ...renderHook(useHook, { wrapper }), act, waitFor };
}

/** The same for a view. */
export async function mountView(store: Store, View: ComponentType) {
  const { act, createElement, render, waitFor, wrapper } = await load(store);
  return { ...render(createElement(View), { wrapper }), act, waitFor };
}
