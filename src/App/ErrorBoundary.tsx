import { Component, type ErrorInfo, type ReactNode } from 'react';
import { analytics } from 'src/shared/analytics/analytics';
import { event } from 'src/shared/analytics/appEvents';
import { ErrorReporter } from 'src/shared/errorReporter';
import { resetNavigationState } from './navigation/useStateRestoration';

interface State {
  hasError: boolean;
}

/** After a failure of rendering the app starts again from its first screen. */
export class ErrorBoundary extends Component<{ children: ReactNode }, State> {
  state: State = { hasError: false };

  static getDerivedStateFromError(): State {
    return { hasError: true };
  }

  componentDidCatch(error: Error, { componentStack }: ErrorInfo) {
    analytics.trackEvent(event.APP_RENDER_ERROR, { componentName: getComponentName(componentStack) });
    ErrorReporter.reportException(error);
  }

  componentDidUpdate(_: unknown, before: State) {
    if (before.hasError || !this.state.hasError) return;
    setTimeout(() => {
      resetNavigationState();
      this.setState({ hasError: false });
    });
  }

  render() {
    return this.state.hasError ? null : this.props.children;
  }
}

/** From a stack whose lines read "in Name (at file)". */
export function getComponentName(componentStack: string | null | undefined): string {
  const line = componentStack
    ?.split('\n')
    .map((text) => text.trim())
    .find((text) => text.startsWith('in'));
  return line?.split(' ')[1]?.split('(')[0] || 'unknown';
}
