import '@/modules/core/i18n/addSignedInTexts';
import {useEffect} from 'react';
import {useFlowUser} from '@/modules/Auth/hooks/useFlowUser';
import {useProcessAttributionStorage} from '@/modules/core/attribution/useProcessAttributionStorage';
import {useLanguageContext} from '@/modules/core/language/LanguageContextProvider';
import {BusinessLogicInit} from '@/modules/core/navigation/BusinessLogicInit';
import {SessionStartError} from '@/modules/core/navigation/SessionStartError';
import {PushPopup} from '@/modules/core/notices/PushPopup';
import {useNotification} from '@/modules/core/notices/useNotification';
import {useLoadPermissions} from '@/modules/Employees/hooks/useLoadPermissions';
import {DatePicker} from '@/modules/Movements/components/DatePicker';
import {usePaymentMethods} from '@/modules/Transactions/hooks/usePaymentMethods';
import type {Account} from '@/platform/identity/types';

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
