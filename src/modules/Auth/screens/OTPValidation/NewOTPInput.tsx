import {PrimaryButton, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {SMALLEST_TARGET, touchTarget} from 'native-ui-kit/theme/touchTarget';
import {useEffect, useEffectEvent, useState} from 'react';
import {useTranslation} from 'react-i18next';
import {Pressable, StyleSheet, View} from 'react-native';
import {MessageError} from '@/modules/Auth/components/MessageError';
import {CodeField} from '@/modules/Auth/screens/OTPValidation/CodeField';
import {ModalResendOTP} from '@/modules/Auth/screens/OTPValidation/ModalResendOTP';
import type {OtpChannel, OtpSource} from '@/modules/Auth/types';
import {NewGlobalEvent} from '@/modules/core/analytics/NewGlobalEvent';
import {useInternetConnection} from '@/modules/core/connectivity/SyncContext';
import {useOnePress} from '@/modules/core/query/useOnePress';
import {smsReader} from '@/platform/smsReader';
import {findCode} from './findCode';
import {useCountdown} from './useCountdown';
import {useOtp} from './useOtp';

const CODE_LENGTH = 6;
const MOST_SENDS = 6;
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

/** The code field with its check, and the way to another code. */
export function NewOTPInput({phone, sid, type, attempInit, eventOTP, callback}: NewOTPInputProps) {
  const {t, i18n} = useTranslation('translation', {keyPrefix: 'auth'});
  const {isConnected} = useInternetConnection();
  const [value, setValue] = useState('');
  const [error, setError] = useState('');
  // The code that led here was the first.
  const [attempt, setAttempt] = useState(1);
  const [attemptBack, setAttemptBack] = useState(attempInit);
  const [isChoosingChannel, setIsChoosingChannel] = useState(false);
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

  // A wrong code leaves the cells empty; one that nobody could check stays in them.
  const canCheckAgain = error !== '' && value.length === CODE_LENGTH && isConnected;
  const isWaiting = secondsLeft > 0;
  const hasSendsLeft = attemptBack !== 0;
  const canResend = hasSendsLeft && attempt < MOST_SENDS;
  const isResendDisabled = !isConnected || loading || isWaiting;
  const reSendCodeOtp = (channel: OtpChannel) => {
    // The sheet can still be pressed while it closes.
    if (!isWaiting) void onePress(() => sendAgain(channel));
  };
  const {style} = useThemedStyleAdapter(createStyles, {isResendDisabled});

  const renderResend = () => {
    if (!canResend && !(isWaiting && hasSendsLeft)) return null;
    return (
      <Pressable
        role="button"
        aria-disabled={isResendDisabled}
        disabled={isResendDisabled}
        style={style.resendButton}
        testID="resend-button"
        onPress={() => setIsChoosingChannel(true)}
      >
        <Typography fontWeight="800" textStyle={style.resend}>
          {isWaiting
            ? `${t('signUp.newCodeTextNewHome')}${secondsLeft} ${t('signUp.newCodeTimeUnit')}`
            : t('signUp.newCodeReSendNewHome')}
        </Typography>
      </Pressable>
    );
  };

  const renderSendsLeft = () => {
    if (attempt >= MOST_SENDS) return t('signUp.newCodeReSendAttemptThree');
    if (attemptBack === undefined) return null;
    return t('signUp.newCodeReSendAttemptTwoNewHome').replace(/1/g, () => String(attemptBack));
  };

  return (
    <View style={style.column}>
      <CodeField
        label={t('signIn.withPhoneTitleV2')}
        value={value}
        hasError={error !== ''}
        disabled={!isConnected || loading}
        onChange={changeValue}
      />
      <MessageError textError={error} />
      {canCheckAgain && (
        <PrimaryButton text={i18n.t('commons.genericError.ctaLabel')} onPress={() => changeValue(value)} />
      )}
      {renderResend()}
      <Typography variant="xs" textStyle={style.sendsLeft}>
        {renderSendsLeft()}
      </Typography>
      <ModalResendOTP
        isVisible={isChoosingChannel}
        type={type}
        onClose={() => setIsChoosingChannel(false)}
        reSendCodeOtp={reSendCodeOtp}
      />
    </View>
  );
}

const createStyles = ({colors, spacing, typographies, isResendDisabled}: TallimoTheme & {isResendDisabled: boolean}) =>
  StyleSheet.create({
    column: {gap: spacing.m},
    resendButton: touchTarget(SMALLEST_TARGET, typographies.m.lineHeight),
    resend: {
      textAlign: 'center',
      textDecorationLine: 'underline',
      color: isResendDisabled ? colors.neutrals.gray_700 : colors.secondary.secondary_500,
    },
    sendsLeft: {textAlign: 'center', color: colors.neutrals.gray_700},
  });
