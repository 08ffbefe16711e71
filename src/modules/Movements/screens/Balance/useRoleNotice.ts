import {useEffect, useState} from 'react';
import {useTranslation} from 'react-i18next';
import {useSession} from '@/modules/core/session/SessionContext';
import {ROLE} from '@/modules/core/tables/roles';
import {getRelativeWeek, getWeekStart} from '@/modules/Movements/utils/weeks';
import {keyValueStorage} from '@/platform/keyValueStorage';

/** Holds the week in which the notice was last closed. */
const CLOSED_KEY = 'dateWeek';

const NOTICES: Record<number, 'admin' | 'employee' | 'seller' | undefined> = {
  [ROLE.OWNER]: 'admin',
  [ROLE.ADMIN]: 'admin',
  [ROLE.EMPLOYEE]: 'employee',
  [ROLE.EMPLOYEE_LIMITED]: 'seller',
  [ROLE.COOK]: 'seller',
};

/** Says once a week who sees which movements. */
export function useRoleNotice() {
  const {t} = useTranslation('translation', {keyPrefix: 'movements.alert'});
  const {userType} = useSession();
  const [showAlertLabel, setShowAlertLabel] = useState(false);
  const notice = NOTICES[userType];

  useEffect(() => {
    // Without an answer the notice stays away.
    isNoticeDue().then(setShowAlertLabel, () => {});
  }, []);

  const onCloseAlert = () => {
    keyValueStorage.setItem(CLOSED_KEY, JSON.stringify({dateWeek: getWeekStart()})).then(
      () => setShowAlertLabel(false),
      () => {},
    );
  };

  return {alertLabel: notice && t(notice), showAlertLabel, onCloseAlert};
}

async function isNoticeDue() {
  const text = await keyValueStorage.getItem(CLOSED_KEY);
  if (text === null) return true;
  const {dateWeek} = JSON.parse(text);
  return getRelativeWeek(new Date(dateWeek));
}
