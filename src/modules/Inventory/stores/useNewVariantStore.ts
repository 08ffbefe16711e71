import {create} from 'zustand';
import {onStoreLeave} from '@/modules/core/session/onStoreLeave';
import type {ProductVariant, StoreAttribute} from '@/modules/Inventory/types';

interface NewVariantState {
  /** Another one for each product that is created or edited. */
  flowId: number;
  /** The attributes chosen for the product, each with the options in use. */
  savedAttributes: StoreAttribute[];
  productVariants: ProductVariant[];
  /** What a combination costs unless it has a price of its own. */
  productPrice?: number;
  productCost?: number;
  /** Ids that the device gave to combinations that had none. */
  productIds: string[];
  setSavedAttribute(attribute: StoreAttribute): void;
  setSavedAttributes(attributes: StoreAttribute[]): void;
  setProductVariants(variants: ProductVariant[]): void;
  /** Brings the combinations in line with the options. Known ones keep what was set, under their present names. */
  takeOverGenerated(variants: ProductVariant[]): void;
  /** Resolves once the screens show the change. */
  updateProductVariant(id: string, changes: Partial<ProductVariant>): Promise<void>;
  /** Takes the combinations that use the attribute away with it. */
  removeAttribute(id: string): void;
  setProductPrice(productPrice?: number): void;
  setProductCost(productCost?: number): void;
  setProductIds(id: string): void;
  reset(): void;
}

const copyAttribute = (attribute: StoreAttribute) => ({...attribute, options: [...attribute.options]});

function upsertAttribute(attributes: StoreAttribute[], attribute: StoreAttribute) {
  const known = attributes.find(({id, name}) => name === attribute.name || (id !== undefined && id === attribute.id));
  if (!known) return [...attributes, copyAttribute(attribute)];
  return attributes.map((existing) => (existing === known ? copyAttribute(attribute) : existing));
}

const fillIn = (variant: ProductVariant, {productPrice = 0, productCost = 0}: NewVariantState) => ({
  ...variant,
  price: Number(variant.price) || productPrice,
  cost: Number(variant.cost) || productCost,
});

/** The combinations of the product that is being created or edited, until it is saved. */
export const useNewVariantStore = create<NewVariantState>((set, get, store) => ({
  flowId: 0,
  savedAttributes: [],
  productVariants: [],
  productIds: [],
  setSavedAttribute: (attribute) =>
    set(({savedAttributes}) => ({savedAttributes: upsertAttribute(savedAttributes, attribute)})),
  setSavedAttributes: (attributes) =>
    set(({savedAttributes}) => ({savedAttributes: attributes.reduce(upsertAttribute, savedAttributes)})),
  setProductVariants: (variants) =>
    set((state) => ({productVariants: variants.map((variant) => fillIn(variant, state))})),
  takeOverGenerated: (variants) =>
    set((state) => {
      const known = new Map(state.productVariants.map((variant) => [variant.id, variant]));
      const productVariants = variants.map(({name, attributes, ...generated}) => {
        const variant = {...generated, ...known.get(generated.id), name, attributes};
        // What is stored with the product may be without a cost.
        return state.productIds.includes(variant.id) ? fillIn(variant, state) : variant;
      });
      return {productVariants};
    }),
  async updateProductVariant(id, changes) {
    set(({productVariants}) => ({
      productVariants: productVariants.map((variant) => (variant.id === id ? {...variant, ...changes} : variant)),
    }));
    await new Promise((resolve) => requestAnimationFrame(resolve));
  },
  removeAttribute: (removedId) =>
    set(({savedAttributes, productVariants}) => ({
      savedAttributes: savedAttributes.filter(({id}) => id !== removedId),
      productVariants: productVariants.filter(
        ({attributes}) => !attributes.some(({attributeId}) => attributeId === removedId),
      ),
    })),
  setProductPrice: (productPrice) => set({productPrice}),
  setProductCost: (productCost) => set({productCost}),
  setProductIds: (id) => set(({productIds}) => ({productIds: [...productIds, id]})),
  reset: () => set({...store.getInitialState(), flowId: get().flowId + 1}, true),
}));

onStoreLeave(() => useNewVariantStore.getState().reset());
