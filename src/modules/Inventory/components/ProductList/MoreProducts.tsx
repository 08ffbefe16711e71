import {PrimaryButton} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import {LoadingSpinner} from '@/modules/core/design/states/LoadingSpinner';
import type {useGetPaginatedProducts} from '@/modules/Inventory/hooks/useGetPaginatedProducts';

interface MoreProductsProps {
  list: Pick<ReturnType<typeof useGetPaginatedProducts>, 'isLoadingMore' | 'hasMoreFailed' | 'tryMoreAgain'>;
}

/** Says at the end of a list how the loading of its next page goes. */
export function MoreProducts({list: {isLoadingMore, hasMoreFailed, tryMoreAgain}}: MoreProductsProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'inventory.apiError'});

  if (isLoadingMore) return <LoadingSpinner />;
  return hasMoreFailed ? <PrimaryButton type="LINK" text={t('ctaLabel')} onPress={tryMoreAgain} /> : null;
}
