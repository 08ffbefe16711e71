import {useTranslation} from 'react-i18next';
import {useWrite} from '@/modules/core/query/useWrite';
import {useSession} from '@/modules/core/session/SessionContext';
import {deleteAccountService, type AccountContact} from '@/modules/Employees/repositories/deleteAccountService';
import {useLogout} from './useLogout';

/** Closes the account and, once the back end has done so, signs out. */
export function useDeleteAccount() {
  const {t} = useTranslation();
  const {phone, email} = useSession().user;
  const {handleLogout} = useLogout();

  const {write} = useWrite({
    async run(contact: AccountContact, {update}) {
      await update('account', (key) => deleteAccountService(contact, key));
      await handleLogout();
    },
    // Where the answer was lost, this finds out whether the account is gone, and ends the session then.
    refreshes: 'changeUser',
    failureToast: {title: t('menu.deleteAccount.error'), description: t('commons.tryAgain')},
  });

  return {handleDeleteAccount: () => write({phone, email})};
}
