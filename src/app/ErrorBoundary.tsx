import { Component, type ReactNode } from 'react';
import { ErrorReportManager } from '@/core/ErrorReportManager';
import { NoScreen } from './navigation/NoScreen';

type Props = {
  /** Puts away what may have thrown, before the children are drawn afresh. */
  onError: () => void;
  children: ReactNode;
};

/** A second throw within this time (ms) comes from what is drawn first: drawing it again would never end. */
const AT_ONCE = 2000;

/** Reports what was thrown while drawing, and draws its children afresh. */
export class ErrorBoundary extends Component<Props, { hasFailed: boolean }> {
  override state = { hasFailed: false };
  private failedAt = Number.NEGATIVE_INFINITY;

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch(error: unknown): void {
    void ErrorReportManager.capture(error);
    this.props.onError();
    if (Date.now() - this.failedAt > AT_ONCE) this.drawAfresh();
    this.failedAt = Date.now();
  }

  private readonly drawAfresh = () => this.setState({ hasFailed: false });

  override render(): ReactNode {
    return this.state.hasFailed ? <NoScreen again={this.drawAfresh} /> : this.props.children;
  }
}
