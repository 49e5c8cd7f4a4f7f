import { Component } from 'react';
import type { ErrorInfo, ReactNode } from 'react';

type Props = {
  children?: ReactNode;
  onFailure: (failure: unknown, info: ErrorInfo) => void;
  /** Rendered in place of the children after an error. Defaults to nothing. */
  instead?: (retry: () => void) => ReactNode;
  /** The error is cleared when this changes. */
  address?: string;
};

/** A bare error boundary. Pages use `ErrorBoundary`, which also reports the error. */
export class Boundary extends Component<Props, { hasFailed: boolean; address?: string }> {
  state = { hasFailed: false, address: this.props.address };

  static getDerivedStateFromProps({ address }: Props, state: { address?: string }) {
    return address === state.address ? null : { address, hasFailed: false };
  }

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  componentDidCatch(failure: unknown, info: ErrorInfo) {
    this.props.onFailure(failure, info);
  }

  render() {
    if (!this.state.hasFailed) return this.props.children;
    return this.props.instead?.(() => this.setState({ hasFailed: false }));
  }
}
