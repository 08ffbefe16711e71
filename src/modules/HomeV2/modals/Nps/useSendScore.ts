/*
 * Sends a survey answer and follows it up. `sendScore` adds the stored survey id to the opinion
 * and hands both to `write`; `run` then posts the answer, and `onSuccess` records the events,
 * calls `onSent` and decides on the toast.
 */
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

  const {write, isWriting, isError} = useWrite({
    async run({npsId, score, comment}: Opinion & {npsId: string}, {update}) {
      await update('survey', (key) =>
        updateNpsStatus({npsId, qualification: String(score), commentData: comment}, key),
      );
      // Reached only after the update has gone through, so a failed one brings up no rating
      // request. A 4 gives false at once, a 5 whatever `openInAppReview` returns.
      return score === 5 && (await openInAppReview());
    },
    refreshes: 'nothing',
    onSuccess(isAskedByStore, {score}) {
      const params = {user_id: user.id, rating: score};
      createAnalyticsEvent({eventName: EventNames.npsScoreSubmitted, params});
      onSent();
      if (isAskedByStore) createAnalyticsEvent({eventName: EventNames.npsScoreSubmittedToPlayStore, params});
      // A 3 gets the toast, and so does a 5 that the store has asked about; a 5 without that
      // request gets none here.
      if (score < 5 || isAskedByStore) showToast({type: ToastType.success, title: t('success')});
    },
  });

  const sendScore = async (opinion: Opinion) => {
    const npsId = await getNpsId();
    // Without a stored id the call ends without a write, so `onSent` isn't called either.
    if (npsId) await write({...opinion, npsId});
  };

  return {sendScore, isSending: isWriting, hasFailed: isError};
}
