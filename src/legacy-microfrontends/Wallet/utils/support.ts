import {supportPhones} from '@/data/texts/publisher';
import {Logger} from '@/modules/core/reporting/Logger';
import {links} from '@/platform/links';
import {chatAddress} from '@/platform/outsideApps';

const openChat = (address: string) =>
  links.open(address).catch((error) => Logger.instance.error('WALLET_WHATSAPP_ERROR', {error}));

/** A chat with the wallet's support line, without a text. */
const WHATSAPP_SUPPORT = `${chatAddress}/?phone=${encodeURIComponent(supportPhones.wallet)}&text&type=phone_number&app_absent=0`;

export const openSupportChat = () => openChat(WHATSAPP_SUPPORT);

/** Opens a chat with the support line of a country. */
export const supportCTA = (phone = '') => openChat(`${chatAddress}?phone=${phone.replace('+', '')}`);
