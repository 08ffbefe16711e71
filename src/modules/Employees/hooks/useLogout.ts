import {useTranslation} from 'react-i18next';
import {EventBuilder} from '@/modules/core/analytics/EventBuilder';
import {NewGlobalEvent} from '@/modules/core/analytics/NewGlobalEvent';
import {Logger} from '@/modules/core/reporting/Logger';
import {endSession} from '@/modules/core/session/endSession';
import {EventNames} from '@/modules/core/tables/eventNames';
import {notices} from '@/platform/notices';

const reportOutcome = (logout_outcome: 'succesfull' | 'failed') =>
  new EventBuilder()
    .name(EventNames.AppLogout)
    .params({logout_outcome})
    .operator('AmplitudeEvents')
    .addOperator()
    .build();

export function useLogout() {
  const {t} = useTranslation('translation', {keyPrefix: 'menu.feedback'});

  const handleLogout = async () => {
    try {
      await endSession();
      NewGlobalEvent({AnalyticsEvents: [{eventName: 'logout'}]});
      notices.show(t('sessionExpired'));
      reportOutcome('succesfull');
    } catch (error) {
      notices.show(t('closingSession'));
      reportOutcome('failed');
      Logger.instance.error('PROFILE_LOGOUT_ERROR', {error});
    }
  };

  return {handleLogout};
}
