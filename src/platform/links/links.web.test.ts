/** @jest-environment jsdom */
import {URL} from 'node:url';
import {links} from './index.web';

jest.mock('../buildConfiguration', () => ({buildConfiguration: {LINK_HOST: 'link.tallimo.example'}}));

// The set-up for phones takes away the one that the page has.
Object.assign(globalThis, {URL});

const heard: string[] = [];
const followed: string[] = [];
let removeListener: () => void;

beforeEach(() => {
  [heard, followed].forEach((list) => list.splice(0));
  removeListener = links.addListener((link) => heard.push(link));
  jest.spyOn(HTMLAnchorElement.prototype, 'click').mockImplementation(function (this: HTMLAnchorElement) {
    followed.push(this.href);
  });
});
afterEach(() => removeListener());

it.each(['tallimo://stats', 'https://link.tallimo.example/home/attributions/A1?campaignId=C9'])(
  'hands %s back to the app',
  async (link) => {
    await links.open(link);
    expect({heard, followed}).toEqual({heard: [link], followed: []});
  },
);

it.each(['https://tallimo.example/help', 'https://link.tallimo.example.evil.test/', 'sms:+573001234567?body=Hola'])(
  'leaves %s to the browser',
  async (link) => {
    await links.open(link);
    expect({heard, followed}).toEqual({heard: [], followed: [link]});
  },
);

it.each([
  'javascript:alert(1)',
  ' JavaScript:alert(1)',
  'java\nscript:alert(1)',
  'data:text/html,<script>1</script>',
  '',
])('refuses %j', async (link) => {
  await expect(links.open(link)).rejects.toThrow();
  expect(await links.canOpen(link)).toBe(false);
  expect(followed).toEqual([]);
});
