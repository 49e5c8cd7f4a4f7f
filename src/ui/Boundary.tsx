import { Component } from 'react';
import type { ErrorInfo, ReactNode } from 'react';

type Props = {
  children?: ReactNode;
  onFailure: (failure: unknown, info: ErrorInfo) => void;
  /** Rendered in place of the children after an error. Defaults to nothing. */
  instead?: (retry: () => void) => ReactNode;
  /** The error is cleared when this changes. */
  url?: string;
};

/** A bare error boundary. Pages use `ErrorBoundary`, which also reports the error. */
export class Boundary extends Component<Props, { hasFailed: boolean; url?: string }> {
  state = { hasFailed: false, url: this.props.url };

  static getDerivedStateFromProps({ url }: Props, state: { url?: string }) {
    return url === state.url ? null : { url, hasFailed: false };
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
