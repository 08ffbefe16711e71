import {NewGlobalEvent} from '@/modules/core/analytics/NewGlobalEvent';
import {useSupportChat} from '@/modules/core/support/useSupportChat';

const reportOpening = () =>
  NewGlobalEvent({
    AnalyticsEvents: [{eventName: 'wa_chat_help_profile_open'}],
    AmplitudeEvents: [{eventName: 'help_whatsapp_button_started'}],
  });

/** Opens an empty chat with support. */
export const useWhatsAppButton = () => ({onClickWhatsappButton: useSupportChat({onOpen: reportOpening})});
