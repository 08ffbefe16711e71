import {useTranslation} from 'react-i18next';
import {EmptyState} from '@/modules/core/design/states/EmptyState';
import {LoadStatus} from '@/modules/core/design/states/LoadStatus';

interface MissingTransactionProps {
  isGone: boolean;
  isError: boolean;
  refetch: () => void;
}

/** Stands in place of a sale, an expense or a payment that isn't there, and says why. */
export function MissingTransaction({isGone, isError, refetch}: MissingTransactionProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'transactions'});

  if (isGone) return <EmptyState imageSource="core.search" title={t('gone')} />;
  return <LoadStatus isError={isError} refetch={refetch} />;
}
