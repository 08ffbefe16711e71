/*
 * Maps the names of the inventory's routes to their screens and sheets, and types the params that
 * each one is opened with. The screens are given as functions that import their module, so loading
 * this map doesn't load them; an import starts only when its function is called. Pages combine a
 * lazyScreen with header options, whereas the result of lazySheet serves as a whole entry. Both
 * kinds share one param type and one record, so moving a route from page to sheet leaves its name
 * and params alone.
 */
import {lazyScreen} from '@/modules/core/navigation/lazyScreen';
import {lazySheet} from '@/modules/core/navigation/lazySheet';
import {named, titled, type FeatureRoutes} from '@/modules/core/navigation/routes';
import type {PaidOrCredit} from '@/modules/Transactions/types';
import {ScannerButton} from './components/ScannerButton';
import type {Product, ProductCategory, ScannedProduct, SelectedOptions} from './types';

/** The Inventory tab. */
export const Inventory = lazyScreen(() => import('./screens/Inventory/Inventory'), 'Inventory');

/**
 * Shared by the forms that create and edit a product. Both fields are optional, and activeTab is
 * text, so a number 0 or 1 doesn't fit.
 */
type ProductFormParams = {
  /** "0" is the general data, "1" the variants. */
  activeTab?: '0' | '1';
  /** The code that the scanner read. */
  sku?: string;
};

/** Products are picked for a sale, otherwise for an expense. */
type ProductSelectionParams = {isSale?: boolean; saleStatus?: PaidOrCredit; isEdit?: boolean};

/**
 * The keys are the route names. A plain undefined means no params, a union with undefined means
 * that they may be left out, and any other type has to be passed when the route is opened.
 */
export type InventoryParamList = {
  /**
   * Opens blank without params. If `typed` is given it has at least a name; a missing price or
   * stock means that none was entered, which differs from 0.
   */
  CreateProductPage:
    | (ProductFormParams & {
        isMainFlow?: boolean;
        /** What the short form of a first product already holds. */
        typed?: {name: string; price?: number; stock?: number};
      })
    | undefined;
  /**
   * Works on a stored product, so productId is required on top of the optional form params.
   */
  EditProductPage: ProductFormParams & {
    productId: string;
    imageError?: boolean;
    /** The picture got lost on its way, and may be fine. */
    isPictureLost?: boolean;
    /** How many units more were counted and not saved yet, by the ids of the product or its combinations. */
    counted?: Record<string, number>;
  };
  /**
   * Takes the whole product where EditProductPage takes an id, so whoever opens the sheet must
   * have the product at hand.
   */
  DeleteProduct: {product: Product};
  CreateProductDrawer: undefined;
  CreateProductSuccessDrawer: undefined;
  ProductSorting: undefined;
  InventoryReports: undefined;
  BarcodeScanner: {searchProduct?: boolean} | undefined;

  CategoriesPage: undefined;
  CreateCategoryPage: {isCreatingProduct?: boolean} | undefined;
  EditCategoryPage: {categoryId: string};
  /**
   * Takes the whole category, while EditCategoryPage makes do with its id.
   */
  DeleteCategory: {category: ProductCategory};

  /**
   * The params as a whole may be missing, so the screen can't count on isSale or any other field
   * being there.
   */
  SelectProduct: (ProductSelectionParams & {scannedProducts?: ScannedProduct[]; topbarSearch?: string}) | undefined;
  EmptyProducts: {saleStatus?: PaidOrCredit} | undefined;
  SelectProductQuantityVariants: {productId: string; isSale?: boolean; selectedOptions?: SelectedOptions};
  /**
   * Needs a params object, unlike SelectProduct, though an empty one will do because its fields
   * are all optional.
   */
  ConfirmSelectedProducts: ProductSelectionParams;

  CreateAttribute: undefined;
  EditAttributePage: {id: string};
  ConfirmDeleteAttribute: {attributeId: string};
  /**
   * The id is required; variantTitle also serves as the header's title in the routes below.
   */
  EditVariant: {id: string; variantTitle?: string; sku?: string};
  /**
   * The only value for `from` is "form"; opening the sheet from elsewhere is expressed by leaving
   * it out.
   */
  ConfirmDeleteVariant: {variantId: string; from?: 'form'};
  VariantFilters: {productId: string; selectedOptions?: SelectedOptions};
  VariantsWelcome: undefined;
  UpdateStock: {productId: string; selectedOptions?: SelectedOptions};
};

/**
 * Keyed by route name, so a name can't have two entries. The second argument of lazyScreen and
 * lazySheet follows the module rather than the route: CreateProductPage shows
 * CreateProductWithVariants. The titles are translation keys. UpdateStock spreads its sheet entry
 * first and sets `options` after it, which replaces options from lazySheet as a whole instead of
 * merging with them; in the opposite order the sheet's own options could win.
 */
