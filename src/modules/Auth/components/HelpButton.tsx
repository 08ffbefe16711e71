import {FloatButton} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import {StyleSheet} from 'react-native';
import {useInternetConnection} from '@/modules/core/connectivity/SyncContext';
import {useGlobalContext} from '@/modules/core/country/GlobalContext';
import {Logger} from '@/modules/core/reporting/Logger';
import {notices} from '@/platform/notices';
import {outsideApps} from '@/platform/outsideApps';

/** Opens a chat with support, the first words written. */
export function HelpButton({onOpen}: {onOpen?: () => void}) {
  const {t} = useTranslation('translation', {keyPrefix: 'auth'});
  const {isConnected} = useInternetConnection();
  const {country} = useGlobalContext();

  const openChat = () => {
    if (!isConnected) return notices.show(t('errors.offline'), {length: 'LONG'});
    onOpen?.();
    const text = [t('commons.helloImFrom'), country.name, t('commons.whatsappMsg'), '...'].join(' ');
    outsideApps
      .openChat({phone: country.support ?? '', text})
      .catch((error) => Logger.instance.error('PROFILE_WHATSAPP_ERROR', {error}));
  };

  return (
    <FloatButton
      icon="WhatsappIcon"
      label={t('signIn.helpButtonWS')}
      containerStyle={styles.button}
      testID="whatsapp-button"
      onPress={openChat}
    />
  );
}

// In its place among the other controls it never lies over one of them.
const styles = StyleSheet.create({button: {position: 'relative', bottom: 0, right: 0, alignSelf: 'flex-end'}});
