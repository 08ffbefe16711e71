import {getStateFromPath} from '@react-navigation/native';

/**
 * The screens that the path of a link opens. Anybody can write a link, so what stands behind its question mark reaches
 * no screen: it could open any other there, or put words into one. Only the campaign passes.
 */
export const readLink: typeof getStateFromPath = (path, config) => {
  const campaign = /[?&](campaignId=[^&#]*)/.exec(path)?.[1];
  const address = path.replace(/\?.*/s, '');
  try {
    return getStateFromPath(campaign ? `${address}?${campaign}` : address, config);
  } catch {
    // A percent sign that stands for nothing.
    return undefined;
  }
};
