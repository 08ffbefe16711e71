/*
 * Tests the Android permissions with a pretended system version and a mocked `PermissionsAndroid`.
 * One test follows a refusal through check, request and check again; the table tries the versions
 * on both sides of each limit.
 */
import {PermissionsAndroid, Platform} from 'react-native';
import {permissions} from './index.android';

const setVersion = (version: number) =>
  Object.defineProperty(Platform, 'Version', {value: version, configurable: true});

it('remembers that Android no longer asks the user', async () => {
  setVersion(34);
  jest.spyOn(PermissionsAndroid, 'check').mockResolvedValue(false);
  jest.spyOn(PermissionsAndroid, 'request').mockResolvedValue('never_ask_again');

  expect(await permissions.check('bluetooth')).toBe('denied');
  expect(await permissions.request('bluetooth')).toBe('blocked');
  // The mocked check says false both times, so "blocked" can only come from what the request has
  // answered.
  expect(await permissions.check('bluetooth')).toBe('blocked');
});

it.each([
  {name: 'writeStorage', version: 29, asks: true},
  {name: 'writeStorage', version: 30, asks: false},
  {name: 'bluetooth', version: 30, asks: false},
  {name: 'bluetooth', version: 31, asks: true},
] as const)('asks for $name on version $version: $asks', async ({name, version, asks}) => {
  setVersion(version);
  const request = jest.spyOn(PermissionsAndroid, 'request').mockResolvedValue('granted');
  // Spying again on the same method can give back the spy of an earlier row, whose calls would be
  // counted here.
  request.mockClear();

  expect(await permissions.request(name)).toBe('granted');
  expect(request).toHaveBeenCalledTimes(asks ? 1 : 0);
});
