import {Component, type ReactNode} from 'react';

/** An error boundary for the whole app: when something inside fails to render, it calls `onError` and shows nothing. */
export const wrapWithBoundary = (onError: (error: unknown) => void) =>
  class Boundary extends Component<{children?: ReactNode}> {
    static getDerivedStateFromError = () => ({hasFailed: true});

    override state = {hasFailed: false};

    override componentDidCatch(error: unknown) {
      onError(error);
    }

    override render() {
      return this.state.hasFailed ? null : this.props.children;
    }
  };
