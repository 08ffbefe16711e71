import {useEffect, useEffectEvent, useState} from 'react';
import {CODE_LENGTH} from '@/modules/Auth/screens/OTPValidation/CodeField';
import {OTPNewHome} from '@/modules/Auth/screens/OTPValidation/OTPNewHome';
import type {OtpChannel, OtpSource} from '@/modules/Auth/types';
import {NewGlobalEvent} from '@/modules/core/analytics/NewGlobalEvent';
import {useOnePress} from '@/modules/core/writes/useOnePress';
import {smsReader} from '@/platform/smsReader';
import {findCode} from './findCode';
import {useCountdown} from './useCountdown';
import {useOtp} from './useOtp';

const SECONDS_BETWEEN_SENDS = 60;

const processOptionEvent: Record<OtpSource, string> = {
  signup: 'signup',
  signin: 'login',
  registerPhone: 'updating_phone',
  updatePhone: 'updating_phone',
};

interface NewOTPInputProps {
  phone: string;
  sid: string;
  type: OtpSource;
  /** How many more codes the back end will send, when it said so. */
  attempInit?: number;
  eventOTP?: string;
  /** Runs once a number to register is confirmed. */
  callback?(): void;
}

/** Checks the code that is typed or comes in a message, and has others sent. */
export function NewOTPInput({phone, sid, type, attempInit, eventOTP, callback}: NewOTPInputProps) {
  const [value, setValue] = useState('');
  const [error, setError] = useState('');
  // The code that led here was the first.
  const [attempt, setAttempt] = useState(1);
  const [attemptBack, setAttemptBack] = useState(attempInit);
  const {onePress} = useOnePress();
  const {secondsLeft, restart} = useCountdown(SECONDS_BETWEEN_SENDS);
  const {loading, doPostValidateOtp, doPostSendOtp} = useOtp({sid, phone, type, setError, setAttemptBack, eventOTP});

  const changeValue = (text: string) => {
    setValue(text);
    setError('');
    if (text.length === CODE_LENGTH) doPostValidateOtp({text, setValue, callback});
  };

  const takeMessage = useEffectEvent((message: string) => {
    const code = findCode(message);
    if (code && !loading) changeValue(code);
  });

  useEffect(() => {
    if (!smsReader.isAvailable) return;
    // It waits for one message only, so it starts again with each code.
    smsReader.start().catch(() => {});
    return smsReader.addListener((message) => takeMessage(message));
  }, [attempt]);

  const sendAgain = async (channel: OtpChannel) => {
    setAttempt(attempt + 1);
    restart();
    await doPostSendOtp(channel);
    restart();
    NewGlobalEvent({
      AmplitudeEvents: [
        {
          eventName: 'app_registration_signup_otp_started',
          args: {process_option: processOptionEvent[type], channel},
        },
      ],
    });
  };

  const reSendCodeOtp = (channel: OtpChannel) => {
    // The sheet can still be pressed while it closes.
    if (secondsLeft === 0) void onePress(() => sendAgain(channel));
  };

  return (
    <OTPNewHome
      value={value}
      error={error}
      counter={secondsLeft}
      attempt={attempt}
      attemptBack={attemptBack}
      isChecking={loading}
      type={type}
      onChange={changeValue}
      reSendCodeOtp={reSendCodeOtp}
    />
  );
}
