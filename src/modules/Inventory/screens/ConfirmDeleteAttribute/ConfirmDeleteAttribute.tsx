import {useState} from 'react';
import {useTranslation} from 'react-i18next';
import {ConfirmDeletion} from '@/modules/core/design/sheets/ConfirmDeletion';
import type {ScreenProps} from '@/modules/core/navigation/ScreenProps';
import {ToastType, useToast} from '@/modules/core/toast/useToast';
import {useNewVariantStore} from '@/modules/Inventory/stores/useNewVariantStore';

/** Asks before a product no longer comes in, say, sizes. The store's other products keep them. */
export function ConfirmDeleteAttribute({navigation, route}: ScreenProps<'ConfirmDeleteAttribute'>) {
  const {t} = useTranslation('translation', {keyPrefix: 'inventory'});
  const {attributeId} = route.params;
  const {showToast} = useToast();
  // As it was when the sheet opened, since it is still drawn while it slides away.
  const [variantName] = useState(
    () => useNewVariantStore.getState().savedAttributes.find(({id}) => id === attributeId)?.name ?? '',
  );

  const remove = () => {
    useNewVariantStore.getState().removeAttribute(attributeId);
    showToast({type: ToastType.success, title: t('variantRemoveSuccess', {variantName})});
    navigation.goBack();
  };

  return (
    <ConfirmDeletion
      title={t('removeVariant.title', {variantName})}
      subtitle={t('removeVariant.subtitle')}
      confirmLabel={t('removeVariant.ctaDeleteLabel')}
      cancelLabel={t('removeVariant.ctaCancelLabel')}
      onConfirm={remove}
      onCancel={navigation.goBack}
    />
  );
}
