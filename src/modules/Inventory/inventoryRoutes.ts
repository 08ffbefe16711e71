/*
 * Declares the inventory's pages and modals as two route arrays, with their params in two separate
 * types. An entry pairs a name with a component that placeholderScreen makes from the same name.
 * Pages also get header options from titled, or from a function where the title depends on the
 * params. The arrays take their names from the keys of the param types, but an array type can't
 * demand that every key occurs, so a route that is left out goes unnoticed by the compiler.
 */
import {placeholderScreen} from '@/modules/core/navigation/placeholderScreen';
import type {RouteRecord} from '@/modules/core/navigation/RouteRecord';

/**
 * A value of undefined means that the route takes no params. CreateProductPage may be opened with
 * or without them, while EditProductPage can't do without productId.
 */
export type InventoryParamList = {
  CreateProductPage: {activeTab?: '0' | '1'; isMainFlow?: boolean; sku?: string} | undefined;
  EditProductPage: {productId: string; activeTab?: '0' | '1'; imageError?: boolean; sku?: string};
  CategoriesPage: undefined;
  CreateCategoryPage: undefined;
  EditCategoryPage: undefined;
  SelectProduct: undefined;
  ConfirmSelectedProducts: undefined;
  CreateAttribute: undefined;
  EditAttributePage: undefined;
  EditVariant: undefined;
};

export type InventoryModalsParamList = {
  DeleteProduct: undefined;
  DeleteCategory: undefined;
  InventoryReports: undefined;
  VariantsWelcome: undefined;
  ConfirmDeleteVariant: undefined;
  ConfirmDeleteAttribute: undefined;
  UpdateStock: undefined;
  ConfirmDiscard: undefined;
  SelectProductQuantityVariants: undefined;
  VariantFilters: undefined;
  CreateProductDrawer: undefined;
  CreateProductSuccessDrawer: undefined;
  ProductSorting: undefined;
};

/** The Inventory tab. */
export const Inventory = placeholderScreen('Inventory');

export const inventoryRoutes: RouteRecord<keyof InventoryParamList>[] = [
  {
    name: 'CreateProductPage',
    component: placeholderScreen('CreateProductPage'),
    options: titled('inventory.createProduct.title'),
  },
  {
    name: 'EditProductPage',
    component: placeholderScreen('EditProductPage'),
    options: titled('inventory.editProduct.title'),
  },
  {
    name: 'CategoriesPage',
    component: placeholderScreen('CategoriesPage'),
    options: titled('inventory.categories.title'),
  },
  {
    name: 'CreateCategoryPage',
    component: placeholderScreen('CreateCategoryPage'),
    options: titled('inventory.createCategory.title'),
  },
  {
    name: 'EditCategoryPage',
    component: placeholderScreen('EditCategoryPage'),
    options: titled('inventory.editCategory.title'),
  },
  {
    name: 'SelectProduct',
    component: placeholderScreen('SelectProduct'),
    options: titled('inventory.selectProducts', {hasSearchIcon: true}),
  },
  {
    name: 'ConfirmSelectedProducts',
    component: placeholderScreen('ConfirmSelectedProducts'),
    options: titled('inventory.confirmSelectedProducts.title'),
  },
  {
    name: 'CreateAttribute',
    component: placeholderScreen('CreateAttribute'),
    options: titled('inventory.addVariant'),
  },
  {
    name: 'EditAttributePage',
    component: placeholderScreen('EditAttributePage'),
    options: titled('inventory.editVariant'),
  },
  {
    name: 'EditVariant',
    component: placeholderScreen('EditVariant'),
    // A function, because the title depends on the params: a variantTitle of "Rojo" becomes the
    // title, and without params it is the key "inventory.editVariant". Only null and undefined
    // fall back, so an empty variantTitle stays empty.
    options: ({route}: {route: {params?: {variantTitle?: string}}}) =>
      titled(route.params?.variantTitle ?? 'inventory.editVariant'),
  },
];

/**
 * Modals have no header options here. UpdateStock alone sets an option, which makes it move in
 * like a newly pushed screen when it replaces another one.
 */
export const inventoryModalsRoutes: RouteRecord<keyof InventoryModalsParamList>[] = [
  {name: 'DeleteProduct', component: placeholderScreen('DeleteProduct')},
  {name: 'DeleteCategory', component: placeholderScreen('DeleteCategory')},
  {name: 'InventoryReports', component: placeholderScreen('InventoryReports')},
  {name: 'VariantsWelcome', component: placeholderScreen('VariantsWelcome')},
  {name: 'ConfirmDeleteVariant', component: placeholderScreen('ConfirmDeleteVariant')},
  {name: 'ConfirmDeleteAttribute', component: placeholderScreen('ConfirmDeleteAttribute')},
  {
    name: 'UpdateStock',
    component: placeholderScreen('UpdateStock'),
    options: {animationTypeForReplace: 'push'},
  },
  {name: 'ConfirmDiscard', component: placeholderScreen('ConfirmDiscard')},
  {name: 'SelectProductQuantityVariants', component: placeholderScreen('SelectProductQuantityVariants')},
  {name: 'VariantFilters', component: placeholderScreen('VariantFilters')},
  {name: 'CreateProductDrawer', component: placeholderScreen('CreateProductDrawer')},
  {name: 'CreateProductSuccessDrawer', component: placeholderScreen('CreateProductSuccessDrawer')},
  {name: 'ProductSorting', component: placeholderScreen('ProductSorting')},
];

/**
 * Being a function declaration, it is hoisted, so the arrays above can call it while the module
 * loads; a const arrow function in this place would throw there.
 */
function titled(title: string, more?: {hasSearchIcon: boolean}) {
  // Spreading an undefined `more` adds nothing, so most pages get just isSimpleHeader and the
  // title, and SelectProduct gets hasSearchIcon as well.
  return {headerShown: true, globalHeaderProps: {isSimpleHeader: true, title, ...more}};
}
