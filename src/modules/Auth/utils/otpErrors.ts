import {isAxiosError} from 'axios';
import type {TFunction} from 'i18next';
import type {SendCodeAnswer} from '@/modules/Auth/repositories/otpClient';
import {notices} from '@/platform/notices';

export type AuthTexts = TFunction<'translation', 'auth'>;

export const OTPError = {
  UNAVAILABLE_SERVICE: 'UNAVAILABLE_SERVICE',
  EXISTING_ACCOUNT: 'EXISTING_ACCOUNT',
  NOT_EXISTING_ACCOUNT: 'NOT_EXISTING_ACCOUNT',
  INVALID_PHONE: 'INVALID_PHONE',
} as const;
export type OTPError = (typeof OTPError)[keyof typeof OTPError];

/** Reads what went wrong in the phone form from the message of the failure. */
export function OTPErrorMapper(message: string): OTPError | undefined {
  if (message.includes('503')) return OTPError.UNAVAILABLE_SERVICE;
  if (message.includes('422') || message === OTPError.INVALID_PHONE) return OTPError.INVALID_PHONE;
  // The longer name first: it holds the shorter one.
  if (message.includes(OTPError.NOT_EXISTING_ACCOUNT)) return OTPError.NOT_EXISTING_ACCOUNT;
  if (message.includes(OTPError.EXISTING_ACCOUNT)) return OTPError.EXISTING_ACCOUNT;
  return undefined;
}

/** The back end names a failure before the first "|" and describes it after. */
export const errorName = (error: string) => error.replace(/\|.*/s, '').trim();

/** Texts for what the code service answers, by its own wording. */
const buildErrosOtp = (t: AuthTexts): Record<string, string> => ({
  'phone number is not valid': t('errors.twillio.phoneNumberNotValid'),
  'There is no user record corresponding to the provided identifier.': t('login.unlinkedAccountPhoneChangeToEmail'),
  'Invalid phone number': t('errors.twillio.twillioError60200'),
  'Phone calls not allowed to the given number': t('errors.twillio.twillioError21216'),
  'Too many concurrent requests': t('errors.twillio.twillioError60212'),
  'Max check attempts reached': t('errors.twillio.twillioError60202'),
  'Max send attempts reached': t('errors.twillio.twillioError60203'),
  "The 'To' phone number is not currently reachable via SMS or MMS": t('errors.twillio.twillioError21614'),
  "'To' number is not a valid mobile number": t('errors.twillio.twillioError21614'),
});

interface SendFailure {
  error: unknown;
  t: AuthTexts;
  setError(text: string): void;
}

/** Says why a code could not be sent. */
export function validateErrorOtp({error, t, setError}: SendFailure) {
  const answer: unknown = isAxiosError(error) ? error.response?.data?.error : undefined;
  const text = typeof answer === 'string' ? buildErrosOtp(t)[errorName(answer)] : undefined;
  setError(text ?? t('errors.unknownError'));
}

/** Says why a successful answer names no code. */
export const describeMissingCode = ({blockedByAttempts}: SendCodeAnswer, t: AuthTexts) =>
  t(blockedByAttempts ? 'errors.blockedByAttemps' : 'errors.unknownError');

interface CheckFailure {
  code: string;
  t: AuthTexts;
  setTextError(text: string): void;
  setValue?(text: string): void;
}

const USER_DISABLED_ERR_CODE = 'auth/user-disabled';

/** Says why a code was not accepted, and empties the cells where typing it again is the way on. */
export function validateErrorCodeOtp({code, t, setTextError, setValue}: CheckFailure) {
  const texts: Record<string, string> = {
    'auth/invalid-phone-number': t('feedback.invalidNumber'),
    'auth/network-request-failed': t('errors.offline'),
    'auth/too-many-requests': t('feedback.manyRequest'),
    'auth/session-expired': t('errors.expiredCode'),
    'auth/invalid-user-token': t('errors.phoneNumberProblem'),
    generic: t('errors.phoneNumberProblemRegister'),
  };
  const textsThatEmptyTheCells: Record<string, string> = {
    'auth/invalid-verification-code': t('errors.invalidOTPCode'),
    [USER_DISABLED_ERR_CODE]: t('errors.phoneNumberProblem'),
    'There is no active code for this phone number': t('errors.codeNotValidForThisPhone'),
    'The user with the provided phone number already exists.': t('errors.numberAlreadyExists'),
    'Max check attempts reached': t('errors.blockedByAttempsNewHome'),
  };

  const text = texts[code] ?? textsThatEmptyTheCells[code] ?? buildErrosOtp(t)[code] ?? t('errors.unknownError');
  setTextError(text);
  notices.show(text, {length: 'LONG'});
  if (code in textsThatEmptyTheCells) setValue?.('');
}
