import {TALLIMO_COMMISSION} from '@/data/tree/commission';
import {FAQ_TALLIMO} from '@/data/tree/help/faqTallimo';
import {HELP_VIDEOS} from '@/data/tree/help/helpVideos';
import {TRANSLATIONS} from '@/data/tree/translations';
import {
  COUNTRIES_V2_BY_ENV,
  FAQ_TALLIMO_BY_ENV,
  HELP_VIDEOS_BY_ENV,
  TALLIMO_COMMISSION_BY_ENV,
  TRANSLATIONS_BY_ENV,
  WORK_OFFLINE_BY_ENV,
} from '@/modules/core/config/constants';
import {COUNTRIES_V2} from '@/modules/core/tables/countries';

/** What the app goes by where remote configuration says nothing. */
export const remoteConfigDefaults = {
  [TALLIMO_COMMISSION_BY_ENV]: JSON.stringify(TALLIMO_COMMISSION),
  [COUNTRIES_V2_BY_ENV]: JSON.stringify(COUNTRIES_V2),
  [HELP_VIDEOS_BY_ENV]: JSON.stringify(HELP_VIDEOS),
  [TRANSLATIONS_BY_ENV]: JSON.stringify(TRANSLATIONS),
  [FAQ_TALLIMO_BY_ENV]: JSON.stringify(FAQ_TALLIMO),
  [WORK_OFFLINE_BY_ENV]: false,
};
