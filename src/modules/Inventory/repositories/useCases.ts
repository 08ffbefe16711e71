import type {CategoriesRepository} from './apiCategoriesRepository';
import type {FirstTimeRepository} from './apiFirstTimeRepository';
import type {ProductsRepository} from './apiProductsRepository';
import type {VariantsRepository} from './apiVariantsRepository';

export const getPaginatedProductsV2 = (repository: ProductsRepository) => repository.getPaginatedProductsV2;
export const getProducts = (repository: ProductsRepository) => repository.getProducts;
export const getProduct = (repository: ProductsRepository) => repository.getProduct;
export const getProductsSummary = (repository: ProductsRepository) => repository.getProductsSummary;
export const getProductFilters = (repository: ProductsRepository) => repository.getProductFilters;
export const getCategories = (repository: CategoriesRepository) => repository.getCategories;
export const saveCategory = (repository: CategoriesRepository) => repository.saveCategory;
export const updateCategory = (repository: CategoriesRepository) => repository.updateCategory;
export const deleteCategory = (repository: CategoriesRepository) => repository.deleteCategory;
export const deleteProduct = (repository: ProductsRepository) => repository.deleteProduct;
export const getVariants = (repository: VariantsRepository) => repository.getVariants;
export const getStoreAttributesByStore = (repository: VariantsRepository) => repository.getStoreAttributesByStore;
export const getFirstTime = (repository: FirstTimeRepository) => repository.getFirstTime;
export const setFirstTime = (repository: FirstTimeRepository) => repository.setFirstTime;
