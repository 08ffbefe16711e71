import {useTranslation} from 'react-i18next';
import {useGlobalContext} from '@/modules/core/country/GlobalContext';
import {useStartingSession} from '@/modules/core/session/SessionContext';
import {useSupportChat} from './useSupportChat';

/** Opens a chat with support that begins with who is writing. */
export function useContactSupport(onOpen?: () => void) {
  const {t} = useTranslation('translation', {keyPrefix: 'commons.contactSupport'});
  const {country} = useGlobalContext();
  const {user} = useStartingSession();

  const whoIsWriting = user?.first_name ? [t('hello'), user.first_name, user.last_name, t('from')] : [t('helloImFrom')];
  const text = [...whoIsWriting, country.name, t('whatsappMsg'), '...'].filter(Boolean).join(' ');
  return useSupportChat({text, onOpen});
}
