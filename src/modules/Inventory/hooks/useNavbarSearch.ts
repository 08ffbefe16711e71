import {useEffect, useEffectEvent} from 'react';
import {useGlobalSearch} from '@/modules/Movements/hooks/useGlobalSearch';
import {useSearchProduct} from './useSearchProduct';

/** Searches for what is typed into the top bar. */
export function useNavbarSearch() {
  const {searchText} = useGlobalSearch();
  const {handleOnChangeText} = useSearchProduct();

  const follow = useEffectEvent((text: string) => handleOnChangeText(text));
  useEffect(() => follow(searchText), [searchText]);
}
