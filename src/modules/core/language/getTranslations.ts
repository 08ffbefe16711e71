import {overrideTranslations} from '@/data/tree/overrideTranslations';
import {TRANSLATIONS} from '@/data/tree/translations';
import {TRANSLATIONS_BY_ENV} from '@/modules/core/config/constants';
import {remoteConfig} from '@/platform/remoteConfig';

/** The text tree, with the texts that remote configuration replaces once that is loaded. */
export const getTranslations = (isReady: boolean) =>
  isReady ? overrideTranslations(remoteConfig.getText(TRANSLATIONS_BY_ENV)) : TRANSLATIONS;
