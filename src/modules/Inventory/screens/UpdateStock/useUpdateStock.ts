import {useState} from 'react';
import {useTranslation} from 'react-i18next';
import {createAnalyticsEvent} from '@/modules/core/analytics/createAnalyticsEvent';
import {roundMoney} from '@/modules/core/format/roundMoney';
import {EventNames} from '@/modules/core/tables/eventNames';
import {useWrite} from '@/modules/core/writes/useWrite';
import {useUpdateProduct} from '@/modules/Inventory/hooks/useUpdateProduct';
import type {Product} from '@/modules/Inventory/types';
import {describeSaveFailure} from '@/modules/Inventory/utils/describeSaveFailure';
import {listOnSale} from '@/modules/Inventory/utils/listOnSale';

/** The quantities that the user has changed, by the ids of the product or its combinations. */
type Quantities = Record<string, number>;

interface StockOptions {
  /** As the user saw it first: what is counted replaces that, also when some is sold meanwhile. */
  product: Product;
  onSaved: () => void;
}

/** Lets the user count a product anew, or each of its combinations. */
export function useUpdateStock({product, onSaved}: StockOptions) {
  const {t} = useTranslation('translation', {keyPrefix: 'inventory.editProduct'});
  const {updateProduct} = useUpdateProduct();
  const [changed, setChanged] = useState<Quantities>({});
  const variants = listOnSale(product);
  const items = variants.length > 0 ? variants : [product];

  const {write, isWriting, hasFailed} = useWrite({
    async run(quantities: Quantities, steps) {
      const recount = <Item extends {id: string; stock: number}>(item: Item) => ({
        ...item,
        stock: quantities[item.id] ?? item.stock,
      });
      const after = {...recount(product), variants: product.variants?.map(recount)};
      return steps.run(updateProduct, {before: product, after});
    },
    refreshes: 'nothing',
    successToast: ({movedStock}) => ({title: t('editProductSuccess'), description: movedStock}),
    failureToast: (error) => describeSaveFailure(error, false),
    onSuccess() {
      createAnalyticsEvent({eventName: EventNames.appStockEditionShortcut});
      onSaved();
    },
  });

  const getQuantity = (item: {id: string; stock: number}) => changed[item.id] ?? (item.stock || 0);
  const countMissing = (item: {id: string; stock: number}) => roundMoney(getQuantity(item) - (item.stock || 0));

  return {
    /** How many units more than the app knows of the user has counted, by the same ids. */
    counted: Object.fromEntries(items.map((item) => [item.id, countMissing(item)])),
    getQuantity,
    setQuantity: (itemId: string, quantity: number) => setChanged((others) => ({...others, [itemId]: quantity})),
    hasQuantityChanged: hasFailed || items.some((item) => countMissing(item) !== 0),
    isUpdating: isWriting,
    save() {
      createAnalyticsEvent({eventName: EventNames.appProductStockUpdated});
      void write(changed);
    },
  };
}
