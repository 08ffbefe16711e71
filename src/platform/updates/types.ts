import type {ComponentType} from 'react';

export interface UpdateOptions {
  checkOn: 'resume';
  install: 'onNextResume';
  installMandatory: 'immediately';
  /** Seconds away from the app before an ordinary update is installed on the return. */
  minimumBackgroundSeconds: number;
}

/** New scripts for an installed app, without the store. */
export interface Updates {
  /** The update that is running; null for the script that came with the package. */
  getRunningUpdate(): Promise<{label: string} | null>;
  /** Starts the app anew, with the newest script that is there. */
  restart(): Promise<void>;
  wrapRoot(options: UpdateOptions): <Props extends object>(Root: ComponentType<Props>) => ComponentType<Props>;
}
