import type {InternalAxiosRequestConfig} from 'axios';
import {CommonsApiProvider} from './CommonsApiProvider';

it.each([
  {options: undefined, key: {}},
  {options: {key: 'payout'}, key: {'Idempotency-Key': 'payout'}},
])('sends its own headers and the key of $options', async ({options, key}) => {
  const adapter = jest.fn(async (config: InternalAxiosRequestConfig) => ({
    config,
    status: 200,
    statusText: '',
    headers: {},
    data: {},
  }));
  const api = new CommonsApiProvider({adapter}, async () => ({'X-API-KEY': 'mine'}));
  await api.post('/payouts', {value: 1}, options);

  const {Accept, 'Content-Type': contentType, ...sent} = adapter.mock.calls[0]![0].headers.toJSON();
  expect(sent).toEqual({'X-API-KEY': 'mine', ...key});
});
