import {haveLinesChanged} from '@/modules/Cart/haveLinesChanged';
import type {ChosenLines} from '@/modules/Cart/types';
import {roundMoney} from '@/modules/core/format/roundMoney';
import type {Edited} from '@/modules/core/writes/Edited';
import {mapSaleFormToTransaction} from '@/modules/Transactions/components/SaleForm/mapSaleFormToTransaction';
import type {SaleFormInput, SaleFormValues} from '@/modules/Transactions/components/SaleForm/saleSchema';
import type {EditedFields} from '@/modules/Transactions/hooks/useUpdateTransaction';

interface SaleForm {
  /** What the form showed before the user changed anything. */
  seen: SaleFormInput;
  formData: SaleFormValues;
  lines: ChosenLines & {recordedLines: ChosenLines};
  /** What stays in the total whatever becomes of the products. */
  surcharge: number;
  saleLabel: string;
  discountId: string;
}

/** A recorded sale before and after its form. Its price stays as it is stored until the user changes what makes it. */
export function compareSale({seen, formData, lines, surcharge, saleLabel, discountId}: SaleForm): Edited<EditedFields> {
  const {productsSelected: products, variantsSelected: variants, recordedLines} = lines;
  const {value = 0, discounts} = seen.recordedPrice ?? {};
  const before = {
    transaction: {
      transactionStatusId: seen.transactionStatus,
      paymentTypeId: seen.paymentMethod,
      date: seen.saleDate,
      value,
      contactId: seen.customer?.id,
      description: seen.concept,
    },
    products: recordedLines.productsSelected,
    variants: recordedLines.variantsSelected,
    discounts,
  };

  const after = mapSaleFormToTransaction({formData, products, variants, saleLabel, discountId});
  const isPriceChanged =
    haveLinesChanged(lines) || formData.amount !== seen.amount || formData.discountAmount !== seen.discountAmount;
  const price = isPriceChanged
    ? {value: roundMoney(after.transaction.value + surcharge), discounts: after.discounts}
    : {value, discounts};
  return {
    before,
    after: {...after, discounts: price.discounts, transaction: {...after.transaction, value: price.value}},
  };
}
