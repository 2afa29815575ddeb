import { Component, type ErrorInfo, type ReactNode } from 'react';
import { reportCrash } from './crashReport';
import { PageFailure } from './PageFailure';

interface CrashBoundaryProps {
  page?: string;
  children: ReactNode;
}

/** Reports what fails while the screen below is drawn, and tells the traveller, who can only go back. */
export class CrashBoundary extends Component<CrashBoundaryProps, { hasCrashed: boolean }> {
  override state = { hasCrashed: false };

  static getDerivedStateFromError() {
    return { hasCrashed: true };
  }

  override componentDidCatch(failure: unknown, { componentStack }: ErrorInfo) {
    reportCrash(this.props.page, failure, componentStack ?? '');
  }

  override render() {
    return this.state.hasCrashed ? <PageFailure /> : this.props.children;
  }
}
