/** What this run of the app is doing, so that the next one can tell what was cut off. */
export interface OpenWork {
  /** Marks the work as being done for as long as the app runs. Gives its end. */
  begin(name: string): () => void;
  /** Whether another open page of the app is still doing it. */
  isRunningElsewhere(name: string): Promise<boolean>;
}
