import { Component, type ErrorInfo, type ReactNode } from 'react';
import { FallbackScreen } from '@/components/screen/FallbackScreen';
import { type Injections, WithNavigation } from '@/components/screen/WithNavigation';
import { sendLog } from '@/foundation/logging/clientLog';
import type { RootNavigation } from '@/foundation/navigation/types';
import { onFreshData } from '@/foundation/store/onFreshData';
import { getStore } from '@/foundation/store/storeHandle';
import { showToast } from '@/foundation/toast';
import { recordJSErrorWithCrashlytics } from '@/foundation/tracking/crashReporting';

const APP_RENDER_ERROR = 'app_render_error';
/** Milliseconds. It doubles with each fall, so that a screen which keeps falling comes to rest. */
const FIRST_PAUSE = 250;

type BoundaryProps = {
  children: ReactNode;
  /** For a toast, when the content fails. */
  message?: string;
  isFocused?: boolean;
  navigation?: Pick<RootNavigation, 'canGoBack' | 'goBack'>;
};

class ErrorBoundary extends Component<BoundaryProps, { hasError: boolean }> {
  state = { hasError: false };
  falls = 0;
  lastFailure?: string;
  stopWaiting?: () => void;

  static getDerivedStateFromError = () => ({ hasError: true });

  componentDidCatch(error: unknown, { componentStack }: ErrorInfo) {
    const store = getStore();
    this.stopWaiting?.();
    this.stopWaiting = store && onFreshData(store, FIRST_PAUSE * 2 ** this.falls++, this.getUp);
    if (String(error) === this.lastFailure) return; // everybody has heard of it
    this.lastFailure = String(error);
    const errorInfo = { componentStack: componentStack ?? '' };
    recordJSErrorWithCrashlytics(error, errorInfo, APP_RENDER_ERROR);
    sendLog({ msg: APP_RENDER_ERROR, error, errorInfo });
    if (this.props.message) showToast(this.props.message);
  }

  /** Coming back to a screen that failed tries it again. */
  componentDidUpdate({ isFocused: wasFocused }: BoundaryProps) {
    if (this.state.hasError && this.props.isFocused && !wasFocused) {
      this.falls = 0;
      this.getUp();
    }
  }

  componentWillUnmount() {
    this.stopWaiting?.();
  }

  getUp = () => {
    this.stopWaiting?.();
    this.setState({ hasError: false });
  };

  render() {
    const { children, navigation } = this.props;
    return this.state.hasError ? <FallbackScreen navigation={navigation} /> : children;
  }
}

type Props = BoundaryProps & Injections;

/**
 * Keeps a render error from taking more down than what stands inside, and tries that again when
 * fresh data has come. Without `injectNavigation` it also works outside screens; what it shows then
 * leads to a new login.
 */
export const ErrorBoundaryWithNavigation = ({
  injectNavigation = true,
  children,
  ...props
}: Props) =>
  injectNavigation ? (
    <WithNavigation injectNavigation {...props}>
      {(inputs) => <ErrorBoundary {...inputs}>{children}</ErrorBoundary>}
    </WithNavigation>
  ) : (
    <ErrorBoundary {...props}>{children}</ErrorBoundary>
  );
