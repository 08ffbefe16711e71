import '@/modules/core/language/i18n';
import {act, renderHook} from '@testing-library/react-native';
import type {ReactNode} from 'react';
import {Context, type SyncContextValue} from '@/modules/core/connectivity/SyncContext';
import {COUNTRIES_V2, type Country} from '@/modules/core/tables/countries';
import {answerWith, sentTo} from '@/testing/network';
import {useSignInForm, type SignInValues} from './useSignInForm';

const CHECK = 'GET /orchestrator/users/phone/validation?phone=3001234567&countryId=1&countryCode=+57';
const SEND = 'POST /core/v1/otp/send';
const [colombia, mexico] = COUNTRIES_V2;

const onSubmit = jest.fn();
const onSignUp = jest.fn();
const online = ({children}: {children: ReactNode}) => (
  <Context value={{isConnected: true} as SyncContextValue}>{children}</Context>
);

function open(source: 'signin' | 'signup', termAndConditions = true) {
  const initialValues: SignInValues = {phone: '', country: colombia!, source, termAndConditions};
  const {result, rerender} = renderHook(
    (values: SignInValues) => useSignInForm({initialValues: values, onSubmit, onSignUp}),
    {
      initialProps: initialValues,
      wrapper: online,
    },
  );
  const type = (phone: string) => act(async () => result.current.changePhone(phone));
  const submit = () => act(async () => void (await result.current.submit()));
  const choose = (country: Country) => act(async () => rerender({...initialValues, country}));
  return {result, type, submit, choose};
}

beforeEach(() => jest.clearAllMocks());

it('sends one code to a known number, however often it is pressed, and hands on what the code screen needs', async () => {
  answerWith({[CHECK]: [{data: true}], [SEND]: [{data: {sid: 'VE1', remainingAttempts: 5}}]});
  const {type, submit} = open('signin');
  await type('3001234567');
  await Promise.all([submit(), submit()]);

  const body = {phoneNumber: '+573001234567', source: 'signinOtp', channel: 'whatsapp'};
  expect(sentTo(SEND)).toMatchObject([{body}]);
  expect(onSubmit).toHaveBeenCalledWith({
    channel: 'whatsapp',
    sid: 'VE1',
    phone: '+573001234567',
    attempBack: 5,
    source: 'signin',
  });
});

it.each([
  {
    problem: 'an unknown number',
    check: {data: false},
    error: /No tienes una cuenta/,
    state: {hasNoAccount: true, hasErrors: true},
  },
  {
    problem: 'a lost connection',
    check: {status: 0},
    error: /Ha ocurrido un error/,
    state: {hasNoAccount: false, hasErrors: false, isOutage: true},
  },
  {
    problem: 'a service that is down',
    check: {data: true},
    send: {status: 503},
    error: /Ha ocurrido un error/,
    state: {hasErrors: false, isOutage: true},
  },
  {
    problem: 'a number that can get no message',
    check: {data: true},
    send: {status: 422},
    error: /El número ingresado no es válido/,
    state: {hasErrors: true, isOutage: false},
  },
  {
    problem: 'too many codes for one day',
    check: {data: true},
    send: {data: {blockedByAttempts: true}},
    error: /Has superado el número diario/,
    state: {hasNoAccount: false},
  },
])('says what $problem means and keeps the number', async ({check, send = {}, error, state}) => {
  answerWith({[CHECK]: [check], [SEND]: [send]});
  const {result, type, submit} = open('signin');
  await type('3001234567');
  await submit();

  expect(result.current).toMatchObject({phone: '3001234567', phoneError: expect.stringMatching(error), ...state});
  expect(onSubmit).not.toHaveBeenCalled();
});

it('offers no account to a number that lacks a digit', async () => {
  const check = CHECK.replace('3001234567', '300');
  answerWith({[check]: [{data: false}]});
  const {result, type, submit} = open('signin');
  await type('300');
  await submit();
  expect(result.current).toMatchObject({phoneError: expect.stringMatching(/no es válido/), hasNoAccount: false});
});

it('signs up only new numbers, and only with the terms accepted', async () => {
  answerWith({[CHECK]: [{data: true}]});
  const {result, type, submit} = open('signup', false);
  await type('3001234567');
  expect(result.current).toMatchObject({areTermsMissing: true, hasErrors: true});
  await submit();
  expect(sentTo(CHECK)).toEqual([]);

  await act(async () => result.current.changeTerms(true));
  await submit();
  expect(result.current.phoneError).toMatch(/ya se encuentra registrado/);
  expect(sentTo(SEND)).toEqual([]);
});

it('starts over when another country is chosen', async () => {
  const {result, type, choose} = open('signin');
  await type('30012x');
  expect(result.current.phoneError).toBeDefined();

  await choose(mexico!);
  expect(result.current).toMatchObject({phone: '', phoneError: undefined});
});
