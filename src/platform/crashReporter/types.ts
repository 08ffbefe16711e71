import type {ComponentType} from 'react';

export interface CrashUser {
  id: string;
  uid?: string;
  email?: string;
}

interface CrashContext {
  level?: 'fatal' | 'error' | 'warning' | 'info';
  tags?: Record<string, string | number | undefined>;
  extra?: Record<string, unknown>;
  contexts?: Record<string, Record<string, unknown>>;
  user?: CrashUser;
}

interface CrashReporterOptions {
  /** Project address of the service; with an empty one nothing is loaded or sent. */
  dsn: string;
  environment: string;
  release?: string;
  errorSampleRate: number;
  traceSampleRate: number;
  /** Has the last word on each report. */
  shouldSend: (report: {tags: Record<string, unknown>}) => boolean;
}

export interface CrashReporter {
  start(options: CrashReporterOptions): Promise<void>;
  /** Does nothing before `start`. */
  captureException(error: unknown, context?: CrashContext): void;
  setUser(user: CrashUser | null): void;
  wrapRoot<Props extends object>(Root: ComponentType<Props>): ComponentType<Props>;
  /** Measures how long a component takes to draw. */
  profile<Props extends object>(Component: ComponentType<Props>, name?: string): ComponentType<Props>;
  /** From then on screen changes are traced. */
  registerNavigationContainer(container: unknown): void;
}
