import {placeholderScreen} from '@/modules/core/navigation/placeholderScreen';

/** The Home tab. */
export const HomeLoad = placeholderScreen('Home');
