/*
 * Turns both answers to the invitation into an analytics event and a shared way on. Skipping goes
 * on at once, while accepting first waits for the permission request. The request that marks the
 * notice as read is not awaited, so its failure doesn't hold the user up.
 */
import {useNavigation} from '@react-navigation/native';
import {useTranslation} from 'react-i18next';
import {createAnalyticsEvent} from '@/modules/core/analytics/createAnalyticsEvent';
import {useSession} from '@/modules/core/session/SessionContext';
import {EventNames} from '@/modules/core/tables/eventNames';
import {updateUserFirstTimes} from '@/modules/core/user/userFirstTimes';
import {useOnboardingStore} from '@/modules/Onboarding/hooks/useOnboardingStore';
import {pushMessages} from '@/platform/pushMessages';

export function useNotification() {
  // Has no key prefix, because the channel's name lies under commons.
  const {t} = useTranslation();
  const navigation = useNavigation();
  const {user} = useSession();
  const changeOnboardingStatus = useOnboardingStore((state) => state.changeOnboardingStatus);

  const goOn = () => {
    changeOnboardingStatus('summary');
    navigation.navigate('Summary');
    // Whatever the answer, the notice about notifications has been read.
    updateUserFirstTimes(user.id, {legalModalNotifications: true}).catch(() => {});
  };

  return {
    async activateNotifications() {
      createAnalyticsEvent({eventName: EventNames.appOnboardingNotificationsAccepted});
      // Any resolved value counts as an answer; a rejection keeps the user here. The focus is
      // checked after the wait, since the user may have skipped meanwhile and goOn would run
      // twice.
      const isAnswered = await pushMessages.requestPermission(t('commons.messageChannel')).then(
        () => true,
        () => false,
      );
      // A browser lets people go on without an answer.
      if (isAnswered && navigation.isFocused()) goOn();
    },
    skip() {
      createAnalyticsEvent({eventName: EventNames.appOnboardingNotificationsRejected});
      goOn();
    },
  };
}
