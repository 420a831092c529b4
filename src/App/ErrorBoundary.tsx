import { Component, type ErrorInfo, type ReactNode } from 'react';
import { analytics } from 'src/shared/analytics/analytics';
import { event } from 'src/shared/analytics/appEvents';
import { ErrorReporter } from 'src/shared/errorReporter';
import { resetNavigationState } from './navigation/useStateRestoration';

interface State {
  hasError: boolean;
}

const PAUSE = 1000;

/** After a failure of rendering the app starts again from its first screen. */
export class ErrorBoundary extends Component<{ children: ReactNode }, State> {
  state: State = { hasError: false };
  private restartedAt = 0;

  static getDerivedStateFromError(): State {
    return { hasError: true };
  }

  componentDidCatch(error: Error, { componentStack }: ErrorInfo) {
    analytics.trackEvent(event.APP_RENDER_ERROR, { componentName: getComponentName(componentStack) });
    ErrorReporter.reportException(error);
    // What fails again at once must not leave the phone time for nothing but fresh starts.
    const pause = Date.now() - this.restartedAt < PAUSE ? PAUSE : 0;
    setTimeout(() => {
      this.restartedAt = Date.now();
      resetNavigationState();
      this.setState({ hasError: false });
    }, pause);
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
