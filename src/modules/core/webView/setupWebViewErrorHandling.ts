export const WEBVIEW_ERROR = 'WEBVIEW_ERROR';

/** The script that makes a page report its own failures to the app. */
export const setupWebViewErrorHandling = () => `
(() => {
  const report = (error) => {
    window.ReactNativeWebView?.postMessage(JSON.stringify({type: '${WEBVIEW_ERROR}', error}));
  };

  window.addEventListener('error', ({message, filename: source, lineno: line, colno: column, error}) => {
    report({message, source, line, column, stack: error?.stack, name: error?.name});
  });

  const consoleError = console.error;
  console.error = (...values) => {
    consoleError.apply(console, values);
    const {message, stack, name} = values.filter((value) => value instanceof Error).pop() ?? {message: String(values[0])};
    report(values.length > 0 ? {message, stack, name} : null);
  };

  window.addEventListener('unhandledrejection', ({reason}) => {
    const message = reason?.message || 'Unhandled Promise Rejection';
    report({message, stack: reason?.stack, name: 'UnhandledPromiseRejection'});
  });
})();
true;`;
