import { Component, type ReactNode } from 'react';

interface Props {
  setError: () => void;
  children: ReactNode;
}

/** Notes an error of rendering and passes it on to the boundaries outside. */
export class CodePushErrorBoundary extends Component<Props, { error?: unknown }> {
  state: { error?: unknown } = {};

  static getDerivedStateFromError(error: unknown) {
    return { error };
  }

  render() {
    if (!('error' in this.state)) return this.props.children;
    // Whatever throws here is never mounted again, so there is no later moment to note the error at.
    this.props.setError();
    throw this.state.error;
  }
}
