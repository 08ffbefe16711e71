/** One press that does several things, in turn. */
export const callAll =
  <Arguments extends unknown[]>(...functions: (((...args: Arguments) => unknown) | undefined)[]) =>
  (...args: Arguments) =>
    functions.forEach((run) => run?.(...args));
