/*
 * Checks the sampling of crash reports with fixed draws in place of chance, down to the strict
 * limit of 0.02.
 */
import {shouldSend} from './initSentry';

it.each([
  {module: 'WebView', draws: [0.99, 0.99], isSent: true},
  {module: 'Attribution', draws: [0.05], isSent: true},
  {module: 'Attribution', draws: [0.5, 0.01], isSent: true},
  {module: 'Attribution', draws: [0.5, 0.5], isSent: false},
  {module: undefined, draws: [0.019], isSent: true},
  {module: '', draws: [0.02], isSent: false},
])('sends a report of $module with the draws $draws: $isSent', ({module, draws, isSent}) => {
  const random = jest.spyOn(Math, 'random');
  // A medium module compares the first draw with 0.1 and the second with 0.02.
  draws.forEach((draw) => random.mockReturnValueOnce(draw));

  expect(shouldSend({tags: {module}})).toBe(isSent);
  random.mockRestore();
});
