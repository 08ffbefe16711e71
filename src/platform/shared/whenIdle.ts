/** The app is on the screen by then, also on a slow phone. */
const START = 3_000;

/** For a browser's work that can wait until the start is over and nothing else is to be done. */
export const whenIdle = (run: () => void, delay = START) =>
  setTimeout(() => {
    // Not every browser tells when it has nothing to do.
    if ('requestIdleCallback' in window) window.requestIdleCallback(run);
    else run();
  }, delay);
