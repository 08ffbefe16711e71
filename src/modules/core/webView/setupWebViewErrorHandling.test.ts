import {setupWebViewErrorHandling} from './setupWebViewErrorHandling';

function openPage() {
  const listeners: Record<string, (event: object) => void> = {};
  const reports: object[] = [];
  const log = jest.fn();
  const page = {
    addEventListener: (name: string, listener: (event: object) => void) => (listeners[name] = listener),
    ReactNativeWebView: {postMessage: (text: string) => reports.push(JSON.parse(text).error)},
  };
  const pageConsole = {error: log};
  new Function('window', 'console', setupWebViewErrorHandling())(page, pageConsole);
  return {listeners, reports, log, pageConsole};
}

it('reports what fails in a page', () => {
  const {listeners, reports, log, pageConsole} = openPage();
  const error = Object.assign(new TypeError('No tables'), {stack: 'at draw'});
  const described = {message: 'No tables', stack: 'at draw', name: 'TypeError'};

  listeners.error!({message: 'Uncaught', filename: 'app.js', lineno: 3, colno: 7, error});
  listeners.unhandledrejection!({reason: undefined});
  pageConsole.error('Could not draw', error);
  pageConsole.error('Only a text', 5);
  pageConsole.error();

  expect(reports).toEqual([
    {message: 'Uncaught', source: 'app.js', line: 3, column: 7, stack: 'at draw', name: 'TypeError'},
    {message: 'Unhandled Promise Rejection', name: 'UnhandledPromiseRejection'},
    described,
    {message: 'Only a text'},
    null,
  ]);
  expect(log.mock.calls).toEqual([['Could not draw', error], ['Only a text', 5], []]);
});
