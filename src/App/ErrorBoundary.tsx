import { Component, type ContextType, type ErrorInfo, type ReactNode } from 'react';
import { ReactReduxContext } from 'react-redux';
import { analytics } from 'src/shared/analytics/analytics';
import { event } from 'src/shared/analytics/appEvents';
import { SAVED_CACHES } from 'src/shared/api/savedCache';
import { ErrorReporter } from 'src/shared/errorReporter';
import { runResetHandlers } from 'src/shared/store/resetHandlers';
import { resetNavigationState } from './navigation/useStateRestoration';
import { isLaunchOver } from './useFirstScreen';

interface State {
  hasError: boolean;
}

/** A drawing that fails earlier has probably met what made the one before it fail. */
const SOON = 10_000;
const FIRST_PAUSE = 1000;
const LONGEST_PAUSE = 30_000;

/** After a failure of rendering the app starts again from its first screen. */
export class ErrorBoundary extends Component<{ children: ReactNode }, State> {
  static contextType = ReactReduxContext;
  state: State = { hasError: false };
  private restartedAt = -Infinity;
  private pause = 0;
  private isRestarting = false;

  static getDerivedStateFromError(): State {
    return { hasError: true };
  }

  componentDidCatch(error: Error, { componentStack }: ErrorInfo) {
    analytics.trackEvent(event.APP_RENDER_ERROR, { componentName: getComponentName(componentStack) });
    ErrorReporter.reportException(error);
    // Several parts may fail in one go.
    if (this.isRestarting) return;
    this.isRestarting = true;
    // Each start asks the servers for all that the app needs.
    const isSoon = performance.now() - this.restartedAt < SOON;
    this.pause = isSoon ? Math.min(2 * this.pause || FIRST_PAUSE, LONGEST_PAUSE) : 0;
    setTimeout(() => this.restart(), this.pause);
  }

  private restart() {
    this.isRestarting = false;
    this.restartedAt = performance.now();
    // A saved answer that can't be drawn would fail each start before a better one is asked for. Later on the answers
    // stay: forgetting them also breaks off the requests that are under way, and one may be a payment's.
    const context = this.context as ContextType<typeof ReactReduxContext>;
    if (context && !isLaunchOver()) runResetHandlers(context.store.dispatch, SAVED_CACHES);
    resetNavigationState();
    this.setState({ hasError: false });
  }

  render() {
    return this.state.hasError ? null : this.props.children;
  }
}

/** The first component of a stack whose lines read "in Name (at file)" or "at Name (file)". */
export function getComponentName(componentStack: string | null | undefined): string {
  const line = componentStack
    ?.split('\n')
    .map((text) => text.trim())
    .find((text) => /^(in|at) /.test(text));
  return line?.split(' ')[1]?.split('(')[0] || 'unknown';
}
