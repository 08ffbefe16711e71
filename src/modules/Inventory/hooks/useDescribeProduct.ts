/*
 * Turns product fields into a flat list of readable texts. The name, code and notes pass through
 * as they are, amounts are formatted as currency, and the category's id is looked up as a name. A
 * field that is absent leaves undefined in its place.
 */
import {useQueryClient} from '@tanstack/react-query';
import {useFormatCurrency} from '@/modules/core/format/useFormatCurrency';
import {useSession} from '@/modules/core/session/SessionContext';
import type {ProductBody} from '@/modules/Inventory/repositories/productMappers';
import type {ProductCategory, ProductVariant} from '@/modules/Inventory/types';

type Fields = Partial<Omit<ProductBody, 'variants'>> & {variants?: Partial<ProductVariant>[]};

/** Says what fields of a product hold, for a user who is told that somebody else has changed them. */
export function useDescribeProduct() {
  const queryClient = useQueryClient();
  const {store} = useSession();
  const {formatCurrency} = useFormatCurrency();

  // Tests for undefined and not for a falsy value, so an amount of 0 is still described.
  const describeAmount = (amount?: number) => (amount === undefined ? undefined : formatCurrency(amount));
  // Reads the categories that useGetCategories has cached under the same key and sends no request.
  // Without a cached list or a match the name is undefined.
  const describeCategory = (id?: string) =>
    queryClient.getQueryData<ProductCategory[]>(['get-categories', store.id])?.find((category) => category.id === id)
      ?.name;

  // The first six places are fixed, and each variant adds three, so two variants give 12 entries.
  return ({name, sku, price, cost, notes, storeCategoriesId, variants = []}: Fields) => [
    name,
    sku,
    describeAmount(price),
    describeAmount(cost),
    describeCategory(storeCategoriesId),
    notes,
    ...variants.flatMap((variant) => [describeAmount(variant.price), describeAmount(variant.cost), variant.sku]),
  ];
}
