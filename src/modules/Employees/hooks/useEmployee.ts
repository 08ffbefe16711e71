import {useTranslation} from 'react-i18next';
import {useSession} from '@/modules/core/session/SessionContext';
import {useStoreEmployees} from './useStoreEmployees';

interface RecordedBy {
  transactionUserId?: string;
  /** What to say where the name isn't known. */
  unnamed?: string;
}

/** The name of the user who recorded a transaction. */
export function useEmployee({transactionUserId, unnamed}: RecordedBy) {
  const {t} = useTranslation('translation', {keyPrefix: 'transactions'});
  const {user} = useSession();
  // With those who have left.
  const {data: employees} = useStoreEmployees({queryParams: {onlyEmployees: false}});

  const name =
    transactionUserId === user.id && user.first_name != null
      ? [user.first_name, user.last_name].filter(Boolean).join(' ')
      : employees.find(({userId}) => userId === transactionUserId)?.name;
  return name || (unnamed ?? t('productsCheck.unnamed'));
}
