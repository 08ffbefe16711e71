import {useEffect, useRef, useState} from 'react';
import {useTranslation} from 'react-i18next';
import {useSignInEvents} from '@/modules/Auth/hooks/useSignInEvents';
import {confirmOTP, sendOTP} from '@/modules/Auth/repositories/otpClient';
import {OTPSOURCE, type OtpChannel, type OtpSource} from '@/modules/Auth/types';
import {describeMissingCode, errorName, validateErrorCodeOtp, validateErrorOtp} from '@/modules/Auth/utils/otpErrors';
import {NewGlobalEvent} from '@/modules/core/analytics/NewGlobalEvent';
import {useInternetConnection} from '@/modules/core/connectivity/SyncContext';
import {identity} from '@/platform/identity';
import {notices} from '@/platform/notices';

interface UseOtpOptions {
  sid: string;
  phone: string;
  type: OtpSource;
  setError(text: string): void;
  setAttemptBack(attempts: number): void;
  /** "updatePhone" when the number to register replaces another one. */
  eventOTP?: string;
}

interface CodeToCheck {
  text: string;
  setValue(text: string): void;
  callback?(): void;
}

const reportCompletion = (process_option: string) =>
  NewGlobalEvent({
    AmplitudeEvents: [
      {eventName: 'otp_authentication_completed', args: {process_option}},
      {eventName: 'app_registration_signup_otp_sent'},
    ],
    SingularEvents: [{eventName: 'otp_authentication_completed', args: {process_option}}],
  });

/** Checks the code that the user typed and asks for new ones. */
export function useOtp({sid, phone, type, setError, setAttemptBack, eventOTP}: UseOtpOptions) {
  const {t} = useTranslation('translation', {keyPrefix: 'auth'});
  const {isConnected} = useInternetConnection();
  const {successSignIn} = useSignInEvents();
  const [loading, setLoading] = useState(false);
  const latestSid = useRef(sid);
  const sending = useRef<Promise<void>>(undefined);
  const isChecking = useRef(false);

  // The form before can send another code while this one is asked for.
  useEffect(() => {
    latestSid.current = sid;
  }, [sid]);

  const showOffline = () => {
    setError(t('errors.offline'));
    notices.show(t('errors.offline'), {length: 'LONG'});
  };

  const checkCode = async ({text, setValue, callback}: CodeToCheck) => {
    const showRefusal = (code: string) => validateErrorCodeOtp({code, t, setTextError: setError, setValue});

    // On a slow line a message arrives before the answer that names its code.
    await sending.current;
    const answer = await confirmOTP(type, {phoneNumber: phone, code: text, sid: latestSid.current});
    if (!answer) return setError(t('errors.unknownError'));
    if (answer.error) return showRefusal(errorName(answer.error));
    if (!answer.valid) {
      setError(t('errors.codeNotValid'));
      return setValue('');
    }

    if (type === OTPSOURCE.REGISTER_PHONE) {
      reportCompletion(eventOTP === OTPSOURCE.UPDATE_PHONE ? 'updating_phone' : 'sign_up');
      return callback?.();
    }
    if (!answer.token) return showRefusal('generic');

    reportCompletion(type === OTPSOURCE.SIGN_UP ? 'sign_up' : 'log_in');
    if (type !== OTPSOURCE.SIGN_UP) successSignIn();
    await identity.signInWithCustomToken(answer.token).catch((error) => showRefusal(error.code ?? 'generic'));
  };

  const doPostValidateOtp = async (code: CodeToCheck) => {
    // Typing, autofill and a text message can all bring the same code.
    if (isChecking.current) return;
    setError('');
    if (!isConnected) return showOffline();

    isChecking.current = true;
    setLoading(true);
    await checkCode(code);
    isChecking.current = false;
    setLoading(false);
  };

  const sendCode = async (channel: OtpChannel) => {
    setError('');
    if (!isConnected) return showOffline();

    try {
      const answer = await sendOTP(type, phone, channel);
      setAttemptBack(answer.remainingAttempts ?? 0);
      if (answer.sid) {
        latestSid.current = answer.sid;
        notices.show(t(channel === 'call' ? 'feedback.messageSentCall' : 'feedback.messageSent'), {length: 'LONG'});
      } else {
        setError(describeMissingCode(answer, t));
      }
    } catch (error) {
      validateErrorOtp({error, t, setError});
    }
  };

  const doPostSendOtp = (channel: OtpChannel) => {
    sending.current = sendCode(channel);
    return sending.current;
  };

  return {loading, sid, doPostValidateOtp, doPostSendOtp};
}
