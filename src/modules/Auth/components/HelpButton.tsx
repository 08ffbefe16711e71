import {Icon, resPx, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import {Pressable, StyleSheet} from 'react-native';
import {useInternetConnection} from '@/modules/core/connectivity/SyncContext';
import {useGlobalContext} from '@/modules/core/country/GlobalContext';
import {Logger} from '@/modules/core/logging/Logger';
import {notices} from '@/platform/notices';
import {outsideApps} from '@/platform/outsideApps';

/** Opens a chat with support, the first words written. */
export function HelpButton({onOpen}: {onOpen?: () => void}) {
  const {t} = useTranslation('translation', {keyPrefix: 'auth'});
  const {isConnected} = useInternetConnection();
  const {country} = useGlobalContext();
  const {style} = useThemedStyleAdapter(createStyles);

  const openChat = () => {
    if (!isConnected) return notices.show(t('errors.offline'), {length: 'LONG'});
    onOpen?.();
    const text = [t('commons.helloImFrom'), country.name, t('commons.whatsappMsg'), '...'].join(' ');
    outsideApps
      .openChat({phone: country.support ?? '', text})
      .catch((error) => Logger.instance.error('PROFILE_WHATSAPP_ERROR', {error}));
  };

  return (
    <Pressable role="button" style={style.button} testID="whatsapp-button" onPress={openChat}>
      <Icon name="WhatsappIcon" width={resPx(20)} height={resPx(20)} fill={style.label.color} />
      <Typography variant="s" fontWeight="800" textStyle={style.label}>
        {t('signIn.helpButtonWS')}
      </Typography>
    </Pressable>
  );
}

const createStyles = ({colors, corners, spacing}: TallimoTheme) =>
  StyleSheet.create({
    button: {
      flexDirection: 'row',
      alignItems: 'center',
      alignSelf: 'flex-end',
      gap: spacing.xs,
      minHeight: resPx(44),
      paddingHorizontal: spacing.m,
      borderRadius: corners.xxl,
      backgroundColor: colors.neutrals.chateauGreen,
    },
    label: {color: colors.neutrals.white},
  });
