import { Component, type ComponentType, type ErrorInfo, type ReactNode } from 'react';
import { captureException } from '@/platform/errorReporter';

type Props = {
  /** Where it happened, for the report. */
  place: string;
  /** What the children draw: another one gets another chance, as in the reused rows of a list. */
  subject?: unknown;
  /** Stands in for the children; without it they just leave their place. */
  Failure?: ComponentType<{ retry: () => void }>;
  children: ReactNode;
};

type State = { hasFailed: boolean; subject: unknown };

/** Keeps the failure of one part from taking the whole app off the screen. */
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
