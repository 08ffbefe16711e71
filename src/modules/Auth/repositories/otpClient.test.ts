/*
 * Runs the three functions of the OTP client against answers queued with `answerWith`, then reads
 * the requests back with `sentTo`. The SMS reader and the attestation token are replaced, and each
 * token carries a running number. That number is what lets a test tell a repeated request with a
 * new proof from one that reused the old.
 */
import {attestation} from '@/platform/attestation';
import {answerWith, sentTo} from '@/testing/network';
import {confirmOTP, sendOTP, validatePhone} from './otpClient';

// Two hashes are offered so that the first test can show that just the first one goes into the
// request.
jest.mock('@/platform/smsReader', () => ({
  smsReader: {isAvailable: true, getAppHashes: async () => ['first', 'second']},
}));

let proofs: number;
beforeEach(() => {
  // Without this reset the numbering would run on between tests, and 'proof 1' would depend on
  // their order.
  proofs = 0;
});
jest.spyOn(attestation, 'getToken').mockImplementation(async () => `proof ${++proofs}`);

const SEND = 'POST /core/v1/otp/send';
const sent = {sid: 'VE1', remainingAttempts: 5, blockedByAttempts: false};

it('asks for a code as the real app, and names the app only for a text message', async () => {
  // A single listed answer serves both sends below; the last one is repeated when more requests
  // come.
  answerWith({[SEND]: [{data: sent}]});

  expect(await sendOTP('signin', '+573001234567', 'whatsapp')).toEqual(sent);
  await sendOTP('updatePhone', '+573001234567', 'sms');

  const phoneNumber = '+573001234567';
  expect(sentTo(SEND).map(({body}) => body)).toEqual([
    {channel: 'whatsapp', phoneNumber, source: 'signinOtp', hashSMS: ''},
    {channel: 'sms', phoneNumber, source: 'updatePhoneOtp', hashSMS: 'first'},
  ]);
  expect(sentTo(SEND)[0]!.headers).toMatchObject({
    'x-api-key': 'app-key',
    'x-tallimo-app-attestation': 'proof 1',
    'x-tallimo-app-os': 'ios',
  });
});

// In the second row the lone 401 answers both requests, so the second failure reaches the caller
// instead of starting a third request.
it.each([
  {answers: [{status: 401}, {data: sent}], requests: 2, outcome: sent},
  {answers: [{status: 401}], requests: 2, outcome: /401/},
  {answers: [{status: 503}], requests: 1, outcome: /503/},
])('asks once more, with a new proof, after a 401 and after nothing else: $answers', async (answered) => {
  const {answers, requests, outcome} = answered;
  answerWith({[SEND]: answers});
  const sending = sendOTP('signup', '+573001234567', 'whatsapp');
  if (outcome instanceof RegExp) await expect(sending).rejects.toThrow(outcome);
  else expect(await sending).toEqual(outcome);

  const used = sentTo(SEND).map(({headers}) => headers['x-tallimo-app-attestation']);
  // Distinct proofs and total requests must both match: a retry that reused its token would give a
  // set of 1 against a length of 2.
  expect(new Set(used).size).toBe(requests);
  expect(used).toHaveLength(requests);
});

const typed = {phoneNumber: '+573001234567', code: '123456', sid: 'VE1'};

it.each([
  {source: 'signin' as const, path: '/authentication/signin-otp'},
  {source: 'updatePhone' as const, path: '/authentication/updatePhone-otp'},
  {source: 'registerPhone' as const, path: '/otp/verify-code'},
])('has the code of $source checked at $path', async ({source, path}) => {
  const address = `POST /orchestrator${path}`;
  answerWith({[address]: [{data: {valid: true, token: 'T'}}]});

  expect(await confirmOTP(source, typed)).toEqual({valid: true, token: 'T'});
  expect(sentTo(address)).toMatchObject([{body: typed, headers: {'x-api-key': 'web-key'}}]);
});

// The body decides, not the status: `error` or `valid` in it makes a refusal that is handed on,
// while a page of HTML or an empty string gives undefined.
it.each([
  {answer: {status: 400, data: {error: 'Max tries|60202'}}, result: {error: 'Max tries|60202'}},
  {answer: {status: 502, data: '<h1>Bad gateway</h1>'}, result: undefined},
  {answer: {status: 500, data: ''}, result: undefined},
  {answer: {status: 0}, result: undefined},
])('tells a refused code from an outage: $answer', async ({answer, result}) => {
  answerWith({'POST /orchestrator/authentication/signin-otp': [answer]});
  expect(await confirmOTP('signin', typed)).toEqual(result);
});

it('asks for the account of a number with the plus sign as it is', async () => {
  const address = 'GET /orchestrator/users/phone/validation?phone=3001234567&countryId=1&countryCode=+57';
  const colombian = {phone: '3001234567', countryId: 1, countryCode: '+57'};

  // Taken in order by the three calls: true stays true, the empty string becomes false, and the
  // 400 rejects instead of passing for "no account".
  answerWith({[address]: [{data: true}, {data: ''}, {status: 400}]});
  expect(await validatePhone(colombian)).toBe(true);
  expect(await validatePhone(colombian)).toBe(false);
  await expect(validatePhone(colombian)).rejects.toThrow('400');
});
