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

  componentDidCatch() {
    this.props.setError();
  }

  render() {
    if ('error' in this.state) throw this.state.error;
    return this.props.children;
  }
}
