interface LogImplementation {
  error(logType: string, details: {error: unknown}): void;
}

/** Keeps failures that the app survives. `error` never throws. */
export const Logger = {
  instance: {error: () => {}} as LogImplementation,
  init(implementation: LogImplementation) {
    Logger.instance = implementation;
  },
};
