/*
 * Shows the title and the hint for an inventory without products.
 */
import {Typography} from 'native-ui-kit';
import {Trans, useTranslation} from 'react-i18next';
import {EmptyState} from '@/modules/core/design/states/EmptyState';

/** The store has no products yet. */
export function EmptyInventory() {
  const {t} = useTranslation('translation', {keyPrefix: 'inventory'});

  // `Trans` replaces the tag `bold` in the translated text with the heavier Typography, so
  // translations must keep that tag's name.
  return (
    <EmptyState
      title={t('productsEmpty.title')}
      subtitle={<Trans t={t} i18nKey="productsEmpty.subTitle" components={{bold: <Typography fontWeight="800" />}} />}
    />
  );
}
