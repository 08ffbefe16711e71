import type {NavigationAction} from '@react-navigation/native';
import {lazyScreen} from '@/modules/core/navigation/lazyScreen';
import {placeholderScreen} from '@/modules/core/navigation/placeholderScreen';
import type {GlobalHeaderProps, RouteRecord} from '@/modules/core/navigation/RouteRecord';
import type {PaidOrCredit} from '@/modules/Transactions/types';
import {ScannerButton} from './components/ScannerButton';
import type {Product, ProductCategory, ScannedProduct} from './types';

type ProductFormParams = {
  /** "0" is the general data, "1" the variants. */
  activeTab?: '0' | '1';
  /** The code that the scanner read. */
  sku?: string;
};

export type InventoryParamList = {
  CreateProductPage: (ProductFormParams & {isMainFlow?: boolean}) | undefined;
  EditProductPage: ProductFormParams & {productId: string; imageError?: boolean};
  CategoriesPage: undefined;
  CreateCategoryPage: {isCreatingProduct?: boolean} | undefined;
  EditCategoryPage: {categoryId: string};
  SelectProduct:
    | (ProductSelectionParams & {scannedProducts?: ScannedProduct[]; topbarSearch?: string})
    | undefined;
  ConfirmSelectedProducts: ProductSelectionParams;
  CreateAttribute: undefined;
  EditAttributePage: {id: string};
  EditVariant: {id: string; variantTitle?: string; sku?: string};
};

/** Products are picked for a sale, otherwise for an expense. */
type ProductSelectionParams = {isSale?: boolean; saleStatus?: PaidOrCredit; isEdit?: boolean};

export type InventoryModalsParamList = {
  DeleteProduct: {product: Product};
  DeleteCategory: {category: ProductCategory};
  InventoryReports: undefined;
  VariantsWelcome: undefined;
  ConfirmDeleteVariant: {variantId: string; from?: 'form'};
  ConfirmDeleteAttribute: {attributeId: string};
  UpdateStock: {productId: string};
  /** `action` is the step back that unsaved changes held up. */
  ConfirmDiscard: {action: NavigationAction; onConfirm?: () => void};
  SelectProductQuantityVariants: {productId: string; isSale?: boolean};
  VariantFilters: {productId: string; selectedOptions?: Record<string, unknown>};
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
    options: titled('inventory.selectProducts', {hasSearchIcon: true, childrenRightIcons: <ScannerButton />}),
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
    options: ({route}: {route: {params?: {variantTitle?: string}}}) =>
      titled(route.params?.variantTitle ?? 'inventory.editVariant'),
  },
];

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
  {
    name: 'ConfirmDiscard',
    component: lazyScreen(() => import('./screens/ConfirmDiscard/ConfirmDiscard'), 'ConfirmDiscard', null),
  },
  {name: 'SelectProductQuantityVariants', component: placeholderScreen('SelectProductQuantityVariants')},
  {name: 'VariantFilters', component: placeholderScreen('VariantFilters')},
  {name: 'CreateProductDrawer', component: placeholderScreen('CreateProductDrawer')},
  {name: 'CreateProductSuccessDrawer', component: placeholderScreen('CreateProductSuccessDrawer')},
  {name: 'ProductSorting', component: placeholderScreen('ProductSorting')},
];

function titled(title: string, more?: GlobalHeaderProps) {
  return {headerShown: true, globalHeaderProps: {isSimpleHeader: true, title, ...more}};
}
