import type {Request} from '@playwright/test';

/** Asks the back end with the key and the token that the app has sent in a request of its own. */
export async function askAsApp(sent: Request, address: string, options?: RequestInit) {
  const {authorization = '', 'x-api-key': apiKey = ''} = await sent.allHeaders();
  const headers = {authorization, 'x-api-key': apiKey, 'Content-Type': 'application/json'};
  return fetch(new URL(address, sent.url()), {...options, headers});
}
