/** Callbacks waiting for something to happen. */
export function createListeners<Value>() {
  const listeners = new Set<(value: Value) => void>();

  return {
    add(listener: (value: Value) => void) {
      // The same function may be registered twice, so each registration is an entry of its own.
      const entry = (value: Value) => listener(value);
      listeners.add(entry);
      return () => {
        listeners.delete(entry);
      };
    },
    notify(value: Value) {
      [...listeners].forEach((listener) => listener(value));
    },
  };
}
