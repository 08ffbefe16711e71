import type {ImageRequireSource} from 'react-native';
import type {Locale} from '@/data/tree/translations';

const spanish = {
  tallimoFull: require('../../../../assets/es-CO/tallimoFull.png'),
  tallimoWhite: require('../../../../assets/es-CO/tallimoWhite.png'),
  tallimoSHOP: require('../../../../assets/es-CO/tallimoSHOP.png'),
  ordersSHOP: require('../../../../assets/es-CO/orderSplash.png'),
  onboardingSHOP: require('../../../../assets/es-CO/imageShop.png'),
  onboardingPhoneSHOP: require('../../../../assets/es-CO/imagePhone.png'),
  navBarBook: require('../../../../assets/shop/navBar.png'),
  category: require('../../../../assets/es-CO/infoCategory.png'),
  recurrency: require('../../../../assets/es-CO/infoRecurrency.png'),
  newProductSelect: require('../../../../assets/es-CO/newProductSelect.png'),
  onboardingPhonesSHOP: require('../../../../assets/es-CO/onboardingPhoneShop.png'),
  onboardingWelcome: require('../../../../assets/es-CO/onboardingWelcome.png'),
  onboardingWelcomeLatam: require('../../../../assets/es-CO/onboardingWelcomeLatam.png'),
  onboardingAlerts: require('../../../../assets/es-CO/onboardingAlerts.png'),
  addZonesInformative: require('../../../../assets/es-CO/addZonesInformative.png'),
  movementsCalendar: require('../../../../assets/es-CO/movementsCalendar.png'),
  movementsTabs: require('../../../../assets/es-CO/movementsTabs.png'),
  movementsBox: require('../../../../assets/es-CO/movementsBox.png'),
};

export type LocalPicture = keyof typeof spanish;

const portuguese: Partial<Record<LocalPicture, ImageRequireSource>> = {
  tallimoFull: require('../../../../assets/pt-BR/tallimoFull.png'),
  tallimoWhite: require('../../../../assets/pt-BR/tallimoWhite.png'),
  tallimoSHOP: require('../../../../assets/pt-BR/tallimoSHOP.png'),
  ordersSHOP: require('../../../../assets/pt-BR/orderSplash.png'),
  onboardingSHOP: require('../../../../assets/pt-BR/imageShop.png'),
  onboardingPhoneSHOP: require('../../../../assets/pt-BR/imagePhone.png'),
  navBarBook: require('../../../../assets/shop/navBarPR.png'),
  category: require('../../../../assets/pt-BR/infoCategory.png'),
  recurrency: require('../../../../assets/pt-BR/infoRecurrency.png'),
  newProductSelect: require('../../../../assets/pt-BR/newProductSelect.png'),
  onboardingPhonesSHOP: require('../../../../assets/pt-BR/onboardingPhoneShop.png'),
  onboardingWelcomeLatam: require('../../../../assets/pt-BR/onboardingWelcomeLatam.png'),
  onboardingAlerts: require('../../../../assets/pt-BR/onboardingAlerts.png'),
  addZonesInformative: require('../../../../assets/pt-BR/addZonesInformative.png'),
  movementsCalendar: require('../../../../assets/pt-BR/movementsCalendar.png'),
  movementsTabs: require('../../../../assets/pt-BR/movementsTabs.png'),
  movementsBox: require('../../../../assets/pt-BR/movementsBox.png'),
};

const pictures: Record<Locale, Partial<Record<LocalPicture, ImageRequireSource>>> = {
  'es-CO': spanish,
  'pt-BR': portuguese,
};

export const getLocalPicture = (language: Locale, name: LocalPicture) => pictures[language][name];
