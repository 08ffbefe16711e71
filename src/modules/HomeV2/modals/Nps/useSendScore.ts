import {useTranslation} from 'react-i18next';
import {createAnalyticsEvent} from '@/modules/core/analytics/createAnalyticsEvent';
import {useSession} from '@/modules/core/session/SessionContext';
import {EventNames} from '@/modules/core/tables/eventNames';
import {ToastType, useToast} from '@/modules/core/toast/useToast';
import {useWrite} from '@/modules/core/writes/useWrite';
import {getNpsId, updateNpsStatus} from './npsRepository';
import {openInAppReview} from './openInAppReview';

interface Opinion {
  score: number;
  comment: string;
}

/** Sends what the user thinks. Who likes the app best is asked to say so in the app store as well. */
export function useSendScore({onSent}: {onSent: () => void}) {
  const {user} = useSession();
  const {t} = useTranslation('translation', {keyPrefix: 'commons.rating'});
  const {showToast} = useToast();

  const finish = async (rating: number) => {
    const params = {user_id: user.id, rating};
    createAnalyticsEvent({eventName: EventNames.npsScoreSubmitted, params});
    const isAskedByStore = rating === 5 && (await openInAppReview());
    onSent();
    if (isAskedByStore) createAnalyticsEvent({eventName: EventNames.npsScoreSubmittedToPlayStore, params});
    if (rating < 5 || isAskedByStore) showToast({type: ToastType.success, title: t('success')});
  };

  const {write, isWriting, isError} = useWrite({
    run: ({npsId, score, comment}: Opinion & {npsId: string}, {update}) =>
      update('survey', (key) => updateNpsStatus({npsId, qualification: String(score), commentData: comment}, key)),
    refreshes: 'nothing',
    onSuccess: (_, {score}) => finish(score),
  });

  const sendScore = async (opinion: Opinion) => {
    const npsId = await getNpsId();
    if (npsId) await write({...opinion, npsId});
  };

  return {sendScore, isSending: isWriting, hasFailed: isError};
}
