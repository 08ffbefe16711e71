import {placeholderScreen} from '@/modules/core/navigation/placeholderScreen';

export const TablesPage = placeholderScreen('Tables');
