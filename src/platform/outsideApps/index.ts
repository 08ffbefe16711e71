import {buildConfiguration} from '../buildConfiguration';
import {device} from '../device';
import {links} from '../links';
import type {OutsideApps} from './types';

export const chatAddress = buildConfiguration.CHAT_URL || 'https://api.whatsapp.com/send';

export const outsideApps: OutsideApps = {
  composeSms({phone, message}) {
    const separator = device.isApple ? '&' : '?';
    return links.open(`sms:${phone}${separator}body=${encodeURIComponent(message)}`);
  },
  openChat: ({phone, text}) =>
    links.open(`${chatAddress}?phone=${encodeURIComponent(phone)}${text ? `&text=${encodeURIComponent(text)}` : ''}`),
};
