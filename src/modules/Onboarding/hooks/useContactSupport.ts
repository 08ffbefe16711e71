/*
 * Returns a press handler that sends an event, builds the greeting from session and country, and
 * opens the chat with it. `handleWithNet` wraps it, so without a connection the user gets a toast
 * and no chat.
 */
import {useTranslation} from 'react-i18next';
import {NewGlobalEvent} from '@/modules/core/analytics/NewGlobalEvent';
import {useHandleWithNet} from '@/modules/core/connectivity/useHandleWithNet';
import {useGlobalContext} from '@/modules/core/country/GlobalContext';
import {Logger} from '@/modules/core/reporting/Logger';
import {useStartingSession} from '@/modules/core/session/SessionContext';
import {outsideApps} from '@/platform/outsideApps';

/** Opens a chat with support that begins with who is writing. */
export function useContactSupport() {
  const {t} = useTranslation('translation', {keyPrefix: 'commons.contactSupport'});
  const {country} = useGlobalContext();
  const {user} = useStartingSession();
  const handleWithNet = useHandleWithNet();

  return handleWithNet(() => {
    NewGlobalEvent({AnalyticsEvents: [{eventName: 'wa_chat_help_profile_open'}]});

    // Without a first name the last name is left out too, and the greeting names just the country.
    const whoIsWriting = user?.first_name
      ? [t('hello'), user.first_name, user.last_name, t('from')]
      : [t('helloImFrom')];
    // Empty parts are dropped before joining, so a missing last name leaves no double space
    // between 'Ana' and 'de'.
    const text = [...whoIsWriting, country.name, t('whatsappMsg'), '...'].filter(Boolean).join(' ');
    outsideApps
      .openChat({phone: country.support ?? '', text})
      .catch((error) => Logger.instance.error('PROFILE_WHATSAPP_ERROR', {error}));
  });
}
