/*
 * Gives access to products through two back ends, coreApi and orchestrator, whose answers share
 * ProductDto. Products that come back pass through dtoToProduct, and the mappers build the bodies
 * of saved and changed products. Writes take a key from the caller and send it along. Use cases
 * receive the whole object as an argument, so a test can replace single methods.
 */
import {coreApi, orchestrator} from '@/modules/core/http/apiClients';
import type {ProductFilter, ProductsPage, ProductToSave} from '@/modules/Inventory/types';
import {
  dtoToProduct,
  leaveOutUnchanged,
  prepareProductForApi,
  productToSaveProductDto,
  saveProductResponseDtoToSavedProduct,
  type ProductChange,
  type ProductDto,
  type ProductWithVariants,
  type SaveProductResponseDto,
} from './productMappers';

export const GET_PRODUCTS_PATH = '/product/find/';
export const GET_PRODUCTS_V2_PATH = '/v3/products/summary';
export const GET_PRODUCT_PATH = '/v1/products';
export const PRODUCT_CREATE_PATH = '/product/create/by-store';
export const PRODUCT_UPDATE_PATH = '/product/update/by-store';
export const PRODUCT_DELETE_PATH = '/product/delete-with-validation';
export const GET_PRODUCT_SUMMARY_PATH = '/inventory/summary';
export const PRODUCT_CREATE_WITH_VARIANTS_PATH = '/v3/products';
export const PRODUCT_UPDATE_V2_PATH = '/v3/products';
export const GET_PRODUCT_FILTERS = '/v3/products/filters';

/**
 * The page size that getPaginatedProducts expects. It is compared with the answer but not sent, so
 * it has to match what the back end uses by default.
 */
export const PRODUCTS_DEFAULT_LIMIT = 20;

export interface ProductsRequest {
  storeId: string;
  search?: string;
  /** The category's name. */
  category?: string;
  storeCategoriesId?: string;
  sku?: string;
}

export interface ProductsPageRequest extends ProductsRequest {
  page?: number;
  limit?: number;
  sort?: string;
  order?: string;
}

export const apiProductsRepository = {
  /** Without a limit it gives all products. */
  async getPaginatedProductsV2({page = 1, ...request}: ProductsPageRequest): Promise<ProductsPage> {
    const {data} = await coreApi.get<Omit<ProductsPage, 'result'> & {data?: ProductDto[]}>(GET_PRODUCTS_V2_PATH, {
      params: {...request, page},
    });
    // The outer data is the body of the answer, the inner one its list of products. If the list is
    // missing, result is undefined, not empty.
    return {result: data.data?.map(dtoToProduct), limit: data.limit, total: data.total, page: data.page};
  },

  async getProducts(params: ProductsRequest) {
    const {data} = await orchestrator.get<ProductDto[] | null>(GET_PRODUCTS_PATH, {params});
    // A null answer becomes undefined, so callers have to supply a list themselves, as the check
    // for taken names does.
    return data?.map(dtoToProduct);
  },

  async getPaginatedProducts({page = 1, ...request}: ProductsPageRequest) {
    const {data} = await orchestrator.get<ProductDto[]>(GET_PRODUCTS_PATH, {params: {...request, page}});
    // A full page suggests that more follow: 20 products on page 1 give nextPage 2, a single one
    // gives undefined. With exactly 20 products in the store, page 2 is asked for as well, comes
    // back empty and ends the paging.
    return {
      nextPage: data.length === PRODUCTS_DEFAULT_LIMIT ? page + 1 : undefined,
      result: data.map(dtoToProduct),
    };
  },

  async getProduct({id}: {id: string}) {
    const {data} = await coreApi.get<ProductDto>(`${GET_PRODUCT_PATH}/${id}/variants`);
    return dtoToProduct(data);
  },

  /** Says in its answer what was refused. */
  async saveProduct(
    {product, storeId, isUpdate = false}: {product: ProductToSave; storeId: string; isUpdate?: boolean},
    key: string,
  ) {
    // The storeId comes after the spread, so it wins over one that the product carries.
    const body = productToSaveProductDto({...product, storeId});
    const {data} = isUpdate
      ? await orchestrator.put<SaveProductResponseDto>(`${PRODUCT_UPDATE_PATH}/${storeId}`, body, {key})
      : await orchestrator.post<SaveProductResponseDto>(`${PRODUCT_CREATE_PATH}/${storeId}`, body, {key});
    // Refused products come back in productsWithErrors without an exception from here, so the
    // caller has to look at them.
    return saveProductResponseDtoToSavedProduct(data);
  },

  async saveProductWithVariants(request: ProductWithVariants, key: string) {
    const body = prepareProductForApi(request);
    const {data} = await coreApi.post<ProductDto>(PRODUCT_CREATE_WITH_VARIANTS_PATH, body, {key});
    return dtoToProduct(data);
  },

  async updateProduct(product: ProductChange, key: string) {
    const path = `${PRODUCT_UPDATE_V2_PATH}/${product.id}`;
    // If `was` is {price: 500}, the body has the new price and the fields that are always sent,
    // such as id and name, but not an unchanged cost. Without `was` everything is sent.
    const {data} = await coreApi.patch<ProductDto>(path, leaveOutUnchanged(product), {key});
    return dtoToProduct(data);
  },

  async deleteProduct(id: string, key: string) {
    await orchestrator.delete(PRODUCT_DELETE_PATH, [id], {key});
  },

  async getProductsSummary({storeId}: {storeId: string}) {
    const {data} = await coreApi.get<{inventoryValue?: number; totalReferences?: number}>(
      `${GET_PRODUCT_SUMMARY_PATH}/${storeId}`,
    );
    // Missing totals count as 0, so callers can calculate with them.
    return {totalCost: data.inventoryValue ?? 0, totalReferences: data.totalReferences ?? 0};
  },

  /** The fields to sort by, named in the language "es" or "pt". */
  async getProductFilters(locale: string) {
    const {data} = await coreApi.get<ProductFilter[]>(GET_PRODUCT_FILTERS, {params: {locale}});
    return data;
  },
};

export type ProductsRepository = typeof apiProductsRepository;
