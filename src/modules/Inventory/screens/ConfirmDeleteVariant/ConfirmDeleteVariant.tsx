import {StackActions} from '@react-navigation/native';
import {useTranslation} from 'react-i18next';
import {ConfirmDeletion} from '@/modules/core/design/sheets/ConfirmDeletion';
import {programmaticNavigation} from '@/modules/core/navigation/programmaticNavigation';
import type {ScreenProps} from '@/modules/core/navigation/ScreenProps';
import {ToastType, useToast} from '@/modules/core/toast/useToast';
import {useOnePress} from '@/modules/core/writes/useOnePress';
import {useUpdateVariant} from '@/modules/Inventory/hooks/useUpdateVariant';
import {useNewVariantStore} from '@/modules/Inventory/stores/useNewVariantStore';
import {VariantOptionStatus} from '@/modules/Inventory/types';
import {nameCombination} from '@/modules/Inventory/utils/variantOptions';

/** Asks before a combination leaves the product. It can be taken back until the product is saved, and after. */
export function ConfirmDeleteVariant({navigation, route}: ScreenProps<'ConfirmDeleteVariant'>) {
  const {t} = useTranslation('translation', {keyPrefix: 'inventory'});
  const {variantId, from} = route.params;
  const variant = useNewVariantStore(({productVariants}) => productVariants.find(({id}) => id === variantId));
  const {showToast} = useToast();
  const updateVariant = useUpdateVariant();
  const {onePress} = useOnePress();
  const optionName = variant ? nameCombination(variant) : '';

  const remove = () =>
    onePress(async () => {
      if (!variant) return;
      await updateVariant(variantId, {status: VariantOptionStatus.DISABLED});
      showToast({type: ToastType.success, title: t('combinationRemoveSuccess', {optionName})});
      // Its form goes with it.
      programmaticNavigation.run(() => navigation.dispatch(StackActions.pop(from === 'form' ? 2 : 1)));
    });

  return (
    <ConfirmDeletion
      title={t('deleteVariantOptions.title', {optionName})}
      subtitle={t('deleteVariantOptions.subtitle')}
      confirmLabel={t('deleteVariantOptions.ctaDeleteLabel')}
      cancelLabel={t('deleteVariantOptions.ctaCancelLabel')}
      onConfirm={remove}
      onCancel={navigation.goBack}
    />
  );
}
