import {createStore, useStore} from 'zustand';
import {useShallow} from 'zustand/react/shallow';
import type {StoreContact} from '@/modules/Contact/types';
import {onStoreLeave} from '@/modules/core/session/onStoreLeave';
import type {ChosenLines, SelectedProduct, SelectedVariant} from './types';

interface TransactionState extends ChosenLines {
  /** The lines are those of a recorded transaction, and the user has changed none. */
  areLinesRecorded: boolean;
  /**
   * The lines of the recorded transaction that is being changed, which has moved their stock already. Once the user has
   * changed them, these stay as he saw them.
   */
  recordedLines: ChosenLines;
  /** The client or supplier that was just created from one of the forms. */
  contact?: StoreContact;
  setProductsSelected(productsSelected: SelectedProduct[]): void;
  setVariantsSelected(variantsSelected: SelectedVariant[]): void;
  setRecordedLines(lines: ChosenLines): void;
  setContact(contact?: StoreContact): void;
  resetState(): void;
}

const NO_LINES: ChosenLines = {productsSelected: [], variantsSelected: []};

/** The sale or expense that is being put together, shared by the screens on its way. */
export const transactionStore = createStore<TransactionState>((set, _get, store) => ({
  ...NO_LINES,
  areLinesRecorded: false,
  recordedLines: NO_LINES,
  setProductsSelected: (productsSelected) => set({productsSelected, areLinesRecorded: false}),
  setVariantsSelected: (variantsSelected) => set({variantsSelected, areLinesRecorded: false}),
  setRecordedLines: (lines) => set({...lines, areLinesRecorded: true, recordedLines: lines}),
  setContact: (contact) => set({contact}),
  resetState: () => set(store.getInitialState(), true),
}));

onStoreLeave(() => transactionStore.getState().resetState());

/** Redraws only when one of the chosen fields changes. */
export const useTransactionStore = <Fields extends object>(choose: (state: TransactionState) => Fields) =>
  useStore(transactionStore, useShallow(choose));
