import type {ComponentType} from 'react';

/** Only the seconds can be set. The other members say what happens in any case. */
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
  /**
   * Whether a script that couldn't be loaded was only lost on its way, so that another try may bring it. What a new
   * release has taken away, or what is broken, comes with a restart at best.
   */
  canStillArrive(error: unknown): Promise<boolean>;
  /** Starts the app anew, with the newest script that is there. */
  restart(): Promise<void>;
  wrapRoot(options: UpdateOptions): <Props extends object>(Root: ComponentType<Props>) => ComponentType<Props>;
}
