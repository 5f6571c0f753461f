import { Component, type ReactNode, Suspense } from 'react';
import { ddError } from '@/services/logging';
import { forgetFailures } from '@/ui/suspendingComponent';
import { ScreenAwaited } from './ScreenAwaited';
import { ScreenFailure } from './ScreenFailure';

interface ScreenFrameProps {
  /** Names the screen in the log. */
  name: string;
  /** Missing if there is no screen to go back to. */
  onBack?: () => void;
  children: ReactNode;
}

/** Stands around each screen: waits for its module to load, and keeps an error in it from breaking the whole app. */
export class ScreenFrame extends Component<ScreenFrameProps, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  override componentDidCatch(error: unknown) {
    ddError('Screen', { message: `${this.props.name} failed`, error });
    forgetFailures();
  }

  override render() {
    if (!this.state.hasFailed) return <Suspense fallback={<ScreenAwaited />}>{this.props.children}</Suspense>;
    return <ScreenFailure onRetry={() => this.setState({ hasFailed: false })} onBack={this.props.onBack} />;
  }
}
