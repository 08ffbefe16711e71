/*
 * Picks a notice by the user's role and tells whether it is due, judged by a date kept on the
 * device. An effect reads that date once on mount, and closing the notice writes the start of the
 * current week. A role without an entry in the table gets no label.
 */
import {useEffect, useState} from 'react';
import {useTranslation} from 'react-i18next';
import {useSession} from '@/modules/core/session/SessionContext';
import {jsonStorage} from '@/modules/core/storage/jsonStorage';
import {STORAGE_KEYS} from '@/modules/core/storage/storageKeys';
import {ROLE} from '@/modules/core/tables/roles';
import {getRelativeWeek, getWeekStart} from '@/modules/Movements/utils/weeks';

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
  /** Undefined until the device has said when it was last closed. */
  const [showAlertLabel, setShowAlertLabel] = useState<boolean>();
  const notice = NOTICES[userType];

  useEffect(() => {
    // A failed read hides the notice rather than leaving it undecided.
    isNoticeDue().then(setShowAlertLabel, () => setShowAlertLabel(false));
  }, []);

  const onCloseAlert = () => {
    // The notice goes only once the date is stored, and if writing fails it stays open.
    jsonStorage.setItem(STORAGE_KEYS.roleNotice, {dateWeek: getWeekStart()}).then(
      () => setShowAlertLabel(false),
      () => {},
    );
  };

  return {alertLabel: notice && t(notice), showAlertLabel, onCloseAlert};
}

async function isNoticeDue() {
  const closed = await jsonStorage.getItem<{dateWeek: string}>(STORAGE_KEYS.roleNotice);
  // Null means it was never closed. JSON keeps dates as text, hence the new Date.
  return closed === null || getRelativeWeek(new Date(closed.dateWeek));
}
