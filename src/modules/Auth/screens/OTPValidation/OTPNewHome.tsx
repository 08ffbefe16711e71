/*
 * Lays out the code field, its error, a retry button, the resend link and a note on the sends
 * left, and decides from the props which of them show. Value, error, countdown and counts belong
 * to the parent; the only state here is whether the channel sheet is open. Pressing the link opens
 * that sheet, and the channel chosen there goes straight to the parent's `reSendCodeOtp`.
 */
import {PrimaryButton, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {SMALLEST_TARGET, touchTarget} from 'native-ui-kit/theme/touchTarget';
import {useState} from 'react';
import {useTranslation} from 'react-i18next';
import {Pressable, StyleSheet, View} from 'react-native';
import {MessageError} from '@/modules/Auth/components/MessageError';
import {CODE_LENGTH, CodeField} from '@/modules/Auth/screens/OTPValidation/CodeField';
import {ModalResendOTP} from '@/modules/Auth/screens/OTPValidation/ModalResendOTP';
import type {OtpChannel, OtpSource} from '@/modules/Auth/types';
import {useInternetConnection} from '@/modules/core/connectivity/SyncContext';
import {LoadingSpinner} from '@/modules/core/design/states/LoadingSpinner';

/**
 * Includes the code that led to this screen: the parent counts from 1, so five resends reach the
 * limit.
 */
const MOST_SENDS = 6;

interface OTPNewHomeProps {
  value: string;
  error: string;
  /** Seconds until another code may be asked for. */
  counter: number;
  /** How many codes were sent. */
  attempt: number;
  /** How many more the back end will send, when it said so. */
  attemptBack?: number;
  isChecking: boolean;
  type: OtpSource;
  onChange(value: string): void;
  reSendCodeOtp(channel: OtpChannel): void;
}

/** The code field, and below it the way to another code. */
export function OTPNewHome(props: OTPNewHomeProps) {
  const {value, error, counter, attempt, attemptBack, isChecking, type, onChange, reSendCodeOtp} = props;
  const {t, i18n} = useTranslation('translation', {keyPrefix: 'auth'});
  const {isConnected} = useInternetConnection();
  const [isChoosingChannel, setIsChoosingChannel] = useState(false);

  // A wrong code leaves the cells empty; one that nobody could check stays in them.
  const canCheckAgain = error !== '' && value.length === CODE_LENGTH && isConnected;
  const isWaiting = counter > 0;
  // Only an explicit 0 closes the way to another code. Undefined means the back end gave no
  // number, and then `MOST_SENDS` alone sets the limit.
  const hasSendsLeft = attemptBack !== 0;
  const canResend = hasSendsLeft && attempt < MOST_SENDS;
  const isResendDisabled = !isConnected || isChecking || isWaiting;
  const {style} = useThemedStyleAdapter(createStyles, {isResendDisabled});

  const renderResend = () => {
    if (isChecking) return <LoadingSpinner containerStyle={style.checking} />;
    // After the sixth code the countdown still runs to its end: with `attempt` 6 and `counter` 30
    // the disabled link stays, and at 0 it goes. When the back end has no sends left, it goes at
    // once.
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
            ? `${t('signUp.newCodeTextNewHome')}${counter} ${t('signUp.newCodeTimeUnit')}`
            : t('signUp.newCodeReSendNewHome')}
        </Typography>
      </Pressable>
    );
  };

  const renderSendsLeft = () => {
    // The screen's own limit comes first, so at six sends this text shows even if the back end
    // would still allow one.
    if (attempt >= MOST_SENDS) return t('signUp.newCodeReSendAttemptThree');
    if (attemptBack === undefined) return null;
    // `count` also lets i18next choose between singular and plural.
    return t('signUp.newCodeReSendAttemptTwoNewHome', {count: attemptBack});
  };

  // The retry button hands the same six digits back through `onChange`. The parent checks a value
  // of full length whenever it gets one, so this repeats the check without retyping.
  return (
    <View style={style.column}>
      <CodeField
        label={t('signIn.withPhoneTitleV2')}
        value={value}
        hasError={error !== ''}
        disabled={!isConnected || isChecking}
        onChange={onChange}
      />
      <MessageError textError={error} />
      {canCheckAgain && (
        <PrimaryButton text={i18n.t('commons.genericError.ctaLabel')} onPress={() => onChange(value)} />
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

/**
 * Countdown and link share one text style, which turns gray whenever the link is disabled:
 * offline, during a check or while waiting.
 */
const createStyles = ({colors, spacing, typographies, isResendDisabled}: TallimoTheme & {isResendDisabled: boolean}) =>
  StyleSheet.create({
    column: {gap: spacing.m},
    // As high as the words in whose place it stands.
    checking: {flex: 0, minHeight: typographies.m.lineHeight},
    resendButton: touchTarget(SMALLEST_TARGET, typographies.m.lineHeight),
    resend: {
      textAlign: 'center',
      textDecorationLine: 'underline',
      color: isResendDisabled ? colors.neutrals.gray_700 : colors.secondary.secondary_500,
    },
    sendsLeft: {textAlign: 'center', color: colors.neutrals.gray_700},
  });
