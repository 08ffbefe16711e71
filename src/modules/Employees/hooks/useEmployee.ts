import {useTranslation} from 'react-i18next';
import {useSession} from '@/modules/core/session/SessionContext';
import {useStoreEmployees} from './useStoreEmployees';

/** The name of the user who recorded a transaction. */
export function useEmployee({transactionUserId}: {transactionUserId?: string}) {
  const {t} = useTranslation('translation', {keyPrefix: 'transactions'});
  const {user} = useSession();
  const {data: employees} = useStoreEmployees();

  if (transactionUserId === user.id && user.first_name != null) {
    return [user.first_name, user.last_name].filter(Boolean).join(' ') || t('productsCheck.unnamed');
  }
  return employees.find(({userId}) => userId === transactionUserId)?.name || t('productsCheck.unnamed');
}
