import {useTranslation} from 'react-i18next';
import {EmptyState} from '@/modules/core/design/states/EmptyState';

/** Stands in place of an area that this app doesn't have. */
export function Unavailable() {
  const {t} = useTranslation('translation', {keyPrefix: 'home'});

  return <EmptyState imageSource="core.search" title={t('unavailable')} />;
}
