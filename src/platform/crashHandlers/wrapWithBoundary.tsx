import {Component, type ReactNode} from 'react';

/** A component for the outside of the app: when something inside fails to draw, it tells and draws nothing more. */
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
