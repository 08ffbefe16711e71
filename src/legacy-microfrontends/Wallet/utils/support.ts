import {getENV} from '@/modules/core/config/env';
import {COUNTRIES_V2} from '@/modules/core/tables/countries';

/** The wallet's support line, one for all countries. */
export const SUPPORT_PHONE = COUNTRIES_V2[0].support;

/** Opens a chat with the support line, without a text. */
export const WHATSAPP_SUPPORT = `${getENV().CHAT_URL}/?phone=${encodeURIComponent(SUPPORT_PHONE)}&text&type=phone_number&app_absent=0`;
