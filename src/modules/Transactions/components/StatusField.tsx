import type {FieldPathByValue, FieldValues} from 'react-hook-form';
import {useTranslation} from 'react-i18next';
import {findInstantOf} from '@/modules/core/format/findInstantOf';
import {getDayIn} from '@/modules/core/format/getDayIn';
import {useStoreTimeZone} from '@/modules/core/format/useStoreTimeZone';
import {useField, type FieldOf} from '@/modules/core/forms/useField';
import {TransactionStatus} from '@/modules/Transactions/transactionEnumerations';
import {ToggleBar} from './ToggleBar';

const {PAID, PENDING} = TransactionStatus;

interface StatusFieldProps<Values extends FieldValues, Output> extends FieldOf<TransactionStatus, Values, Output> {
  /** The field of its day. */
  dateName: FieldPathByValue<Values, Date | undefined>;
}

/**
 * Whether a sale or an expense is paid or owed. A later day than today is one to pay on, and goes when it is paid. What
 * was a debt already has no such field, as it is paid off by payments. But when another phone makes a debt of what the
 * user is just changing to another payment method, he needs the field to agree.
 */
export function StatusField<Values extends FieldValues, Output>({
  control,
  name,
  dateName,
}: StatusFieldProps<Values, Output>) {
  const {t} = useTranslation('translation', {keyPrefix: 'transactions'});
  const timeZone = useStoreTimeZone();
  const status = useField({control, name});
  const date = useField<Date | undefined, Values, Output>({control, name: dateName});

  const choosePaid = () => {
    status.onChange(PAID);
    const today = getDayIn(timeZone);
    const isLater = date.value !== undefined && getDayIn(timeZone, date.value) > today;
    if (status.value !== PAID && isLater) date.onChange(findInstantOf(today, timeZone));
  };

  return (
    <ToggleBar
      leftButton={{label: t('paid'), isActive: status.value === PAID, onPress: choosePaid}}
      rightButton={{
        label: t('debt'),
        isActive: status.value === PENDING,
        onPress: () => status.onChange(PENDING),
      }}
    />
  );
}
