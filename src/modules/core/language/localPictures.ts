import type {ImageRequireSource} from 'react-native';
import type {Locale} from '@/data/tree/translations';

/** Pictures with words in them. */
export type LocalPicture = 'tallimoFull' | 'onboardingAlerts';

const pictures: Record<Locale, Record<LocalPicture, ImageRequireSource>> = {
  'es-CO': {
    tallimoFull: require('../../../../assets/es-CO/tallimoFull.png'),
    onboardingAlerts: require('../../../../assets/es-CO/onboardingAlerts.png'),
  },
  'pt-BR': {
    tallimoFull: require('../../../../assets/pt-BR/tallimoFull.png'),
    onboardingAlerts: require('../../../../assets/pt-BR/onboardingAlerts.png'),
  },
};

export const getLocalPicture = (language: Locale, name: LocalPicture) => pictures[language][name];
