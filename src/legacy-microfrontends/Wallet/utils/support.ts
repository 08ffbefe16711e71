import {getENV} from '@/modules/core/config/env';

/** The wallet's support line, one for all countries. */
export const SUPPORT_PHONE = '+573000000000';

/** Opens a chat with the support line, without a text. */
export const WHATSAPP_SUPPORT = `${getENV().CHAT_URL}/?phone=${encodeURIComponent(SUPPORT_PHONE)}&text&type=phone_number&app_absent=0`;
