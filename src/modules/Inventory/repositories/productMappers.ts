import {roundMoney} from '@/modules/core/format/roundMoney';
import {ORIGIN_TYPE_ID} from '@/modules/core/tables/enumerations';
import type {Product, ProductToSave, ProductVariant} from '@/modules/Inventory/types';

/** A product as both back ends send it; what it lacks can be null. */
export interface ProductDto extends Pick<Product, 'id' | 'name' | 'price' | 'cost' | 'storeId'> {
  stock?: number;
  sku?: string | null;
  notes?: string | null;
  imageUrl?: string | null;
  /** The category's name. */
  categories?: string | null;
  storeCategoriesId?: string | null;
  isVisible?: boolean | number | null;
  isOffline?: boolean | number | null;
  transactions?: number;
  originId?: number;
  isComposition?: unknown;
  isProductAndCommodity?: unknown;
  createdAt?: string;
  updatedAt?: string;
  variants?: ProductVariant[];
  hasVariants?: boolean;
}

export interface SaveProductResponseDto {
  productsAffected: ProductDto[];
  productsWithErrors: (ProductDto & {errors?: string[]})[];
}

export const dtoToProduct = (dto: ProductDto): Product => ({
  id: dto.id,
  productId: dto.id,
  name: dto.name,
  sku: dto.sku ?? undefined,
  price: dto.price,
  cost: dto.cost,
  stock: roundMoney(Number(dto.stock)),
  description: dto.notes ?? undefined,
  notes: dto.notes ?? undefined,
  transactions: dto.transactions,
  imageUrl: dto.imageUrl ?? undefined,
  categoryName: dto.categories ?? undefined,
  storeCategoriesId: dto.storeCategoriesId ?? undefined,
  storeId: dto.storeId,
  isVisible: Boolean(dto.isVisible),
  isOffline: Boolean(dto.isOffline),
  originId: dto.originId,
  isComposition: dto.isComposition,
  createdAt: dto.createdAt,
  updatedAt: dto.updatedAt,
  isProductAndCommodity: dto.isProductAndCommodity,
  variants: dto.variants,
  hasVariants: dto.hasVariants,
});

export const productToSaveProductDto = (product: ProductToSave & {storeId: string}) => [
  {
    ...product,
    store_id: product.storeId,
    transactions: product.transactions ?? 0,
    is_offline: Boolean(product.isOffline),
    is_visible: Boolean(product.isVisible),
    image_url: product.imageUrl,
    notes: product.description,
    categories: product.categoryName,
    store_categories_id: product.storeCategoriesId,
  },
];

export const saveProductResponseDtoToSavedProduct = (answer: SaveProductResponseDto) => ({
  productsAffected: answer.productsAffected.map(dtoToProduct),
  productsWithErrors: answer.productsWithErrors.map((dto) => ({...dtoToProduct(dto), errors: dto.errors})),
});

export type SavedProduct = ReturnType<typeof saveProductResponseDtoToSavedProduct>;

export const hasSkuError = (productsWithErrors: SavedProduct['productsWithErrors']) =>
  productsWithErrors.some(({errors}) => errors?.includes('sku'));

/** A combination that has no id yet gets one from the back end. */
export type VariantToSave = Omit<ProductVariant, 'id'> & {id?: string};

export interface ProductWithVariants {
  product: ProductToSave;
  storeId: string;
  variants?: VariantToSave[];
}

export const prepareProductForApi = ({product, storeId, variants = []}: ProductWithVariants) => ({
  storeId,
  ...product,
  stock: product.stock && roundMoney(product.stock),
  transactions: product.transactions ?? 0,
  category: product.storeCategoriesId,
  categories: product.categoryName,
  notes: product.description,
  isOffline: Boolean(product.isOffline),
  isVisible: Boolean(product.isVisible),
  originId: product.originId ?? ORIGIN_TYPE_ID.APP,
  variants: variants.map((variant) => ({
    ...variant,
    cost: Number(variant.cost ?? 0),
    price: Number(variant.price ?? 0),
    stock: Number(variant.stock ?? 0),
  })),
});

export type ProductBody = ReturnType<typeof toProductBody>;

/** With what the changes replace; without it all of the body counts as changed. */
export type ProductChange = ProductBody & {was?: object};

/** A stored product as the body of a change. */
export const toProductBody = ({variants, ...product}: StoredProduct, storeId: string) => ({
  ...prepareProductForApi({product, storeId, variants}),
  id: product.id,
});

/** A product that is stored already. Its new combinations have no id. */
type StoredProduct = Omit<ProductToSave, 'variants'> & {id: string; variants?: VariantToSave[]};

/** Sent with every change; other fields are left out unless they are changed. */
const ALWAYS_SENT = ['id', 'storeId', 'name', 'transactions', 'originId', 'isOffline', 'isVisible', 'variants'];

export const leaveOutUnchanged = ({was, ...body}: ProductChange) => ({
  ...Object.fromEntries(
    Object.entries(body)
      .filter(([name]) => !was || name in was || ALWAYS_SENT.includes(name))
      // What is left out stays as it is stored, so what was emptied has to be there.
      .map(([name, value]) => [name, value ?? '']),
  ),
  was,
});
