import {Linking} from 'react-native';
import {links} from '.';

jest.mock('../buildConfiguration', () => ({buildConfiguration: {LINK_HOST: 'link.tallimo.example'}}));

it.each([
  {link: 'tallimo://stats', isOwn: true},
  {link: 'https://link.tallimo.example/home', isOwn: true},
  {link: 'https://tallimo.example/help', isOwn: false},
])('opens $link in the app: $isOwn', async ({link, isOwn}) => {
  // As on an iPhone, which tells of no app that the build doesn't name.
  jest.spyOn(Linking, 'canOpenURL').mockImplementation(async (url) => url.startsWith('https:'));
  const openOutside = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  openOutside.mockClear();
  const heard = jest.fn();
  const removeListener = links.addListener(heard);

  expect(await links.canOpen(link)).toBe(true);
  await links.open(link);
  removeListener();

  expect(heard.mock.calls).toEqual(isOwn ? [[link]] : []);
  expect(openOutside.mock.calls).toEqual(isOwn ? [] : [[link]]);
});

it.each([
  'javascript:alert(1)',
  'file:///data/data/com.tallimo.app/databases/RKStorage',
  'content://com.tallimo.app.provider/cache/a.pdf',
  'intent://scan/#Intent;package=com.other.app;component=com.other.app/.Secret;end',
  'INTENT:#Intent;end',
  'data:text/html,<script>1</script>',
  '',
])('refuses %j', async (link) => {
  const openOutside = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  openOutside.mockClear();
  await expect(links.open(link)).rejects.toThrow();
  expect(await links.canOpen(link)).toBe(false);
  expect(openOutside).not.toHaveBeenCalled();
});
