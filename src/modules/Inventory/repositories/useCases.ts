import type {CategoriesRepository} from './apiCategoriesRepository';
import type {ProductsRepository} from './apiProductsRepository';

export const getPaginatedProductsV2 = (repository: ProductsRepository) => repository.getPaginatedProductsV2;
export const getProducts = (repository: ProductsRepository) => repository.getProducts;
export const getProduct = (repository: ProductsRepository) => repository.getProduct;
export const getProductsSummary = (repository: ProductsRepository) => repository.getProductsSummary;
export const getProductFilters = (repository: ProductsRepository) => repository.getProductFilters;
export const getCategories = (repository: CategoriesRepository) => repository.getCategories;
