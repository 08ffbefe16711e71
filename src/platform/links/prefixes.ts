import {buildConfiguration} from '../buildConfiguration';

const linkHost = buildConfiguration.LINK_HOST;

export const prefixes = ['tallimo://', ...(linkHost ? [`https://${linkHost}`] : [])];

export function isOwnLink(link: string) {
  if (link.startsWith('tallimo://')) return true;
  try {
    const {protocol, host} = new URL(link);
    return protocol === 'https:' && host === linkHost;
  } catch {
    return false;
  }
}
