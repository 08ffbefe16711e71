import {useTranslation} from 'react-i18next';
import {isRefused} from '@/modules/core/http/readStatus';
import {useSession} from '@/modules/core/session/SessionContext';
import {useWrite} from '@/modules/core/writes/useWrite';
import {useLogout} from '@/modules/Profile/hooks/useLogout';
import {deleteAccountService, type AccountContact} from '@/modules/Profile/repositories/deleteAccountService';
import {identity} from '@/platform/identity';

/** With the answer lost, the identity service still knows, and signs out whoever has no account any more. */
async function isAccountGone() {
  await identity.getToken(true).catch(() => {});
  return identity.currentAccount() === null;
}

/** Closes the account and, once the back end has done so, signs out. */
export function useDeleteAccount() {
  const {t} = useTranslation();
  const {phone, email} = useSession().user;
  const {handleLogout} = useLogout();

  const {write} = useWrite({
    async run(contact: AccountContact, {update}) {
      try {
        await update('account', (key) => deleteAccountService(contact, key));
      } catch (error) {
        if (isRefused(error) || !(await isAccountGone())) throw error;
      }
      await handleLogout();
    },
    refreshes: 'nothing',
    failureToast: {title: t('menu.deleteAccount.error'), description: t('commons.tryAgain')},
  });

  return {handleDeleteAccount: () => write({phone, email})};
}
