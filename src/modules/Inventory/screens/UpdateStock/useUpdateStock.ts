import {useState} from 'react';
import {useTranslation} from 'react-i18next';
import {createAnalyticsEvent} from '@/modules/core/analytics/createAnalyticsEvent';
import {useWrite} from '@/modules/core/query/useWrite';
import {EventNames} from '@/modules/core/tables/eventNames';
import {useUpdateProduct} from '@/modules/Inventory/hooks/useUpdateProduct';
import {apiProductsRepository} from '@/modules/Inventory/repositories/apiProductsRepository';
import {getProduct} from '@/modules/Inventory/repositories/useCases';
import type {Product} from '@/modules/Inventory/types';
import {describeSaveFailure} from '@/modules/Inventory/utils/describeSaveFailure';

/** The quantities that the user has changed, by the ids of the product or its combinations. */
type Quantities = Record<string, number>;

/** Lets the user count a product anew, or each of its combinations. */
export function useUpdateStock({product, onSaved}: {product: Product; onSaved: () => void}) {
  const {t} = useTranslation('translation', {keyPrefix: 'inventory.editProduct'});
  const {updateProduct} = useUpdateProduct();
  const [changed, setChanged] = useState<Quantities>({});
  const {id, variants = []} = product;

  const {write, isWriting} = useWrite({
    async run(quantities: Quantities, steps) {
      // Others may have sold or changed it since the sheet was opened; only what was counted here is new.
      const latest = await getProduct(apiProductsRepository)({id});
      return steps.run(updateProduct, {
        product: {...latest, stock: quantities[id] ?? latest.stock},
        variants: (latest.variants ?? []).map((variant) => ({
          ...variant,
          stock: quantities[variant.id] ?? variant.stock,
        })),
      });
    },
    refreshes: 'nothing',
    successToast: t('editProductSuccess'),
    failureToast: (error) => describeSaveFailure(error, false),
    onSuccess() {
      createAnalyticsEvent({eventName: EventNames.appStockEditionShortcut});
      onSaved();
    },
  });

  const getQuantity = (item: {id: string; stock: number}) => changed[item.id] ?? (item.stock || 0);
  const items = variants.length > 0 ? variants : [product];

  return {
    changed,
    getQuantity,
    setQuantity: (itemId: string, quantity: number) => setChanged((others) => ({...others, [itemId]: quantity})),
    hasQuantityChanged: items.some((item) => getQuantity(item) !== (item.stock || 0)),
    isUpdating: isWriting,
    save() {
      createAnalyticsEvent({eventName: EventNames.appProductStockUpdated});
      void write(changed);
    },
  };
}
