import {LogTypes} from '@/data/tree/logTypes';
import {useHandleWithNet} from '@/modules/core/connectivity/useHandleWithNet';
import {useGlobalContext} from '@/modules/core/country/GlobalContext';
import {Logger} from '@/modules/core/reporting/Logger';
import {outsideApps} from '@/platform/outsideApps';

interface SupportChat {
  /** The support line of the app's country without it. */
  phone?: string;
  text?: string;
  /** The device is online, so the chat is about to open. */
  onOpen?: () => void;
}

/** Opens a chat with support; without a connection a toast says why nothing happens. */
export function useSupportChat({phone, text, onOpen}: SupportChat = {}) {
  const {country} = useGlobalContext();
  const handleWithNet = useHandleWithNet();

  return handleWithNet(() => {
    onOpen?.();
    outsideApps
      .openChat({phone: phone ?? country.support ?? '', text})
      .catch((error) => Logger.instance.error(LogTypes.PROFILE_WHATSAPP_ERROR, {error}));
  });
}
