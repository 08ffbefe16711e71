import {resolveAddresses} from './readConfiguration';

it.each([
  ['CORE_API_URL', '/core', 'http://shop.test/core'],
  ['IDENTITY_URL', '/', 'http://shop.test'],
  ['API_ORCHESTRATOR', '/orchestrator', 'http://shop.test/orchestrator'],
  ['CORE_API_URL', 'https://core.tallimo.example/v1', 'https://core.tallimo.example/v1'],
  ['HMAC_SECRET_KEY', '/9j+key=', '/9j+key='],
] as const)('reads %s=%s as %s', (name, value, expected) => {
  expect(resolveAddresses({[name]: value}, 'http://shop.test')[name]).toBe(expected);
});

it('prefers the back end that the settings name', () => {
  const settings = {CORE_API_URL: '/core', LOCAL_BACKEND_URL: 'http://10.0.0.5:9000/'};
  expect(resolveAddresses(settings, 'http://shop.test').CORE_API_URL).toBe('http://10.0.0.5:9000/core');
});

it('reads a name that is not set as an empty text', () => {
  const configuration = resolveAddresses({}, 'http://shop.test');
  expect([configuration.SENTRY_DSN, configuration.toString]).toEqual(['', '']);
});
