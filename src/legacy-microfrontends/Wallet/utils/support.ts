import {getENV} from '@/modules/core/config/env';
import {Logger} from '@/modules/core/reporting/Logger';
import {links} from '@/platform/links';
import {SUPPORT_PHONE} from './supportPhone';

export {SUPPORT_PHONE};

/** Opens a chat with the support line, without a text. */
export const WHATSAPP_SUPPORT = `${getENV().CHAT_URL}/?phone=${encodeURIComponent(SUPPORT_PHONE)}&text&type=phone_number&app_absent=0`;

export const openSupportChat = () =>
  links.open(WHATSAPP_SUPPORT).catch((error) => Logger.instance.error('WALLET_WHATSAPP_ERROR', {error}));
