import {answerWith, sentTo} from '@/testing/network';
import {attestation} from '.';

jest.unmock('@/platform/attestation');

it('has a token ready for the first request, and fetches another for each one after it', async () => {
  const token = (name: string) => ({data: {token: name}});
  answerWith({'POST /attestation': [token('first'), token('second')]});
  await attestation.start();
  expect(await attestation.getToken()).toBe('first');
  expect(sentTo('POST /attestation')).toHaveLength(1);
  expect(await attestation.getToken()).toBe('second');
});
