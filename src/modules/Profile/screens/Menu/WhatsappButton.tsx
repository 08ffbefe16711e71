import {useTranslation} from 'react-i18next';
import {StyleSheet, type StyleProp, type ViewStyle} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {NewGlobalEvent} from '@/modules/core/analytics/NewGlobalEvent';
import {useGlobalContext} from '@/modules/core/country/GlobalContext';
import {AppIcon} from '@/modules/core/design/icons/AppIcon';
import {TallimoTheme, Theme} from '@/modules/core/design/legacy/appTheme';
import {RoundedButton} from '@/modules/core/design/legacy/RoundedButton';
import {windowHeight} from '@/modules/core/design/legacy/sharedTokens';
import {useSupportChat} from '@/modules/core/support/useSupportChat';

interface WhatsappButtonProps {
  size?: 'default' | 'small';
  /** Stands in place of its floating at the bottom of the screen. */
  containerStyle?: StyleProp<ViewStyle>;
  /** Writes to those who help with the card terminal. */
  isPayments?: boolean;
  fromMenu?: boolean;
}

/** Opens a chat with support. */
export function WhatsappButton({
  size = 'default',
  containerStyle,
  isPayments = false,
  fromMenu = false,
}: WhatsappButtonProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'commons'});
  const {country} = useGlobalContext();
  const {bottom: marginBottom} = useSafeAreaInsets();
  const isSmall = size === 'small';
  const openChat = useSupportChat({
    phone: isPayments ? country.pagosSupport : country.support,
    onOpen: () =>
      NewGlobalEvent({
        AnalyticsEvents: [{eventName: 'wa_chat_help_profile_open'}],
        ...(fromMenu && {AmplitudeEvents: [{eventName: 'help_whatsapp_button_started'}]}),
      }),
  });

  return (
    <RoundedButton
      title={isSmall ? undefined : t('help')}
      accessibilityLabel={t('help')}
      color={PALETTE.green}
      height={isSmall ? '100%' : undefined}
      icon={
        <AppIcon
          name="whatsapp"
          color={PALETTE.white}
          size={isSmall ? windowHeight * 0.05 : Theme.FONT_SIZE.m}
          style={isSmall ? undefined : styles.icon}
        />
      }
      containerStyle={[containerStyle ?? [styles.floating, {marginBottom}], isSmall && styles.small]}
      onPress={openChat}
    />
  );
}

const {PALETTE, W} = TallimoTheme;

const styles = StyleSheet.create({
  floating: {position: 'absolute', bottom: windowHeight * 0.02, right: 0},
  small: {width: windowHeight * 0.075, height: windowHeight * 0.075},
  icon: {marginRight: W.m},
});