export const inventoryRoutes: FeatureRoutes<InventoryParamList> = {
  CreateProductPage: {
    component: lazyScreen(
      () => import('./screens/CreateProductPage/CreateProductWithVariants'),
      'CreateProductWithVariants',
    ),
    options: titled('inventory.createProduct.title'),
  },
  EditProductPage: {
    component: lazyScreen(() => import('./screens/EditProductPage/EditProductPage'), 'EditProductPage'),
    options: titled('inventory.editProduct.title'),
  },
  DeleteProduct: lazySheet(() => import('./screens/DeleteProduct/DeleteProductModal'), 'DeleteProductModal'),
  CreateProductDrawer: lazySheet(
    () => import('./screens/CreateProductDrawer/CreateProductDrawerModal'),
    'CreateProductDrawerModal',
  ),
  CreateProductSuccessDrawer: lazySheet(
    () => import('./screens/CreateProductSuccessDrawer/CreateProductSuccessDrawer'),
    'CreateProductSuccessDrawer',
  ),
  ProductSorting: lazySheet(() => import('./screens/ProductSorting/ProductSorting'), 'ProductSorting'),
  InventoryReports: lazySheet(() => import('./screens/InventoryReports/InventoryReports'), 'InventoryReports'),
  BarcodeScanner: {
    component: lazyScreen(() => import('./screens/BarcodeScanner/BarcodeScanner'), 'BarcodeScanner'),
    options: titled('commons.barcode.title'),
  },

  CategoriesPage: {
    component: lazyScreen(() => import('./screens/CategoriesPage/CategoriesPage'), 'CategoriesPage'),
    options: titled('inventory.categories.title'),
  },
  CreateCategoryPage: {
    component: lazyScreen(() => import('./screens/CreateCategoryPage/CreateCategoryPage'), 'CreateCategoryPage'),
    options: titled('inventory.createCategory.title'),
  },
  EditCategoryPage: {
    component: lazyScreen(() => import('./screens/EditCategoryPage/EditCategoryPage'), 'EditCategoryPage'),
    options: titled('inventory.editCategory.title'),
  },
  DeleteCategory: lazySheet(() => import('./screens/DeleteCategory/DeleteCategoryModal'), 'DeleteCategoryModal'),

  SelectProduct: {
    component: lazyScreen(() => import('./screens/SelectProduct/SelectProduct'), 'SelectProduct'),
    options: titled('inventory.selectProducts', {hasSearchIcon: true, childrenRightIcons: <ScannerButton />}),
  },
  EmptyProducts: {
    component: lazyScreen(() => import('./screens/EmptyProducts/EmptyProductsPage'), 'EmptyProductsPage'),
    options: titled('transactions.createFreeSale.title'),
  },
  SelectProductQuantityVariants: lazySheet(
    () => import('./screens/SelectProductQuantityVariants/SelectProductQuantityVariantsPage'),
    'SelectProductQuantityVariantsPage',
  ),
  ConfirmSelectedProducts: {
    component: lazyScreen(
      () => import('./screens/ConfirmSelectedProducts/ConfirmSelectedProducts'),
      'ConfirmSelectedProducts',
    ),
    options: titled('inventory.confirmSelectedProducts.title'),
  },

  CreateAttribute: {
    component: lazyScreen(() => import('./screens/CreateAttributePage/CreateAttributePage'), 'CreateAttributePage'),
    options: titled('inventory.addVariant'),
  },
  EditAttributePage: {
    component: lazyScreen(() => import('./screens/EditAttributePage/EditAttributePage'), 'EditAttributePage'),
    options: titled('inventory.editVariant'),
  },
  ConfirmDeleteAttribute: lazySheet(
    () => import('./screens/ConfirmDeleteAttribute/ConfirmDeleteAttribute'),
    'ConfirmDeleteAttribute',
  ),
  EditVariant: {
    component: lazyScreen(() => import('./screens/EditVariant/EditVariant'), 'EditVariant'),
    // The title is known only once the route has params: {id: "7", variantTitle: "Rojo"} passes
    // "Rojo" to named, and {id: "7"} passes the key. An empty variantTitle isn't replaced. Params
    // are read without a check because EditVariant requires them; if they became optional, opening
    // it without any would throw here.
    options: ({route}) => named(route.params.variantTitle ?? 'inventory.editVariant'),
  },
  ConfirmDeleteVariant: lazySheet(
    () => import('./screens/ConfirmDeleteVariant/ConfirmDeleteVariant'),
    'ConfirmDeleteVariant',
  ),
  VariantFilters: lazySheet(() => import('./screens/VariantFilters/VariantFilters'), 'VariantFilters'),
  VariantsWelcome: lazySheet(() => import('./screens/VariantsWelcome/VariantsWelcome'), 'VariantsWelcome'),
  UpdateStock: {
    ...lazySheet(() => import('./screens/UpdateStock/UpdateStock'), 'UpdateStock'),
    options: {animationTypeForReplace: 'push'},
  },
};
