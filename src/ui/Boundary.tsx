import { Component } from 'react';
import type { ErrorInfo, ReactNode } from 'react';

type Props = {
  children?: ReactNode;
  onFailure: (failure: unknown, info: ErrorInfo) => void;
  /** What stands in place of the children after a failure, and may let them try again. Without it there is nothing. */
  instead?: (retry: () => void) => ReactNode;
  /** Another address begins afresh. */
  address?: string;
};

/** Keeps a failure while drawing from taking down what stands around. Pages have `ErrorBoundary`, which reports it. */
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
