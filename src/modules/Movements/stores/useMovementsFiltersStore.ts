/*
 * Keeps four lists of filters for the movements in one shared store, which components read as a
 * hook. Each setter replaces its whole list instead of adding to it, and `hasFilters` tells
 * whether at least one list has an entry. All four are emptied together, on request or through
 * `onStoreLeave`.
 */
import {create} from 'zustand';
import {onStoreLeave} from '@/modules/core/session/onStoreLeave';
import type {MovementsFilter} from '@/modules/Movements/types';

interface MovementsFiltersState {
  clientsFilter: MovementsFilter[];
  paymentsFilter: MovementsFilter[];
  providersFilter: MovementsFilter[];
  employeesFilter: MovementsFilter[];
  setClientsFilter(clientsFilter: MovementsFilter[]): void;
  setPaymentsFilter(paymentsFilter: MovementsFilter[]): void;
  setProvidersFilter(providersFilter: MovementsFilter[]): void;
  setEmployeesFilter(employeesFilter: MovementsFilter[]): void;
  resetFilters(): void;
}

/**
 * The same arrays serve as the first state and after each reset, so a list read from the store
 * must not be changed in place.
 */
const NO_FILTERS = {clientsFilter: [], paymentsFilter: [], providersFilter: [], employeesFilter: []};

/** What the movements are narrowed to; an empty list narrows nothing. */
export const useMovementsFiltersStore = create<MovementsFiltersState>((set) => ({
  ...NO_FILTERS,
  setClientsFilter: (clientsFilter) => set({clientsFilter}),
  setPaymentsFilter: (paymentsFilter) => set({paymentsFilter}),
  setProvidersFilter: (providersFilter) => set({providersFilter}),
  setEmployeesFilter: (employeesFilter) => set({employeesFilter}),
  // `set` merges, so the setters survive a reset that names only the lists.
  resetFilters: () => set(NO_FILTERS),
}));

/** Whether the movements are narrowed at all. */
export const hasFilters = ({clientsFilter, paymentsFilter, providersFilter, employeesFilter}: MovementsFiltersState) =>
  [clientsFilter, paymentsFilter, providersFilter, employeesFilter].some(({length}) => length > 0);

// Registered once, when this module loads; `getState` reaches the store without a component.
onStoreLeave(() => useMovementsFiltersStore.getState().resetFilters());
