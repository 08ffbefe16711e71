import '@/modules/core/i18n/addSignedInTexts';
import {useFlowUser} from '@/modules/Auth/hooks/useFlowUser';
import {BusinessLogicInit} from '@/modules/core/navigation/BusinessLogicInit';
import {SessionStartError} from '@/modules/core/navigation/SessionStartError';
import {PushPopup} from '@/modules/core/notices/PushPopup';
import {useNotification} from '@/modules/core/notices/useNotification';
import {useLoadPermissions} from '@/modules/Employees/hooks/useLoadPermissions';
import type {Account} from '@/platform/identity/types';

/** The root of the app for a signed-in account. */
export function Welcome({userFirebase}: {userFirebase: Account}) {
  const {hasFailed, retry, ...session} = useFlowUser(userFirebase);
  const {popup} = useNotification();
  useLoadPermissions();

  if (hasFailed) return <SessionStartError onRetry={retry} />;
  return (
    <>
      <BusinessLogicInit.WelcomeNavigator {...session} onRetry={retry} />
      <PushPopup ref={popup} />
    </>
  );
}
