import {act, renderHook} from '@testing-library/react-native';
import {useSearch} from './useSearch';

const products = [
  {name: 'xab', code: 'c-1'},
  {name: 'abc', code: 'ab-1'},
  {name: 'Pan', code: 'AB-2'},
  {name: 'Sal', code: null},
];

it('finds by the beginnings of the properties, one property after the other', () => {
  const {result} = renderHook(() => useSearch({properties: ['name', 'code'], initialData: products}));
  const names = () => result.current.searchResults.map(({name}) => name);
  expect(names()).toEqual(['xab', 'abc', 'Pan', 'Sal']);

  act(() => result.current.setSearchTerm('AB'));
  expect(names()).toEqual(['abc', 'abc', 'Pan']);
  act(() => result.current.setSearchTerm('null'));
  expect(names()).toEqual([]);
  act(() => result.current.reset());
  expect([result.current.searchTerm, names()]).toEqual(['', ['xab', 'abc', 'Pan', 'Sal']]);
});
