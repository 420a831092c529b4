import type { ComponentType } from 'react';
import { ToastProvider } from 'libs/toasts';
import { ToastsContainer } from './ToastsContainer';

/** Gives a screen that lies over the app a toast layer of its own, so that its toasts are drawn above it. */
export function withToastProvider<Props extends object>(Screen: ComponentType<Props>) {
  return function WrappedScreen(props: Props) {
    return (
      <ToastProvider>
        <Screen {...props} />
        <ToastsContainer.Top />
      </ToastProvider>
    );
  };
}
