import { Component, type ReactNode } from 'react';

import { LoadFailed } from '@/components/notices/LoadFailed';
import { SentryService } from '@/core/reporting/SentryService';

interface Props {
  readonly screenName?: string | undefined;
  readonly children: ReactNode;
}

/**
 * Catches render errors, which would otherwise unmount the whole app. Replaces only the content of the screen or modal,
 * with a retry button.
 */
export class ScreenErrorBoundary extends Component<Props, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  override componentDidCatch(error: unknown) {
    SentryService.captureExceptionWithContext(error, 'Exception screen', { screenName: this.props.screenName });
  }

  override render() {
    if (!this.state.hasFailed) return this.props.children;
    return <LoadFailed reason="error:unexpected" onRetry={() => this.setState({ hasFailed: false })} />;
  }
}
