import {AxiosError, type AxiosResponse} from 'axios';
import {i18n} from '@/modules/core/language/i18n';
import {OTPErrorMapper, validateErrorCodeOtp, validateErrorOtp} from './otpErrors';

const t = i18n.getFixedT('es', 'translation', 'auth');

it.each([
  {message: 'Request failed with status code 503', error: 'UNAVAILABLE_SERVICE'},
  {message: 'Request failed with status code 422', error: 'INVALID_PHONE'},
  {message: 'NOT_EXISTING_ACCOUNT', error: 'NOT_EXISTING_ACCOUNT'},
  {message: 'EXISTING_ACCOUNT', error: 'EXISTING_ACCOUNT'},
  {message: 'Network Error', error: undefined},
])('reads "$message" as $error', ({message, error}) => {
  expect(OTPErrorMapper(message)).toBe(error);
});

it.each([
  {code: 'Max check attempts reached', text: 'Excediste el número de intentos. Contacta a soporte', emptied: true},
  {code: 'auth/invalid-verification-code', text: 'El código que ingresaste es incorrecto', emptied: true},
  {code: 'auth/user-disabled', text: 'Hay problemas con tu número, comunícate con soporte', emptied: true},
  {code: 'auth/network-request-failed', text: t('errors.offline'), emptied: false},
  {code: 'Max send attempts reached', text: t('errors.twillio.twillioError60203'), emptied: false},
  {code: 'something new', text: t('errors.unknownError'), emptied: false},
])('says of a code refused with "$code": $text', ({code, text, emptied}) => {
  const setTextError = jest.fn();
  const setValue = jest.fn();
  validateErrorCodeOtp({code, t, setTextError, setValue});

  expect(setTextError).toHaveBeenCalledWith(text);
  expect(setValue.mock.calls).toEqual(emptied ? [['']] : []);
});

const refusal = (error: unknown) =>
  new AxiosError('Refused', undefined, undefined, undefined, {data: {error}} as AxiosResponse);

it.each([
  {error: refusal('Max send attempts reached | 60203'), text: t('errors.twillio.twillioError60203')},
  {error: refusal('Max check attempts reached'), text: t('errors.twillio.twillioError60202')},
  {error: refusal('something new'), text: t('errors.unknownError')},
  {error: refusal({code: 1}), text: t('errors.unknownError')},
  {error: new AxiosError('Network Error'), text: t('errors.unknownError')},
])('says why no code was sent: $text', ({error, text}) => {
  const setError = jest.fn();
  validateErrorOtp({error, t, setError});
  expect(setError).toHaveBeenCalledWith(text);
});
