import {getENV} from '@/modules/core/config/env';
import {Logger} from '@/modules/core/reporting/Logger';
import {links} from '@/platform/links';

/** Opens a chat with the support line of a country. */
export const supportCTA = (phone = '') =>
  links
    .open(`${getENV().CHAT_URL}?phone=${phone.replace('+', '')}`)
    .catch((error) => Logger.instance.error('WALLET_WHATSAPP_ERROR', {error}));
