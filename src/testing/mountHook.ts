import type { Store } from '@reduxjs/toolkit';
import { act, render, renderHook, waitFor } from '@testing-library/react';
import { createElement, type ComponentType, type ReactNode } from 'react';
import { IntlProvider } from 'react-intl';
import { Provider } from 'react-redux';

const within =
  (store: Store) =>
  ({ children }: { children: ReactNode }) =>
    createElement(Provider, { store, children: createElement(IntlProvider, { locale: 'en' }, children) });

/** Runs a hook on the store of `startWallet` or `loadCore`. */
export const mountHook = <Result>(store: Store, useHook: () => Result) => ({
  ...renderHook(useHook, { wrapper: within(store) }),
  act,
  waitFor,
});

/** Draws a view on the store of `startWallet` or `loadCore`. */
export const mountView = (store: Store, View: ComponentType) => ({
  ...render(createElement(View), { wrapper: within(store) }),
  act,
  waitFor,
});
