import {useQuery} from '@tanstack/react-query';
import {useState} from 'react';
import {useGlobalContext} from '@/modules/core/country/GlobalContext';
import {useMacrocategory} from '@/modules/Onboarding/hooks/useMacrocategory';
import {apiStoreTypeSearchRepository, searchStoreTypes, type FoundStoreType} from './apiStoreTypeSearchRepository';
import {useDebounce} from './useDebounce';

const TYPING_PAUSE = 500;
const NONE: FoundStoreType[] = [];

/** Finds the store types that suit what the business sells. */
export function useStoreTypeSearch() {
  const {country} = useGlobalContext();
  const {chosenMacrocategories: macrocategories} = useMacrocategory();
  const [searchQuery, setSearchQuery] = useState('');
  const query = useDebounce(searchQuery, TYPING_PAUSE);
  const {id: countryId = 0} = country;

  const {data, isFetching, isError, isPaused, refetch} = useQuery({
    queryKey: ['search-store-types', countryId, macrocategories, query],
    queryFn: () => searchStoreTypes(apiStoreTypeSearchRepository)({countryId, macrocategories, query}),
    enabled: countryId > 0,
  });

  return {
    storeTypes: data ?? NONE,
    // While somebody types, what was found before is no longer wanted.
    isLoading: isFetching || query !== searchQuery,
    /** Whether nothing is there because nobody has answered. */
    hasFailed: !data && (isError || isPaused),
    searchQuery,
    setSearchQuery,
    refetch,
  };
}
