/*
 * Offers three ways to get another code: text message, WhatsApp or a phone call. Each button
 * passes its channel to the parent, which does the sending, then closes the sheet and reports the
 * choice to analytics.
 */
import {PrimaryButton} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import {AuthSheet} from '@/modules/Auth/components/AuthSheet';
import {OTPCHANNEL, OTPSOURCE, type OtpChannel, type OtpSource} from '@/modules/Auth/types';
import {NewGlobalEvent} from '@/modules/core/analytics/NewGlobalEvent';
import {AppImage} from '@/modules/core/design/images/AppImage';

interface ModalResendOTPProps {
  isVisible: boolean;
  type: OtpSource;
  onClose(): void;
  reSendCodeOtp(channel: OtpChannel): void;
}

/**
 * Both flows that change a phone number are reported as 'update'. The Record type makes the
 * compiler ask for an entry when a source is added to `OtpSource`.
 */
const OPTIONS: Record<OtpSource, string> = {
  [OTPSOURCE.SIGN_IN]: 'log_in',
  [OTPSOURCE.SIGN_UP]: 'sign_up',
  [OTPSOURCE.REGISTER_PHONE]: 'update',
  [OTPSOURCE.UPDATE_PHONE]: 'update',
};

/** Asks by which way the next code should come. */
export function ModalResendOTP({isVisible, type, onClose, reSendCodeOtp}: ModalResendOTPProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'auth.signUp'});

  const choose = (channel: OtpChannel) => {
    // Nothing is awaited here: the sheet closes at once, and the event tells which channel was
    // chosen, not whether the code was sent.
    reSendCodeOtp(channel);
    onClose();
    const event = {eventName: 'tofu_otp_resent_message', args: {channel, option: OPTIONS[type]}};
    NewGlobalEvent({AmplitudeEvents: [event], SingularEvents: [event]});
  };

  return (
    <AuthSheet
      isVisible={isVisible}
      picture={<AppImage source="modules.auth.shieldSecure" alt="" />}
      title={t('titleModalNewHome')}
      testID="resend-modal"
      onClose={onClose}
    >
      <PrimaryButton icon="SmsIcon" text={t('buttonModalNewHomeSMS').trim()} onPress={() => choose(OTPCHANNEL.SMS)} />
      <PrimaryButton
        icon="WhatsappIcon"
        colorScheme="SECONDARY"
        text={t('buttonModalNewHomeWS')}
        onPress={() => choose(OTPCHANNEL.WHATSAPP)}
      />
      <PrimaryButton
        icon="PhoneIcon"
        colorScheme="SECONDARY"
        text={t('buttonModalNewHomePhone')}
        onPress={() => choose('call')}
      />
    </AuthSheet>
  );
}
