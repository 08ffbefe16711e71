import {t} from 'i18next';
import {create} from 'zustand';
import {onStoreLeave} from '@/modules/core/session/onStoreLeave';
import type {ProductCategory} from '@/modules/Inventory/types';

/** Stands for the products of every category, with or without one. */
export const categoryAll: ProductCategory = {
  id: 'all',
  get name() {
    return t('inventory.categories.allCategories');
  },
  isVisible: true,
  storeId: '',
};

interface InventoryState {
  search?: string;
  activeCategory: ProductCategory;
  /** The category that was just created from a product's form, which takes it over. */
  lastCategoryCreated?: Pick<ProductCategory, 'id' | 'name'>;
  /** Looks through all categories, as the search hides which one was chosen. */
  setSearch(search?: string): void;
  setActiveCategory(activeCategory: ProductCategory): void;
  setLastCategoryCreated(lastCategoryCreated?: Pick<ProductCategory, 'id' | 'name'>): void;
}

/** What the list of products is narrowed to. */
export const useInventoryStore = create<InventoryState>((set) => ({
  activeCategory: categoryAll,
  setSearch: (search) => set(search ? {search, activeCategory: categoryAll} : {search}),
  setActiveCategory: (activeCategory) => set({activeCategory}),
  setLastCategoryCreated: (lastCategoryCreated) => set({lastCategoryCreated}),
}));

onStoreLeave(() => useInventoryStore.setState(useInventoryStore.getInitialState(), true));
