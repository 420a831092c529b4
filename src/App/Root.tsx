/*
 * Wraps the app's content in its providers, the outermost being what the inner ones need. The
 * store comes before PersistGate, which draws nothing below it until the saved state is back, so
 * translations and screens start from restored state. ErrorBoundary sits below the store, because
 * it reads that from the context when it restarts. The top toasts stand beside the boundary and
 * not in it, so they stay while it draws nothing.
 */
import type { Store } from '@reduxjs/toolkit';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { StatusBar } from 'expo-status-bar';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { ReducedMotionConfig, ReduceMotion } from 'react-native-reanimated';
import { SafeAreaProvider, initialWindowMetrics } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import type { Persistor } from 'redux-persist';
import { PersistGate } from 'redux-persist/integration/react';
import { AppFrame } from 'platform/frame';
import { KeyboardProvider } from 'platform/keyboard';
import { IntlProvider } from 'src/localisation/IntlProvider';
import { Colors } from 'src/shared/design';
import { ToastProvider, ToastsContainer } from 'src/shared/toasts';
import { Background } from 'src/shared/ui/Background/Background';
import { HighlighterProvider } from 'src/shared/ui/Highlighter/HighlighterProvider';
import { ScreenLockProvider } from 'src/shared/ui/ScreenLock';
import { WalletCodePushHandler } from './codepush/WalletCodePushHandler';
import { ErrorBoundary } from './ErrorBoundary';

interface Props {
  store: Store;
  persistor: Persistor;
  children: ReactNode;
}

/** Everything that screens, sheets and overlays rely on, in the order in which they rely on each other. */
export function Root({ store, persistor, children }: Props) {
  // ReduceMotion.Never keeps Reanimated's animations running even where the system asks for less
  // motion. The boundary catches render failures of what lies within it, not those of the
  // providers around it.
  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <ReducedMotionConfig mode={ReduceMotion.Never} />
      <Provider store={store}>
        <PersistGate persistor={persistor}>
          <IntlProvider>
            <GestureHandlerRootView style={styles.root}>
              <KeyboardProvider>
                <StatusBar style="light" />
                <AppFrame>
                  <Background />
                  <ScreenLockProvider>
                    <ToastProvider>
                      <ErrorBoundary>
                        <HighlighterProvider>
                          <WalletCodePushHandler>{children}</WalletCodePushHandler>
                        </HighlighterProvider>
                      </ErrorBoundary>
                      <ToastsContainer.Top />
                    </ToastProvider>
                  </ScreenLockProvider>
                </AppFrame>
              </KeyboardProvider>
            </GestureHandlerRootView>
          </IntlProvider>
        </PersistGate>
      </Provider>
    </SafeAreaProvider>
  );
}

/**
 * Without flex the gesture root would shrink to its content, and children that fill their parent
 * would have no height to fill.
 */
const styles = StyleSheet.create({
  root: { flex: 1, backgroundColor: Colors.darkPurple },
});
