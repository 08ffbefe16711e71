import {
  BottomOffCanvasModal,
  Icon,
  PrimaryButton,
  resPx,
  Typography,
  useThemedStyleAdapter,
  type TallimoTheme,
} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';
import {OTPCHANNEL, OTPSOURCE, type OtpChannel, type OtpSource} from '@/modules/Auth/types';
import {NewGlobalEvent} from '@/modules/core/analytics/NewGlobalEvent';

interface ModalResendOTPProps {
  isVisible: boolean;
  type: OtpSource;
  onClose(): void;
  reSendCodeOtp(channel: OtpChannel): void;
}

const OPTIONS: Record<OtpSource, string> = {
  [OTPSOURCE.SIGN_IN]: 'log_in',
  [OTPSOURCE.SIGN_UP]: 'sign_up',
  [OTPSOURCE.REGISTER_PHONE]: 'update',
  [OTPSOURCE.UPDATE_PHONE]: 'update',
};

/** Asks by which way the next code should come. */
export function ModalResendOTP({isVisible, type, onClose, reSendCodeOtp}: ModalResendOTPProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'auth.signUp'});
  const {style} = useThemedStyleAdapter(createStyles);

  const choose = (channel: OtpChannel) => {
    reSendCodeOtp(channel);
    onClose();
    const event = {eventName: 'tofu_otp_resent_message', args: {channel, option: OPTIONS[type]}};
    NewGlobalEvent({AmplitudeEvents: [event], SingularEvents: [event]});
  };

  return (
    <BottomOffCanvasModal
      isVisible={isVisible}
      CloseIcon={CloseIcon}
      onClose={onClose}
      onBackdropPress={onClose}
      onBackButtonPress={onClose}
      testID="resend-modal"
    >
      <View style={style.content}>
        <Icon name="LockIcon" width={resPx(56)} height={resPx(56)} style={style.picture} />
        <Typography role="heading" fontWeight="800" textStyle={style.title}>
          {t('titleModalNewHome')}
        </Typography>
        <PrimaryButton
          icon="SmsIcon"
          text={t('buttonModalNewHomeSMS').trim()}
          onPress={() => choose(OTPCHANNEL.SMS)}
        />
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
      </View>
    </BottomOffCanvasModal>
  );
}

const CloseIcon = () => <Icon name="RoundedCloseIcon" width={resPx(24)} height={resPx(24)} />;

const createStyles = ({spacing}: TallimoTheme) =>
  StyleSheet.create({
    content: {gap: spacing.m, paddingBottom: spacing.m},
    picture: {alignSelf: 'center'},
    title: {textAlign: 'center'},
  });
