import {updates} from './index.web';

const SCRIPT = {'Content-Type': 'text/javascript'};
const PAGE = {'Content-Type': 'text/html'};

it.each<{host: string; answer: () => Response; canStillArrive: boolean}>([
  {host: 'has the script', answer: () => new Response('', {headers: SCRIPT}), canStillArrive: true},
  {host: "can't be reached", answer: () => Response.error(), canStillArrive: true},
  {host: 'is overloaded', answer: () => new Response('', {status: 503}), canStillArrive: true},
  {host: 'has the script no more', answer: () => new Response('', {status: 404}), canStillArrive: false},
  {host: 'answers with its page', answer: () => new Response('', {headers: PAGE}), canStillArrive: false},
])('knows whether a lost script can still arrive when the host $host', async ({answer, canStillArrive}) => {
  jest.spyOn(globalThis, 'fetch').mockImplementation(async () => {
    const response = answer();
    if (response.type === 'error') throw new TypeError('Failed to fetch');
    return response;
  });
  const failure = Object.assign(new Error(), {request: 'https://app.test/_expo/static/js/web/Debts-1a2b.js'});
  expect(await updates.canStillArrive(failure)).toBe(canStillArrive);
});
