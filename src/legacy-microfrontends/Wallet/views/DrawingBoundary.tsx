import {Component, type ReactNode} from 'react';
import {Logger} from '@/modules/core/reporting/Logger';

interface DrawingBoundaryProps {
  fallback: ReactNode;
  children: ReactNode;
}

/** Shows something else in place of a view that can't be drawn. */
export class DrawingBoundary extends Component<DrawingBoundaryProps, {hasFailed: boolean}> {
  state = {hasFailed: false};

  static getDerivedStateFromError = () => ({hasFailed: true});

  componentDidCatch(error: Error) {
    Logger.instance.error('WALLET_VIEW_ERROR', {error});
  }

  render() {
    return this.state.hasFailed ? this.props.fallback : this.props.children;
  }
}
