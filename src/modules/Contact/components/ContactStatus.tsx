import {useContactTexts} from '@/modules/Contact/hooks/useContactTexts';
import {useInternetConnection} from '@/modules/core/connectivity/SyncContext';
import {EmptyState} from '@/modules/core/design/states/EmptyState';
import {GenericError} from '@/modules/core/design/states/GenericError';
import {LoadingSpinner} from '@/modules/core/design/states/LoadingSpinner';
import {Offline} from '@/modules/core/design/states/Offline';

interface ContactStatusProps {
  contactTypeId: number;
  isGone: boolean;
  isError: boolean;
  refetch: () => void;
}

/** Stands in place of a client or supplier who isn't there, and says why. */
export function ContactStatus({contactTypeId, isGone, isError, refetch}: ContactStatusProps) {
  const {t} = useContactTexts(contactTypeId);
  const {isConnected} = useInternetConnection();

  if (isGone) return <EmptyState imageSource="core.search" title={t('contactDetail.gone')} />;
  if (!isConnected) return <Offline onPress={refetch} />;
  return isError ? <GenericError onPress={refetch} /> : <LoadingSpinner />;
}
