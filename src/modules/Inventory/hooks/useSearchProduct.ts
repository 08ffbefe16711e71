import {useState} from 'react';
import {onSessionEnd} from '@/modules/core/session/onSessionEnd';
import {useInventoryStore} from '@/modules/Inventory/stores/useInventoryStore';

const TYPING_PAUSE = 500;
const SHORTEST_SEARCH = 3;

/** Shared by all screens that search: the last text typed on any of them counts. */
let pendingSearch: ReturnType<typeof setTimeout> | undefined;

onSessionEnd(() => clearTimeout(pendingSearch));

function searchSoon(search?: string) {
  clearTimeout(pendingSearch);
  pendingSearch = setTimeout(() => useInventoryStore.getState().setSearch(search), TYPING_PAUSE);
}

/** Searches products once somebody stops typing. One or two letters change nothing yet. */
export function useSearchProduct() {
  const [searchText, setSearchText] = useState<string>();
  const setProductSearch = useInventoryStore(({setSearch}) => setSearch);

  const handleCancelSearch = () => {
    searchSoon();
    setSearchText(undefined);
  };
  const handleOnChangeText = (text?: string) => {
    if (!text) return handleCancelSearch();
    setSearchText(text);
    if (text.length >= SHORTEST_SEARCH) searchSoon(text);
  };

  return {searchText, handleOnChangeText, handleCancelSearch, setProductSearch};
}
