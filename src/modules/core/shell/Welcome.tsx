import '@/modules/core/language/addSignedInTexts';
import {useEffect} from 'react';
import {useFlowUser} from '@/modules/Auth/hooks/useFlowUser';
import {useProcessAttributionStorage} from '@/modules/core/attribution/useProcessAttributionStorage';
import {useLanguageContext} from '@/modules/core/language/LanguageContextProvider';
import {PushPopup} from '@/modules/core/shell/notices/PushPopup';
import {useNotification} from '@/modules/core/shell/notices/useNotification';
import {useLatestFirstTimes} from '@/modules/core/user/useLatestFirstTimes';
import {useLoadPermissions} from '@/modules/Employees/hooks/useLoadPermissions';
import {DatePicker} from '@/modules/Movements/components/DatePicker';
import {useFollowUserProfile} from '@/modules/Profile/hooks/useUserStore';
import {usePaymentMethods} from '@/modules/Transactions/hooks/usePaymentMethods';
import type {Account} from '@/platform/identity/types';
import {launchScreen} from '@/platform/launchScreen';
import {SessionStartError} from './SessionStartError';
import {launchSurface} from './splash/launchSurface';
import {useTimeLimit} from './useTimeLimit';
import {WelcomeNavigator} from './WelcomeNavigator';

/** Over a weak line the launch screen would otherwise stay until the last request is given up. */
const LONGEST_LAUNCH = 10_000;

/** What the device keeps opens the app sooner than a splash could be looked at. */
const SPLASH_AFTER = 200;

/** The root of the app for a signed-in account. */
export function Welcome({userFirebase}: {userFirebase: Account}) {
  const {hasFailed, retry, isLoading, areTypesLoading, ...session} = useFlowUser(userFirebase);
  const {languageFormatter} = useLanguageContext();
  const {popup} = useNotification();
  const {arePermissionsLoading} = useLoadPermissions();
  const isStarting = isLoading || areTypesLoading || arePermissionsLoading;
  const {isOverdue, startAgain} = useTimeLimit(isStarting, LONGEST_LAUNCH);
  const {isOverdue: needsSplash} = useTimeLimit(isStarting, SPLASH_AFTER);
  usePaymentMethods();
  useFollowUserProfile();
  useProcessAttributionStorage({userId: session.user?.id});
  // The home goes by them, so they are asked for before it opens.
  useLatestFirstTimes();

  useEffect(() => languageFormatter.configCalendar(), [languageFormatter]);

  useEffect(() => {
    if (!isStarting) launchScreen.hide();
  }, [isStarting]);

  const tryAgain = () => {
    startAgain();
    retry();
  };

  if (hasFailed || (isLoading && isOverdue)) return <SessionStartError onRetry={tryAgain} />;
  if (isStarting && !needsSplash) return launchSurface;
  return (
    <>
      <WelcomeNavigator {...session} isLoading={isStarting && !isOverdue} onRetry={tryAgain} />
      <DatePicker />
      <PushPopup ref={popup} />
    </>
  );
}
