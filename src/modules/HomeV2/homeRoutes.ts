import {placeholderScreen} from '@/modules/core/navigation/placeholderScreen';

/** The Home tab. A campaign's link brings the two ids. */
export const HomeLoad = placeholderScreen('Home');

export type HomeParams = {attributionId?: string; campaignId?: string} | undefined;
