import {format} from 'node:util';
import {forgetRequests} from '@/testing/network';
import {reportProblem, takeProblems} from '@/testing/problems';

// Data that arrives between two steps of a test is no fault of the app.
const HARMLESS = /not wrapped in act|not configured to support act/;

// React and the navigation log what they find wrong in the app and go on.
console.error = (...parts: unknown[]) => {
  const text = format(...parts);
  if (!HARMLESS.test(text)) reportProblem(text);
};

// The navigation library's own doing, the functions that screens hand to questions, and the profile's stack, whose first
// screen is called like it.
const EXPECTED =
  /^InteractionManager has been deprecated|^Non-serializable values were found in the navigation state|^Found screens with the same name nested/;

const warn = console.warn;
console.warn = (...parts: unknown[]) => {
  if (!EXPECTED.test(String(parts[0]))) warn(...parts);
};

afterEach(() => {
  forgetRequests();
  const problems = takeProblems();
  if (problems.length > 0) throw new Error(problems.join('\n\n'));
});
