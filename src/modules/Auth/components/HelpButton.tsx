import {FloatButton} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import {StyleSheet} from 'react-native';
import {useContactSupport} from '@/modules/core/support/useContactSupport';

/** Opens a chat with support, the first words written. */
export function HelpButton({onOpen}: {onOpen?: () => void}) {
  const {t} = useTranslation('translation', {keyPrefix: 'auth.signIn'});
  const contactSupport = useContactSupport(onOpen);

  return (
    <FloatButton
      icon="WhatsappIcon"
      label={t('helpButtonWS')}
      containerStyle={styles.button}
      testID="whatsapp-button"
      onPress={contactSupport}
    />
  );
}

// In its place among the other controls it never lies over one of them.
const styles = StyleSheet.create({button: {position: 'relative', bottom: 0, right: 0, alignSelf: 'flex-end'}});
