import {useIsFocused} from '@react-navigation/native';
import {useEffect, useEffectEvent} from 'react';
import {useGlobalSearch} from '@/modules/core/design/topBar/useGlobalSearch';
import {useSearchProduct} from './useSearchProduct';

/** Searches for what is typed into the top bar, also after another screen has searched for something else. */
export function useNavbarSearch() {
  const isFocused = useIsFocused();
  const {searchText} = useGlobalSearch();
  const {handleOnChangeText} = useSearchProduct();

  const follow = useEffectEvent((text: string) => handleOnChangeText(text));
  useEffect(() => {
    if (isFocused) follow(searchText);
  }, [isFocused, searchText]);
}
