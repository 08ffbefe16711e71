import type {Store} from '@/modules/core/stores/Store';
import {selectStore} from './selectStore';

const stores = ['3fa', 'b2', 'c3'].map((id) => ({id}) as Store);

it.each([
  {stored: 'b2', id: 'b2', selection: 'b2'},
  {stored: '1', id: 'b2', selection: '1'},
  {stored: '7', id: '3fa', selection: '0'},
  {stored: '2ab', id: '3fa', selection: '0'},
  {stored: '', id: '3fa', selection: '0'},
  {stored: null, id: '3fa', selection: '0'},
])('opens store $id when "$stored" is stored', ({stored, id, selection}) => {
  expect(selectStore({stores, selectedStore: stored})).toEqual({store: {id}, selectedStore: selection});
});

it('opens none for a user without stores', () => {
  expect(selectStore({stores: [], selectedStore: 'b2'})).toEqual({});
});
