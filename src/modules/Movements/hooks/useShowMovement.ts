import {useGlobalContext} from '@/modules/core/country/GlobalContext';
import {useSession} from '@/modules/core/session/SessionContext';
import {dateRangePickerStore} from '@/modules/Movements/stores/dateRangePickerStore';
import {useMovementsFiltersStore} from '@/modules/Movements/stores/useMovementsFiltersStore';
import {DateRangeType, type MovementsFilter} from '@/modules/Movements/types';
import {generateIntervals} from '@/modules/Movements/utils/dateRanges';

export interface SavedMovement {
  /** By default it was just now. */
  date?: Date;
  contactId?: string | null;
  paymentTypeId: number;
  /** Who has recorded it; absent where a change leaves that as it was. */
  userId?: string;
}

/**
 * Whoever doesn't find in the Balance tab what he has just saved types it again. So a range that doesn't hold it gives
 * way to one that does, and the filters that hide it are cleared.
 */
export function useShowMovement() {
  const {createdAt} = useSession().store;
  const {locale} = useGlobalContext().country;

  function showDate(date: Date) {
    const {showPeriodOf, setDateRangeType, setSelectedInterval, setSelectedDate, setCustomDateLabel} =
      dateRangePickerStore.getState();
    const kind = DateRangeType.daily;
    if (showPeriodOf(date)) return;

    setDateRangeType(kind);
    setSelectedInterval(generateIntervals({kind, today: new Date(), createdAt, locale}));
    if (showPeriodOf(date)) return;

    // The strip begins with the day on which the store was created, but its books may go back further.
    const [day] = generateIntervals({kind, today: date, createdAt: date.toISOString(), locale});
    if (!day) return;
    setDateRangeType(DateRangeType.custom);
    setCustomDateLabel(day.label);
    setSelectedInterval([]);
    setSelectedDate(day);
  }

  return function showMovement({date = new Date(), ...movement}: SavedMovement) {
    showDate(date);
    clearFiltersThatHide(movement);
  };
}

const hides = (filter: MovementsFilter[], id?: string | number | null) =>
  filter.length > 0 && !filter.some((allowed) => allowed.id === String(id));

function clearFiltersThatHide({contactId, paymentTypeId, userId}: SavedMovement) {
  const {clientsFilter, providersFilter, paymentsFilter, employeesFilter} = useMovementsFiltersStore.getState();

  useMovementsFiltersStore.setState({
    ...(hides([...clientsFilter, ...providersFilter], contactId) && {clientsFilter: [], providersFilter: []}),
    ...(hides(paymentsFilter, paymentTypeId) && {paymentsFilter: []}),
    ...(userId && hides(employeesFilter, userId) && {employeesFilter: []}),
  });
}
