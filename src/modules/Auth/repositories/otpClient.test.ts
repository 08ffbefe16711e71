import {sentTo, startBackEnd} from '@/modules/Auth/testing/backEnd';
import {confirmOTP, sendOTP, validatePhone} from './otpClient';

jest.mock('@/platform/buildConfiguration', () => ({
  buildConfiguration: {
    CORE_API_URL: '/core',
    API_ORCHESTRATOR: '/orchestrator',
    API_SECRET_KEY: 'core-key',
    WEB_API_KEY: 'web-key',
  },
}));
jest.mock('@/platform/attestation', () => {
  let tokens = 0;
  return {attestation: {getToken: async () => `proof ${++tokens}`}};
});
jest.mock('@/platform/smsReader', () => ({
  smsReader: {isAvailable: true, getAppHashes: async () => ['first', 'second']},
}));

const SEND = 'POST /core/v1/otp/send';
const sent = {sid: 'VE1', remainingAttempts: 5, blockedByAttempts: false};

it('asks for a code as the real app, and names the app only for a text message', async () => {
  startBackEnd({[SEND]: [{data: sent}]});

  expect(await sendOTP('signin', '+573001234567', 'whatsapp')).toEqual(sent);
  await sendOTP('updatePhone', '+573001234567', 'sms');

  const phoneNumber = '+573001234567';
  expect(sentTo(SEND).map(({body}) => body)).toEqual([
    {channel: 'whatsapp', phoneNumber, source: 'signinOtp', hashSMS: ''},
    {channel: 'sms', phoneNumber, source: 'updatePhoneOtp', hashSMS: 'first'},
  ]);
  expect(sentTo(SEND)[0]!.headers).toMatchObject({
    'X-Api-Key': 'core-key',
    'X-Tallimo-App-Attestation': 'proof 1',
    'X-Tallimo-App-Os': 'ios',
  });
});

it('asks once more, with a new proof, after a 401 and after nothing else', async () => {
  startBackEnd({[SEND]: [{status: 401}, {data: sent}]});
  expect(await sendOTP('signup', '+573001234567', 'whatsapp')).toEqual(sent);
  const [first, second] = sentTo(SEND).map(({headers}) => headers['X-Tallimo-App-Attestation']);
  expect(second).not.toBe(first);

  startBackEnd({[SEND]: [{status: 401}]});
  await expect(sendOTP('signup', '+573001234567', 'whatsapp')).rejects.toThrow('401');
  expect(sentTo(SEND)).toHaveLength(2);

  startBackEnd({[SEND]: [{status: 503}]});
  await expect(sendOTP('signup', '+573001234567', 'whatsapp')).rejects.toThrow('503');
  expect(sentTo(SEND)).toHaveLength(1);
});

const typed = {phoneNumber: '+573001234567', code: '123456', sid: 'VE1'};

it.each([
  {source: 'signin' as const, path: '/authentication/signin-otp'},
  {source: 'updatePhone' as const, path: '/authentication/updatePhone-otp'},
  {source: 'registerPhone' as const, path: '/otp/verify-code'},
])('has the code of $source checked at $path', async ({source, path}) => {
  const address = `POST /orchestrator${path}`;
  startBackEnd({[address]: [{data: {valid: true, token: 'T'}}]});

  expect(await confirmOTP(source, typed)).toEqual({valid: true, token: 'T'});
  expect(sentTo(address)).toMatchObject([{body: typed, headers: {'x-api-key': 'web-key'}}]);
});

it.each([
  {answer: {status: 400, data: {error: 'Max tries|60202'}}, result: {error: 'Max tries|60202'}},
  {answer: {status: 502, data: '<h1>Bad gateway</h1>'}, result: undefined},
  {answer: {status: 500, data: ''}, result: undefined},
  {answer: {status: 0}, result: undefined},
])('tells a refused code from an outage: $answer', async ({answer, result}) => {
  startBackEnd({'POST /orchestrator/authentication/signin-otp': [answer]});
  expect(await confirmOTP('signin', typed)).toEqual(result);
});

it('asks for the account of a number with the plus sign as it is', async () => {
  const address = 'GET /orchestrator/users/phone/validation?phone=3001234567&countryId=1&countryCode=+57';
  const colombian = {phone: '3001234567', countryId: 1, countryCode: '+57'};

  startBackEnd({[address]: [{data: true}, {data: ''}, {status: 400}]});
  expect(await validatePhone(colombian)).toBe(true);
  expect(await validatePhone(colombian)).toBe(false);
  await expect(validatePhone(colombian)).rejects.toThrow('400');
});
