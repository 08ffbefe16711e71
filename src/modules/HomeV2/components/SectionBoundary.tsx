import {Component, type ErrorInfo, type ReactNode} from 'react';
import {crashReporter} from '@/platform/crashReporter';

interface SectionBoundaryProps {
  /** Names the section in the report. */
  name: string;
  children: ReactNode;
}

/** Leaves out a section whose data can't be drawn; the others stay. */
export class SectionBoundary extends Component<SectionBoundaryProps, {hasFailed: boolean}> {
  state = {hasFailed: false};

  static getDerivedStateFromError = () => ({hasFailed: true});

  componentDidCatch(error: Error, {componentStack}: ErrorInfo) {
    crashReporter.captureException(error, {tags: {section: this.props.name}, extra: {componentStack}});
  }

  render() {
    return this.state.hasFailed ? null : this.props.children;
  }
}
