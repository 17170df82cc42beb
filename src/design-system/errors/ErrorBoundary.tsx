/*
 * Catches what its children throw while drawing and shows a fallback until it is reset.
 * `getDerivedStateFromError` stores the error for the next draw, and `componentDidCatch` reports
 * it to `onError`.
 */
import { Component, type ComponentType, type ReactNode } from 'react';

export interface ErrorFallbackProps {
  error: unknown;
  /** Draws the children again. */
  resetError: () => void;
}

interface ErrorBoundaryProps {
  fallback: ComponentType<ErrorFallbackProps>;
  onError: (error: unknown) => void;
  children?: ReactNode;
}

/** Shows the fallback in place of children that failed to draw. */
export class ErrorBoundary extends Component<ErrorBoundaryProps, { caught?: { error: unknown } }> {
  static getDerivedStateFromError = (error: unknown) => ({ caught: { error } });

  /**
   * The error is wrapped in an object, so that even a thrown `undefined` counts as caught.
   */
  override state: { caught?: { error: unknown } } = {};

  override componentDidCatch(error: unknown) {
    this.props.onError(error);
  }

  private resetError = () => this.setState({ caught: undefined });

  override render() {
    const { fallback: Fallback, children } = this.props;
    const { caught } = this.state;
    return caught ? <Fallback error={caught.error} resetError={this.resetError} /> : children;
  }
}
