import type {Store} from '@/modules/core/stores/Store';

interface StoreChoice {
  stores?: Store[] | null;
  /** The id of a store, or its place in the list: `FIRST_STORE`, say. */
  selectedStore?: string | null;
}

export function selectStore({stores, selectedStore}: StoreChoice): {store?: Store; selectedStore?: string} {
  if (!stores?.length) return {};

  if (selectedStore) {
    const store = stores.find(({id}) => id === selectedStore) ?? stores[Number(selectedStore)];
    if (store) return {store, selectedStore};
  }
  return {store: stores[0], selectedStore: '0'};
}
