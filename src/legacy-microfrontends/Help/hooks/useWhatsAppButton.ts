import {NewGlobalEvent} from '@/modules/core/analytics/NewGlobalEvent';
import {useHandleWithNet} from '@/modules/core/connectivity/useHandleWithNet';
import {useGlobalContext} from '@/modules/core/country/GlobalContext';
import {Logger} from '@/modules/core/reporting/Logger';
import {outsideApps} from '@/platform/outsideApps';

/** Opens an empty chat with support. */
export function useWhatsAppButton() {
  const {country} = useGlobalContext();
  const handleWithNet = useHandleWithNet();

  return {
    onClickWhatsappButton: handleWithNet(() => {
      NewGlobalEvent({
        AnalyticsEvents: [{eventName: 'wa_chat_help_profile_open'}],
        AmplitudeEvents: [{eventName: 'help_whatsapp_button_started'}],
      });
      outsideApps
        .openChat({phone: country.support ?? ''})
        .catch((error) => Logger.instance.error('PROFILE_WHATSAPP_ERROR', {error}));
    }),
  };
}
