import {placeholderScreen} from '@/modules/core/navigation/placeholderScreen';

export const DetailBanner = placeholderScreen('DetailBanner');
