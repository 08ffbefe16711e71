import {coreApi} from '@/modules/core/http/apiClients';
import type {AttributeOption, ProductVariant, StoreAttribute, VariantAttribute} from '@/modules/Inventory/types';

export const STORE_ATTRIBUTES_PATH = '/store-attributes/stores';

/** A combination that is new to the product has no id yet. */
export type GeneratedVariant = Omit<ProductVariant, 'id'> & {id?: string};

interface VariantsRequest {
  storeId: string;
  /** What new combinations cost. */
  price?: number;
  /** The options to combine. */
  attributes: VariantAttribute[];
  /** The combinations so far, which come back as they are. */
  variants: ProductVariant[];
}

export interface AttributeToSave {
  id?: string;
  name: string;
  options: Pick<AttributeOption, 'id' | 'value'>[];
}

export const apiVariantsRepository = {
  /** Gives all combinations of the options. */
  async getVariants({storeId, price, attributes, variants}: VariantsRequest) {
    const {data} = await coreApi.post<GeneratedVariant[] | undefined>(
      `${STORE_ATTRIBUTES_PATH}/${storeId}/product-variants/generate`,
      {price, selectedAttributes: attributes, variants},
    );
    return data ?? [];
  },

  /** With a name it gives only the attributes that are called like it. */
  async getStoreAttributesByStore({storeId, attributeName}: {storeId: string; attributeName?: string}) {
    const params = {attributeName: attributeName || undefined};
    const {data} = await coreApi.get<StoreAttribute[] | undefined>(`${STORE_ATTRIBUTES_PATH}/${storeId}`, {params});
    return data ?? [];
  },

  /** Without an id it is the store's attribute of that name, or a new one. */
  async saveStoreAttribute({attribute, storeId}: {attribute: AttributeToSave; storeId: string}, key: string) {
    const path = `${STORE_ATTRIBUTES_PATH}/${storeId}?forceBy=name`;
    const {data} = await coreApi.put<StoreAttribute | undefined>(path, attribute, {key});
    return data;
  },
};

export type VariantsRepository = typeof apiVariantsRepository;
