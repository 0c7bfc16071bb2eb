import { Component, type ComponentType, type ErrorInfo, type ReactNode } from 'react';
import { captureException } from '@/platform/errorReporter';

type Props = {
  /** The name of the place, for the error report. */
  place: string;
  /**
   * The data that the children show. When it changes, they are rendered again: list cells are reused for other rows.
   */
  subject?: unknown;
  /** Shown instead of the children. Without it nothing is shown. */
  Failure?: ComponentType<{ retry: () => void }>;
  children: ReactNode;
};

type State = { hasFailed: boolean; subject: unknown };

/** If its children throw while rendering, the rest of the app stays. */
export class ErrorBoundary extends Component<Props, State> {
  state: State = { hasFailed: false, subject: this.props.subject };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  static getDerivedStateFromProps = ({ subject }: Props, state: State) =>
    subject === state.subject ? null : { hasFailed: false, subject };

  componentDidCatch(error: Error, { componentStack }: ErrorInfo) {
    captureException(error, { tags: { place: this.props.place }, contexts: { drawing: { componentStack } } });
  }

  retry = () => this.setState({ hasFailed: false });

  render() {
    const { Failure, children } = this.props;
    if (!this.state.hasFailed) return children;
    return Failure ? <Failure retry={this.retry} /> : null;
  }
}
