import {useTranslation} from 'react-i18next';
import {LogTypes} from '@/data/tree/logTypes';
import {EventBuilder} from '@/modules/core/analytics/EventBuilder';
import {NewGlobalEvent} from '@/modules/core/analytics/NewGlobalEvent';
import {useLanguageContext} from '@/modules/core/language/LanguageContextProvider';
import {Logger} from '@/modules/core/reporting/Logger';
import {endSession} from '@/modules/core/session/endSession';
import {EventNames} from '@/modules/core/tables/eventNames';
import {identity} from '@/platform/identity';
import {notices} from '@/platform/notices';

const reportOutcome = (logout_outcome: 'succesfull' | 'failed') =>
  new EventBuilder()
    .name(EventNames.AppLogout)
    .params({logout_outcome})
    .operator('AmplitudeEvents')
    .addOperator()
    .build();

/** Signs out at the user's own wish, and says so. */
export function useLogout() {
  const {t} = useTranslation('translation', {keyPrefix: 'menu'});
  const {languageFormatter} = useLanguageContext();

  const handleLogout = async () => {
    try {
      await endSession();
      reportOutcome('succesfull');
    } catch (error) {
      reportOutcome('failed');
      Logger.instance.error(LogTypes.PROFILE_LOGOUT_ERROR, {error});
    }

    // Some of the clearing can fail, such as that of the push service offline, and the user is out all the same.
    if (identity.currentAccount()) {
      notices.show(t('feedback.closingSession'));
    } else {
      NewGlobalEvent({AnalyticsEvents: [{eventName: 'logout'}]});
      notices.show(t('feedback.sessionExpired'));
    }
  };

  const askToLogout = () =>
    languageFormatter.newAlertMessage({
      title: t('commons.logout'),
      subtitle: t('profile.confirmLogout'),
      press2: () => void handleLogout(),
    });

  return {handleLogout, askToLogout};
}
