import {useForm, useWatch, type FieldErrors, type Resolver} from 'react-hook-form';
import {useTranslation} from 'react-i18next';
import {sendOTP, validatePhone} from '@/modules/Auth/repositories/otpClient';
import {OTPCHANNEL, OTPSOURCE, type SentCode} from '@/modules/Auth/types';
import {
  describeMissingCode,
  OTPError,
  OTPErrorMapper,
  validateErrorOtp,
  type AuthTexts,
} from '@/modules/Auth/utils/otpErrors';
import {useInternetConnection} from '@/modules/core/connectivity/SyncContext';
import {isWholePhone} from '@/modules/core/country/phoneNumbers';
import type {Country} from '@/modules/core/tables/countries';
import {useOnePress} from '@/modules/core/writes/useOnePress';

export interface SignInValues {
  phone: string;
  termAndConditions: boolean;
  source: 'signin' | 'signup';
  country: Partial<Country>;
}

interface SignInFormOptions {
  initialValues: SignInValues;
  onSubmit(sent: SentCode): void;
  /** A code was sent to a new number after all, though the form was opened to sign in. */
  onSignUp(sent: SentCode): void;
}

// Written out, since the schema library would weigh more than the rest of the sign-in together.
const createResolver =
  (t: AuthTexts): Resolver<SignInValues> =>
  (values) => {
    const {phone, source, termAndConditions} = values;
    const errors: FieldErrors<SignInValues> = {};
    if (phone === '') errors.phone = {type: 'required', message: t('welcome.signInPhone.phoneRequired')};
    else if (!/^\d+$/.test(phone)) errors.phone = {type: 'pattern', message: t('welcome.signInPhone.phoneInvalid')};
    if (source === OTPSOURCE.SIGN_UP && !termAndConditions) errors.termAndConditions = {type: 'required'};
    return Object.keys(errors).length > 0 ? {values: {}, errors} : {values, errors: {}};
  };

/** Marks a failure that isn't the number's fault, so that the same number can be sent again. */
const OUTAGE = 'OUTAGE';

/** The phone number, the terms and the request for a code. The form starts over when its first values change. */
export function useSignInForm({initialValues, onSubmit, onSignUp}: SignInFormOptions) {
  const {t} = useTranslation('translation', {keyPrefix: 'auth'});
  const {isConnected} = useInternetConnection();
  const {control, formState, handleSubmit, setValue, setError, clearErrors, trigger} = useForm({
    values: initialValues,
    resolver: createResolver(t),
  });
  const [phone, termAndConditions] = useWatch({control, name: ['phone', 'termAndConditions']});
  const {errors} = formState;
  const {onePress, isBusy} = useOnePress();
  const isOutage = errors.phone?.type === OUTAGE;

  const showOutage = (message: string) => setError('phone', {type: OUTAGE, message});

  const showFailure = (error: Error) => {
    const code = OTPErrorMapper(error.message);
    if (!code || code === OTPError.UNAVAILABLE_SERVICE) {
      return validateErrorOtp({error, t, setError: showOutage});
    }
    const texts = {
      [OTPError.INVALID_PHONE]: t('welcome.signInPhone.phoneInvalid'),
      [OTPError.EXISTING_ACCOUNT]: t('welcome.signInPhone.phoneRegistered'),
      [OTPError.NOT_EXISTING_ACCOUNT]: t('signUp.noAccountErrorTitle'),
    };
    setError('phone', {type: code, message: texts[code]});
  };

  const checkAccount = async ({phone: digits, source, country}: SignInValues) => {
    const {id: countryId = 0, code: countryCode = ''} = country;
    const isRegistered = await validatePhone({phone: digits, countryId, countryCode});
    // A number that has an account is right, however long it is.
    if (!isRegistered && !isWholePhone(countryCode, digits)) throw new Error(OTPError.INVALID_PHONE);
    if (source === OTPSOURCE.SIGN_UP && isRegistered) throw new Error(OTPError.EXISTING_ACCOUNT);
    if (source === OTPSOURCE.SIGN_IN && !isRegistered) throw new Error(OTPError.NOT_EXISTING_ACCOUNT);
  };

  const sendCode = async ({phone: digits, source, country}: SignInValues, onSent: (sent: SentCode) => void) => {
    const fullNumber = `${country.code}${digits}`;
    const answer = await sendOTP(source, fullNumber, OTPCHANNEL.WHATSAPP);
    if (!answer.sid) return showOutage(describeMissingCode(answer, t));

    onSent({
      channel: OTPCHANNEL.WHATSAPP,
      sid: answer.sid,
      phone: fullNumber,
      attempBack: answer.remainingAttempts,
      source,
    });
  };

  const submit = async (values: SignInValues) => {
    if (!isConnected) return;
    await checkAccount(values);
    await sendCode(values, onSubmit);
  };

  return {
    phone,
    termAndConditions,
    phoneError: errors.phone?.message,
    hasNoAccount: errors.phone?.type === OTPError.NOT_EXISTING_ACCOUNT,
    isOutage,
    areTermsMissing: errors.termAndConditions !== undefined,
    /** Something has to be changed before another try. */
    hasErrors: errors.termAndConditions !== undefined || (errors.phone !== undefined && !isOutage),
    isSubmitting: isBusy,
    changePhone(text: string) {
      setValue('phone', text);
      trigger();
    },
    changeTerms(isAccepted: boolean) {
      setValue('termAndConditions', isAccepted);
      trigger();
    },
    clearPhoneError: () => clearErrors('phone'),
    submit: () => onePress(handleSubmit((values) => submit(values).catch(showFailure))),
    signUp: () =>
      onePress(handleSubmit((values) => sendCode({...values, source: OTPSOURCE.SIGN_UP}, onSignUp).catch(showFailure))),
  };
}
