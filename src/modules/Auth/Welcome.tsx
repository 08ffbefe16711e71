import '@/modules/core/i18n/addSignedInTexts';
import {useFlowUser} from '@/modules/Auth/hooks/useFlowUser';
import {BusinessLogicInit} from '@/modules/core/navigation/BusinessLogicInit';
import {SessionStartError} from '@/modules/core/navigation/SessionStartError';
import {useLoadPermissions} from '@/modules/Employees/hooks/useLoadPermissions';
import type {Account} from '@/platform/identity/types';

/** The root of the app for a signed-in account. */
export function Welcome({userFirebase}: {userFirebase: Account}) {
  const {hasFailed, retry, ...session} = useFlowUser(userFirebase);
  useLoadPermissions();

  if (hasFailed) return <SessionStartError onRetry={retry} />;
  return <BusinessLogicInit.WelcomeNavigator {...session} onRetry={retry} />;
}
