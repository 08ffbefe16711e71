import {useContactTexts} from '@/modules/Contact/hooks/useContactTexts';
import {EmptyState} from '@/modules/core/design/states/EmptyState';
import {LoadStatus} from '@/modules/core/design/states/LoadStatus';

interface ContactStatusProps {
  contactTypeId: number;
  isGone: boolean;
  isError: boolean;
  refetch: () => void;
}

/** Stands in place of a client or supplier who isn't there, and says why. */
export function ContactStatus({contactTypeId, isGone, isError, refetch}: ContactStatusProps) {
  const {t} = useContactTexts(contactTypeId);

  if (isGone) return <EmptyState imageSource="core.search" title={t('contactDetail.gone')} />;
  return <LoadStatus isError={isError} refetch={refetch} />;
}
