import '@/modules/core/language/addSignedInTexts';
import {useEffect} from 'react';
import {useFlowUser} from '@/modules/Auth/hooks/useFlowUser';
import {useProcessAttributionStorage} from '@/modules/core/attribution/useProcessAttributionStorage';
import {useLanguageContext} from '@/modules/core/language/LanguageContextProvider';
import {PushPopup} from '@/modules/core/shell/notices/PushPopup';
import {useNotification} from '@/modules/core/shell/notices/useNotification';
import {useLoadPermissions} from '@/modules/Employees/hooks/useLoadPermissions';
import {DatePicker} from '@/modules/Movements/components/DatePicker';
import {usePaymentMethods} from '@/modules/Transactions/hooks/usePaymentMethods';
import type {Account} from '@/platform/identity/types';
import {BusinessLogicInit} from './BusinessLogicInit';
import {SessionStartError} from './SessionStartError';

/** The root of the app for a signed-in account. */
export function Welcome({userFirebase}: {userFirebase: Account}) {
  const {hasFailed, retry, ...session} = useFlowUser(userFirebase);
  const {languageFormatter} = useLanguageContext();
  const {popup} = useNotification();
  const {arePermissionsLoading} = useLoadPermissions();
  usePaymentMethods();
  useProcessAttributionStorage({userId: session.user?.id});

  useEffect(() => languageFormatter.configCalendar(), [languageFormatter]);

  if (hasFailed) return <SessionStartError onRetry={retry} />;
  return (
    <>
      <BusinessLogicInit.WelcomeNavigator
        {...session}
        isLoading={session.isLoading || arePermissionsLoading}
        onRetry={retry}
      />
      <DatePicker />
      <PushPopup ref={popup} />
    </>
  );
}
